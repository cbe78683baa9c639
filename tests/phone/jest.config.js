const preset = require('@react-native/jest-preset')

const babel = {
  babelrc: false,
  configFile: false,
  presets: ['expo/internal/babel-preset'],
  plugins: ['@babel/plugin-transform-dynamic-import'],
  caller: { name: 'metro', bundler: 'jest', platform: 'android' },
}

/** Picks the files that Android's bundler picks: those with a browser twin, and Android's own of the libraries. */
module.exports = {
  ...preset,
  rootDir: '../..',
  testMatch: ['<rootDir>/tests/phone/*.test.tsx'],
  haste: { defaultPlatform: 'android', platforms: ['android', 'native'] },
  moduleFileExtensions: ['ts', 'tsx', 'js', 'mjs', 'json'],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // As the bundler reads its package.json.
    '^pubnub$': '<rootDir>/node_modules/pubnub/lib/react_native/index.js',
  },
  transform: {
    '\\.m?[jt]sx?$': ['babel-jest', babel],
    '\\.(png|svg|ttf)$': require.resolve('@react-native/jest-preset/jest/assetFileTransformer.js'),
  },
  transformIgnorePatterns: ['/node_modules/(@babel|react-test-renderer|react|pubnub|lodash)/'],
  globalSetup: '<rootDir>/tests/phone/startService.js',
  setupFiles: ['<rootDir>/tests/phone/keepFetch.js', ...preset.setupFiles, '<rootDir>/tests/phone/phone.js'],
  testTimeout: 600_000,
  // The chat goes on listening.
  forceExit: true,
}
