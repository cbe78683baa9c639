import { spawn } from 'node:child_process'
import { once } from 'node:events'

/** It doesn't outlive this script. */
const start = (command, args, env, stdio) => {
  const child = spawn(command, args, { stdio, env: { ...process.env, ...env } })
  process.once('exit', () => child.kill())
  return child
}

const ended = async (child, name) => {
  const [code] = await once(child, 'close')
  if (code !== 0) throw new Error(`${name} ended with ${code}`)
}

/** Runs a command in the foreground and fails when it does. */
export const run = (command, args, env = {}) =>
  ended(start(command, args, env, 'inherit'), [command, ...args].join(' '))

/** The same beside others: what it says is shown in one piece once it has ended. */
export async function runAside(command, args, env = {}) {
  const child = start(command, args, env, ['ignore', 'pipe', 'pipe'])
  const name = [command, ...args].join(' ')
  const said = []
  for (const stream of [child.stdout, child.stderr]) stream.setEncoding('utf8').on('data', (text) => said.push(text))
  try {
    await ended(child, name)
  } finally {
    process.stdout.write(`\n${name}\n${said.join('')}`)
  }
}

export const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }
