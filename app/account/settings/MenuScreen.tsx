import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { RowGroup } from './RowGroup'

type Props = {
  title: string
  /** Menu rows. */
  children: ReactNode
  /** Over everything. */
  over?: ReactNode
}

/** A title and a few rows that lead on. */
export function MenuScreen({ title, children, over }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: Spacings.L + bottom }]}>
        <RowGroup>{children}</RowGroup>
      </ScrollView>
      {over}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
  content: { padding: Spacings.L },
})
