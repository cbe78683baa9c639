/*
 * Offers the bedroom ranges as a column of radio buttons and writes the picked one into the search
 * criteria. It keeps no state of its own: the mark is worked out from the filter on each render,
 * and a tap hands new bounds to the setter, so the mark moves once the changed filter comes back
 * as a prop.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { FilterConstants } from '../../common/criteria/FilterConstants'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ListingSearchFilter } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { FilterSetter } from '../../filters/options/filterOptions'

type Props = { filter: ListingSearchFilter; setFilter: FilterSetter<ListingSearchFilter> }

export function BedroomChoices({ filter, setFilter }: Props) {
  const { t } = useLocalizationContext()
  // The choice is found by the lower bound alone; an upper bound in the filter has no say in which
  // row is marked.
  const chosen = FilterConstants.bedroom_type(filter.bedrooms_count_min)
  return (
    <View role="radiogroup" style={styles.choices}>
      {FilterConstants.BEDROOM_TYPES.map(({ type, ...bounds }) => {
        const isChosen = type === chosen
        // Whatever the table's entry holds besides its type is spread over the previous filter, so
        // the bounds change together and the other criteria stay.
        return (
          <Touchable
            key={type}
            role="radio"
            aria-checked={isChosen}
            onPress={() => setFilter((previous) => ({ ...previous, ...bounds }))}
            style={[styles.choice, isChosen && styles.chosen]}
          >
            <Text style={[TextStyles.strong, isChosen && styles.chosenText]}>
              {t(`filters.bedroom_count_range.${type}`)}
            </Text>
            {isChosen ? <Icon name="checkmark" color={AppColors.WHITE} /> : null}
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  choices: { gap: Spacings.M },
  choice: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderWidth: 1,
    borderRadius: Spacings.CORNER,
    borderColor: AppColors.GRAY_FOR_BORDER,
  },
  chosen: { borderColor: AppColors.NAV_BAR_COLOR, backgroundColor: AppColors.NAV_BAR_COLOR },
  chosenText: { color: AppColors.WHITE },
})
