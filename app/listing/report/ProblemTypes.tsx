/*
 * Shows the kinds of problem as a radio group bound to the form's problem_type field. A press
 * writes the type into the form, and the field's new value then decides which item is selected.
 * Each type is also part of a translation key, so a new one needs its own text.
 */
import { type Control, useController } from 'react-hook-form'
import { View } from 'react-native'

import { RadioButtonItem } from '../../common/blocks/fields/RadioButtonItem'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { PROBLEM_TYPES, type ReportValues } from './reportRules'

export function ProblemTypes({ control }: { control: Control<ReportValues> }) {
  const { t } = useLocalizationContext()
  const { field } = useController({ control, name: 'problem_type' })
  return (
    <View role="radiogroup" aria-label={t('report_listing.listing_problem')}>
      {PROBLEM_TYPES.map((type) => (
        <RadioButtonItem
          key={type}
          displayText={t(`report_listing.problem_types.${type}`)}
          isSelected={field.value === type}
          onPress={() => field.onChange(type)}
          left_offset={0}
        />
      ))}
    </View>
  )
}
