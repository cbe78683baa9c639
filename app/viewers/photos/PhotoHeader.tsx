/*
 * Lays a title or a counter and a close button over the pictures. With a title the counter moves
 * to the left side; without one it takes the middle. The sides are equally wide, which centres the
 * middle text between them. The box and the middle text let touches through to the pictures below.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { FittingText } from '../../common/blocks/texts/FittingText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = {
  /** Which picture of how many; it makes way for a title. */
  counter: string
  /** Undefined where the gallery has no titles at all. */
  title: string | undefined
  onClose: () => void
}

export function PhotoHeader({ counter, title, onClose }: Props) {
  const { t } = useLocalizationContext()
  // Used as offsets of an absolutely placed box, so the header also keeps clear of a cutout at the
  // side when the phone is turned.
  const { top, left, right } = useSafeAreaInsets()
  // An empty title counts as one: a picture without a caption leaves the middle blank, and the
  // counter stays at the side instead of jumping there and back.
  const isTitled = title !== undefined
  return (
    <View style={[styles.header, { top, left, right }]}>
      <View style={styles.side}>{isTitled ? <FittingText style={styles.counter}>{counter}</FittingText> : null}</View>
      <FittingText numberOfLines={3} style={[styles.middle, isTitled ? styles.title : styles.counter]}>
        {title ?? counter}
      </FittingText>
      <View style={[styles.side, styles.right]}>
        <IconButton icon="close" size={28} color={AppColors.WHITE} label={t('commons.cancel')} onPress={onClose} />
      </View>
    </View>
  )
}

/**
 * Tabular digits are equally wide, so the counter doesn't shift as its numbers change.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    minHeight: 56,
    paddingHorizontal: Spacings.S,
    paddingVertical: Spacings.S,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  side: { width: 64, paddingLeft: Spacings.S, pointerEvents: 'box-none' },
  right: { alignItems: 'flex-end' },
  middle: { flex: 1, textAlign: 'center', pointerEvents: 'none' },
  // A long title gets smaller, and its lines with it.
  title: { ...TextStyles.title, lineHeight: undefined, color: AppColors.WHITE },
  counter: { ...TextStyles.body, fontVariant: ['tabular-nums'], color: AppColors.WHITE },
})
