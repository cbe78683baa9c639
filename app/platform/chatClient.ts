import PubNub from 'pubnub'

export type ChatKeys = { publishKey?: string; subscribeKey?: string }

let client: PubNub | undefined

export const chatClient = {
  /** Without both keys there is no chat, and nothing is sent. */
  start: ({ publishKey, subscribeKey }: ChatKeys): void => {
    if (!publishKey || !subscribeKey) return
    client = new PubNub({
      publishKey,
      subscribeKey,
      userId: '1',
      keepAlive: true,
      keepAliveSettings: { timeout: 60000 },
      restore: true,
      subscribeRequestTimeout: 30,
      transactionalRequestTimeout: 30,
    })
  },
  setUserId: (userId: string): void => client?.setUserId(userId),
  leaveAllChannels: (): void => client?.unsubscribeAll(),
  /** Ends all chat notifications of the device with this push token. */
  removePushRegistrations: async (device: string): Promise<void> => {
    await client?.push.deleteDevice({ device, pushGateway: 'fcm' })
  },
}
