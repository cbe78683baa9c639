import { startService } from '../service/startService.ts'
import { offline, run } from './local.mjs'

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit())

/** On the next free port where this one is taken, as by an app that was started before. */
const startServiceFrom = (port) =>
  startService({ port }).catch((error) => {
    if (error.code === 'EADDRINUSE') return startServiceFrom(port + 1)
    throw error
  })

try {
  await run('node', ['map_web_view/build.mjs'])
  const { url } = await startServiceFrom(Number(process.env.SERVICE_PORT || 8787))
  console.log(`Sample service at ${url}/api (demo@example.com / demo-pass)`)
  const environment = {
    ...offline,
    EXPO_PUBLIC_IS_PRODUCTION: 'false',
    EXPO_PUBLIC_DOMIVERA_API_URL: process.env.EXPO_PUBLIC_DOMIVERA_API_URL || `${url}/api`,
  }
  // Port 0 is the first free one from 8081 on. Started without npx, which would not pass the end on.
  const expo = ['node_modules/expo/bin/cli', 'start', '--web', '--port', '0']
  await run('node', [...expo, ...process.argv.slice(2)], environment)
} catch (error) {
  console.error(error.message)
  process.exitCode = 1
}
process.exit()
