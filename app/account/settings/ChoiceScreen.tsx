/*
 * Lays out a page on which one option out of a list is marked and then confirmed. It holds no
 * choice of its own: the caller says which option is marked, hears of each tap and decides what
 * confirming does. The top is either a plain bar or a large picture with the title, and a caller
 * can replace list and button together with other content.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { RadioButtonItem } from '../../common/blocks/fields/RadioButtonItem'
import { CoverPicture } from '../../common/blocks/pictures/CoverPicture'
import { LightStatusBar } from '../../common/blocks/screen/LightStatusBar'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * The id type is inferred from the options, so a caller's handlers receive its own ids, such as
 * locale strings, without casts.
 */
type Props<Id> = {
  title: string
  options: { id: Id; name: string }[]
  /**
   * A test instead of a chosen id lets one option stand for several values: the language screen
   * marks zh-HK for zh-TW too.
   */
  isChosen: (id: Id) => boolean
  onChoose: (id: Id) => void
  confirm: { title: string; onPress: () => void }
  /** Greets a newcomer with a picture; there is nothing to go back to yet. */
  isWelcome?: boolean
  /**
   * The busy layer lies inside the page area, below the title, and not over the bar.
   */
  isBusy?: boolean
  /** In place of the options, while there are none to choose from. */
  instead?: ReactNode
  /** Over everything. */
  children?: ReactNode
}

/** One choice out of a few, with a button that confirms it. */
export function ChoiceScreen<Id extends string | number>(props: Props<Id>) {
  // With "instead" left undefined or null, the list and its button are shown; any other content
  // hides both, so nothing can be confirmed then.
  const { title, options, isChosen, onChoose, confirm, isWelcome = false, isBusy = false, instead, children } = props
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.screen}>
      {isWelcome ? <Welcome title={title} /> : <TopBar title={title} />}
      <View style={styles.page}>
        {instead ?? (
          <>
            <ScrollView style={styles.list} role="radiogroup" aria-label={title}>
              {options.map(({ id, name }) => (
                <RadioButtonItem
                  key={id}
                  displayText={name}
                  isSelected={isChosen(id)}
                  onPress={() => onChoose(id)}
                  left_offset={Spacings.XL}
                  container_style={styles.option}
                  customTextStyle={styles.name}
                />
              ))}
            </ScrollView>
            <View style={[styles.foot, { paddingBottom: Spacings.L + bottom }]}>
              <Button title={confirm.title} onPress={confirm.onPress} />
            </View>
          </>
        )}
        <BusyLayer isBusy={isBusy} isDark />
      </View>
      {children}
    </View>
  )
}

function Welcome({ title }: { title: string }) {
  const { height } = useWindowDimensions()
  // On a window 800 high this gives 304. The same number is the top padding and the picture's
  // height, so the two must change together; it follows the window when that is resized or turned.
  const coverHeight = Math.round(height * 0.38)
  return (
    <View style={{ paddingTop: coverHeight }}>
      <LightStatusBar />
      <CoverPicture height={coverHeight} />
      <Text role="heading" aria-level={1} style={styles.welcome}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  list: { flex: 1 },
  option: {
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  name: { paddingLeft: Spacings.M, fontSize: TextSizes.LARGE, lineHeight: 24 },
  foot: { paddingTop: Spacings.M, paddingHorizontal: Spacings.L },
  welcome: {
    ...TextStyles.heading,
    paddingTop: Spacings.S,
    paddingBottom: Spacings.M,
    paddingHorizontal: Spacings.XL,
    lineHeight: 32,
    color: AppColors.NAV_BAR_COLOR,
  },
})
