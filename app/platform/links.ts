import * as Linking from 'expo-linking'

/** Rejects when nothing on the phone opens the address. */
export async function openURL(url: string): Promise<void> {
  await Linking.openURL(url)
}

/** The app's own page in the phone's settings. */
export const openSettings = (): Promise<void> => Linking.openSettings()

/** The link that started the app. */
export const getInitialURL = (): Promise<string | null> => Linking.getInitialURL()

export function onURL(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}
