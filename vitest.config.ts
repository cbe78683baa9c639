import { defineConfig } from 'vitest/config'

export default defineConfig({
  define: { __DEV__: 'true' },
  resolve: {
    // The browser twin of each phone service also runs under Node.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
  },
  test: {
    // Each test that loads modules afresh takes seconds on a busy machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    setupFiles: 'tests/waitLonger.ts',
    include: ['{app,service,map_web_view}/**/*.test.{ts,tsx}'],
    env: { EXPO_PUBLIC_IS_PRODUCTION: 'false', EXPO_PUBLIC_DOMIVERA_API_URL: 'http://service.test/api' },
  },
})
