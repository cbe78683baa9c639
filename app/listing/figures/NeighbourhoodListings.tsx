/*
 * Searches the listing's neighbourhood in up to two rounds, first for a like price and size, then
 * for the same kind at large. `OtherListings` shows the outcome of the current round.
 */
import { useState } from 'react'

import { useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { FollowingNeighbourhood } from '../FollowingNeighbourhood'
import { followTypeOf, type SectionProps } from '../listingPage'
import { openNeighbourhood } from '../openPlace'
import { OtherListings, smallButton } from './OtherListings'
import { inNeighbourhood, PAGE_SIZE } from './otherListingsSearch'

/** More of the same kind in the neighbourhood: at about the price and size, or else at any. */
export function NeighbourhoodListings(section: SectionProps) {
  const { listing, neighbourhood } = section
  const { t } = useLocalizationContext()
  const [isSimilar, setIsSimilar] = useState(true)
  const found = useFetchListingsData({
    page_size: PAGE_SIZE,
    listing_search: inNeighbourhood(listing, neighbourhood, isSimilar),
  })
  // Setting state while rendering makes React render again at once with the wider search. The
  // strict 0 waits for an answer, as pagination may be undefined before it. Without the
  // `isSimilar` test, an empty wider search would set state on each render without end.
  if (isSimilar && found.pagination?.total_record_count === 0) setIsSimilar(false)
  return (
    <Section
      title={t('singular_detail_pages.maps.neighbourhood_search', { neighbourhood_name: neighbourhood.name })}
      onSeeMore={() => openNeighbourhood(section)}
    >
      <OtherListings
        listing={listing}
        found={found}
        name={neighbourhood.name}
        followButton={
          <FollowingNeighbourhood neighbourhood={neighbourhood} follow_type={followTypeOf(listing)} {...smallButton} />
        }
      />
    </Section>
  )
}
