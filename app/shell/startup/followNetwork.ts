import { InboxContext } from '../../core/stores/InboxContext'
import { network } from '../../platform/network'

/** Reads what was written in the chats while the phone had no network. */
export function followNetwork(): () => void {
  let wasConnected = true
  return network.onChange((isConnected) => {
    if (isConnected && !wasConnected) InboxContext.getState().refreshInbox()
    wasConnected = isConnected
  })
}
