import { keyValueStore, useStored } from '../../platform/keyValueStore'

const MOST_KEPT = 20

/**
 * Stored records by name, of which only those changed last are kept: nobody comes back to the older ones, and what they
 * are about may be gone. Each change is written at once, as the phone may end the app at any moment, and a sign-out
 * wipes them with all else that is stored.
 */
export function createRecentRecords<Value extends string | object>(
  key: string,
  isValue: (stored: unknown) => stored is Value,
) {
  type Entry = [name: string, value: Value]
  const isEntry = (entry: unknown): entry is Entry =>
    Array.isArray(entry) && typeof entry[0] === 'string' && isValue(entry[1])
  const entriesIn = (stored: unknown) => (Array.isArray(stored) ? stored.filter(isEntry) : [])
  const read = () => entriesIn(keyValueStore.getObject(key))
  const valueOf = (entries: Entry[], name: string) => entries.find((entry) => entry[0] === name)?.[1]

  return {
    get: (name: string): Value | undefined => valueOf(read(), name),
    getAll: (): Value[] => read().map(([, value]) => value),
    useAll: (): Value[] => entriesIn(useStored(key, 'object')).map(([, value]) => value),
    use: (name: string): Value | undefined => valueOf(entriesIn(useStored(key, 'object')), name),

    set(name: string, value: Value): void {
      const others = read().filter((entry) => entry[0] !== name)
      keyValueStore.set(key, [[name, value], ...others].slice(0, MOST_KEPT))
    },

    delete(name: string): void {
      const entries = read()
      const others = entries.filter((entry) => entry[0] !== name)
      if (others.length < entries.length) keyValueStore.set(key, others)
    },
  }
}
