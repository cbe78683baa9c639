/*
 * Holds the enquiries of all users and plays the lister in each of them. open files an enquiry
 * under its channel id, by which say and answer find it again; messages pass through put into
 * Channels. Delayed reactions are timers kept by later, so that stop can cancel them. reset
 * empties everything and fills the demo inbox anew, and the constructor relies on it for the first
 * filling.
 */
import type { Accounts, User } from '../accounts'
import type { Listing } from '../data/listings'
import type { World } from '../data/world'
import { drawPicture } from '../drawings/pictures'
import { toBitmap } from '../drawings/toBitmap'
import { Document, Refusal, type Json } from '../router'
import { Channels, tokenOf, type Publication } from './Channels'
import { ANSWERS, SMALL_TALK } from './dialogues'
import { makeEnquiry, timeText, type Enquiry } from './Enquiry'
import { fillInbox } from './fillInbox'
import { hum } from './hum'

interface Attachment {
  /**
   * Profile id of the user in the chat, also for what the lister sends.
   */
  ownerId: number
  /** Drawn or sent; what the endpoint answers with. */
  read: () => unknown
}

/**
 * A photo goes before a voice message, and either takes the place of the text in the message.
 */
type Say = { text?: string; photo?: boolean; voice?: boolean }

const REPLY_AFTER_MS = 1500
const RESPONSE_AFTER_MS = 4000
const PHOTO = { width: 900, height: 675 }

/** The enquiries of all users, and the listers at the other end. */
export class Chats {
  /**
   * reset empties this object and does not replace it, so references to it stay valid.
   */
  readonly channels = new Channels()
  readonly attachments = new Map<number, Attachment>()
  private readonly byChannel = new Map<string, { user: User; enquiry: Enquiry }>()
  private timers = new Set<NodeJS.Timeout>()
  private enquiryCount = 0
  private attachmentCount = 0
  private replyCount = 0
  /** Off while a test speaks for the lister. */
  listersReply = true

  constructor(
    private readonly world: World,
    private readonly accounts: Accounts,
  ) {
    this.reset()
  }

  /**
   * Timers go first, so that no reply from before speaks into the new inbox. The counters return
   * to 0 before fillInbox, which makes the numbering start over each time. The demo account must
   * already exist.
   */
  reset(): void {
    this.stop()
    this.channels.clear()
    this.attachments.clear()
    this.byChannel.clear()
    this.enquiryCount = this.attachmentCount = this.replyCount = 0
    this.listersReply = true
    fillInbox(this, this.world, this.accounts.find('demo@example.com')!)
  }

  stop(): void {
    for (const timer of this.timers) clearTimeout(timer)
    this.timers.clear()
  }

  open(user: User, listing: Listing, message: string | null, createdAt = Date.now()): Enquiry {
    const enquiry = makeEnquiry((this.enquiryCount += 1), listing, message, createdAt)
    user.enquiries.push(enquiry)
    this.byChannel.set(enquiry.domivera_chat_channel.pubnub_channel_id, { user, enquiry })
    return enquiry
  }

  /** The lister looks at a new enquiry after a moment. */
  expectResponse(enquiry: Enquiry): void {
    // The switch is read now, not when the timer fires: turning it off later does not hold back a
    // response already under way.
    if (this.listersReply) this.later(RESPONSE_AFTER_MS, () => this.respond(enquiry, 'property_available'))
  }

  respond(enquiry: Enquiry, response_type: string): void {
    enquiry.response = { created_at: timeText(), response_type }
  }

  /**
   * Numbers run from 70001. The content is made only when read is called, so attaching costs
   * little.
   */
  attach(ownerId: number, read: () => unknown): number {
    const id = 70000 + (this.attachmentCount += 1)
    this.attachments.set(id, { ownerId, read })
    return id
  }

  /** The lister writes; at a past time for what was said before the service started. */
  say(enquiry: Enquiry, { text, photo, voice }: Say, at?: number): Publication {
    // The enquiry must have come from open, or there is no entry to find.
    const { user } = this.byChannel.get(enquiry.domivera_chat_channel.pubnub_channel_id)!
    const attachment = photo ? this.photoFor(enquiry, user) : voice ? this.voiceFor(user) : undefined
    const content = attachment ? { attachment } : { text }
    const body = text ?? (photo ? '-📷-' : '-🎙️-')
    const message = {
      ...content,
      sender_type: 'lister',
      user_id: 900000 + enquiry.listing.id,
      pn_fcm: { notification: { body }, data: { lcr_id: String(enquiry.id), category: 'lcr_chat' } },
      pn_apns: { aps: { alert: { body } } },
    }
    // A new message brings an archived enquiry back; messages of the past leave it as it is.
    if (at === undefined) enquiry.is_archived_by_searcher = false
    return this.put(enquiry, message, at)
  }

  /**
   * Without a time, Channels gives the message a token later than those it gave before. With one,
   * the token is that time; Channels keeps messages in order of arrival, so past ones should be
   * put oldest first.
   */
  put(enquiry: Enquiry, message: Json, at?: number): Publication {
    const { pubnub_channel_id: channel } = enquiry.domivera_chat_channel
    enquiry.domivera_chat_channel.last_message_created_at = timeText(at)
    return this.channels.publish(channel, message, String(message.user_id), at === undefined ? undefined : tokenOf(at))
  }

  /** Answers a searcher's message; now and then with a photo, and always when asked for one. */
  answer({ channel, message }: Publication): void {
    const chat = this.byChannel.get(channel)
    // Passing over other senders keeps the lister from answering itself.
    if (!chat || message?.sender_type !== 'searcher') return
    chat.enquiry.domivera_chat_channel.last_message_created_at = timeText()
    if (!this.listersReply) return
    this.replyCount += 1
    const text = String(message.text ?? '')
    const known = ANSWERS.find(([mentions]) => mentions.test(text))?.[1]
    // Without a known answer, every fourth reply is a photo. The count runs across all chats, so a
    // single chat need not see one at its own fourth message.
    const photo = /photo|picture|相片|照片|圖/i.test(text) || (!known && this.replyCount % 4 === 0)
    const voice = /voice|語音|语音/i.test(text)
    // Someone who asks for both voice and photo gets the voice message.
    const reply = voice
      ? { voice }
      : photo
        ? { photo }
        : { text: known ?? SMALL_TALK[this.replyCount % SMALL_TALK.length]! }
    this.later(REPLY_AFTER_MS, () => this.say(chat.enquiry, reply))
  }

  enquiryOf(id: unknown): Enquiry {
    const found = [...this.byChannel.values()].find(({ enquiry }) => enquiry.id === Number(id))
    if (!found) throw new Refusal(404)
    return found.enquiry
  }

  private voiceFor(user: User) {
    const id = this.attach(user.profile.id, () => new Document('audio/wav', hum()))
    return { id, content_type: 'audio/wav', file_name: 'voice.wav', subtitle: '' }
  }

  private photoFor({ listing }: Enquiry, user: User) {
    // Scene and name are fixed before attach raises the count, so later reads draw the same
    // picture. With 4 attachments so far and listing 12, they are 'bedroom' and '124'.
    const scene = ['living', 'bedroom', 'kitchen'][this.attachmentCount % 3]!
    const name = String(listing.id * 10 + this.attachmentCount)
    const { width, height } = PHOTO
    return {
      id: this.attach(user.profile.id, () =>
        toBitmap(`chat ${scene} ${name}`, 'jpeg', () => drawPicture(scene, name, width, height)),
      ),
      content_type: 'image/jpeg',
      file_name: `${scene}.jpg`,
      subtitle: '',
      image_width: width,
      image_height: height,
    }
  }

  /**
   * A timer that fires takes itself out of the set, which thus holds only work still to come.
   */
  private later(delay: number, work: () => void): void {
    const timer = setTimeout(() => {
      this.timers.delete(timer)
      work()
    }, delay)
    this.timers.add(timer)
  }
}
