/*
 * Offers the number of bedrooms and the year of completion in a menu that opens from the filter
 * bar. The outer component only places and animates the menu, and the inner one holds the
 * controls. These read and write a pending selection from useMenuSelection, and the frame's
 * confirm button calls its confirm. moreFilterCount works on the filter alone, so the bar can show
 * a number while the menu is closed.
 */
import { pick } from 'es-toolkit'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { AppConfig } from '../../core/config/AppConfig'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { NewDevelopmentFilter } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { FilterMenuProps } from '../../filters/FilterMenuProps'
import { AnimatedMenu } from '../../filters/menu/AnimatedMenu'
import { MenuFrame } from '../../filters/menu/MenuFrame'
import { bedroomOptions } from '../../filters/more/moreOptions'
import { ButtonList } from '../../filters/options/ButtonList'
import type { FilterOption } from '../../filters/options/filterOptions'
import { MinusPlusPicker } from '../../filters/options/MinusPlusPicker'
import { useMenuSelection } from '../../filters/useMenuSelection'

/**
 * The part of the filter that belongs to this menu. It shapes the Selection type, tells
 * useMenuSelection what to handle and limits what a reset touches, so a new control needs its
 * member here. Without as const the names would widen to string and Selection could not be
 * derived.
 */
const MEMBERS = ['bedrooms_count_min', 'bedrooms_count_max', 'material_year'] as const

/**
 * Not set means null in these members, and moreFilterCount compares with null strictly. The two
 * bedroom bounds make one choice: a minimum of 2 with a maximum of 3 and no year counts 1, and
 * adding a year makes it 2.
 */
type Selection = Pick<NewDevelopmentFilter, (typeof MEMBERS)[number]>

/** How many of the menu's two choices are made. */
export const moreFilterCount = ({ bedrooms_count_min, bedrooms_count_max, material_year }: Selection): number =>
  Number(bedrooms_count_min !== null || bedrooms_count_max !== null) + Number(material_year !== null)

/**
 * Leaving customFilterHeight out passes undefined on to AnimatedMenu.
 */
type Props = FilterMenuProps<NewDevelopmentFilter> & { customFilterHeight?: number }

/** Bedrooms, and the year in which a development is to be complete. */
export function NewDevelopmentMoreFilter({ scrollClamp, customFilterTopOffset, customFilterHeight, ...menu }: Props) {
  // The scroll position and the measures stop at the frame that uses them; the rest, opened
  // included, goes on to the content.
  return (
    <AnimatedMenu
      opened={menu.opened}
      scrollClamp={scrollClamp}
      customFilterTopOffset={customFilterTopOffset}
      customFilterHeight={customFilterHeight}
    >
      <MoreMenu {...menu} />
    </AnimatedMenu>
  )
}

function MoreMenu(menu: Props) {
  const { t } = useLocalizationContext()
  // The years come from the city store, so the choice differs from city to city; an empty list
  // leaves only the option for any year.
  const years = useCityContext((state) => state.newDevelopmentMaterialYears)
  const { pending, choose, confirm } = useMenuSelection(menu, MEMBERS)

  // The first option writes null, the same value that moreFilterCount takes for no choice, so
  // picking it also takes the year out of the count.
  const yearOptions: FilterOption<Selection>[] = [
    { displayText: t('filters.material_year.any'), api: { material_year: null } },
    ...years.map((year) => ({ displayText: String(year), api: { material_year: year } })),
  ]
  // A reset goes through choose like any other choice, so the controls show it at once. It picks
  // only this menu's members from the pristine filter; price, area and neighbourhoods are not part
  // of it.
  return (
    <MenuFrame
      resultCount={menu.resultCount}
      resultCountLoading={menu.resultCountLoading}
      showResultLabel
      onReset={() => choose(() => pick(AppConfig.pristineNewDevelopmentFilters, MEMBERS))}
      onConfirm={confirm}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.row}>
          <Text style={styles.label}>{t('filters.bedrooms.bedroom')}</Text>
          <MinusPlusPicker
            options={bedroomOptions(t) as FilterOption<Selection>[]}
            filterObj={pending}
            setFilterObj={choose}
          />
        </View>
        <Text role="heading" style={styles.heading}>
          {t('new_development.sales_state.estimated_material')}
        </Text>
        <ButtonList options={yearOptions} filterObj={pending} setFilterObj={choose} />
      </ScrollView>
    </MenuFrame>
  )
}

const styles = StyleSheet.create({
  content: { padding: Spacings.L },
  row: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingVertical: Spacings.S,
  },
  label: { ...TextStyles.strong, flex: 1 },
  heading: {
    ...TextStyles.strong,
    marginTop: Spacings.M,
    paddingTop: Spacings.L,
    paddingBottom: Spacings.XS,
    borderTopWidth: 1,
    borderTopColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
})
