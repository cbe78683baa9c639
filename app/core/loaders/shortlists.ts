/*
 * Builds one store per kind of shortlisted record from the same factory, differing in path, reply
 * shape and a few options. Each store reads an ids address of its own below `my`, and its shape
 * names the reply members that hold the current and, where there are any, the expired ids. Where
 * `shortlistChanges` is spread in as well, reading and changing go through one export; on an equal
 * name the changes would win, being spread last.
 */
import { createShortlistStore, currentAndExpired, currentOnly, shortlistChanges } from './createShortlistStore'

/** Single listings are added and removed by `ListingShortlistApi`. */
export const ShortlistedListingsController = createShortlistStore({
  name: 'ShortlistedListingsController',
  path: ['my', 'shortlisted_listings', 'ids'],
  query: { city_id: 'all' },
  shape: currentAndExpired('listing_ids', 'expired_listing_ids'),
  reportsWholeReply: true,
})

/** Overseas projects are shortlisted as buildings, too. */
export const ShortlistedBuildingsAuthenticationData = {
  ...createShortlistStore({
    name: 'ShortlistedBuildingsAuthenticationData',
    path: ['my', 'shortlisted_buildings', 'ids'],
    shape: currentAndExpired('building_ids', 'expired_building_ids'),
  }),
  ...shortlistChanges(['my', 'shortlisted_buildings'], 'building_id'),
}

/**
 * The ids are read from `serviced_apartment_ids`, whereas a change is keyed by
 * `serviced_apartment_entry_id`; the two names are not interchangeable.
 */
export const ShortlistedServicedApartmentEntriesAuthenticationData = {
  ...createShortlistStore({
    name: 'ShortlistedServicedApartmentEntriesAuthenticationData',
    path: ['my', 'shortlisted_serviced_apartment_entries', 'ids'],
    shape: currentAndExpired('serviced_apartment_ids', 'expired_serviced_apartment_ids'),
  }),
  ...shortlistChanges(['my', 'shortlisted_serviced_apartment_entries'], 'serviced_apartment_entry_id'),
}

export const ShortlistedColivingSpaceEntriesAuthenticationData = {
  ...createShortlistStore({
    name: 'ShortlistedColivingSpaceEntriesAuthenticationData',
    path: ['my', 'shortlisted_coliving_space_entries', 'ids'],
    shape: currentAndExpired('coliving_space_ids', 'expired_coliving_space_ids'),
    passesFailureOn: true,
  }),
  ...shortlistChanges(['my', 'shortlisted_coliving_space_entries'], 'coliving_space_entry_id'),
}

/**
 * Coworking spaces and serviced offices are read from two addresses but changed through this
 * single one, so both exports below share the same change members.
 */
const businessCenterChanges = shortlistChanges(
  ['my', 'shortlisted_domivera_business_center_entries'],
  'domivera_business_center_entry_id',
)

export const ShortlistedCoworkingSpaceEntriesAuthenticationData = {
  ...createShortlistStore({
    name: 'ShortlistedCoworkingSpaceEntriesAuthenticationData',
    path: ['my', 'shortlisted_coworking_space_entries', 'ids'],
    shape: currentOnly('coworking_space_ids'),
  }),
  ...businessCenterChanges,
}

export const ShortlistedServicedOfficeEntriesAuthenticationData = {
  ...createShortlistStore({
    name: 'ShortlistedServicedOfficeEntriesAuthenticationData',
    path: ['my', 'shortlisted_serviced_office_entries', 'ids'],
    shape: currentOnly('serviced_office_ids'),
  }),
  ...businessCenterChanges,
}
