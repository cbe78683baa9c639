/*
 * Starts the service from the command line, handing the options to startService and printing the
 * address it answers with.
 */
import { parseArgs } from 'node:util'
import { startService } from './startService'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8787' },
    host: { type: 'string', default: '127.0.0.1' },
    app: { type: 'string' },
    seed: { type: 'string', default: '1' },
  },
})
startService({ port: Number(values.port), host: values.host, seed: Number(values.seed), appFolder: values.app }).then(
  ({ url }) => console.log(`Sample service at ${url}/api (demo@example.com / demo-pass)`),
  (error: unknown) => {
    console.error(error)
    // Setting the code, not calling exit, lets pending output finish.
    process.exitCode = 1
  },
)
