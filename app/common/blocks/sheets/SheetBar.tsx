import { type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { TextButton } from '../buttons/TextButton'
import { TopBar } from '../screen/TopBar'

type Action = Pick<ComponentProps<typeof TextButton>, 'title' | 'onPress' | 'disabled'>

/** Heads a sheet whose choice is confirmed or given up. */
export const SheetBar = ({ title, left, right }: { title: string; left: Action; right: Action }) => (
  <TopBar
    isTopLevel={false}
    title={title}
    left={<TextButton {...left} style={styles.action} />}
    right={<TextButton {...right} style={styles.action} />}
  />
)

const styles = StyleSheet.create({ action: { paddingHorizontal: Spacings.L } })
