/*
 * Shows the chosen place as a chip and below it the radii to search within. Both change the filter
 * through searchingAt: a radius passes on the range with one value replaced, the chip's cross
 * passes no location at all, which takes the place back.
 */
import { StyleSheet, Text, View } from 'react-native'

import { RadioButtonItem } from '../../../common/blocks/fields/RadioButtonItem'
import { FilterConstants } from '../../../common/criteria/FilterConstants'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { ListingSearchFilter, LocationRange } from '../../../core/records'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { searchingAt } from '../../../filters/location/locationRecord'
import type { FilterSetter } from '../../../filters/options/filterOptions'
import { Chip } from './Chip'

type Props = { range: LocationRange; setFilter: FilterSetter<ListingSearchFilter> }

export function ChosenPlace({ range, setFilter }: Props) {
  const { t } = useLocalizationContext()
  // The previous range is spread first, so coordinates and name stay with the new radius.
  const setRadius = (radius_in_meter: number) =>
    setFilter((previous) => searchingAt(previous, { location_range: { ...previous.location_range, radius_in_meter } }))
  // A place without a name still gets a chip, so that it can be removed. A radius that is not
  // among the options leaves all buttons unmarked.
  return (
    <View style={styles.place}>
      <View style={styles.chip}>
        <Chip name={range.location_name ?? ''} onRemove={() => setFilter((previous) => searchingAt(previous))} />
      </View>
      <Text style={TextStyles.title}>{t('mobile_on_boarding.search_radius')}</Text>
      <View role="radiogroup" aria-label={t('mobile_on_boarding.search_radius')} style={styles.options}>
        {FilterConstants.PLACE_SEARCH_RADIUS_OPTIONS.map(({ label, value }) => (
          <RadioButtonItem
            key={value}
            displayText={label}
            isSelected={value === range.radius_in_meter}
            onPress={() => setRadius(value)}
            left_offset={0}
            container_style={styles.option}
          />
        ))}
      </View>
    </View>
  )
}

/**
 * Three options fill a row: 3 × 33.3 is 99.9%, just short of the width at which the third would
 * wrap.
 */
const styles = StyleSheet.create({
  place: { gap: Spacings.M },
  chip: { flexDirection: 'row' },
  options: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { width: '33.3%' },
})
