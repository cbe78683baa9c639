/*
 * Draws a titled grid of the features that keyFeatures picks from the listing and its building.
 */
import { KeyFeatureGrid } from '../../common/facts/KeyFeatureGrid'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { SectionProps } from '../listingPage'
import { keyFeatures } from './keyFeatures'

/** The listing's key features with their pictures. */
export function KeyFeatures({ listing, building }: SectionProps) {
  const { t } = useLocalizationContext()
  const features = keyFeatures(listing, building, t)
  // Without this check a listing with no features would show a bare heading.
  if (features.length === 0) return null
  return (
    <Section title={t('singular_detail_pages.commons.key_features')}>
      <KeyFeatureGrid features={features} />
    </Section>
  )
}
