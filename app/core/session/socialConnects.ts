/*
 * Turns the credentials of four identity providers into one kind of request to `omniauths`, sent
 * through `openSession`. Google and Facebook have the same arguments and share `connect`; Apple
 * and WeChat build their own, as their credentials and profile data differ. Each also hands over a
 * function that stores the identity on the phone.
 */
import { openSession, type SetUserProfile } from './openSession'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'

/**
 * The order matters to callers: several neighbours are strings, so two swapped ones would still
 * compile.
 */
type ConnectArguments = [
  uid: string,
  token: string,
  name: string | null | undefined,
  email: string | null | undefined,
  receive_promotions: boolean | null | undefined,
  image_url: string | null | undefined,
  setUserProfile: SetUserProfile,
]

/**
 * For `receive_promotions`, null becomes undefined while a plain false is kept as a refusal.
 * `email` and `name` go on as they are, null included.
 */
const connect = (
  operation: string,
  provider: string,
  setIdentity: (uid: string, token: string) => void,
  [uid, token, name, email, receive_promotions, image_url, setUserProfile]: ConnectArguments,
) =>
  openSession({
    operation,
    path: 'omniauths',
    data: {
      provider,
      uid,
      credentials: { token },
      info: { email, name, receive_promotions: receive_promotions ?? undefined },
    },
    setUserProfile,
    // Nothing is stored here; whether and when it runs is up to `openSession`.
    storeIdentity: () => setIdentity(uid, token),
    image_url,
  })

/**
 * `set_google` is passed without its object, so it must not depend on `this`. The same holds for
 * `set_facebook` below.
 */
export const connect_with_google = (...args: ConnectArguments): Promise<void> =>
  connect('connect_with_google', 'google_oauth2', UserIdentityAuthenticationData.set_google, args)

export const connect_with_facebook = (...args: ConnectArguments): Promise<void> =>
  connect('connect_with_facebook', 'facebook', UserIdentityAuthenticationData.set_facebook, args)

/**
 * An empty `email` or `name` is left undefined, like null. There is no picture to pass on.
 */
export const connect_with_apple = (user: {
  uid: string
  access_token: string
  access_token_secret: string
  name?: string | null
  email?: string | null
  receive_promotions?: boolean | null
  setUserProfile: SetUserProfile
}): Promise<void> =>
  openSession({
    operation: 'connect_with_apple',
    path: 'omniauths',
    data: {
      provider: 'apple',
      uid: user.uid,
      credentials: { token: user.access_token, token_secret: user.access_token_secret },
      info: {
        email: user.email || undefined,
        name: user.name || undefined,
        receive_promotions: user.receive_promotions ?? undefined,
      },
    },
    setUserProfile: user.setUserProfile,
    storeIdentity: () =>
      UserIdentityAuthenticationData.set_apple(user.uid, user.access_token, user.access_token_secret),
  })

/**
 * The service gets `unionid` as the `uid`; `openid` is only kept with the identity on the phone.
 * No email is sent.
 */
export const connect_with_wechat = (
  unionid: string,
  openid: string,
  token: string,
  name: string | null | undefined,
  receive_promotions: boolean | null | undefined,
  image_url: string | null | undefined,
  setUserProfile: SetUserProfile,
): Promise<void> =>
  openSession({
    operation: 'connect_with_wechat',
    path: 'omniauths',
    data: {
      provider: 'wechat',
      uid: unionid,
      credentials: { token },
      info: { name, receive_promotions: receive_promotions ?? undefined },
    },
    setUserProfile,
    storeIdentity: () => UserIdentityAuthenticationData.set_wechat(unionid, openid, token),
    image_url,
  })
