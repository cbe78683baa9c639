/*
 * Frames a scrolling group of menu rows with a title bar. Callers supply the rows, and may add a
 * busy state and content that lies on top of the whole screen.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { RowGroup } from './RowGroup'

type Props = {
  title: string
  /** Menu rows. */
  children: ReactNode
  /**
   * Covers the rows but leaves the title bar free, since the layer is placed inside the page area.
   */
  isBusy?: boolean
  /** Over everything. */
  over?: ReactNode
}

/** A title and a few rows that lead on. */
export function MenuScreen({ title, children, isBusy = false, over }: Props) {
  // The bottom inset is added to the scrolled content's padding, so the last row can be scrolled
  // clear of the system's bar while the list still fills the screen.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      <View style={styles.page}>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: Spacings.L + bottom }]}>
          <RowGroup>{children}</RowGroup>
        </ScrollView>
        <BusyLayer isBusy={isBusy} isDark />
      </View>
      {over}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
  page: { flex: 1 },
  content: { padding: Spacings.L },
})
