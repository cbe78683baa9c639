/*
 * Shows a neighbourhood as a page of up to three sections: a map with its outline, its popular
 * buildings, and its description as Markdown. The map and the description are left out when there
 * is nothing to show in them, while the list of buildings is there in any case and loads its own
 * data.
 */
import { StyleSheet } from 'react-native'

import { MarkdownText } from '../../common/facts/MarkdownText'
import { boundaryPoints, positionOf, regionAround, regionOf } from '../../common/map/mapRegion'
import { SmallMap } from '../../common/map/SmallMap'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City, Neighbourhood } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { AboutPage } from './AboutPage'
import { PopularBuildingsList } from './PopularBuildingsList'

type Props = { neighbourhood: Neighbourhood; city: City }

/** Where a neighbourhood lies, its best known estates, and what it is like there. */
export function NeighbourhoodAboutSection({ neighbourhood, city }: Props) {
  const { t } = useLocalizationContext()
  // Serves twice: the map's region is worked out from it, and it is drawn as the outline.
  const boundary = boundaryPoints(neighbourhood.coordinates)
  const position = positionOf(neighbourhood)
  // The region of the boundary comes first, so that the whole neighbourhood is in view. Without
  // one, the region around its position is used, and with neither the map section is dropped.
  const region = regionOf(boundary) ?? (position && regionAround(position))
  return (
    <AboutPage>
      {region ? (
        <Section title={t('singular_detail_pages.maps.map')} hasMargins={false}>
          <SmallMap isFixed region={region} outlines={[boundary]} padding={Spacings.XL} style={styles.map} />
        </Section>
      ) : null}
      <Section
        title={t('neighbourhoods.popular_building_estates.title', { name: neighbourhood.name })}
        hasMargins={false}
      >
        <PopularBuildingsList neighbourhood={neighbourhood} city={city} />
      </Section>
      {neighbourhood.general_description ? (
        <Section title={t('neighbourhoods.description')}>
          <MarkdownText text={neighbourhood.general_description} />
        </Section>
      ) : null}
    </AboutPage>
  )
}

/**
 * The map has no content that could give it a height, so it is set here.
 */
const styles = StyleSheet.create({ map: { height: 216 } })
