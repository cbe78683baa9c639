/*
 * Keeps text entries under a prefix, so that several sets can share one storage without meeting.
 */
import type { TextEntries } from './textEntries'

/** Entries of the browser's storage that share a prefix; of memory where there is no browser. */
export const browserEntries = (prefix: string): TextEntries => {
  if (typeof window === 'undefined') return memoryEntries()
  const storage = window.localStorage
  // With the prefix "a.", the stored name "a.b" is listed as "b"; names of other prefixes are
  // skipped.
  const getAllKeys = () =>
    Object.keys(storage)
      .filter((name) => name.startsWith(prefix))
      .map((name) => name.slice(prefix.length))
  return {
    getString: (key) => storage.getItem(prefix + key) ?? undefined,
    set: (key, text) => storage.setItem(prefix + key, text),
    remove: (key) => storage.removeItem(prefix + key),
    // The list of keys is complete before the first removal, so removing doesn't disturb the walk.
    clearAll: () => getAllKeys().forEach((key) => storage.removeItem(prefix + key)),
    getAllKeys,
  }
}

const memoryEntries = (): TextEntries => {
  const entries = new Map<string, string>()
  return {
    getString: (key) => entries.get(key),
    set: (key, text) => void entries.set(key, text),
    remove: (key) => void entries.delete(key),
    clearAll: () => entries.clear(),
    getAllKeys: () => [...entries.keys()],
  }
}
