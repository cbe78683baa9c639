import { createMMKV } from 'react-native-mmkv'

/** Texts under keys, read and written at once. */
export interface TextEntries {
  getString(key: string): string | undefined
  set(key: string, text: string): void
  remove(key: string): void
  clearAll(): void
  getAllKeys(): string[]
}

export const textEntries: TextEntries = createMMKV({ id: 'settings' })
