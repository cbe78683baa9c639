/*
 * Puts the answers so far into a running sentence: a fixed opening, rent or sale, then the items
 * that summaryItems makes of the filter and the step. Units come from the city store and rates
 * from a hook, so prices and areas can be told in what the user has set.
 */
import { Fragment } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useShallow } from 'zustand/react/shallow'

import { useRates } from '../../common/format/useRates'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { TextStyles } from '../../core/style/TextStyles'
import { summaryItems } from './summaryItems'

const LABEL = 'mobile_on_boarding.filter_summary_text.location_label'

/** Says in one sentence what has been answered so far. */
export function CriteriaSummary({ step }: { step: number }) {
  const { t } = useLocalizationContext()
  // The selector builds a new object on every call; useShallow compares its fields, so the store
  // causes a new render only when one of them differs.
  const { filter, ...units } = useCityContext(
    useShallow((state) => ({
      filter: state.globalFilter,
      cityCurrency: state.currentCity?.currency_code || 'HKD',
      currency: state.currentCurrencyCode,
      areaUnit: state.currentAreaSizeUnit,
    })),
  )
  const rates = useRates()
  const items = summaryItems(filter, step, { ...units, rates })
  // Two items are joined by the "and" text. Three or more have the comma between each pair, the
  // last one included.
  const separator = t(items.length === 2 ? 'commons.and_separator' : 'commons.comma_separator')
  return (
    <Text style={TextStyles.secondary}>
      {t(`${LABEL}.interested`, { property_type: t(`${LABEL}.components.property_type.apartments`) })}
      <Text style={styles.answer}>{t(`${LABEL}.components.rent_sale.${filter.is_rental ? 'rent' : 'sale'}`)}</Text>
      {items.length ? t(`${LABEL}.with`) : null}
      {items.map((item, index) => (
        <Fragment key={item}>
          {index ? separator : null}
          <Text style={styles.answer}>{item}</Text>
        </Fragment>
      ))}
    </Text>
  )
}

const styles = StyleSheet.create({ answer: { fontWeight: '600', color: AppColors.HYPERLINK_BLUE } })
