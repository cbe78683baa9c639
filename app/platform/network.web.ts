/**
 * Goes by the browser's online flag, and names the connection 'other' or 'none', since the flag
 * doesn't tell the kind. Without a window it counts as online, and `onChange` watches nothing.
 */
const isOnline = () => typeof window === 'undefined' || navigator.onLine
const typeNow = () => (isOnline() ? 'other' : 'none')

export const network = {
  isConnected: async (): Promise<boolean> => isOnline(),

  connectionType: async (): Promise<string> => typeNow(),

  onChange(listener: (connected: boolean, type: string) => void): () => void {
    if (typeof window === 'undefined') return () => undefined
    // Serves both events, as it reads the state anew each time.
    const tell = () => listener(isOnline(), typeNow())
    window.addEventListener('online', tell)
    window.addEventListener('offline', tell)
    return () => {
      window.removeEventListener('online', tell)
      window.removeEventListener('offline', tell)
    }
  },
}
