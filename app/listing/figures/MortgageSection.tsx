/*
 * Shows the loan estimate for a listing's price and a button that opens the calculator with that
 * same price. The component itself renders for whatever amount it gets; `hasMortgage` in
 * `listingPage` holds the rule for which listings qualify.
 */
import { StyleSheet } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { MortgageResult } from '../../common/mortgage/MortgageResult'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import { type SectionProps, useListingPrice } from '../listingPage'
import { Section } from '../../common/sections/Section'

/** What a loan would cost a month; only where there is a price to lend for. */
export function MortgageSection({ listing, city }: SectionProps) {
  const { t } = useLocalizationContext()
  // Conversion can leave a fraction, so the amount is rounded once and shared by the estimate and
  // the calculator.
  const price = Math.round(useListingPrice(listing, city).amount)
  return (
    <Section title={t('singular_detail_pages.mortgage.mortgage')}>
      <MortgageResult listing_price={price} />
      <Button
        kind="outlined"
        title={t('singular_detail_pages.mortgage.more')}
        onPress={() => NavigationHelpers.navigate('MortgageCalculatorMain', { custom_listing_price: price })}
        style={styles.more}
      />
    </Section>
  )
}

const styles = StyleSheet.create({ more: { marginTop: Spacings.L } })
