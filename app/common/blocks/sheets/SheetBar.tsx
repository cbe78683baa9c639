import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { useBackHandler } from '../../../core/navigation/useBackHandler'
import { Spacings } from '../../../core/style/Spacings'
import { TextButton } from '../buttons/TextButton'
import { TopBar } from '../screen/TopBar'

type Action = Pick<ComponentProps<typeof TextButton>, 'title' | 'onPress' | 'disabled' | 'textStyle'>

type Props = { title: string; left: Action; right?: Action }

/** Heads a sheet, or a page within it. The phone's own way back does what the left button does. */
export function SheetBar({ title, left, right }: Props) {
  useBackHandler(left.onPress)
  return (
    <TopBar
      isTopLevel={false}
      rightButtons={2}
      title={title}
      left={<TextButton {...left} style={styles.action} />}
      right={right && <TextButton {...right} style={styles.action} />}
    />
  )
}

const styles = StyleSheet.create({ action: { paddingHorizontal: Spacings.L } })
