import type { ExpoConfig } from 'expo/config'

import { version } from './package.json'

const FACEBOOK_APP_ID = process.env.FACEBOOK_APP_ID
const FACEBOOK_CLIENT_TOKEN = process.env.FACEBOOK_CLIENT_TOKEN
const hasFacebook = Boolean(FACEBOOK_APP_ID && FACEBOOK_CLIENT_TOKEN)

const [major, minor, patch] = version.split('.').map(Number)

const webSiteHosts = [
  process.env.EXPO_PUBLIC_DOMIVERA_HOST,
  process.env.EXPO_PUBLIC_DOMIVERA_HONG_KONG_HOST,
  process.env.EXPO_PUBLIC_DOMIVERA_TAIWAN_HOST,
  process.env.EXPO_PUBLIC_DOMIVERA_CHINA_HOST,
].filter((host) => host !== undefined && host !== '')

// The session goes to the service with every call.
const service = process.env.EXPO_PUBLIC_DOMIVERA_API_URL ?? ''
const isServiceSecure = /^https:/i.test(service)
if (process.env.EXPO_PUBLIC_IS_PRODUCTION === 'true' && !isServiceSecure) {
  throw new Error(`A production build needs an https address in EXPO_PUBLIC_DOMIVERA_API_URL, not "${service}"`)
}
const ownHosts = new Set([...webSiteHosts, ...(isServiceSecure ? [new URL(service).hostname] : [])])

const config: ExpoConfig = {
  name: 'Domivera',
  slug: 'domivera-searcher',
  scheme: 'domivera',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './app/assets/images/app-icon.png',
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/images/favicon.png' },
  android: {
    package: 'com.domivera.searcher',
    // Other services' libraries keep their tokens where a backup would take them along.
    allowBackup: false,
    versionCode: major! * 10_000 + minor! * 100 + patch!,
    blockedPermissions: [
      // Saving a lister goes through the phone's own form, which needs no look at the other contacts.
      'android.permission.READ_CONTACTS',
      'android.permission.WRITE_CONTACTS',
      // The template and the download library ask for these; the app neither draws over others nor downloads silently.
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      // The libraries for statistics and Facebook bring these; the app shows nobody advertisements by his phone's id.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'android.permission.ACCESS_ADSERVICES_TOPICS',
    ],
    adaptiveIcon: { foregroundImage: './app/assets/images/app-icon-foreground.png', backgroundColor: '#1D3960' },
    // The web site's addresses open in the app.
    intentFilters: webSiteHosts.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: webSiteHosts.map((host) => ({ scheme: 'https', host })),
          },
        ]
      : [],
    // Push messages need the project's own Firebase file; without it the app builds and stays silent.
    ...(process.env.GOOGLE_SERVICES_FILE ? { googleServicesFile: process.env.GOOGLE_SERVICES_FILE } : {}),
  },
  plugins: [
    './scripts/withComponentName',
    './scripts/withOwnLaunchLinks',
    './scripts/withLinksOpenedOnce',
    ['./scripts/withPlainPages', { ownHosts: [...ownHosts] }],
    ...(process.env.EXPO_PUBLIC_ONESIGNAL_APPLICATION_ID ? ['./scripts/withoutSecondMarketingPush'] : []),
    'expo-asset',
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    [
      'expo-notifications',
      { icon: './app/assets/images/notification-icon.png', color: '#1D3960', defaultChannel: 'news' },
    ],
    'expo-screen-orientation',
    ['expo-splash-screen', { image: './app/assets/images/splash.png', backgroundColor: '#1D3960', imageWidth: 160 }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-location', { locationWhenInUsePermission: 'Shows listings around you.' }],
    ...(process.env.EXPO_PUBLIC_WECHAT_APP_ID ? ['./scripts/withoutWeChatPay', 'expo-native-wechat'] : []),
    ...(hasFacebook ? [facebookPlugin(FACEBOOK_APP_ID!, FACEBOOK_CLIENT_TOKEN!)] : []),
  ],
  extra: { hasFacebook },
  experiments: { reactCompiler: true },
}

function facebookPlugin(appID: string, clientToken: string): [string, object] {
  return [
    'react-native-fbsdk-next',
    { appID, clientToken, displayName: 'Domivera', scheme: `fb${appID}`, isAutoInitEnabled: true },
  ]
}

export default config
