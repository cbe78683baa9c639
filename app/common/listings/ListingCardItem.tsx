import type { Building, City, CountryEntry, Listing, Neighbourhood } from '../../core/records'
import { useReading } from '../format/useReading'
import { open_listing_or_project_page, openListing } from '../opening/openListing'
import { ListingHeart } from '../shortlists/ShortlistHeart'
import { listingCardTexts } from './card/cardTexts'
import { PropertyCard } from './card/PropertyCard'
import { PropertyPictures } from './card/PropertyPictures'

type Props = {
  listing: Listing
  building?: Building | null
  neighbourhood?: Neighbourhood | null
  city?: City | null
  /** Of a listing overseas, whose place is then its city and country. */
  country?: Pick<CountryEntry, 'name'> | null
  /** What a listing of a project leads to. */
  opens?: 'project' | 'listing'
  /** The posted age is that of the feed the card stands in. */
  isFollows?: boolean
}

/** The full-width card of a listing. */
export function ListingCardItem({
  listing,
  building,
  neighbourhood,
  city,
  country,
  opens = 'project',
  isFollows = false,
}: Props) {
  const reading = useReading()
  const open = () =>
    void (opens === 'project' ? open_listing_or_project_page : openListing)({ listing, building, neighbourhood, city })

  return (
    <PropertyCard
      texts={listingCardTexts(listing, { building, neighbourhood, city, country }, reading, isFollows)}
      pictures={<PropertyPictures id={listing.id} images={listing.property_images} position={building} />}
      pictureCount={listing.property_images?.length ?? 0}
      hasVideo={Boolean(listing.video_id)}
      panoramaCount={listing.standalone_panorama_urls?.length}
      logo={listing.real_estate_agency_logo_url}
      keepsAreaIcon
      heart={<ListingHeart listing={listing} />}
      onPress={open}
    />
  )
}
