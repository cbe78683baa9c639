import { computer } from '../../platform/computer'
import { textSettings } from '../../translations/textSettings'

// The bundler puts a setting's value where its whole name is written out, so none can be read by a computed name.

const IS_PRODUCTION =
  // A run from the sources may do without; a build has to say what it is.
  process.env.EXPO_PUBLIC_IS_PRODUCTION || (process.env.NODE_ENV === 'production' ? '' : 'false')

if (IS_PRODUCTION !== 'true' && IS_PRODUCTION !== 'false') {
  throw new Error(`EXPO_PUBLIC_IS_PRODUCTION must be "true" or "false", not "${IS_PRODUCTION}"`)
}

/** A browser build may name the web service by path alone, on the host that serves the page. */
const onThisHost = (address: string) =>
  address.startsWith('/') && globalThis.location ? globalThis.location.origin + address : address

const DOMIVERA_API_URL = onThisHost(process.env.EXPO_PUBLIC_DOMIVERA_API_URL || `http://${computer}:8787/api`)
const DOMIVERA_HOST = process.env.EXPO_PUBLIC_DOMIVERA_HOST || 'www.domivera.example'

/** Beside its interface the local service stands in for the outside look-ups. */
const localService = DOMIVERA_API_URL.replace(/\/api$/, '')

/** Without keys a development build chats through the local service, and a production build not at all. */
const chatsLocally = !process.env.EXPO_PUBLIC_PUBNUB_SUB_KEY && IS_PRODUCTION === 'false'

export const settings = {
  IS_PRODUCTION: IS_PRODUCTION === 'true',

  /** Without a slash at the end, as every address here; request paths are appended. */
  DOMIVERA_API_URL,
  DOMIVERA_HOST,
  /** The product's web site. */
  WEB_SITE_URL: process.env.EXPO_PUBLIC_DOMIVERA_HOST ? `https://${DOMIVERA_HOST}` : `${localService}/web`,
  /** The web site's hosts by market. */
  DOMIVERA_MARKET_HOSTS: {
    HK: process.env.EXPO_PUBLIC_DOMIVERA_HONG_KONG_HOST || DOMIVERA_HOST,
    TW: process.env.EXPO_PUBLIC_DOMIVERA_TAIWAN_HOST || 'tw.domivera.example',
    CN: process.env.EXPO_PUBLIC_DOMIVERA_CHINA_HOST || 'cn.domivera.example',
  },
  DOMIVERA_CONTENT_HOST: process.env.EXPO_PUBLIC_DOMIVERA_CONTENT_HOST || 'content.domivera.example',

  CUSTOMER_SERVICE_EMAIL: textSettings.customer_service_email,
  TECHNICAL_SUPPORT_EMAIL: process.env.EXPO_PUBLIC_TECHNICAL_SUPPORT_EMAIL || 'support@domivera.example',
  iOS_ApplicationId: process.env.EXPO_PUBLIC_IOS_APPLICATION_ID || '1000000001',

  // An outside service without its setting stays silent.
  CRASH_REPORTING_DSN: process.env.EXPO_PUBLIC_CRASH_REPORTING_DSN || '',
  SESSION_RECORDING_PROJECT_ID: process.env.EXPO_PUBLIC_SESSION_RECORDING_PROJECT_ID || '',
  ONESIGNAL_APPLICATION_ID: process.env.EXPO_PUBLIC_ONESIGNAL_APPLICATION_ID || '',
  PUBNUB_PUB_KEY: process.env.EXPO_PUBLIC_PUBNUB_PUB_KEY || (chatsLocally ? 'local' : ''),
  PUBNUB_SUB_KEY: process.env.EXPO_PUBLIC_PUBNUB_SUB_KEY || (chatsLocally ? 'local' : ''),
  PUBNUB_URL:
    process.env.EXPO_PUBLIC_PUBNUB_URL || (chatsLocally ? `${localService}/messaging` : 'https://ps.pndsn.com'),
  /** The account whose advertisements stand above commercial listings. */
  AD_NETWORK_CODE: process.env.EXPO_PUBLIC_AD_NETWORK_CODE || '',
  WECHAT_APP_ID: process.env.EXPO_PUBLIC_WECHAT_APP_ID || '',
  /** The whole address of the service that holds the WeChat secret. */
  WECHAT_TOKEN_EXCHANGE_URL: process.env.EXPO_PUBLIC_WECHAT_TOKEN_EXCHANGE_URL || `${localService}/wechat/token`,
  /** GET /sns/userinfo */
  WECHAT_URL: process.env.EXPO_PUBLIC_WECHAT_APP_ID ? 'https://api.weixin.qq.com' : `${localService}/wechat`,
  GOOGLE_CLOUD_API_KEY_ONBOARDING_PLACE_DETAILS:
    process.env.EXPO_PUBLIC_GOOGLE_CLOUD_API_KEY_ONBOARDING_PLACE_DETAILS || '',
  /** GET /maps/api/place/autocomplete/json and /maps/api/place/details/json */
  PLACES_URL: process.env.EXPO_PUBLIC_GOOGLE_CLOUD_API_KEY_ONBOARDING_PLACE_DETAILS
    ? 'https://maps.googleapis.com'
    : IS_PRODUCTION === 'false'
      ? localService
      : '',

  /** The whole address of the web hook that takes requests to delete an account. */
  ACCOUNT_DELETION_WEBHOOK_URL:
    process.env.EXPO_PUBLIC_ACCOUNT_DELETION_WEBHOOK_URL || `${localService}/hooks/account_deletion`,
  /** By which the store knows the app for those who list. */
  LISTER_APP_PACKAGE_ID: process.env.EXPO_PUBLIC_LISTER_APP_PACKAGE_ID || 'com.domivera.lister',

  /** GET /json, and /vt for the map tile that tells whether the world's maps can be reached. */
  IP_GEOLOCATION_URL: process.env.EXPO_PUBLIC_IP_GEOLOCATION_URL || `${localService}/geo`,
  MAP_TILE_PROBE_URL: process.env.EXPO_PUBLIC_MAP_TILE_PROBE_URL || `${localService}/geo`,
  /** GET /lookup */
  STORE_LOOKUP_URL: process.env.EXPO_PUBLIC_STORE_LOOKUP_URL || `${localService}/store`,
  /** GET /daily/hkd.json */
  CURRENCY_RATES_URL: process.env.EXPO_PUBLIC_CURRENCY_RATES_URL || `${localService}/rates`,
  /** The page that plays a hosted video; its id is appended. */
  VIDEO_PLAYER_URL: process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL || `${localService}/web/video`,
  /** GET /1.x/ */
  STATIC_MAPS_URL: process.env.EXPO_PUBLIC_STATIC_MAPS_URL || `${localService}/static-map`,
  /** `{layer}` is road or satellite. */
  MAP_TILES_URL: process.env.EXPO_PUBLIC_MAP_TILES_URL || `${localService}/tiles/{layer}/{z}/{x}/{y}.png`,
}
