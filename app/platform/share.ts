import { Share } from 'react-native'

/** 'copied': there is no share sheet here, so the text lies in the clipboard; tell the user. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied' | 'failed'

export async function shareText(message: string, title?: string): Promise<ShareOutcome> {
  try {
    const { action } = await Share.share({ message, title }, { dialogTitle: title })
    return action === Share.dismissedAction ? 'dismissed' : 'shared'
  } catch {
    return 'failed'
  }
}
