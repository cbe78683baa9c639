import { StyleSheet, Text, View } from 'react-native'

import { RadioButtonItem } from '../../../common/blocks/fields/RadioButtonItem'
import { FilterConstants } from '../../../common/criteria/FilterConstants'
import { AppConfig } from '../../../core/config/AppConfig'
import { useLocalizationContext } from '../../../core/contexts/LocalizationContext'
import type { ListingSearchFilter } from '../../../core/records'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import type { FilterSetter } from '../../../filters/options/filterOptions'
import { Chip } from './Chip'

type Range = ListingSearchFilter['location_range']

type Props = { range: Range; setFilter: FilterSetter<ListingSearchFilter> }

export function ChosenPlace({ range, setFilter }: Props) {
  const { t } = useLocalizationContext()
  const change = (changed: Partial<Range>) =>
    setFilter((previous) => ({ ...previous, location_range: { ...previous.location_range, ...changed } }))
  return (
    <View style={styles.place}>
      <View style={styles.chip}>
        <Chip name={range.location_name ?? ''} onRemove={() => change(AppConfig.pristineFilters.location_range)} />
      </View>
      <Text style={TextStyles.title}>{t('mobile_on_boarding.search_radius')}</Text>
      <View role="radiogroup" aria-label={t('mobile_on_boarding.search_radius')} style={styles.options}>
        {FilterConstants.PLACE_SEARCH_RADIUS_OPTIONS.map(({ label, value }) => (
          <RadioButtonItem
            key={value}
            displayText={label}
            isSelected={value === range.radius_in_meter}
            onPress={() => change({ radius_in_meter: value })}
            left_offset={0}
            container_style={styles.option}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { gap: Spacings.M },
  chip: { flexDirection: 'row' },
  options: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { width: '33.3%' },
})
