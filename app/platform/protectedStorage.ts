import * as SecureStore from 'expo-secure-store'

const known = new Map<string, string | null>()
let lastWrite = Promise.resolve()

const readFromPhone = (key: string) => {
  try {
    return SecureStore.getItem(key)
  } catch {
    // The phone can lose the key that its entries are encrypted with, as after a restored backup.
    return null
  }
}

/** Texts that prove who the user is. Each is read from the phone once and answered from memory after that. */
export const protectedStorage = {
  get(key: string): string | null {
    if (!known.has(key)) known.set(key, readFromPhone(key))
    return known.get(key) ?? null
  },

  set(key: string, text: string | null) {
    known.set(key, text)
    // One after the other: a removal must not overtake the entry written after it.
    lastWrite = lastWrite
      .then(() => (text === null ? SecureStore.deleteItemAsync(key) : SecureStore.setItemAsync(key, text)))
      .catch(() => undefined)
  },
}
