/*
 * Lets the user pick how the price of a period is worked out and explains the option in use. The
 * pills take their state from the criteria, and a press sends the option through withPriceOption
 * into them, which then marks the other pill and changes the explanation.
 */
import type { Dispatch, SetStateAction } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppConfig } from '../../../core/config/AppConfig'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { TransactionCriteria } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { ChoicePill } from './ChoicePill'
import { withPriceOption } from './withPriceOption'

type Props = {
  transactionCriteria: TransactionCriteria
  setTransactionCriteria: Dispatch<SetStateAction<TransactionCriteria>>
}

const { average, first_and_last_month } = AppConfig.transactions.PRICE_OPTIONS
/**
 * The order here is the order of the pills. Each option also completes the translation keys of its
 * label and its description, so a new one needs both texts.
 */
const OPTIONS = [first_and_last_month, average]

/** Whether a period's price is that of its end or the average over all of it. */
export function TransactionPriceSwitch({ transactionCriteria, setTransactionCriteria }: Props) {
  const { t } = useLocalizationContext()
  // Without an option in the criteria no pill is marked and the description is left out.
  const chosen = transactionCriteria.price_per_sqft_option
  return (
    <View style={styles.block}>
      <View role="radiogroup" style={styles.row}>
        <Text style={TextStyles.caption}>{t('transactions.transaction_price_options.analysis')}</Text>
        {OPTIONS.map((option) => (
          <ChoicePill
            key={option}
            label={t(`transactions.transaction_price_options.${option}`)}
            isChosen={option === chosen}
            onPress={() => setTransactionCriteria((criteria) => withPriceOption(criteria, option))}
          />
        ))}
      </View>
      {chosen ? <Text style={TextStyles.caption}>{t(`transactions.analysis_description.${chosen}`)}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    backgroundColor: AppColors.WHITE,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.S },
})
