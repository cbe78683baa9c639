/*
 * Lays out a form page: a top bar, scrolling fields with the submit button after them, and a layer
 * for the time of sending. Taps on the button count even while the keyboard is open, instead of
 * merely closing it.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

type Props = {
  title: string
  submit: { title: string; onPress: () => void }
  /**
   * The busy layer is placed inside the page, below the top bar, so it is meant for the fields and
   * the button and not for the bar.
   */
  isBusy: boolean
  /** The fields. */
  children: ReactNode
  /** Over everything. */
  over?: ReactNode
}

/** A few fields and the button that sends them. */
export function FormScreen({ title, submit, isBusy, children, over }: Props) {
  // Added to the padding at the end of the scrolled content, so that the button can be brought
  // clear of the system's bottom edge.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      <View style={styles.page}>
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: Spacings.XL + bottom }]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
          <Button title={submit.title} onPress={submit.onPress} style={styles.submit} />
        </ScrollView>
        <BusyLayer isBusy={isBusy} isDark />
      </View>
      {over}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  content: { gap: Spacings.L, paddingTop: Spacings.XL, paddingHorizontal: Spacings.L },
  submit: { marginTop: Spacings.S },
})
