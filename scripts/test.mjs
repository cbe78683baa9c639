import { chromiumPath } from './chromium.mjs'
import { offline, run, runAside } from './local.mjs'

const browser = { CHROMIUM_PATH: chromiumPath() }
const forJourneys = { ...offline, EXPO_PUBLIC_IS_PRODUCTION: 'false', EXPO_PUBLIC_DOMIVERA_API_URL: '/api' }

// Started without npx, which would not pass the end on when another one fails.
const tool = (name) => `node_modules/.bin/${name}`

await run('node', ['map_web_view/build.mjs'])

// The linter takes long but a single core, so it goes on beside the journeys.
await Promise.all([
  runAside(tool('eslint'), ['.', '--max-warnings', '0']),
  runAside(tool('tsc'), ['--noEmit']),
  runAside(tool('prettier'), ['--check', '--log-level', 'warn', '.']),
  Promise.all([
    runAside(tool('expo'), ['export', '--platform', 'web', '--output-dir', 'dist/web'], forJourneys),
    runAside(tool('vitest'), ['run'], browser),
  ]).then(() => run(tool('vitest'), ['run', '--config', 'tests/vitest.config.ts'], browser)),
  runAside(tool('jest'), ['--config', 'tests/phone/jest.config.js', '--silent']),
])
