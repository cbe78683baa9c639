import { offline, run } from './local.mjs'

const port = process.env.SERVICE_PORT || '8787'
await run('node', ['map_web_view/build.mjs'])

const environment = {
  ...offline,
  EXPO_PUBLIC_IS_PRODUCTION: 'false',
  EXPO_PUBLIC_DOMIVERA_API_URL: process.env.EXPO_PUBLIC_DOMIVERA_API_URL || `http://127.0.0.1:${port}/api`,
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit())

// Either one ending ends both. Started without npx, which would not pass the end on.
await Promise.race([
  run('node', ['--import', 'tsx', 'service/main.ts', '--port', port]),
  run('node', ['node_modules/expo/bin/cli', 'start', '--web', ...process.argv.slice(2)], environment),
]).catch((error) => {
  console.error(error.message)
  process.exitCode = 1
})
process.exit()
