import { type BottomSheetBackdropProps, BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet'
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useBackHandler } from '../../../core/navigation/useBackHandler'
import { SheetBackdrop, SheetFrame, type SheetFrameHandle } from './SheetFrame'

export { BottomSheetFlatList as SheetFlatList, BottomSheetScrollView as SheetScrollView } from '@gorhom/bottom-sheet'

export type BottomSheetHandle = { expand: () => void; close: () => void }

type Props = {
  ref?: Ref<BottomSheetHandle>
  /** Opens and closes the sheet; leave it out to use the handle alone. */
  isOpen?: boolean
  /** Called once the sheet has opened, and whenever it closes, by whomever. */
  onOpenChange?: (isOpen: boolean) => void
  /** Resting heights in points or "70%"; as high as its content when left out. They may change while it is open. */
  stops?: (number | string)[]
  title?: string
  /** For content that scrolls by itself: only the handle then drags the sheet. */
  isDraggedByHandle?: boolean
  children: ReactNode
}

/**
 * A sheet over the screen that holds it: place it last at the screen's root. The content lives only
 * while the sheet is open, so a stack of screens inside starts at its first screen every time.
 */
export function BottomSheet({ ref, isOpen, onOpenChange, ...rest }: Props) {
  const [isWanted, setIsWanted] = useState(isOpen ?? false)
  const [isThere, setIsThere] = useState(isWanted)
  const [lastFlag, setLastFlag] = useState(isOpen)
  if (isOpen !== lastFlag) {
    setLastFlag(isOpen)
    setIsWanted(isOpen ?? false)
  }
  if (isWanted && !isThere) setIsThere(true)

  useImperativeHandle(ref, () => ({ expand: () => setIsWanted(true), close: () => setIsWanted(false) }))

  if (!isThere) return null
  return (
    <OpenSheet
      {...rest}
      isWanted={isWanted}
      close={() => setIsWanted(false)}
      onOpened={() => onOpenChange?.(true)}
      onClosed={() => {
        setIsWanted(false)
        setIsThere(false)
        onOpenChange?.(false)
      }}
    />
  )
}

type OpenSheetProps = Pick<Props, 'stops' | 'title' | 'isDraggedByHandle' | 'children'> & {
  isWanted: boolean
  close: () => void
  onOpened: () => void
  onClosed: () => void
}

function OpenSheet({
  stops,
  title,
  isDraggedByHandle = false,
  children,
  isWanted,
  close,
  onOpened,
  onClosed,
}: OpenSheetProps) {
  const sheet = useRef<SheetFrameHandle>(null)
  const { top, bottom } = useSafeAreaInsets()
  // The library keeps the first `onChange` while the sheet rises.
  const mayStay = useRef(isWanted)
  useEffect(() => {
    mayStay.current = isWanted
    if (isWanted) sheet.current?.snapToIndex(0)
    else sheet.current?.close()
  }, [isWanted])
  useBackHandler(close)

  return (
    <SheetFrame
      ref={sheet}
      title={title}
      index={0}
      snapPoints={stops}
      enableDynamicSizing={!stops}
      enablePanDownToClose
      enableContentPanningGesture={!isDraggedByHandle}
      // Left alone, Android's sheet would also take the swipes that a row inside scrolls by.
      activeOffsetY={DRAG_FROM}
      failOffsetX={DRAG_FROM}
      topInset={top}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      // The app itself already ends at the keyboard.
      android_keyboardInputMode="adjustResize"
      backdropComponent={Backdrop}
      onChange={(index) => {
        if (index < 0) return
        if (mayStay.current) onOpened()
        // Whoever went back before the sheet had its place was not heard by it.
        else sheet.current?.close()
      }}
      onClose={onClosed}
    >
      {stops ? (
        <View style={styles.fill}>{children}</View>
      ) : (
        // Large texts may make it higher than the screen.
        <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottom }}>{children}</BottomSheetScrollView>
      )}
    </SheetFrame>
  )
}

/** As far as a finger moves on Android before anything scrolls. */
const DRAG_FROM: [number, number] = [-8, 8]

function Backdrop(props: BottomSheetBackdropProps) {
  const { close } = useBottomSheet()
  return <SheetBackdrop {...props} appearsOnIndex={0} onPress={() => close()} />
}

const styles = StyleSheet.create({ fill: { flex: 1, minHeight: 0 } })
