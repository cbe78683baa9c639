/*
 * Renders a bottom sheet of actions for one thread, the one that the inbox store holds as
 * selectedSingleLCR. pressThreadActions writes that selection before it asks for the sheet, and
 * the rows are drawn from the store, not from props. Each press goes through act, which closes the
 * sheet, runs a thread action on a list of one id and hands a rejection to tellFailure.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { BottomSheet, type BottomSheetHandle } from '../../common/blocks/sheets/BottomSheet'
import { confirmAlert } from '../../common/blocks/sheets/confirmAlert'
import { tellFailure } from '../../common/feedback/tellFailure'
import { useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { t } from '../../core/i18n'
import type { Id } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import {
  archiveThreads,
  deleteThreads,
  markThreadsUnread,
  pinThreads,
  unarchiveThreads,
  unpinThreads,
} from '../threads/threadActions'

type Props = {
  actionSheetRef: Ref<BottomSheetHandle>
  showHideInboxActionSheet: (show: boolean) => void
}

export function InboxChatActionsActionSheet({ actionSheetRef, showHideInboxActionSheet }: Props) {
  const { t } = useLocalizationContext()
  // The thread's state picks the rows: with 3 unread messages the "unread" row is left out, and a
  // set searcher_pinned_at turns "pin" into "unpin".
  const { lcr, building } = useInboxContext((inbox) => inbox.selectedSingleLCR)

  // Builds a press handler around an action. The sheet closes before the action starts, so neither
  // a slow request nor a failure holds it open. With no thread selected, the press only closes it.
  const act = (action: (ids: Id[]) => Promise<void>) => () => {
    showHideInboxActionSheet(false)
    if (lcr) action([lcr.id]).catch(tellFailure)
  }
  return (
    <BottomSheet ref={actionSheetRef} title={building?.name}>
      <View style={styles.rows}>
        {lcr?.unreadMessagesCount ? null : (
          <MenuRow
            right={false}
            icon="mail-unread-outline"
            label={t('inbox.chat_actions.unread')}
            onPress={act(markUnread)}
          />
        )}
        {lcr?.searcher_pinned_at ? (
          <MenuRow right={false} icon="pin" label={t('inbox.chat_actions.unpin')} onPress={act(unpinThreads)} />
        ) : (
          <MenuRow right={false} icon="pin-outline" label={t('inbox.chat_actions.pin')} onPress={act(pinThreads)} />
        )}
        {lcr?.is_archived_by_searcher ? (
          <MenuRow
            right={false}
            icon="archive"
            label={t('inbox.chat_actions.unarchive')}
            onPress={act(unarchiveThreads)}
          />
        ) : (
          <MenuRow
            right={false}
            icon="archive-outline"
            label={t('inbox.chat_actions.archive')}
            onPress={act(archiveThreads)}
          />
        )}
        <MenuRow
          right={false}
          icon="trash-outline"
          label={t('inbox.chat_actions.delete')}
          onPress={act(askAndDelete)}
        />
      </View>
    </BottomSheet>
  )
}

const markUnread = (ids: Id[]) => markThreadsUnread(ids)

/**
 * By the time the question appears, act has already asked the sheet to close. A refusal resolves
 * like a success, so tellFailure hears only of real errors. The imported t is used because hooks
 * cannot run outside a component.
 */
async function askAndDelete(ids: Id[]): Promise<void> {
  const isSure = await confirmAlert({
    title: t('inbox.chat_actions.delete'),
    text: t('inbox.chat_actions.alerts.confirm_delete'),
    confirm: t('inbox.chat_actions.delete'),
    isDestructive: true,
  })
  if (isSure) await deleteThreads(ids)
}

// Beneath the last row lies the tab bar.
const styles = StyleSheet.create({ rows: { paddingBottom: Spacings.TAB_BAR } })
