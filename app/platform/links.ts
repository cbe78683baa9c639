import * as Linking from 'expo-linking'

/** Rejects when nothing on the phone opens the address. */
export async function openURL(url: string): Promise<void> {
  await Linking.openURL(url)
}

/** The app's own page in the phone's settings. */
export const openSettings = (): Promise<void> => Linking.openSettings()

// The phone keeps the latest link, and would name it again whenever the app's root is built anew.
function takeURL(): string | null {
  const url = Linking.getLinkingURL()
  Linking.clearInitialURL()
  return url
}

/** The link that started the app; given once. */
export const takeLaunchURL = async (): Promise<string | null> => takeURL()

export function onURL(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', () => {
    const url = takeURL()
    if (url) listener(url)
  })
  return () => subscription.remove()
}
