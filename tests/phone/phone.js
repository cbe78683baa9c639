/* global jest, __dirname */
// What a phone offers the app's JavaScript. Expo's modules have the functions that their Kotlin sources declare, so that
// a call of anything else fails here as it would there.
const fs = require('node:fs')
const path = require('node:path')

// Must come first: it sets up `globalThis.expo`, which the next line takes apart.
require('expo-modules-core/src/polyfill/dangerous-internal').installExpoGlobalPolyfill()
const { modules, NativeModule, SharedObject } = globalThis.expo

const permission = async () => ({ granted: false, canAskAgain: true, status: 'undetermined' })
/**
 * Where a bare `undefined` won't do, these replies are laid over the functions read from the
 * Kotlin sources. The keys are the native modules' names, as `offer` gets them.
 */
const answers = {
  ExponentConstants: {
    executionEnvironment: 'bare',
    manifest: '{"name":"Domivera","slug":"domivera","scheme":"domivera"}',
  },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'en-HK' }] },
  ExpoSecureStore: { getValueWithKeySync: () => null },
  ExpoNotificationPermissionsModule: { getPermissionsAsync: permission, requestPermissionsAsync: permission },
  ExpoLocation: { hasServicesEnabledAsync: async () => true, getForegroundPermissionsAsync: permission },
  ExpoLinking: { getLinkingURL: () => null },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoCrypto: { randomUUID: () => require('node:crypto').randomUUID() },
}

/**
 * Builds one native module from its Kotlin source: a function for each declared name, then a class
 * for each declared `Class`. The functions return nothing, or a promise of nothing for the
 * asynchronous ones. The replies from `answers` come last, so that they win over these; a module
 * without any is left as it is.
 */
function offer(name, source) {
  // Finds the names in declarations such as `AsyncFunction("getItem")`, `Function<Int>("size")` or
  // `Class(Player::class)`, which give `getItem`, `size` and `Player`. The word boundary keeps a
  // search for `Function` from also taking `AsyncFunction`, whose result must be a promise.
  const namesAfter = (word) =>
    [...source.matchAll(new RegExp(`\\b${word}(?:<[^>(]*>)?\\(\\s*"?(\\w+)`, 'g'))].map(([, one]) => one)
  const withFunctions = (target) => {
    for (const one of namesAfter('(?:Static)?Function')) target[one] = () => undefined
    for (const one of namesAfter('(?:Static)?AsyncFunction')) target[one] = async () => undefined
    return target
  }
  modules[name] = withFunctions(new NativeModule())
  // A source's functions aren't told apart by owner, so its classes get the same ones as the
  // module.
  for (const one of namesAfter('Class')) withFunctions((modules[name][one] = class extends SharedObject {}).prototype)
  Object.assign(modules[name], answers[name])
}

const packages = path.resolve(__dirname, '../../node_modules')
for (const name of fs.readdirSync(packages).filter((one) => /^expo(-|$)/.test(one))) {
  const sources = path.join(packages, name, 'android/src/main')
  for (const file of fs.existsSync(sources) ? fs.readdirSync(sources, { recursive: true }) : []) {
    // Other files count as empty text, in which no module name is found, so they are passed over.
    const source = file.endsWith('.kt') ? fs.readFileSync(path.join(sources, file), 'utf8') : ''
    const module = /\b(?:Name\(|moduleName = )"(\w+)"/.exec(source)?.[1]
    // The name alone isn't enough, as other Kotlin code may contain `Name("…")` too; the file must
    // also mention `ModuleDefinition`.
    if (module && source.includes('ModuleDefinition')) offer(module, source)
  }
}

// What the compiler refuses in the app, a library could still ask for.
delete Array.prototype.toSorted
delete Map.groupBy
delete Object.groupBy
delete Array.fromAsync

// Nothing is laid out here, so code that measures an element gets this fixed box.
require('@react-native/jest-preset/jest/MockNativeMethods').default.getBoundingClientRect = () => ({
  x: 0,
  y: 0,
  width: 100,
  height: 40,
})
require('react-native-gesture-handler/jestSetup')
require('../../node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup')

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'))
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'))
// The list chooses its rows by measured sizes. With a window 844 high and rows of 200, about five
// rows fit (844 / 200 = 4.2), so rows are drawn without a real layout. The module's other
// functions stay real.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (width, height) => () => ({ x: 0, y: 0, width, height })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(390, 844),
    measureFirstChildLayout: size(390, 844),
    measureItemLayout: size(390, 200),
  }
})
// The store then keeps to memory.
jest.mock('react-native-nitro-modules', () => ({}))
// The bundler leaves it out.
jest.mock('react-native-url-polyfill/auto', () => undefined)
// A string serves as a component: React renders it as a host element of that name, with no native
// view behind it.
jest.mock('react-native-pdf', () => 'Pdf')
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('react-native-onesignal', () => ({}))
jest.mock('@react-native-firebase/analytics', () => ({}))
jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ uri: 'asset', width: 1, height: 1 }) } }))
jest.mock('expo-font', () => ({ isLoaded: () => true }))
jest.mock('expo/src/async-require/messageSocket', () => undefined)
