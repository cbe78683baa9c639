/*
 * Speaks the HTTP protocol of the messaging service on the given router: publishing, waiting for
 * messages, history, unread counts, presence and push registration. Messages and their tokens live
 * in channels, and the handlers translate between those and the wire format. A token marks a point
 * in a channel's stream: clients get one from a reply and send it back to ask for what came after
 * or before it. Device registrations are the only state kept here.
 */
import { Refusal, Reply, type Call, type Router } from '../router'
import type { Channels, Publication } from './Channels'

/** As long as the real service waits for a message. */
const LONGEST_WAIT_MS = 280_000
/**
 * Compared with the length of the whole request address, in which the published message travels.
 */
const LONGEST_ADDRESS = 32 * 1024
const MOST_MESSAGES = { ofOneChannel: 100, ofEachOfSeveral: 25 }
const MOST_COUNTED_CHANNELS = 100

/**
 * A missing or empty segment gives an empty list, not a list with one empty name.
 */
const names = (segment = '') => segment.split(',').filter(Boolean)
/**
 * Throws, so the code after a call to it does not run.
 */
const refuse = (status: number, error_message: string) => {
  throw new Refusal(status, { status, error: true, error_message })
}

/** The part of the messaging service's protocol that the app's client speaks, with the same limits. */
export function addMessagingProtocol(
  router: Router,
  channels: Channels,
  onPublished: (publication: Publication) => void,
): void {
  // Keyed by device alone; the subscription key in the path is not looked at.
  const devices = new Map<string, Set<string>>()

  router.on('GET /messaging/time/0', () => new Reply([String(channels.now())]))

  router.on('GET /messaging/publish/*/*/0/*/0/*', ({ params, query, request }) => {
    if ((request.url ?? '').length > LONGEST_ADDRESS) refuse(413, 'Message Too Large')
    // The wildcards are numbered from 0, which makes the third the channel and the fourth the
    // message as JSON.
    const publication = channels.publish(params[2]!, JSON.parse(params[3]!), String(query.uuid))
    // Runs after the message has its token and before the reply, so an answer is set going only
    // for a message already in the channel.
    onPublished(publication)
    return new Reply([1, 'Sent', String(publication.token)])
  })

  router.on('GET /messaging/v2/subscribe/*/*/0', async ({ params, query, request }: Call) => {
    const reply = (found: Publication[], token: bigint) =>
      new Reply({
        t: { t: String(token), r: 1 },
        m: found.map(({ channel, message, publisher, token }) => ({
          a: '1',
          f: 0,
          i: publisher,
          p: { t: String(token), r: 1 },
          k: params[0],
          c: channel,
          d: message,
        })),
      })
    // A first call has no token yet. It gets the current one at once, without messages, and the
    // client waits from there with its next call.
    if (!query.tt || query.tt === '0') return reply([], channels.now())
    const start = BigInt(query.tt)
    // Ends the wait when the client hangs up, which would otherwise go on for up to 280 seconds
    // with nobody to answer.
    const gone = new AbortController()
    const leave = () => gone.abort()
    request.socket.once('close', leave)
    const found = await channels.next(names(params[1]), start, LONGEST_WAIT_MS, gone.signal)
    // A kept-alive socket serves many requests, so the listener has to go or they would pile up on
    // it.
    request.socket.off('close', leave)
    // If nothing came the client gets its own token back and resumes from the same point, missing
    // nothing.
    return reply(found, found.at(-1)?.token ?? start)
  })

  router.on('GET /messaging/v3/history/sub-key/*/channel/*', ({ params, query }) => {
    const wanted = names(params[1])
    const most = wanted.length > 1 ? MOST_MESSAGES.ofEachOfSeveral : MOST_MESSAGES.ofOneChannel
    // A missing, zero or unreadable max falls back to the limit. A max of 500 gives 100 for one
    // channel and 25 for each of several.
    const count = Math.min(most, Number(query.max) || most)
    // Tokens are parsed as bigint because they can be larger than a number holds exactly.
    const start = query.start ? BigInt(query.start) : undefined
    const found = wanted.map((name) => [name, channels.before(name, count, start)] as const)
    return new Reply({
      status: 200,
      error: false,
      error_message: '',
      channels: Object.fromEntries(
        found
          .filter(([, list]) => list.length)
          .map(([name, list]) => [
            name,
            list.map(({ message, token, publisher }) => ({
              message,
              timetoken: query.string_message_token === 'true' ? String(token) : Number(token),
              uuid: publisher,
              message_type: null,
            })),
          ]),
      ),
    })
  })

  router.on('GET /messaging/v3/history/sub-key/*/message-counts/*', ({ params, query }) => {
    const wanted = names(params[1])
    if (wanted.length > MOST_COUNTED_CHANNELS) refuse(400, 'Too many channels')
    // Either one token per channel, in the order of the names, or a single one for them all: a
    // channel without its own takes the first.
    const tokens = String(query.channelsTimetoken ?? query.timetoken).split(',')
    return new Reply({
      status: 200,
      error: false,
      error_message: '',
      channels: Object.fromEntries(
        wanted.map((name, index) => [name, channels.after(name, BigInt(tokens[index] ?? tokens[0]!)).length]),
      ),
      more: {},
    })
  })

  // Gives the app the reply it expects; who is present is not recorded.
  const present = () => new Reply({ status: 200, message: 'OK', service: 'Presence' })
  router.on('GET /messaging/v2/presence/sub-key/*/channel/*/leave', present)
  router.on('GET /messaging/v2/presence/sub-key/*/channel/*/heartbeat', present)

  // One route adds, removes and lists. Removal comes second, so a name given in both ends up
  // unregistered, and adding a name twice has no effect.
  router.on('GET /messaging/v1/push/sub-key/*/devices/*', ({ params, query }) => {
    const registered = devices.get(params[1]!) ?? new Set()
    for (const name of names(query.add)) registered.add(name)
    for (const name of names(query.remove)) registered.delete(name)
    devices.set(params[1]!, registered)
    // A change is confirmed with a fixed reply, while a call with neither add nor remove gets the
    // list of channels.
    return new Reply(query.add || query.remove ? [1, 'Modified Channels'] : [...registered])
  })
  router.on('GET /messaging/v1/push/sub-key/*/devices/*/remove', ({ params }) => {
    devices.delete(params[1]!)
    return new Reply([1, 'Removed Device'])
  })
}
