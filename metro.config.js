const path = require('node:path')

const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// A module runs when it is first used, so that start-up doesn't pay for screens that nobody has opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// Settings are written into the compiled modules, so builds with other settings may not share the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
)

// The crash reporter brings a browser's screen replay and feedback form along, which a phone never runs.
const browserOnly = /^@sentry-internal\/(replay|replay-canvas|feedback)$|^\.\/feedback(Async|Sync)\.js$/

// Some callers ask for these as CommonJS and others as modules, which would bring two copies along and run both.
const cameTwice = /^(@sentry\/core|react-hook-form)$/

// The chat client would put a lesser URL in the place of the one that the app starts with.
const urlPolyfill = 'react-native-url-polyfill/auto'

// Long lists lose their place under another screen in the browser, unless they measure with this.
const measureLayout = path.join(__dirname, 'app/common/blocks/lists/measureLayout.web.ts')

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'android' && browserOnly.test(name) && context.originModulePath.includes('/@sentry/browser/')) {
    return { type: 'empty' }
  }
  if (platform === 'android' && name === urlPolyfill) return { type: 'empty' }
  if (platform === 'web' && name.endsWith('/measureLayout') && context.originModulePath.includes('/flash-list/')) {
    return { type: 'sourceFile', filePath: measureLayout }
  }
  return context.resolveRequest(cameTwice.test(name) ? { ...context, isESMImport: true } : context, name, platform)
}

module.exports = config
