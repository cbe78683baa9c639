import { StyleSheet } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import { Button } from '../blocks/buttons/Button'
import { Section } from '../sections/Section'
import { MortgageResult } from './MortgageResult'

/** What a loan would cost a month, and the way to the calculator. The price is in the user's currency. */
export function MortgageSection({ price }: { price: number }) {
  const { t } = useLocalizationContext()
  const wholePrice = Math.round(price)
  return (
    <Section title={t('singular_detail_pages.mortgage.mortgage')}>
      <MortgageResult listing_price={wholePrice} />
      <Button
        kind="outlined"
        title={t('singular_detail_pages.mortgage.more')}
        onPress={() => NavigationHelpers.navigate('MortgageCalculatorMain', { custom_listing_price: wholePrice })}
        style={styles.more}
      />
    </Section>
  )
}

const styles = StyleSheet.create({ more: { marginTop: Spacings.L } })
