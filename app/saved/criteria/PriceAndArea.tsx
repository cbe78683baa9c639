/*
 * Shows the price and area ranges of a saved search and lets the parent collect both in one call.
 * Finished changes go to the parent through edit, while a bound that is still being typed stays in
 * its field until the parent calls withTypedBound on the ref. Until the city is there, both
 * sections show a spinner instead of their fields.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { ActivityIndicator } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { CategoryFrame } from '../../filters/more/CategoryFrame'
import type { FilterSetter } from '../../filters/options/filterOptions'
import { AreaFilter } from '../../filters/price/AreaFilter'
import { PriceFilter } from '../../filters/price/PriceFilter'
import type { RangeHandle } from '../../filters/price/RangeFilter'
import type { EditedSearch } from './editedSearch'

type Props = {
  ref: Ref<RangeHandle<EditedSearch>>
  search: EditedSearch
  edit: FilterSetter<EditedSearch>
  /** Gives the prices their currency; missing while it is looked up. */
  city: City | null | undefined
}

export function PriceAndArea({ ref, search, edit, city }: Props) {
  const { t } = useLocalizationContext()
  const price = useRef<RangeHandle<EditedSearch>>(null)
  const area = useRef<RangeHandle<EditedSearch>>(null)
  // Price gets the record first and area gets what price returned, so the result carries both
  // bounds; giving each the original would lose one. A field that isn't mounted hands the record
  // on unchanged.
  useImperativeHandle(ref, () => ({
    withTypedBound: (record) =>
      [price, area].reduce((typed, { current }) => current?.withTypedBound(typed) ?? typed, record),
  }))

  const range = { opened: true, renderAsSectionOnly: true, selectedFilter: search, setSelectedFilter: edit }
  const waiting = <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
  return (
    <>
      <CategoryFrame title={t('filters.prices.price')}>
        {/* Made anew with the listing type, so that nothing typed for rents is left for sales. */}
        {city ? (
          <PriceFilter key={String(search.is_rental)} ref={price} {...range} city={city} isRental={search.is_rental} />
        ) : (
          waiting
        )}
      </CategoryFrame>
      <CategoryFrame title={t('filters.areas.area')}>
        {city ? <AreaFilter ref={area} {...range} city={city} /> : waiting}
      </CategoryFrame>
    </>
  )
}
