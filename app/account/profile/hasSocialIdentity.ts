import { UserIdentityAuthenticationData as identity } from '../../core/session/UserIdentityAuthenticationData'

/** Whoever signed in through another service has no password here. */
export const hasSocialIdentity = (): boolean =>
  identity.has_facebook_identity() ||
  identity.has_google_identity() ||
  identity.has_wechat_identity() ||
  identity.has_apple_identity()
