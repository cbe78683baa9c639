/*
 * Offers two price options as radio buttons and describes the chosen one beneath them. It keeps no
 * state of its own: the choice is read from the criteria, and a press hands the setter a function
 * that derives new criteria from the current ones.
 */
import type { Dispatch, SetStateAction } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppConfig } from '../../core/config/AppConfig'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { TransactionCriteria } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Touchable } from '../blocks/buttons/Touchable'
import { withPriceOption } from './withPriceOption'

type Props = {
  /**
   * Has to be the value that the setter below changes, or a press would leave the marked option
   * where it is.
   */
  transactionCriteria: TransactionCriteria
  setTransactionCriteria: Dispatch<SetStateAction<TransactionCriteria>>
}

/**
 * The values also serve as React keys and as the last part of translation keys, so they must
 * differ, and each needs a text under both transaction_price_options and analysis_description.
 */
const { average, first_and_last_month } = AppConfig.transactions.PRICE_OPTIONS
/**
 * Sets the order on screen.
 */
const OPTIONS = [first_and_last_month, average]

/** Whether a period's price is that of its end or the average over all of it. */
export function TransactionPriceSwitch({ transactionCriteria, setTransactionCriteria }: Props) {
  const { t } = useLocalizationContext()
  // May be unset; then neither button is checked and the description is left out.
  const chosen = transactionCriteria.price_per_sqft_option
  // A press passes a function rather than finished criteria, so a change made since this render,
  // to the period for instance, isn't overwritten by older values.
  return (
    <View style={styles.block}>
      <View role="radiogroup" style={styles.row}>
        <Text style={TextStyles.caption}>{t('transactions.transaction_price_options.analysis')}</Text>
        {OPTIONS.map((option) => (
          <Touchable
            key={option}
            role="radio"
            aria-checked={option === chosen}
            onPress={() => setTransactionCriteria((criteria) => withPriceOption(criteria, option))}
            style={[styles.option, option === chosen && styles.chosen]}
          >
            <Text style={[styles.label, option === chosen && styles.chosenLabel]}>
              {t(`transactions.transaction_price_options.${option}`)}
            </Text>
          </Touchable>
        ))}
      </View>
      {chosen ? <Text style={TextStyles.caption}>{t(`transactions.analysis_description.${chosen}`)}</Text> : null}
    </View>
  )
}

/**
 * flexShrink lets long labels wrap inside their buttons instead of running over the edge. chosen
 * and chosenLabel come last in their style arrays, so their colours win.
 */
const styles = StyleSheet.create({
  block: {
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    backgroundColor: AppColors.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  option: {
    flexShrink: 1,
    minHeight: Spacings.TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER,
  },
  chosen: { borderColor: AppColors.NAV_BAR_COLOR, backgroundColor: AppColors.NAV_BAR_COLOR },
  label: { ...TextStyles.caption, fontWeight: '600', textAlign: 'center' },
  chosenLabel: { color: AppColors.WHITE },
})
