/*
 * Checks that a link is handed out once, whether it started the app or came while it ran, though
 * the phone itself goes on keeping it.
 */
import { expect, it, jest } from '@jest/globals'
import { Linking } from 'react-native'

import { onURL, takeLaunchURL } from '../../app/platform/links'

/** What the phone keeps until it's cleared: the latest link, opened before the start or since. */
let kept: string | null = null
const { expo } = globalThis as unknown as { expo: { modules: { ExpoLinking: object } } }
Object.assign(expo.modules.ExpoLinking, { getLinkingURL: () => kept, clearInitialURL: () => (kept = null) })

it('gives each link once, also to a root that is built anew', async () => {
  kept = 'domivera://listing?id=1'
  expect(await takeLaunchURL()).toBe('domivera://listing?id=1')
  expect(await takeLaunchURL()).toBeNull()

  const opened: string[] = []
  onURL((url) => opened.push(url))
  // The listener is the second argument of the latest `addEventListener` call, so `onURL` must
  // have run before.
  const [, arrive] = jest.mocked(Linking.addEventListener).mock.lastCall!
  // Kept as well as delivered, so the last check would catch a second handing out.
  kept = 'domivera://listing?id=2'
  arrive({ url: kept })
  expect(opened).toEqual(['domivera://listing?id=2'])
  expect(await takeLaunchURL()).toBeNull()
})
