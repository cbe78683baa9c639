import { type ReactNode, useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { MenuButtons } from './MenuButtons'

type Props = {
  onReset: () => void
  onConfirm: () => void
  resultCount?: number
  resultCountLoading?: boolean
  showResultLabel?: boolean
  children: ReactNode
}

/** A list that fills the menu above its two buttons. */
export function MenuFrame({ onReset, onConfirm, resultCountLoading = false, children, ...count }: Props) {
  // A long list is built while the menu already slides, so that the menu answers the finger at once.
  const isListBuilt = useDeferredValue(true, false)
  return (
    <View style={styles.menu}>
      <View style={styles.list}>{isListBuilt ? children : null}</View>
      <View style={styles.foot}>
        <MenuButtons {...count} resultCountLoading={resultCountLoading} onReset={onReset} onPressCallback={onConfirm} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  menu: { flex: 1 },
  list: { flex: 1, minHeight: 0 },
  foot: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: AppColors.GRAY_FOR_BORDER },
})
