import { Fragment, type ReactNode } from 'react'
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native'

import type { FilterSetter } from '../../common/blocks/filterOptions'
import { useCityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { ListingSearchFilter } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { MoreGroupView } from './MoreGroupView'
import { moreCategories, type MoreSectionKey } from './moreSections'
import type { MoreSelection } from './MoreSelection'

type Props = {
  section: MoreSectionKey
  /** Otherwise only what can be seen at first. */
  isComplete: boolean
  onLayout: (event: LayoutChangeEvent) => void
  /** The confirmed record: whether it is a search to rent, and of what, decides what is on offer. */
  searchType: Pick<ListingSearchFilter, 'is_rental' | 'is_commercial_listing'>
  selection: MoreSelection
  setSelection: FilterSetter<MoreSelection>
  buildingAgeFilter: ReactNode
  onBuildingAgeLayout: (y: number) => void
}

export function MoreSection({
  section,
  isComplete,
  onLayout,
  searchType,
  selection,
  setSelection,
  buildingAgeFilter,
  onBuildingAgeLayout,
}: Props) {
  const { t } = useLocalizationContext()
  const developers = useCityContext((city) => city.realEstateDeveloperEntities)
  const categories = moreCategories(section, { t, filter: searchType, developers })
  return (
    <View onLayout={onLayout}>
      {(isComplete ? categories : categories.slice(0, 2)).map(({ title, groups }) => {
        const holdsBuildingAge = groups.some(({ kind }) => kind === 'building_age')
        return (
          <View
            key={title}
            onLayout={holdsBuildingAge ? ({ nativeEvent }) => onBuildingAgeLayout(nativeEvent.layout.y) : undefined}
            style={styles.category}
          >
            <Text role="heading" aria-level={2} style={styles.heading}>
              {title}
            </Text>
            {groups.map((group, index) =>
              group.kind === 'building_age' ? (
                <Fragment key={index}>{buildingAgeFilter}</Fragment>
              ) : (
                <MoreGroupView key={index} group={group} selection={selection} setSelection={setSelection} />
              ),
            )}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  category: {
    paddingVertical: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  heading: {
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.S,
    fontSize: TextSizes.LARGE,
    fontWeight: '700',
    color: AppColors.NAV_BAR_COLOR,
  },
})
