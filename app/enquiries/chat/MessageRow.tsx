/*
 * Draws one message: the date above it if it starts a day, a bubble with whatever photo, audio and
 * text it has, the time, and a tail if the row asks for one. Whose message it is and where days
 * and tails fall is already settled in the row that comes in. A long press on the bubble offers to
 * copy the text, while links and photos deal with their own taps.
 */
import dayjs from 'dayjs'
import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { copyText } from '../../platform/clipboard'
import { type ActionSheetContent, cancelAction } from './ActionSheet'
import { ChatAudioMessage } from './ChatAudioMessage'
import type { ChatRow } from './chatRows'
import { MessageText } from './MessageText'
import { PhotoMessage, type ThumbnailPlace } from './PhotoMessage'

type Props = ChatRow & {
  openSheet: (content: ActionSheetContent) => void
  openPhoto: (mediaUrl: string, place: ThumbnailPlace) => void
}

/**
 * Props are compared one by one, so a row is skipped when its message is the same object, its
 * flags are equal and both callbacks keep their identity. A message changed in place would not be
 * drawn again.
 */
export const MessageRow = memo(function MessageRow({
  message,
  isOwn,
  hasTail,
  startsDay,
  openSheet,
  openPhoto,
}: Props) {
  const { t, locale } = useLocalizationContext()
  const { text, image, audio, attachment, createdAt } = message
  const offerCopy = () => {
    // A message with just a photo or audio has nothing to copy, so a long press on it opens no
    // sheet.
    if (!text) return
    // Without "as const" the icon's type would widen to any string once it is held in a variable.
    const copy = { icon: 'copy-outline', label: t('chat.option_titles.bubble.copy_text') } as const
    openSheet({ actions: [{ ...copy, onPress: () => void copyText(text) }, cancelAction()] })
  }
  // The time is positioned absolutely and adds nothing to the bubble's size: MessageText leaves
  // room for it at its end, and over a photo it gets a dark backing to stay readable.
  return (
    <View>
      {startsDay ? <Text style={styles.day}>{TextHelpers.standard_date_format(createdAt, locale)}</Text> : null}
      <View style={[styles.row, isOwn && styles.ownRow, hasTail && styles.lastOfRun]}>
        <Pressable
          onLongPress={offerCopy}
          style={[styles.bubble, isOwn && styles.ownBubble, image ? styles.framed : null]}
        >
          {image && attachment ? <PhotoMessage url={image} attachment={attachment} openPhoto={openPhoto} /> : null}
          {audio ? <ChatAudioMessage audioUrl={audio} /> : null}
          {text ? <MessageText text={text} openSheet={openSheet} /> : null}
          <Text style={[styles.time, image ? styles.timeOverPhoto : null]}>{dayjs(createdAt).format('HH:mm')}</Text>
        </Pressable>
        {hasTail ? <Tail isOwn={isOwn} /> : null}
      </View>
    </View>
  )
})

/**
 * The path has its straight side at the right and its tip at the lower left, which suits a bubble
 * on the left. For an own message the style mirrors it with scaleX: -1 and moves it to the right.
 */
const Tail = ({ isOwn }: { isOwn: boolean }) => (
  <Svg width={10} height={14} viewBox="0 0 10 14" aria-hidden style={[styles.tail, isOwn ? styles.ownTail : null]}>
    <Path d="M10 0 C10 7 6 12 0 14 C5 14 10 13 10 13 Z" fill={isOwn ? OWN : AppColors.WHITE} />
  </Svg>
)

/**
 * Shared by the bubble and its tail, so that they look like one shape. It has to stand above the
 * styles, which read it as soon as the module loads; Tail reads it later, when it is drawn.
 */
const OWN = '#CFE3FA'

/**
 * The tail is 10 wide and starts 5 before the row's padding ends, so half of it overlaps the
 * bubble. Its bottom of 10 equals the bottom padding of lastOfRun, which sets it on the bubble's
 * lower edge; change the two together.
 */
const styles = StyleSheet.create({
  day: {
    alignSelf: 'center',
    marginTop: Spacings.M,
    marginBottom: Spacings.S,
    paddingHorizontal: 10,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 22,
    color: AppColors.LABEL_GRAY,
    backgroundColor: '#DFE5EC',
  },
  row: { flexDirection: 'row', paddingHorizontal: Spacings.L, paddingBottom: 3 },
  ownRow: { justifyContent: 'flex-end' },
  lastOfRun: { paddingBottom: 10 },
  bubble: {
    maxWidth: '84%',
    // A file that can't be shown leaves only the time.
    minWidth: 54,
    minHeight: 32,
    paddingHorizontal: Spacings.M,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: AppColors.WHITE,
  },
  ownBubble: { backgroundColor: OWN },
  framed: { paddingHorizontal: 4, paddingVertical: 4 },
  time: { position: 'absolute', right: 10, bottom: 5, fontSize: 11, lineHeight: 14, color: '#5F6B7A' },
  timeOverPhoto: {
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    lineHeight: 16,
    bottom: 8,
    color: AppColors.WHITE,
    backgroundColor: AppColors.BLACK_OPACITY_50,
  },
  tail: { position: 'absolute', bottom: 10, left: Spacings.L - 5 },
  ownTail: { left: 'auto', right: Spacings.L - 5, transform: [{ scaleX: -1 }] },
})
