/*
 * Lists the kinds of comparison as rows that open their own page in CompareMenu. Under the kind
 * now in use, notes tell the chosen comparison and, for a period, the months it covers. The choice
 * itself is only read here; onOpen does no more than pass on which kind was pressed.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { TransactionCriteria } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Touchable } from '../../blocks/buttons/Touchable'
import { Icon } from '../../blocks/pictures/Icon'
import { comparedPeriodText } from './comparedPeriodText'
import type { ComparisonCategory } from './CompareMenu'
import { comparisonName } from './comparisonName'
import { isAllTime } from './isAllTime'

type Props = {
  categoriesToShow: readonly ComparisonCategory[]
  transactionCriteria: TransactionCriteria
  onOpen: (category: ComparisonCategory) => void
}

/** The kinds of comparison, each with the present choice. */
export function CompareMenuMain({ categoriesToShow, transactionCriteria, onOpen }: Props) {
  const { t } = useLocalizationContext()
  const { comparison } = transactionCriteria
  // All time leaves no earlier months to compare with, so the period row is disabled; an indicator
  // can still be opened.
  const isWithoutEarlier = isAllTime(transactionCriteria)

  // The order of the checks matters: the note that periods are unavailable must come first, even
  // if a period comparison is still in the criteria. A kind that isn't in use has no notes.
  const notesOf = (category: ComparisonCategory): string[] => {
    if (category === 'period' && isWithoutEarlier) return [t('transactions.comparison.period.period_not_available')]
    if (comparison?.category !== category) return []
    const name = comparisonName(comparison)
    return category === 'period' ? [name, comparedPeriodText(transactionCriteria, comparison.identifier)] : [name]
  }

  // A disabled row stays in the list, faded, so that its note can tell why it can't be opened.
  return categoriesToShow.map((category) => {
    const isDisabled = category === 'period' && isWithoutEarlier
    return (
      <Touchable
        key={category}
        disabled={isDisabled}
        onPress={() => onOpen(category)}
        style={[styles.row, isDisabled && styles.disabled]}
      >
        <View style={styles.texts}>
          <Text style={TextStyles.body}>{t(`transactions.comparison.${category}.title`)}</Text>
          {notesOf(category).map((note) => (
            <Text key={note} style={TextStyles.caption}>
              {note.trim()}
            </Text>
          ))}
        </View>
        <Icon name="chevron-forward" size={16} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} />
      </Touchable>
    )
  })
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  disabled: { opacity: 0.45 },
  texts: { flex: 1 },
})
