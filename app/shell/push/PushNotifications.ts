import { AppConfig } from '../../core/config/AppConfig'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { keyValueStore } from '../../platform/keyValueStore'
import { type PushMessage, pushMessages } from '../../platform/pushMessages'
import { registerWithOneSignalAndUpdateTags } from './marketingTags'
import { openMarketingPush, openPushMessage, type PushHandlers } from './openPushMessage'
import { showPushMessage } from './showPushMessage'

export { registerWithOneSignalAndUpdateTags }

let stopListening: (() => void)[] = []
let lastShownId: string | undefined
let lastOpenedId: string | undefined

/** Starts to follow push messages, in place of an earlier call. */
export function registerPushNotification(handlers: PushHandlers): void {
  for (const stop of stopListening) stop()
  const open = (message: PushMessage) => {
    // The phone may report the tap that started the app twice.
    if (message.id && message.id === lastOpenedId) return
    lastOpenedId = message.id
    if (message.marketing) openMarketingPush(message.marketing, handlers)
    else if (message.data) openPushMessage(message.data, handlers)
  }
  stopListening = [
    pushMessages.onTokenChange(takeToken),
    pushMessages.onMessage((message) => {
      if (message.id && message.id === lastShownId) return
      lastShownId = message.id
      if (message.data) showPushMessage(message.data, handlers)
    }),
    pushMessages.onOpened(open),
  ]
  pushMessages.takeLaunchMessage().then(
    (message) => message && open(message),
    () => {},
  )
  // A newcomer is asked for the permission later, when he knows what for.
  invokeNotificationRegistration(
    keyValueStore.getBoolean('onboardingComplete') === true || UserSessionAuthenticationData.has_auth_info(),
  )
}

/** Makes the device known to the services, if need be after asking for the permission. Failures go unnoticed. */
export function invokeNotificationRegistration(asksForPermission: boolean): void {
  const registration = asksForPermission ? registerWhenAllowed() : registerQuietly()
  registration.catch(() => {})
}

async function registerWhenAllowed(): Promise<void> {
  if ((await pushMessages.hasPermission()) || (await pushMessages.requestPermission())) await fetchToken()
}

async function registerQuietly(): Promise<void> {
  if (!pushMessages.isRegistered()) await fetchToken()
}

async function fetchToken(): Promise<void> {
  const token = await pushMessages.fetchToken()
  if (token) takeToken(token)
}

function takeToken(token: string): void {
  AppConfig.vars.fcmToken = token
  AuthenticationUtils.register_device()
  registerWithOneSignalAndUpdateTags()
}
