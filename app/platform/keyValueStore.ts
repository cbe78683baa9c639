import { useSyncExternalStore } from 'react'

import { textEntries } from './textEntries'

/** Told the key that was written or removed; null when everything was wiped. */
type StoreListener = (key: string | null) => void

const listeners = new Set<StoreListener>()

const tell = (key: string | null) => [...listeners].forEach((listener) => listener(key))

const readers = {
  string: (text: string): unknown => text,
  number: (text: string): unknown => (Number.isFinite(Number(text)) && text.trim() ? Number(text) : undefined),
  boolean: (text: string): unknown => (text === 'true' ? true : text === 'false' ? false : undefined),
  object: (text: string): unknown => {
    try {
      const value: unknown = JSON.parse(text)
      return typeof value === 'object' && value !== null ? value : undefined
    } catch {
      return undefined
    }
  },
}

type StoredKind = keyof typeof readers

const read = <T>(key: string, kind: StoredKind): T | undefined => {
  const text = textEntries.getString(key)
  return text === undefined ? undefined : (readers[kind](text) as T | undefined)
}

/** What survives a restart, read and written at once; an entry that can't be read counts as absent. */
export const keyValueStore = {
  getString: (key: string) => read<string>(key, 'string'),
  getNumber: (key: string) => read<number>(key, 'number'),
  getBoolean: (key: string) => read<boolean>(key, 'boolean'),
  getObject: <T>(key: string) => read<T>(key, 'object'),

  set(key: string, value: string | number | boolean | object) {
    textEntries.set(key, typeof value === 'object' ? JSON.stringify(value) : String(value))
    tell(key)
  },

  contains: (key: string) => textEntries.getString(key) !== undefined,

  remove(key: string) {
    textEntries.remove(key)
    tell(key)
  },

  clearAll() {
    textEntries.clearAll()
    tell(null)
  },

  getAllKeys: () => textEntries.getAllKeys(),

  subscribe(listener: StoreListener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}

/** The entry under a key, following every write and wipe. */
export function useStored<T>(key: string, kind: StoredKind): T | undefined {
  // The text is compared, not the value, so that an object keeps its identity until it is written anew.
  const text = useSyncExternalStore(keyValueStore.subscribe, () => textEntries.getString(key))
  return text === undefined ? undefined : (readers[kind](text) as T | undefined)
}
