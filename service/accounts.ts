/*
 * Keeps the sample service's users and their sessions in memory, so a restart loses them.
 * Registering makes a user, signing in gives out a key pair for that user, and later requests are
 * matched to the user by the header that carries the pair. A reset drops everything and builds the
 * demo user again from the sample data.
 */
import { randomBytes } from 'node:crypto'
import type { IncomingHttpHeaders } from 'node:http'
import { sampleSearches } from './data/savedSearches'
import { fillFollowings } from './followings'
import type { Enquiry } from './messaging/Enquiry'
import { Refusal, type Call, type Json } from './router'

export const SESSION_HEADER = 'x-domivera-api-mobile-v1-authorization'

const SHORTLIST_KINDS = ['listings', 'buildings', 'projects'] as const
export type ShortlistKind = (typeof SHORTLIST_KINDS)[number]
type Row = Record<string, Json>

export interface User {
  profile: {
    id: number
    email: string
    full_name: string | null
    contact_phone: string | null
    image_url: string | null
    created_at: string
  }
  password: string
  identities: string[]
  shortlists: Record<ShortlistKind, Set<number>>
  followings: Record<string, Row[]>
  searches: Row[]
  /** Of market news: what the user has changed. */
  notifications: Record<string, boolean>
  enquiries: Enquiry[]
}

/** Users and their sessions, in memory only. */
export class Accounts {
  private users: User[] = []
  private sessions = new Map<string, User>()
  private lastId = 0

  /**
   * Field initialisers run before this body, so reset can already hand on nextId.
   */
  constructor(private readonly shortlisted: Record<ShortlistKind, number[]>) {
    this.reset()
  }

  reset(): void {
    this.users = []
    this.sessions.clear()
    // The counter starts over before anyone registers, so the demo user has id 1 after every
    // reset.
    this.lastId = 0
    const demo = this.register('demo@example.com', 'demo-pass')
    Object.assign(demo.profile, {
      full_name: 'Dana Demo',
      contact_phone: '+85261234567',
      image_url: '/pictures/avatar/1.jpg',
    })
    fillFollowings(demo, this.nextId)
    demo.searches = sampleSearches()
    // A new Set each time: what the user adds or removes doesn't reach the lists that the next
    // reset reads.
    for (const kind of SHORTLIST_KINDS) demo.shortlists[kind] = new Set(this.shortlisted[kind])
  }

  /**
   * An arrow function keeps its this, as it is passed on by itself to fillFollowings.
   */
  nextId = (): number => (this.lastId += 1)

  /** Whoever's it is: its listings are no secret. */
  findSearch = (id: number): Row | undefined =>
    this.users.flatMap(({ searches }) => searches).find((search) => search.id === id)

  find = (email: unknown): User | undefined =>
    this.users.find((user) => user.profile.email === String(email).trim().toLowerCase())

  findIdentity = (identity: string): User | undefined => this.users.find((user) => user.identities.includes(identity))

  /**
   * Without a password the user gets a random one of 12 hex digits.
   */
  register(email: string, password = randomBytes(6).toString('hex')): User {
    const user: User = {
      profile: {
        id: this.nextId(),
        email: email.trim().toLowerCase(),
        full_name: null,
        contact_phone: null,
        image_url: null,
        created_at: new Date().toISOString(),
      },
      password,
      identities: [],
      shortlists: { listings: new Set(), buildings: new Set(), projects: new Set() },
      followings: {},
      searches: [],
      notifications: {},
      enquiries: [],
    }
    this.users.push(user)
    return user
  }

  signIn(user: User) {
    const [access_key, secret_access_key] = [randomBytes(8).toString('hex'), randomBytes(16).toString('hex')]
    // The header has to carry exactly this text, both keys with a colon between. Signing in again
    // adds a session and leaves the earlier ones valid.
    this.sessions.set(`${access_key}:${secret_access_key}`, user)
    return { user_session: { access_key, secret_access_key }, user: user.profile }
  }

  /**
   * A missing header turns into the text "undefined", which has no colon and so matches no
   * session.
   */
  signOut = (headers: IncomingHttpHeaders) => this.sessions.delete(String(headers[SESSION_HEADER]))

  userOf = (headers: IncomingHttpHeaders): User | undefined => this.sessions.get(String(headers[SESSION_HEADER]))
}

export function signedIn({ user }: Call): User {
  if (!user) throw new Refusal(401, { message: 'No valid session' })
  return user
}
