import { floorPlanPictures } from '../../common/facts/buildingFacts'
import { FactRows } from '../../common/facts/FactRows'
import { KeyFeatureGrid } from '../../common/facts/KeyFeatureGrid'
import { ListingDetailsCollapsibleText } from '../../common/facts/ListingDetailsCollapsibleText'
import { DeferredSection } from '../../common/sections/DeferredSection'
import { FloorPlanSection } from '../../common/sections/FloorPlanSection'
import { MapSection } from '../../common/sections/MapSection'
import { PublicTransportLink } from '../../common/sections/PublicTransportLink'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { Building, City } from '../../core/records'
import { device } from '../../platform/device'
import { AboutPage } from './AboutPage'
import { buildingFacts, buildingFeatures } from './buildingAbout'

type Props = { building: Building; city: City }

export function BuildingAboutSection({ building }: Props) {
  const { t, locale } = useLocalizationContext()
  const { general_description: description, project_analysis_description: analysis } = building
  const features = buildingFeatures(building)
  const floorPlans = floorPlanPictures(building, device.isTablet)
  return (
    <AboutPage>
      <Section title={t('buildings.features_facts')}>
        <FactRows facts={buildingFacts(building, locale)} />
      </Section>
      {features.length ? (
        <Section title={t('singular_detail_pages.commons.key_features')}>
          <KeyFeatureGrid features={features} />
        </Section>
      ) : null}
      {description ? (
        <Section title={t('singular_detail_pages.commons.description')}>
          <ListingDetailsCollapsibleText label_text={description} />
        </Section>
      ) : null}
      {analysis ? (
        <Section title={t('singular_detail_pages.commons.building_analysis')}>
          <ListingDetailsCollapsibleText label_text={analysis} />
        </Section>
      ) : null}
      {floorPlans.length ? (
        <DeferredSection>
          <FloorPlanSection pictures={floorPlans} />
        </DeferredSection>
      ) : null}
      <DeferredSection>
        <MapSection building={building} />
      </DeferredSection>
      <PublicTransportLink building={building} />
    </AboutPage>
  )
}
