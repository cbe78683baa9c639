/*
 * Chooses between a worked-out mortgage section and a plain button to the calculator, depending on
 * which prices the development has.
 */
import { Button } from '../../common/blocks/buttons/Button'
import { useReading } from '../../common/format/useReading'
import { MortgageSection } from '../../common/mortgage/MortgageSection'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { SectionProps } from '../developmentPage'
import { priceFor } from '../rules/prices'

/** What the cheapest flat would cost a month; without a price only the way to the calculator. */
export function DevelopmentMortgage({ building, city }: SectionProps) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  const { minimum_property_price, minimum_unit_price, maximum_unit_price } = building
  const price = priceFor(reading, minimum_property_price, city)
  // Two conditions: a price to calculate with, and at least one unit price on the record. A
  // minimum property price alone is not enough for the full section.
  if (price && (minimum_unit_price || maximum_unit_price)) {
    return <MortgageSection price={price} currency={reading.currency} />
  }
  // A price can still be known here when both unit prices are missing; it then goes to the
  // calculator rounded. A price of 0 or null is passed as undefined.
  return (
    <Section title={t('singular_detail_pages.mortgage.mortgage')}>
      <Button
        title={t('mortgage_calculator.mortgage_calculator')}
        onPress={() =>
          NavigationHelpers.navigate('MortgageCalculatorMain', { listing_price: price ? Math.round(price) : undefined })
        }
      />
    </Section>
  )
}
