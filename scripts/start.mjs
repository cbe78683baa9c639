import { offline, run } from './local.mjs'

const port = process.env.SERVICE_PORT || '8787'
await run('node', ['map_web_view/build.mjs'])

const environment = {
  ...offline,
  EXPO_PUBLIC_IS_PRODUCTION: 'false',
  EXPO_PUBLIC_DOMIVERA_API_URL: process.env.EXPO_PUBLIC_DOMIVERA_API_URL || `http://127.0.0.1:${port}/api`,
}

// Either one ending ends both.
await Promise.race([
  run('npx', ['tsx', 'service/main.ts', '--port', port]),
  run('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], environment),
]).catch((error) => console.error(error.message))
process.exit()
