/*
 * Shows the comparisons of one kind as radio buttons and reports the pressed identifier.
 * CompareMenu turns that identifier into new criteria and closes the sheet, so nothing is stored
 * here. For periods, each entry also tells which months would be set against which, and a note
 * stands at the foot of the page.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { AppConfig } from '../../../core/config/AppConfig'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { useBackHandler } from '../../../core/navigation/useBackHandler'
import type { TransactionCriteria } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { RadioButtonItem } from '../../blocks/fields/RadioButtonItem'
import { Icon } from '../../blocks/pictures/Icon'
import { comparedPeriodText } from './comparedPeriodText'
import type { ComparisonCategory } from './CompareMenu'
import { comparisonName } from './comparisonName'

type Props = {
  category: ComparisonCategory
  identifiers: readonly string[]
  transactionCriteria: TransactionCriteria
  onChoose: (identifier: string) => void
  onBack: () => void
}

/** The comparisons of one kind. */
export function CompareMenuType({ category, identifiers, transactionCriteria, onChoose, onBack }: Props) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  // The onBack from CompareMenu clears the category, which leads to the list of kinds and leaves
  // the sheet open.
  useBackHandler(onBack)
  const { comparison } = transactionCriteria
  // With no comparison, or one of the other kind, `none` is marked: while an indicator is in use,
  // the page of periods shows `none` as selected.
  const chosen =
    comparison?.category === category ? comparison.identifier : AppConfig.transactions.COMPARISON_PERIODS.none
  const isPeriod = category === 'period'
  return (
    <View style={styles.list}>
      <View role="radiogroup" style={styles.choices}>
        {identifiers.map((identifier) => {
          // False for an indicator and an empty text for `none`; in both cases the entry shows its
          // name alone, without a second line.
          const months = isPeriod && comparedPeriodText(transactionCriteria, identifier).trim()
          const name = comparisonName({ category, identifier })
          return (
            <RadioButtonItem
              key={identifier}
              displayText={months ? `${name}\n${months}` : name}
              isSelected={identifier === chosen}
              left_offset={0}
              onPress={() => onChoose(identifier)}
            />
          )
        })}
      </View>
      {isPeriod ? (
        <View style={[styles.note, { marginBottom: bottom + Spacings.M }]}>
          <Icon name="information-circle-outline" size={18} color={AppColors.LABEL_GRAY} />
          <Text style={styles.noteText}>{t('transactions.out_of_range')}</Text>
        </View>
      ) : null}
    </View>
  )
}

/**
 * The list and its choices grow to fill the page, which pushes the note to the bottom; the inset
 * added to its margin keeps it clear of the screen's edge.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: Spacings.L },
  choices: { flexGrow: 1, paddingTop: Spacings.XS },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.GRAY_CIRCLE,
  },
  noteText: { ...TextStyles.caption, flex: 1 },
})
