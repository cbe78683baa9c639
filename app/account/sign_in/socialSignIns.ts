/*
 * Describes each provider in the same three steps, which signInWith takes in order. First ask has
 * the user agree; the function it returns fetches what is still needed; the Connect from that
 * hands the identity to the web service along with the answer about promotions. The first step
 * runs before send, the other two inside it. The texts tell how each outcome is worded.
 */
import type { IconName } from '../../common/blocks/pictures/Icon'
import type { SocialProvider } from '../../common/forms/signUpButtonNames'
import { AppConfig } from '../../core/config/AppConfig'
import { UserContext } from '../../core/stores/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { facebook } from '../../platform/facebook'
import { googleSignIn } from '../../platform/googleSignIn'
import type { TranslationKey } from '../../translations'
import { authorizeWithWeChat, fetchWeChatUser } from './weChatUser'

/** Hands the identity to the web service. */
type Connect = (receive_promotions: boolean | null) => Promise<void>

/**
 * A user who cancels or shares no address is an outcome and comes back as a string. Whatever is
 * thrown counts as a failure.
 */
interface SocialSignIn {
  isOnPhone: () => boolean
  /** Has the user agree at the provider's. What still has to be asked of the provider comes after that. */
  ask: () => Promise<'cancelled' | 'without_email' | (() => Promise<Connect>)>
  texts: {
    /**
     * Also stands in for the other three where they are left out, as with wechat.
     */
    failed: TranslationKey
    cancelled?: TranslationKey
    without_email?: TranslationKey
    /** When the web service refuses; left out where that is told like any failure. */
    refused?: TranslationKey
  }
  /** The provider's own words say what went wrong. */
  explainsFailures?: true
  /**
   * For the success toast, unless the host brings its own.
   */
  icon?: IconName
}

const { setUserProfile } = UserContext.getState()

export const socialSignIns: Record<SocialProvider, SocialSignIn> = {
  google: {
    // Compared with true, so a value that is not set counts as no.
    isOnPhone: () => AppConfig.hasGooglePlayServices === true,
    ask: async () => {
      const answer = await googleSignIn.signIn()
      if (answer.type === 'cancelled') return 'cancelled'
      // The user does not read these words: google lacks explainsFailures, so signInWith shows the
      // failed text.
      if (answer.type === 'other') throw new Error('Google named no user')
      const { id, email, name, photo } = answer.user
      // Checked before the token is fetched, since without an address there is nothing to connect.
      if (!email) return 'without_email'
      // The token is left to the second step, where the wait falls under send and its time limit.
      return async () => {
        const token = await googleSignIn.fetchToken()
        return (receive_promotions) =>
          AuthenticationUtils.connect_with_google(id, token, name, email, receive_promotions, photo, setUserProfile)
      }
    },
    texts: {
      failed: 'login.popups.google_fail',
      cancelled: 'login.popups.google_cancel',
      without_email: 'login.popups.google_w_o_email',
      refused: 'login.popups.sign_in_fail',
    },
    icon: 'logo-google',
  },

  facebook: {
    isOnPhone: () => true,
    ask: async () => {
      if ((await facebook.logIn()) === 'cancelled') return 'cancelled'
      const { id, name, email, picture } = await facebook.fetchUser()
      // The user is told without waiting for this. The empty catch stands before logOut, so that
      // the log-out follows even when revoking fails.
      if (!email) {
        // Otherwise Facebook would not ask for the address again.
        void facebook
          .revokePermissions()
          .catch(() => {})
          .then(facebook.logOut)
        return 'without_email'
      }
      // Nothing is left to fetch, so the second step returns at once. The token is read while
      // connecting; if it is missing, the error counts as a refusal and the user sees the refused
      // text, not the provider's words.
      return async () => async (receive_promotions) => {
        const token = await facebook.currentToken()
        if (!token) throw new Error('Facebook gave no token')
        const image_url = picture?.data?.url
        await AuthenticationUtils.connect_with_facebook(
          id,
          token,
          name,
          email,
          receive_promotions,
          image_url,
          setUserProfile,
        )
      }
    },
    texts: {
      failed: 'login.popups.facebook_fail',
      cancelled: 'login.popups.facebook_cancel',
      without_email: 'login.popups.facebook_w_o_email',
      refused: 'login.popups.sign_in_fail',
    },
    explainsFailures: true,
    icon: 'logo-facebook',
  },

  wechat: {
    isOnPhone: () => AppConfig.vars.isWeChatInstalled,
    ask: async () => {
      // The code is all that the consent yields. Turning it into a user waits for the second step.
      const code = await authorizeWithWeChat()
      return async () => {
        // Two requests in a row, each with 40 seconds of its own, while signInWith allows 60 for
        // the whole step: two that take 35 each would pass singly but fail together.
        const { unionid, openid, access_token, nickname, headimgurl } = await fetchWeChatUser(code)
        return (receive_promotions) =>
          AuthenticationUtils.connect_with_wechat(
            unionid,
            openid,
            access_token,
            nickname,
            receive_promotions,
            headimgurl,
            setUserProfile,
          )
      }
    },
    texts: { failed: 'login.wechat_sign_in_abort' },
  },
}

/**
 * The list fixes the order of the buttons. On a phone without Google Play services and WeChat it
 * gives just facebook. A new provider has to be added here as well, as the compiler does not ask
 * for it.
 */
export const offeredProviders = (): SocialProvider[] =>
  (['google', 'facebook', 'wechat'] as const).filter((provider) => socialSignIns[provider].isOnPhone())
