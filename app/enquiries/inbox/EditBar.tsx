/*
 * Offers archiving, marking as unread and deleting for the threads selected in the inbox. Threads
 * and selection both come from the inbox store, and the ids acted on are those found in both. The
 * three actions share one ending: on success the parent is told and a notice may appear, on
 * failure the user is told and the parent isn't. The bar stays mounted while hidden, so that it
 * can fade in and out.
 */
import { StyleSheet, Text } from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon, type IconName } from '../../common/blocks/pictures/Icon'
import { confirmAlert } from '../../common/blocks/sheets/confirmAlert'
import { showToast } from '../../common/blocks/sheets/toast'
import { tellFailure } from '../../common/feedback/tellFailure'
import { useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { archiveThreads, deleteThreads, markThreadsUnread } from '../threads/threadActions'

type Props = {
  isShown: boolean
  /** Called when what was asked for all selected threads is done. */
  onDone: () => void
}

/** Takes the place of the tab bar in edit mode. */
export function EditBar({ isShown, onDone }: Props) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const threads = useInboxContext((inbox) => inbox.listingContactRequests)
  const selected = useInboxContext((inbox) => inbox.selectedListingContactRequests)
  // As the inbox holds them now: one already archived or deleted is no longer among them.
  const ids = threads.map(({ id }) => id).filter((id) => selected.some((thread) => thread.id === id))
  // One unread thread among the selected is enough to disable marking as unread. With 1 and 2
  // selected and only 2 unread, the button is off; with 1 alone it is on.
  const isAnyUnread = threads.some((thread) => ids.includes(thread.id) && thread.unreadMessagesCount)

  // The failure handler is the second argument of then, so it answers for the action alone and not
  // for an error thrown by onDone. As onDone is skipped on failure, the parent isn't told to
  // finish, and the user can try again.
  const finish = (action: Promise<void>, notice?: string) =>
    action.then(() => {
      onDone()
      if (notice) showToast(notice)
    }, tellFailure)
  // Deleting is the one action that asks first; a refusal leaves everything as it was.
  const askAndDelete = async () => {
    const isSure = await confirmAlert({
      text: t('inbox.chat_actions.alerts.confirm_delete_all'),
      confirm: t('commons.ok'),
      isDestructive: true,
    })
    // These are the ids of the render in which the button was pressed, so the user deletes what he
    // was asked about.
    if (isSure) await finish(deleteThreads(ids), t('inbox.chat_actions.alerts.deleted_notice'))
  }

  return (
    <Animated.View
      aria-hidden={!isShown}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      style={[
        styles.bar,
        { height: Spacings.TAB_BAR + bottom, paddingBottom: bottom },
        isShown && styles.shown,
        fading,
      ]}
    >
      <EditButton
        icon="archive-outline"
        label={t('inbox.chat_actions.archive')}
        isActive={ids.length > 0}
        onPress={() => finish(archiveThreads(ids), t('inbox.chat_actions.alerts.archived_notice'))}
      />
      <EditButton
        icon="mail-unread-outline"
        label={t('inbox.chat_actions.unread')}
        isActive={ids.length > 0 && !isAnyUnread}
        onPress={() => finish(markThreadsUnread(ids, () => 0))}
      />
      <EditButton
        icon="trash-outline"
        label={t('inbox.chat_actions.delete')}
        isActive={ids.length > 0}
        onPress={askAndDelete}
      />
    </Animated.View>
  )
}

/**
 * An inactive button is greyed out and also disabled, so onPress needn't check for an empty
 * selection itself.
 */
type ButtonProps = { icon: IconName; label: string; isActive: boolean; onPress: () => void }

function EditButton({ icon, label, isActive, onPress }: ButtonProps) {
  const color = isActive ? AppColors.NAV_BAR_COLOR : AppColors.GRAY_FOR_TEXT2
  return (
    <Touchable disabled={!isActive} onPress={onPress} style={styles.button}>
      <Icon name={icon} color={color} />
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Touchable>
  )
}

/**
 * Names opacity alone, so pointerEvents switches at once: a bar that is fading out no longer takes
 * touches.
 */
const fading = { transitionProperty: 'opacity', transitionDuration: 300 } as const

/**
 * Hidden is the default state, and shown is laid over it. Without pointerEvents: 'none', the
 * invisible bar would catch presses meant for the tab bar in the same place.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
    opacity: 0,
    pointerEvents: 'none',
  },
  shown: { opacity: 1, pointerEvents: 'auto' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.XXS },
  label: { fontSize: TextSizes.TINY },
})
