import { withTimeout } from 'es-toolkit'
import type PubNub from 'pubnub'

export interface ChatServiceSettings {
  /** With the scheme, without a slash at the end. */
  url: string
  publishKey: string
  subscribeKey: string
}

/** A message as the service hands it out; its time has more digits than a number holds. */
export interface ChatEvent {
  channel: string
  message: unknown
  timetoken: string
}

type Listener = (event: ChatEvent) => void

/** The most that the service gives: more is cut without a word. */
export const MOST_MESSAGES = { ofOneChannel: 100, ofEachOfSeveral: 25 }
export const MOST_COUNTED_CHANNELS = 100

const TIMEOUT_SECONDS = 30
/** For calls that wait for messages: the service answers them after 280 seconds at the latest. */
const LONGEST_WAIT_SECONDS = 310
const FOLLOW_LIMIT_MS = 15_000
const RECONNECT_AFTER_MS = 10_000

let settings: ChatServiceSettings | undefined
let userId = '1'
let loading: Promise<PubNub> | undefined
let isLost = false
/** The channels to follow, whether or not the service is reached at present. */
const wantedChannels = new Set<string>()
let isResting = false
const listeners = new Set<Listener>()
const returnListeners = new Set<() => void>()
/** Those who wait for their channels to be followed. */
const following = new Set<{ succeed: () => void; fail: (status: unknown) => void }>()

function settle(how: 'succeed' | 'fail', status?: unknown): void {
  for (const waiting of [...following]) waiting[how](status)
  following.clear()
}

async function load({ url, publishKey, subscribeKey }: ChatServiceSettings): Promise<PubNub> {
  const { default: Client } = await import('pubnub')
  const client = new Client({
    publishKey,
    subscribeKey,
    origin: url.replace(/^https?:\/\//, ''),
    ssl: url.startsWith('https:'),
    userId,
    keepAlive: true,
    keepAliveSettings: { timeout: 60000 },
    restore: true,
    subscribeRequestTimeout: LONGEST_WAIT_SECONDS,
    transactionalRequestTimeout: TIMEOUT_SECONDS,
    // By default it pauses for up to two minutes, also when the network is long back. A message is never sent again.
    retryConfiguration: Client.LinearRetryPolicy({
      delay: 2,
      maximumRetry: 3,
      excluded: Object.values(Client.Endpoint).filter((endpoint) => endpoint !== Client.Endpoint.Subscribe),
    }),
  })
  client.addListener({
    message: ({ channel, message, timetoken }) => {
      for (const listener of [...listeners]) listener({ channel, message, timetoken: String(timetoken) })
    },
    status: ({ category }) => {
      if (category === 'PNConnectedCategory' || category === 'PNSubscriptionChangedCategory') {
        settle('succeed')
        if (isLost) for (const listener of [...returnListeners]) listener()
        isLost = false
      } else if (category === 'PNConnectionErrorCategory' || category === 'PNDisconnectedUnexpectedlyCategory') {
        settle('fail', { category, operation: 'PNSubscribeOperation' })
        isLost = true
        // The client has given up by then.
        setTimeout(() => client.reconnect(), RECONNECT_AFTER_MS)
      }
    },
  })
  return client
}

/** Undefined where no service is set. The client comes with the first use, not with the start of the app. */
async function getClient(): Promise<PubNub | undefined> {
  if (!settings) return undefined
  loading ??= load(settings)
  loading.catch(() => (loading = undefined))
  return loading
}

const ifLoaded = (work: (client: PubNub) => void) => void loading?.then(work, () => {})

function stopListening(): void {
  ifLoaded((client) => client.unsubscribeAll())
  // Nobody is told of a subscription that was taken back.
  settle('succeed')
}

export const chatClient = {
  /** Without both keys there is no chat, and nothing is sent. */
  start(given: ChatServiceSettings): void {
    settings = given.publishKey && given.subscribeKey ? given : undefined
  },

  setUserId(id: string): void {
    userId = id
    ifLoaded((client) => client.setUserId(userId))
  },

  /** Resolves with the time the service gave the message. */
  async publish(channel: string, message: object): Promise<string> {
    const client = await getClient()
    if (!client) throw new Error('No chat service is set')
    const { timetoken } = await client.publish({ channel, message: message as PubNub.Payload })
    return String(timetoken)
  },

  /** The time by the service's own clock. */
  async now(): Promise<string> {
    const client = await getClient()
    if (!client) throw new Error('No chat service is set')
    return String((await client.time()).timetoken)
  },

  /** The newest messages of each channel, or the newest before a time, oldest first. Empty channels are missing. */
  async history(channels: string[], count: number, before?: string): Promise<Record<string, ChatEvent[]>> {
    const client = channels.length ? await getClient() : undefined
    if (!client) return {}
    const reply = await client.fetchMessages({ channels, count, start: before, stringifiedTimeToken: true })
    return Object.fromEntries(
      Object.entries(reply.channels).map(([channel, entries]) => [
        decodeURIComponent(channel),
        entries.map(({ message, timetoken }) => ({ channel, message, timetoken: String(timetoken) })),
      ]),
    )
  },

  /** How many messages each channel has had after its time. */
  async countsSince(times: Record<string, string>): Promise<Record<string, number>> {
    const channels = Object.keys(times)
    const client = channels.length ? await getClient() : undefined
    if (!client) return {}
    return (await client.messageCounts({ channels, channelTimetokens: Object.values(times) })).channels
  },

  /**
   * Resolves once the channels are listened to: what history doesn't hold by then comes live. They are followed until
   * they are left, through every loss of the network and every rest.
   */
  async follow(channels: string[]): Promise<void> {
    for (const channel of channels) wantedChannels.add(channel)
    const client = channels.length ? await getClient() : undefined
    if (!client || isResting) return
    const followed = new Set(client.getSubscribedChannels())
    // Some may have been left before the client was there.
    const added = channels.filter((channel) => wantedChannels.has(channel) && !followed.has(channel))
    if (!added.length && !following.size) return
    const connected = new Promise<void>((succeed, fail) => following.add({ succeed, fail }))
    if (added.length) client.subscribe({ channels: added })
    await withTimeout(() => connected, FOLLOW_LIMIT_MS)
  },

  leave(channels: string[]): void {
    for (const channel of channels) wantedChannels.delete(channel)
    ifLoaded((client) => client.unsubscribe({ channels }))
  },

  leaveAllChannels(): void {
    wantedChannels.clear()
    stopListening()
  },

  /** Hears nothing until `resume`, which takes up all channels again. */
  rest(): void {
    isResting = true
    stopListening()
  },

  resume(): void {
    isResting = false
    // The client itself goes on trying.
    chatClient.follow([...wantedChannels]).catch(() => {})
  },

  /** Hears every message of the followed channels, the user's own included. */
  onMessage(listener: Listener): () => void {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },

  /** Hears when the service is reached again after it was lost for a while. */
  onReturn(listener: () => void): () => void {
    returnListeners.add(listener)
    return () => returnListeners.delete(listener)
  },

  async registerForPush(device: string, channels: string[]): Promise<void> {
    const client = channels.length ? await getClient() : undefined
    await client?.push.addChannels({ channels, device, pushGateway: 'fcm' })
  },

  /** Ends all chat notifications of the device with this push token. */
  async removePushRegistrations(device: string): Promise<void> {
    const client = await getClient()
    await client?.push.deleteDevice({ device, pushGateway: 'fcm' })
  },
}
