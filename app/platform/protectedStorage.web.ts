import { browserEntries } from './browserEntries'

const entries = browserEntries('protected/')

/** A browser protects nothing: this form serves development only. */
export const protectedStorage = {
  get: (key: string): string | null => entries.getString(key) ?? null,
  set: (key: string, text: string | null) => (text === null ? entries.remove(key) : entries.set(key, text)),
}
