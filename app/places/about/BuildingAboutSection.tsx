/*
 * Lays out what is known of one building or estate as a scrolling page of sections, from the facts
 * down to the link to public transport. Features, texts, floor plans and blocks appear only where
 * the building has data for them; the facts, the map and the link are there in any case. The
 * chosen phase is kept here as state: the button opens the menu, the menu sets the phase, and the
 * block list is drawn again for it. Deferred sections have to stay inside AboutPage, which
 * provides the scroll offset they go by.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { PhaseBuildingMenu } from '../../common/estates/PhaseBuildingMenu'
import { PhaseButton } from '../../common/estates/PhaseButton'
import { floorPlanPictures } from '../../common/facts/buildingFacts'
import { FactRows } from '../../common/facts/FactRows'
import { KeyFeatureGrid } from '../../common/facts/KeyFeatureGrid'
import { ListingDetailsCollapsibleText } from '../../common/facts/ListingDetailsCollapsibleText'
import { DeferredSection } from '../../common/sections/DeferredSection'
import { FloorPlanSection } from '../../common/sections/FloorPlanSection'
import { MapSection } from '../../common/sections/MapSection'
import { PublicTransportLink } from '../../common/sections/PublicTransportLink'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, City } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { device } from '../../platform/device'
import { BuildingBlockList } from '../blocks/BuildingBlockList'
import { AboutPage } from './AboutPage'
import { buildingFacts, buildingFeatures } from './buildingAbout'

/**
 * The city isn't shown by the page itself; it is handed on to the block list and the transport
 * link.
 */
type Props = { building: Building; city: City }

/** All that is known of a building or an estate. */
export function BuildingAboutSection({ building, city }: Props) {
  const { t, locale } = useLocalizationContext()
  // A building without phases gets an empty list, so that phases[0] is undefined, the blocks
  // section is left out and the menu still receives an array.
  const phases = building.housing_estate_phase_level_children_buildings ?? []
  // The first phase is chosen to begin with. useState reads this value on the first render only;
  // from then on the phase changes through the menu's setter alone.
  const [phase, setPhase] = useState(phases[0])
  // Set by the phase button and handed to the menu together with its setter, so that the menu can
  // close itself. The menu stands beside AboutPage rather than in it and so doesn't scroll with
  // the sections.
  const [isChoosingPhase, setIsChoosingPhase] = useState(false)
  const { general_description: description, project_analysis_description: analysis } = building
  // Worked out before the markup because the length decides whether there is a section at all; an
  // empty list would otherwise leave a title with nothing below it.
  const features = buildingFeatures(building)
  const floorPlans = floorPlanPictures(building, device.isTablet)
  return (
    <>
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
        {phase && building.housing_estate_children_buildings_count ? (
          <DeferredSection>
            <Section title={t('singular_detail_pages.commons.blocks')} hasMargins={false}>
              <View style={styles.phase}>
                <PhaseButton name={phase.name} onPress={() => setIsChoosingPhase(true)} />
              </View>
              <BuildingBlockList building={building} selectedPhaseLevelBuilding={phase} city={city} />
            </Section>
          </DeferredSection>
        ) : null}
        <PublicTransportLink building={building} city={city} />
      </AboutPage>
      <PhaseBuildingMenu
        showOverlay={isChoosingPhase}
        setShowOverlay={setIsChoosingPhase}
        phaseLevelBuildingData={phases}
        selectedPhaseLevelBuilding={phase}
        setSelectedPhaseLevelBuilding={setPhase}
      />
    </>
  )
}

/**
 * The blocks section is drawn with hasMargins off, so the phase button has to bring its own space
 * at the sides.
 */
const styles = StyleSheet.create({ phase: { paddingHorizontal: Spacings.L, marginBottom: Spacings.L } })
