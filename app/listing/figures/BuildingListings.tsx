/*
 * Searches the listing's building for others with the same offer and use, and hands the outcome to
 * `OtherListings`, which chooses what to show. The heading's action opens the building, and the
 * follow button is made here because it depends on the sort of place.
 */
import { useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { FollowingBuilding } from '../FollowingBuilding'
import { followTypeOf, type SectionProps } from '../listingPage'
import { openBuilding } from '../openPlace'
import { OtherListings, smallButton } from './OtherListings'
import { inBuilding, PAGE_SIZE } from './otherListingsSearch'

/** More of the same kind in the building. */
export function BuildingListings(section: SectionProps) {
  const { listing, building } = section
  const { t } = useLocalizationContext()
  // The items may still hold the open listing and advertisements; `OtherListings` takes both out.
  const found = useFetchListingsData({ page_size: PAGE_SIZE, listing_search: inBuilding(listing, building) })
  return (
    <Section
      title={t('singular_detail_pages.maps.building_search', { building_name: building.name })}
      onSeeMore={() => openBuilding(section)}
    >
      <OtherListings
        listing={listing}
        found={found}
        name={building.name}
        followButton={<FollowingBuilding building={building} follow_type={followTypeOf(listing)} {...smallButton} />}
      />
    </Section>
  )
}
