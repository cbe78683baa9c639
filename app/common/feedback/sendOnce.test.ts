/*
 * Checks that sendOnce drops a second press while the first is under way, and that a change of
 * user starts afresh.
 */
import { expect, it } from 'vitest'

import { UserContext } from '../../core/stores/UserContext'
import { sendOnce } from './useSend'

it('sends a thing once at a time, and lets the next user wait for nothing of the last one’s', async () => {
  const sent: string[] = []
  // Holds the resolver of each sending, so that the test decides when it ends.
  const end: Record<string, () => void> = {}
  const send = (name: string) =>
    sendOnce('thing', () => {
      sent.push(name)
      return new Promise<void>((resolve) => (end[name] = resolve))
    })

  UserContext.setState({ loggedIn: true })
  const first = send('first')
  void send('second press')
  UserContext.setState({ loggedIn: false })
  UserContext.setState({ loggedIn: true })
  const ofNextUser = send('of the next user')
  // The former user's sending ends late and must not unlock the next user's.
  end.first!()
  await first
  void send('his second press')
  expect(sent).toEqual(['first', 'of the next user'])

  end['of the next user']!()
  await ofNextUser
  void send('again')
  expect(sent).toHaveLength(3)
})
