import type { SocialProvider } from '../../common/sign_up/signUpButtonNames'
import { AppConfig } from '../../core/config/AppConfig'

/** What a screen with provider buttons hands to the sign-in that a button starts. */
export interface SocialSignInHost {
  setIsBusy: (isBusy: boolean) => void
  /** Null where the user was not asked, as when signing in. */
  receive_promotions: boolean | null
  /** Leaves the screen and goes on where the user was. Comes after the sign-in's own toast, which may be followed by another. */
  onSignedIn: () => void
}

/** A provider's button shows only where its sign-in stands here. */
export const socialSignIns: Partial<Record<SocialProvider, (host: SocialSignInHost) => void>> = {}

const isOnPhone: Record<SocialProvider, () => boolean> = {
  google: () => AppConfig.hasGooglePlayServices === true,
  facebook: () => true,
  wechat: () => AppConfig.vars.isWeChatInstalled,
}

export const offeredProviders = (): SocialProvider[] =>
  (['google', 'facebook', 'wechat'] as const).filter((provider) => provider in socialSignIns && isOnPhone[provider]())
