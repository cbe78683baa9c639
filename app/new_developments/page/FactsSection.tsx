/*
 * Shows a development's facts as rows and its features as a grid, each in a titled section, from
 * lists built by the developmentFacts helpers.
 */
import { FactRows } from '../../common/facts/FactRows'
import { KeyFeatureGrid } from '../../common/facts/KeyFeatureGrid'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { SectionProps } from '../developmentPage'
import { developmentFacts, developmentFeatures } from './developmentFacts'

/** What is known of the development, line by line, and what it offers. */
export function FactsSection({ building }: Pick<SectionProps, 'building'>) {
  const { t } = useLocalizationContext()
  const features = developmentFeatures(building)
  // The facts section is rendered even if its list is empty, whereas the features section goes
  // away with its title when there are none.
  return (
    <>
      <Section title={t('buildings.features_facts')}>
        <FactRows facts={developmentFacts(building)} />
      </Section>
      {features.length ? (
        <Section title={t('singular_detail_pages.commons.key_features')}>
          <KeyFeatureGrid features={features} />
        </Section>
      ) : null}
    </>
  )
}
