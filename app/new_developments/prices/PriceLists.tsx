/*
 * Puts a development's price lists into a section, with notes above a list that is shown in steps.
 * The price factor is read once from useDiscounts and handed to every row, so that all of them
 * show prices under the same choice of discounts. A row without a label of its own is named by its
 * position, counted from 1.
 */
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { SectionProps } from '../developmentPage'
import { DocumentList } from '../documents/DocumentList'
import { DocumentNotes } from '../documents/DocumentNotes'
import { useDiscounts } from '../rules/useDiscounts'
import { PriceListRow } from './PriceListRow'

/** The developer's price lists, with their prices after the discounts that are ticked. */
export function PriceLists({ building, city }: SectionProps) {
  const { t } = useLocalizationContext()
  const { priceFactor } = useDiscounts(building)
  return (
    <Section title={t('singular_detail_pages.price_list.title').trim()}>
      <DocumentNotes documents={building.price_lists} />
      <DocumentList documents={building.price_lists} step={5}>
        {(priceList, index) => (
          <PriceListRow
            priceList={priceList}
            label={priceList.custom_sequence_label || String(index + 1)}
            priceFactor={priceFactor}
            city={city}
          />
        )}
      </DocumentList>
    </Section>
  )
}
