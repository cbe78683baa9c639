/*
 * Shows the archived chats as a layer over its parent rather than as a screen of its own. The
 * parent owns the threads, their loading and whether the layer is shown, so going back means
 * telling it to hide the layer. The inbox is refreshed on focus and when the user asks for it from
 * the list.
 */
import { useFocusEffect } from '@react-navigation/native'
import type { ComponentProps } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { InboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { ThreadList } from './ThreadList'

/**
 * Taken from the store once, so its identity is the same at each render. useFocusEffect runs its
 * callback again when that changes, and an inline function here would refresh after every render.
 */
const { refreshInbox } = InboxContext.getState()

type Props = Pick<ComponentProps<typeof ThreadList>, 'threads' | 'load'> & {
  setShowArchivedChatsList: (isShown: boolean) => void
  showHideInboxActionSheet: (show: boolean) => void
}

export function ArchivedChatsList({ threads, load, setShowArchivedChatsList, showHideInboxActionSheet }: Props) {
  const { t } = useLocalizationContext()
  useFocusEffect(refreshInbox)

  return (
    <View style={styles.overlay}>
      <TopBar title={t('inbox.archived')} onBack={() => setShowArchivedChatsList(false)} />
      <ThreadList
        threads={threads}
        load={load}
        header={<Text style={styles.note}>{t('inbox.archived_banner')}</Text>}
        empty={<EmptyState icon="archive-outline" title={t('inbox.no_archived_chat')} />}
        showHideInboxActionSheet={showHideInboxActionSheet}
        onRefresh={refreshInbox}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, backgroundColor: AppColors.WHITE },
  note: {
    ...TextStyles.caption,
    margin: Spacings.L,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER,
    textAlign: 'center',
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
  },
})
