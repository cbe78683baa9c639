/*
 * Shows the listing's summary as collapsible text under a heading, taking it from the text
 * components built for the reader's unit and language.
 */
import { ListingDetailsCollapsibleText } from '../../common/facts/ListingDetailsCollapsibleText'
import { TextHelpers } from '../../common/format/TextHelpers'
import { useReading } from '../../common/format/useReading'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { SectionProps } from '../listingPage'

/** The lister's own words. */
export function Description({ listing, building, neighbourhood, city }: SectionProps) {
  const { t } = useLocalizationContext()
  const { unit, locale } = useReading()
  const { label_text_property_summary: summary } = TextHelpers.text_components_for_listing_details_screen(
    listing,
    building,
    neighbourhood,
    city,
    unit,
    locale,
  )
  // A missing or empty summary drops the whole section, so the heading doesn't stand over nothing.
  if (!summary) return null
  return (
    <Section title={t('singular_detail_pages.commons.description')}>
      <ListingDetailsCollapsibleText label_text={summary} />
    </Section>
  )
}
