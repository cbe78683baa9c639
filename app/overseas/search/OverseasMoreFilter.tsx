/*
 * Offers the kind of home and the range of sizes in one menu. Both sections edit the same choice
 * through setChoice. On confirmation the area section is asked, through its ref, to add a bound to
 * that choice before it is applied, so what is applied can differ from the choice last rendered.
 */
import { useRef } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { RadioButtonItem } from '../../common/blocks/fields/RadioButtonItem'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { AnimatedMenu } from '../../filters/menu/AnimatedMenu'
import { MenuFrame } from '../../filters/menu/MenuFrame'
import { AreaFilter } from '../../filters/price/AreaFilter'
import type { RangeHandle } from '../../filters/price/RangeFilter'
import type { ChoiceMenuProps } from './ChoiceMenuProps'
import type { OverseasChoice } from './OverseasChoice'

/**
 * Spread over the current choice on reset, so only these three fields change; countries, cities
 * and prices stay. False stands for new projects.
 */
const NOTHING_CHOSEN = { area_min: null, area_max: null, second_hand_listings_mode: false }

type Props = ChoiceMenuProps & {
  /** Whose steps of sizes are offered. */
  city: City | null
}

/** New projects or second-hand homes, and their size. */
export function OverseasMoreFilter({
  city,
  choice,
  setChoice,
  apply,
  resultCount,
  resultCountLoading,
  ...menu
}: Props) {
  const { t } = useLocalizationContext()
  // Filled by AreaFilter once it is mounted. Confirming calls withTypedBound on it with the
  // current choice; while the ref is null, the choice is applied as it is.
  const area = useRef<RangeHandle<OverseasChoice>>(null)
  // Builds one of the two radio buttons. Both compare the same flag with their own value, so
  // exactly one is selected. Pressing one sets that flag in the working choice alone: the chosen
  // countries and cities stay, and the list behind the menu doesn't switch until the choice is
  // applied.
  const kind = (displayText: string, second_hand_listings_mode: boolean) => (
    <RadioButtonItem
      displayText={displayText}
      isSelected={choice.second_hand_listings_mode === second_hand_listings_mode}
      onPress={() => setChoice((current) => ({ ...current, second_hand_listings_mode }))}
      left_offset={0}
    />
  )
  // The menu gets what is left of the props, such as its height and scroll offset. The area
  // section needs the opened flag as well, so it is read from the same rest.
  return (
    <AnimatedMenu {...menu}>
      <MenuFrame
        showResultLabel
        resultCount={resultCount}
        resultCountLoading={resultCountLoading}
        onReset={() => setChoice((current) => ({ ...current, ...NOTHING_CHOSEN }))}
        onConfirm={() => apply(area.current?.withTypedBound(choice) ?? choice)}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sections}>
          <Text role="heading" style={TextStyles.strong}>
            {t('filters.overseas_type.title')}
          </Text>
          <View role="radiogroup" aria-label={t('filters.overseas_type.title')}>
            {kind(t('filters.overseas_type.new_property_development'), false)}
            {kind(t('filters.overseas_type.second_hand'), true)}
          </View>
          <View style={styles.line} />
          <Text role="heading" style={TextStyles.strong}>
            {t('filters.areas.area')}
          </Text>
          <AreaFilter
            ref={area}
            city={city}
            renderAsSectionOnly
            opened={menu.opened}
            selectedFilter={choice}
            setSelectedFilter={setChoice}
            marginHorizontal={0}
          />
        </ScrollView>
      </MenuFrame>
    </AnimatedMenu>
  )
}

const styles = StyleSheet.create({
  sections: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingVertical: Spacings.XL },
  line: { height: StyleSheet.hairlineWidth, marginVertical: Spacings.M, backgroundColor: AppColors.GRAY_FOR_BORDER },
})
