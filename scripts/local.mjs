import { spawn } from 'node:child_process'
import { once } from 'node:events'

const ended = (child, name) =>
  once(child, 'exit').then(([code]) => {
    if (code) throw new Error(`${name} ended with ${code}`)
  })

/** Runs a command in the foreground and fails when it does; it doesn't outlive this script. */
export const run = (command, args, env = {}) => {
  const child = spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } })
  process.once('exit', () => child.kill())
  return ended(child, [command, ...args].join(' '))
}

export const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }
