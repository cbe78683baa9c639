/*
 * Stands in for the chat client in the browser: calls are recorded through `recordSent`, and no
 * chat service is contacted.
 */
import type { ChatKeys, chatClient as Phone } from './chatClient'
import { recordSent } from './sent'

export type { ChatKeys }

export const chatClient: typeof Phone = {
  start: () => recordSent('chatClient', 'start'),
  setUserId: (userId) => recordSent('chatClient', 'setUserId', userId),
  leaveAllChannels: () => recordSent('chatClient', 'leaveAllChannels'),
  removePushRegistrations: async () => recordSent('chatClient', 'removePushRegistrations'),
}
