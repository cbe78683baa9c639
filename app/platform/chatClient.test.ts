/*
 * Tests the chat client against a local service, checking that a message still arrives after the
 * open requests have failed.
 */
import { createRequire } from 'node:module'

import { afterAll, beforeAll, expect, it, vi } from 'vitest'

import { startService, type RunningService } from '../../service/startService'
import { chatClient } from './chatClient'

// The build that a phone runs, as the bundler hands it out there: without a URL of its own.
vi.mock('pubnub', () => {
  const require = createRequire(import.meta.url)
  // An empty module in the cache keeps the polyfill from running when the build requires it.
  require.cache[require.resolve('react-native-url-polyfill/auto')] = { exports: {}, loaded: true } as NodeJS.Module
  return require('../../node_modules/pubnub/lib/react_native/index.js') as object
})

let service: RunningService
beforeAll(async () => {
  service = await startService()
  chatClient.start({ url: `${service.url}/messaging`, publishKey: 'local', subscribeKey: 'local' })
})
afterAll(async () => {
  chatClient.leaveAllChannels()
  vi.unstubAllGlobals()
  await service.close()
})

it('goes on listening when the phone changes its network', async () => {
  const send = globalThis.fetch
  let changeNetwork = (_failure: Error) => {}
  const lost = new Promise<never>((_, reject) => (changeNetwork = reject))
  // Each request races against `lost`, so rejecting that one promise breaks all that are still
  // open.
  vi.stubGlobal('fetch', (...call: Parameters<typeof fetch>) => Promise.race([send(...call), lost]))
  const heard = vi.fn()
  chatClient.onMessage(({ message }) => heard(message))
  await chatClient.follow(['room'])
  await chatClient.publish('room', { text: 'Before' })
  await vi.waitFor(() => expect(heard).toHaveBeenCalledWith({ text: 'Before' }))

  // The real fetch must be back first, or the new requests would lose to the rejected promise at
  // once.
  vi.stubGlobal('fetch', send)
  // What Android says then; nobody has cancelled anything.
  changeNetwork(new Error('fetch failed: Software caused connection abort'))
  await chatClient.publish('room', { text: 'After' })
  // The client waits two seconds before it retries, longer than the one second `waitFor` allows by
  // default.
  await vi.waitFor(() => expect(heard).toHaveBeenCalledWith({ text: 'After' }), 10_000)
})
