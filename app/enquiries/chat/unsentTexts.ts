import { isString } from 'es-toolkit'

import type { Id } from '../../core/records'
import { createRecentRecords } from '../../core/stores/createRecentRecords'

const isText = (stored: unknown): stored is string => isString(stored)

/** What was written in a chat and hasn't left yet, also when the app has ended since. */
const texts = createRecentRecords('unsentChatTexts', isText)

export const useUnsentText = (threadId: Id): string => texts.use(String(threadId)) ?? ''

export function setUnsentText(threadId: Id, next: (text: string) => string): void {
  const text = next(texts.get(String(threadId)) ?? '')
  if (text) texts.set(String(threadId), text)
  else texts.delete(String(threadId))
}
