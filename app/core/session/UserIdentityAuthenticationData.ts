/*
 * Keeps ids and tokens of social accounts in protected storage, one entry per value. The table of
 * entries by provider drives the single getters and setters as well as the clearing. The setters
 * for a whole provider and the has-checks name their entries themselves, so a change to the table
 * has to be repeated there.
 */
import { protectedStorage } from '../../platform/protectedStorage'

const entriesByProvider = {
  google: ['google_id', 'google_access_token'],
  facebook: ['facebook_id', 'facebook_access_token'],
  wechat: ['wechat_unionid', 'wechat_openid', 'wechat_access_token'],
  apple: ['apple_id', 'apple_access_token', 'apple_access_token_secret'],
} as const

type Provider = keyof typeof entriesByProvider
type Entry = (typeof entriesByProvider)[Provider][number]
/**
 * Derived from the table: `google_id` there yields `get_google_id` and `set_google_id` here.
 */
type Accessors = { [Name in Entry as `get_${Name}`]: () => string | null } & {
  [Name in Entry as `set_${Name}`]: (text: string) => void
}

/**
 * Reading and writing must build the same key, and a renamed entry would no longer find what is
 * already stored.
 */
const read = (entry: Entry) => protectedStorage.get(`UserIdentityAuthenticationData.${entry}`)
const write = (entry: Entry, text: string | null) =>
  protectedStorage.set(`UserIdentityAuthenticationData.${entry}`, text)

const clear = (provider: Provider) => entriesByProvider[provider].forEach((entry) => write(entry, null))
/**
 * An empty text counts as missing here, just like null.
 */
const hold = (...entries: Entry[]) => entries.every((entry) => Boolean(read(entry)))

/**
 * `Object.fromEntries` loses the exact names, so the cast restores them; it holds only while these
 * templates match those in `Accessors`.
 */
const accessors = Object.fromEntries(
  Object.values(entriesByProvider)
    .flat()
    .flatMap((entry) => [
      [`get_${entry}`, () => read(entry)],
      [`set_${entry}`, (text: string) => write(entry, text)],
    ]),
) as Accessors

/** The social identity the user signed in with. */
export const UserIdentityAuthenticationData = {
  ...accessors,

  set_google(id: string, access_token: string) {
    write('google_id', id)
    write('google_access_token', access_token)
  },
  set_facebook(id: string, access_token: string) {
    write('facebook_id', id)
    write('facebook_access_token', access_token)
  },
  set_apple(id: string, access_token: string, access_token_secret: string) {
    write('apple_id', id)
    write('apple_access_token', access_token)
    write('apple_access_token_secret', access_token_secret)
  },
  set_wechat(unionid: string, openid: string, access_token: string) {
    write('wechat_unionid', unionid)
    write('wechat_openid', openid)
    write('wechat_access_token', access_token)
  },

  clear_google: () => clear('google'),
  clear_facebook: () => clear('facebook'),
  clear_wechat: () => clear('wechat'),
  clear_apple: () => clear('apple'),
  clear_all: () => (Object.keys(entriesByProvider) as Provider[]).forEach(clear),

  has_google_identity: () => hold('google_id', 'google_access_token'),
  has_facebook_identity: () => hold('facebook_id', 'facebook_access_token'),
  // The token secret is stored but not asked for, so id and token alone make an Apple identity.
  has_apple_identity: () => hold('apple_id', 'apple_access_token'),
  // Likewise `wechat_openid` may be missing.
  has_wechat_identity: () => hold('wechat_unionid', 'wechat_access_token'),
}
