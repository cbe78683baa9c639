/*
 * Puts the loan's estimate into a titled section with a button to the full calculator. The price
 * is rounded once, and both get that same number.
 */
import { StyleSheet } from 'react-native'

import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import { Button } from '../blocks/buttons/Button'
import { Section } from '../sections/Section'
import { MortgageResult } from './MortgageResult'

/** What a loan would cost a month, and the way to the calculator, which takes a price in the user's currency only. */
export function MortgageSection({ price, currency }: { price: number; currency: string }) {
  const { t } = useLocalizationContext()
  // The calculator is handed a bare number without its currency. A price in another currency would
  // be misread there, so it is left out and the calculator opens without one.
  const isInUsersCurrency = useCityContext((state) => state.currentCurrencyCode === currency)
  // A price of 1,234.5 becomes 1,235 before anything is derived from it.
  const wholePrice = Math.round(price)
  return (
    <Section title={t('singular_detail_pages.mortgage.mortgage')}>
      <MortgageResult listing_price={wholePrice} currency={currency} />
      <Button
        kind="outlined"
        title={t('singular_detail_pages.mortgage.more')}
        onPress={() =>
          NavigationHelpers.navigate('MortgageCalculatorMain', {
            custom_listing_price: isInUsersCurrency ? wholePrice : undefined,
          })
        }
        style={styles.more}
      />
    </Section>
  )
}

const styles = StyleSheet.create({ more: { marginTop: Spacings.L } })
