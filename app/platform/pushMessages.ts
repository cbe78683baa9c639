import * as Notifications from 'expo-notifications'

import { type MarketingPayload, marketingPush } from './marketingPush'

export type PushData = Record<string, unknown>
export type PushMessage = {
  id?: string
  /** Anybody who can write into the user's chats can send it. */
  data?: PushData
  /** Given only for a message that the marketing service's own library reports. */
  marketing?: MarketingPayload
}

// The app shows its own alerts while it is open.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
})

function messageOf({ request }: Notifications.Notification): PushMessage {
  const remote = request.trigger && 'remoteMessage' in request.trigger ? request.trigger.remoteMessage : undefined
  const data = remote?.data ?? request.content.data
  return { id: remote?.messageId ?? request.identifier, data: data && Object.keys(data).length > 0 ? data : undefined }
}

const isAllowed = ({ granted, ios }: Notifications.NotificationPermissionsStatus): boolean =>
  granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL

let isRegistered = false

export const pushMessages = {
  hasPermission: async (): Promise<boolean> => isAllowed(await Notifications.getPermissionsAsync()),
  requestPermission: async (): Promise<boolean> => isAllowed(await Notifications.requestPermissionsAsync()),
  /** Whether this run of the app has fetched its token. */
  isRegistered: (): boolean => isRegistered,
  /** Registers the device and gives its push token; rejects where the Firebase file is missing. */
  fetchToken: async (): Promise<string> => {
    // Named in the phone's settings; without a channel of the app's own, messages arrive there as "Miscellaneous".
    const { HIGH } = Notifications.AndroidImportance
    await Notifications.setNotificationChannelAsync('news', { name: 'Domivera', importance: HIGH })
    const { data } = await Notifications.getDevicePushTokenAsync()
    isRegistered = true
    return String(data)
  },
  onTokenChange: (listener: (token: string) => void): (() => void) => {
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)))
    return () => subscription.remove()
  },
  /** Messages that arrive while the app is open. */
  onMessage: (listener: (message: PushMessage) => void): (() => void) => {
    const subscription = Notifications.addNotificationReceivedListener((one) => listener(messageOf(one)))
    return () => subscription.remove()
  },
  /** Notifications tapped while the app ran, those of the marketing service too. */
  onOpened: (listener: (message: PushMessage) => void): (() => void) => {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      listener(messageOf(notification)),
    )
    const stopMarketing = marketingPush.onOpened((marketing) => listener({ marketing }))
    return () => {
      subscription.remove()
      stopMarketing()
    }
  },
  /** The notification that started the app; given once. */
  takeLaunchMessage: async (): Promise<PushMessage | null> => {
    const response = Notifications.getLastNotificationResponse()
    if (!response) return null
    Notifications.clearLastNotificationResponse()
    return messageOf(response.notification)
  },
  setBadgeCount: (count: number): void => {
    Notifications.setBadgeCountAsync(count).catch(() => {})
  },
}
