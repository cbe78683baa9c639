import { defineConfig } from 'vitest/config'

import { patient } from './tests/limits'

export default defineConfig({
  define: { __DEV__: 'true' },
  resolve: {
    // The browser twin of each phone service also runs under Node.
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
  },
  test: {
    ...patient,
    setupFiles: 'tests/waitLonger.ts',
    include: ['{app,service,map_web_view}/**/*.test.{ts,tsx}'],
    env: { EXPO_PUBLIC_IS_PRODUCTION: 'false', EXPO_PUBLIC_DOMIVERA_API_URL: 'http://service.test/api' },
  },
})
