/*
 * Puts a title between a left text button and an optional right one. The left button's handler
 * also goes to `useBackHandler`, so both ways back run the same function. The title is drawn once:
 * in the `TopBar`, or, when `useIsTextStacked` says so, as a centred heading below it.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, Text } from 'react-native'

import { useBackHandler } from '../../../core/navigation/useBackHandler'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { useIsTextStacked } from '../../../core/style/useTextRoom'
import { TextButton } from '../buttons/TextButton'
import { TopBar } from '../screen/TopBar'

/**
 * Without `style`, since the bar sets its own after spreading these props and would override it.
 */
type Action = Pick<ComponentProps<typeof TextButton>, 'title' | 'onPress' | 'disabled' | 'textStyle'>

type Props = { title: string; left: Action; right?: Action }

/** Heads a sheet, or a page within it. The phone's own way back does what the left button does. */
export function SheetBar({ title, left, right }: Props) {
  useBackHandler(left.onPress)
  // Large buttons leave no room between them.
  const isTitleBelow = useIsTextStacked()
  return (
    <>
      <TopBar
        isTopLevel={false}
        rightButtons={2}
        title={isTitleBelow ? undefined : title}
        left={<TextButton {...left} style={styles.action} />}
        right={right && <TextButton {...right} style={styles.action} />}
      />
      {isTitleBelow ? (
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
    </>
  )
}

/**
 * `title` spreads the shared text style first, so the keys after it win.
 */
const styles = StyleSheet.create({
  action: { paddingHorizontal: Spacings.L },
  title: { ...TextStyles.title, paddingTop: Spacings.S, paddingHorizontal: Spacings.L, textAlign: 'center' },
})
