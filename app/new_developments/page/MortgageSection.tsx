/*
 * Works out one whole-number price for a development in the currency the user is browsing in, and
 * uses it twice: as the basis of the monthly result and as the parameter handed to the calculator
 * screen. The result is shown only when that price is above nothing and the record also names a
 * lowest or highest unit price. In the other case a single button remains.
 */
import { StyleSheet } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { MortgageResult } from '../../common/mortgage/MortgageResult'
import { Section } from '../../common/sections/Section'
import { useCityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import type { SectionProps } from '../developmentPage'
import { priceFor } from '../rules/prices'

/** What the cheapest flat would cost a month; without a price only the way to the calculator. */
export function MortgageSection({ building, city }: SectionProps) {
  const { t } = useLocalizationContext()
  const currency = useCityContext((state) => state.currentCurrencyCode)
  const { minimum_property_price, minimum_unit_price, maximum_unit_price } = building
  const price = priceFor(currency, minimum_property_price, city)
  // A missing price becomes undefined, so the calculator opens without one. A price that rounds to
  // 0 is falsy as well and hides the result below.
  const listing_price = price === null ? undefined : Math.round(price)
  const openCalculator = () => NavigationHelpers.navigate('MortgageCalculatorMain', { listing_price })
  return (
    <Section title={t('singular_detail_pages.mortgage.mortgage')}>
      {listing_price && (minimum_unit_price || maximum_unit_price) ? (
        <>
          <MortgageResult listing_price={listing_price} />
          <Button
            kind="outlined"
            title={t('singular_detail_pages.mortgage.more')}
            onPress={openCalculator}
            style={styles.more}
          />
        </>
      ) : (
        <Button title={t('mortgage_calculator.mortgage_calculator')} onPress={openCalculator} />
      )}
    </Section>
  )
}

const styles = StyleSheet.create({ more: { marginTop: Spacings.L } })
