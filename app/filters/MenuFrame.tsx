import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { MenuButtons } from '../common/blocks/MenuButtons'
import { AppColors } from '../core/style/AppColors'

type Props = {
  onReset: () => void
  onConfirm: () => void
  resultCount?: number
  resultCountLoading?: boolean
  showResultLabel?: boolean
  children: ReactNode
}

/** A list that fills the menu above its two buttons. */
export const MenuFrame = ({ onReset, onConfirm, resultCountLoading = false, children, ...count }: Props) => (
  <View style={styles.menu}>
    <View style={styles.list}>{children}</View>
    <View style={styles.foot}>
      <MenuButtons {...count} resultCountLoading={resultCountLoading} onReset={onReset} onPressCallback={onConfirm} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  menu: { flex: 1 },
  list: { flex: 1, minHeight: 0 },
  foot: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: AppColors.GRAY_FOR_BORDER },
})
