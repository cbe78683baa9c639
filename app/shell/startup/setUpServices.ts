import { AppConfig } from '../../core/config/AppConfig'
import { withoutSecrets } from '../../core/web/withoutSecrets'
import { chatClient } from '../../platform/chatClient'
import { startCrashReporter } from '../../platform/crashReporter'
import { googleSignIn } from '../../platform/googleSignIn'
import { marketingPush } from '../../platform/marketingPush'
import { lockPortrait } from '../../platform/orientation'
import { startSessionRecording } from '../../platform/sessionRecording'
import { keepSplash } from '../../platform/splash'
import { wechat } from '../../platform/wechat'

/** Starts what lives as long as the process, before anything is drawn. */
export function setUpServices(): void {
  keepSplash()
  startCrashReporter({
    dsn: AppConfig.CRASH_REPORTING_DSN,
    environment: AppConfig.IS_PRODUCTION ? 'production' : 'staging',
    ignoredMessages: [
      'Network request failed',
      'Failed to fetch',
      'NetworkError',
      // What the phone's `fetch` begins every failure with; the others come from browsers and uploads.
      'fetch failed',
      'withrealtime/messaging',
      'CANNOT_BE_AUTHENTICATED',
    ],
    withoutSecrets,
  })
  marketingPush.start(AppConfig.ONESIGNAL_APPLICATION_ID)
  lockPortrait()
  googleSignIn.start()
  setTimeout(() => void lookForPlayServices(), 1)
  void lookForWeChat()
  chatClient.start({
    url: AppConfig.PUBNUB_URL,
    publishKey: AppConfig.PUBNUB_PUB_KEY,
    subscribeKey: AppConfig.PUBNUB_SUB_KEY,
  })
  if (AppConfig.IS_PRODUCTION) startSessionRecording(AppConfig.SESSION_RECORDING_PROJECT_ID)
}

// Without an answer the service counts as absent, and the sign-in that needs it isn't offered.

async function lookForPlayServices(): Promise<void> {
  AppConfig.hasGooglePlayServices = await googleSignIn.hasPlayServices().catch(() => undefined)
}

async function lookForWeChat(): Promise<void> {
  try {
    const isRegistered = await wechat.register(AppConfig.WECHAT_APP_ID)
    if (isRegistered) AppConfig.vars.isWeChatInstalled = await wechat.isInstalled()
  } catch {}
}
