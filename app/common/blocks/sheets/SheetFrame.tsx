import GorhomBottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet'
import { createContext, type Ref, use } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Pressable } from '../buttons/Pressable'
import { FittingText } from '../texts/FittingText'

export type SheetFrameHandle = GorhomBottomSheet

type FrameProps = Omit<
  BottomSheetProps,
  'accessible' | 'accessibilityLabel' | 'backgroundComponent' | 'backgroundStyle' | 'handleComponent'
> & { ref: Ref<SheetFrameHandle>; title?: string }

/** The library's sheet in the app's look, without the English names that it gives its parts for screen readers. */
export const SheetFrame = ({ title, ...props }: FrameProps) => (
  <SheetTitle value={title}>
    <GorhomBottomSheet
      {...props}
      // As one thing, a screen reader couldn't reach what is in it.
      accessible={false}
      accessibilityLabel={title ?? ''}
      backgroundComponent={Background}
      handleComponent={Grip}
    />
  </SheetTitle>
)

const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View style={[style, styles.background, { pointerEvents }]} />
)

type BackdropProps = BottomSheetBackdropProps & { appearsOnIndex: number; onPress: () => void }

/** Darkens what lies behind the sheet from one of its stops on. */
export const SheetBackdrop = ({ appearsOnIndex, onPress, ...props }: BackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={appearsOnIndex}
    disappearsOnIndex={appearsOnIndex - 1}
    opacity={0.45}
    pressBehavior="none"
    accessible={false}
    accessibilityRole="none"
    accessibilityLabel=""
    // The library takes an empty one for none.
    accessibilityHint=" "
  >
    <Pressable aria-hidden tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />
  </BottomSheetBackdrop>
)

// Handed over by context: the sheet builds its surround anew for every new component it is given.
const SheetTitle = createContext<string | undefined>(undefined)

/** What a sheet is dragged by, with its title if it has one. */
function Grip() {
  const title = use(SheetTitle)
  return (
    <View style={title ? styles.head : styles.handle}>
      <View style={styles.indicator} />
      {title ? (
        <FittingText role="heading" style={styles.title}>
          {title}
        </FittingText>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  background: { borderRadius: Spacings.CORNER_LARGE, backgroundColor: AppColors.WHITE },
  handle: { paddingVertical: 10 },
  indicator: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: AppColors.GRAY_FOR_BORDER },
  head: {
    minHeight: 60,
    paddingBottom: Spacings.S,
    paddingTop: 10,
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  title: { ...TextStyles.title, marginTop: Spacings.S, textAlign: 'center' },
})
