import { chromiumPath } from './chromium.mjs'
import { offline, run } from './local.mjs'

const browser = { CHROMIUM_PATH: chromiumPath() }

await run('node', ['map_web_view/build.mjs'])

await Promise.all([
  run('npx', ['tsc', '--noEmit']),
  run('npx', ['eslint', '.', '--max-warnings', '0']),
  run('npx', ['prettier', '--check', '--log-level', 'warn', '.']),
])
await run('npx', ['vitest', 'run'], browser)
await run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'], {
  ...offline,
  EXPO_PUBLIC_IS_PRODUCTION: 'false',
  EXPO_PUBLIC_DOMIVERA_API_URL: '/api',
})
await run('npx', ['vitest', 'run', '--config', 'tests/vitest.config.ts'], browser)
