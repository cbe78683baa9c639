/*
 * Draws one thread as a row with a checkbox, avatar, building name, time and message preview, and
 * lays a button for more actions over its corner. The thread comes in as a prop, while its
 * listing, last message and selection are looked up here by hooks. Presses are passed to
 * pressThread and pressThreadActions together with the listing and the edit mode, and those decide
 * what happens. Until the listing is complete a grey block holds the place, unless the caller
 * accepts unknown listings.
 */
import { StyleSheet, Text, View } from 'react-native'
import Animated from 'react-native-reanimated'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { TextHelpers } from '../../common/format/TextHelpers'
import { HighlightTarget } from '../../common/tutorial/HighlightTarget'
import { useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id, ListingContactRequest } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { ListerAvatar } from '../ListerAvatar'
import { useThreadMessages } from '../messages/useThreadMessages'
import { useThreadListing } from '../threads/threadListings'
import { pressThread, pressThreadActions } from './pressThread'
import { isMarkedUnread, lastActivity, threadPreview } from './threadPreview'
import { TUTORIAL_KEY } from './useInboxTutorial'

type Props = {
  listingContactRequest: ListingContactRequest
  showHideInboxActionSheet: (show: boolean) => void
  isInEditMode?: boolean
  /**
   * The row whose thread has this id carries the tutorial key; other rows pass undefined to the
   * highlight target.
   */
  highlightedId?: Id
  /**
   * Set by the search list. The row then shows without a listing, so reads of item below must
   * allow for undefined.
   */
  showsUnknownListings?: boolean
}

export function InboxChatItem({
  listingContactRequest: thread,
  showHideInboxActionSheet,
  isInEditMode = false,
  highlightedId,
  showsUnknownListings,
}: Props) {
  const { t, locale } = useLocalizationContext()
  const isStacked = useIsTextStacked()
  const item = useThreadListing(thread)
  // Undefined both when no messages are held for the thread and when the list is empty;
  // threadPreview receives it either way.
  const lastMessage = useThreadMessages(thread)?.messages.at(-1)
  // Compares ids, not objects, so a thread stays selected when its record is replaced by a newer
  // one.
  const isSelected = useInboxContext((inbox) => inbox.selectedListingContactRequests.some(({ id }) => id === thread.id))
  // Building, neighbourhood and city must all be there. This early return has to stay below the
  // hooks, since React needs the same hooks to run on each render.
  if (!showsUnknownListings && !(item?.building && item.neighbourhood && item.city)) {
    return <View style={styles.placeholder} />
  }

  // A missing count becomes 0. The badge below is chosen with a ternary because a bare 0 from "&&"
  // would be rendered outside a Text, which React Native does not allow.
  const unread = thread.unreadMessagesCount ?? 0
  return (
    <HighlightTarget id={thread.id === highlightedId ? TUTORIAL_KEY : undefined}>
      <Touchable
        aria-selected={isSelected}
        onPress={() => pressThread(thread, item, isInEditMode)}
        style={[styles.row, isSelected && styles.selected]}
      >
        <Checkbox
          isShown={isInEditMode && !thread.is_archived_by_searcher}
          isChecked={isSelected}
          isDisabled={!thread.response}
        />
        <ListerAvatar contactName={item?.listing.contact_name} size={48} />
        <View style={styles.texts}>
          <View style={[styles.line, isStacked && styles.wrapping]}>
            {thread.searcher_pinned_at ? <Icon name="pin" size={14} color={AppColors.LABEL_GRAY} /> : null}
            <Text numberOfLines={2} style={[styles.name, isStacked && styles.longName]}>
              {item?.building?.name}
            </Text>
            {unread ? <UnreadBadge count={unread} isDot={isMarkedUnread(thread)} /> : null}
            <Text style={styles.time}>{TextHelpers.chat_friendly_formatted_time(lastActivity(thread), locale)}</Text>
          </View>
          <Text numberOfLines={1} style={styles.place}>
            {item?.neighbourhood?.name}
          </Text>
          <Text numberOfLines={1} style={[styles.preview, unread ? styles.unread : null]}>
            {threadPreview(thread, lastMessage, locale)}
          </Text>
        </View>
      </Touchable>
      {thread.response ? (
        <IconButton
          icon="ellipsis-horizontal"
          size={16}
          color={AppColors.LABEL_GRAY}
          label={`${t('more.more')}: ${item?.building?.name ?? ''}`}
          onPress={() => pressThreadActions(thread, item, isInEditMode, showHideInboxActionSheet)}
          style={styles.actions}
        />
      ) : null}
    </HighlightTarget>
  )
}

/**
 * Stays mounted while hidden, at zero width and opacity, so that it can unfold and fold instead of
 * appearing at once.
 */
function Checkbox({ isShown, isChecked, isDisabled }: { isShown: boolean; isChecked: boolean; isDisabled: boolean }) {
  // Disabled wins over checked: a thread without a response gets the grey filled square whatever
  // the selection says.
  const name = isDisabled ? 'square' : isChecked ? 'checkbox' : 'square-outline'
  const color = isDisabled ? AppColors.GRAY_FOR_BODY_BACKGROUND3 : AppColors.NAV_BAR_COLOR
  return (
    <Animated.View style={[styles.checkbox, isShown && styles.checkboxShown, unfolding]}>
      <Icon name={name} size={24} color={color} />
    </Animated.View>
  )
}

/**
 * As a dot it leaves out the number and shrinks from at least 18 to exactly 8 points. The count
 * ignores the system's text scaling, so it keeps to the badge's fixed line height.
 */
const UnreadBadge = ({ count, isDot }: { count: number; isDot: boolean }) => (
  <Animated.View style={[styles.badge, isDot && styles.dot, reshaping]}>
    {isDot ? null : (
      <Text maxFontSizeMultiplier={1} style={styles.count}>
        {count}
      </Text>
    )}
  </Animated.View>
)

/**
 * A minimum for real rows, which may grow with larger text, but a fixed height for the
 * placeholder.
 */
const ROW_HEIGHT = 98
/**
 * Leaves 16 points beside the icon of 24.
 */
const CHECKBOX_WIDTH = 40

/**
 * Covers both width and opacity, so the texts slide aside while the checkbox fades in.
 */
const unfolding = { transitionProperty: 'all', transitionDuration: 300 } as const
/**
 * Only the corner radius moves gradually, from 10 to 4; the badge's size changes at once.
 */
const reshaping = { transitionProperty: 'borderRadius', transitionDuration: 300 } as const

/**
 * Some values depend on each other. The preview's right margin keeps its text from running under
 * the absolutely placed actions button. With stacked text, the name's minimum width of 75%
 * together with wrapping pushes the time onto the next line.
 */
const styles = StyleSheet.create({
  placeholder: {
    height: ROW_HEIGHT,
    marginHorizontal: Spacings.L,
    marginVertical: 6,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.GRAY_CIRCLE,
  },
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacings.L,
    backgroundColor: AppColors.WHITE,
  },
  selected: { backgroundColor: AppColors.GRAY_CIRCLE },
  checkbox: {
    width: 0,
    opacity: 0,
    overflow: 'hidden',
  },
  checkboxShown: { width: CHECKBOX_WIDTH, opacity: 1 },
  texts: {
    flex: 1,
    minHeight: ROW_HEIGHT,
    justifyContent: 'center',
    marginLeft: Spacings.M,
    paddingVertical: Spacings.S,
    paddingRight: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...TextStyles.strong, flex: 1 },
  // The time comes below it.
  wrapping: { flexWrap: 'wrap', rowGap: 0 },
  longName: { minWidth: '75%' },
  time: TextStyles.caption,
  place: TextStyles.caption,
  preview: { ...TextStyles.secondary, marginRight: 24 },
  unread: { color: AppColors.GRAY_FOR_TEXT_DEFAULT },
  badge: {
    minWidth: 18,
    minHeight: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: AppColors.REMOVE_BUTTON_RED,
  },
  dot: { minWidth: 8, width: 8, minHeight: 8, height: 8, paddingHorizontal: 0, borderRadius: 4 },
  count: { fontSize: TextSizes.TINY, lineHeight: 18, fontWeight: '600', color: AppColors.WHITE },
  actions: { position: 'absolute', right: Spacings.XXS, bottom: Spacings.S },
})
