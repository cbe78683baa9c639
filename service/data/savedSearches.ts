import { pristineFilters } from '../../app/core/config/pristineFilters'

const HOUR = 3600_000

/** What the sample user has saved: with many new listings, some, and none; around a place, and abroad. */
export function sampleSearches(now = Date.now()) {
  const search = (id: number, savedDaysAgo: number, seenHoursAgo: number, criteria: object) => ({
    // The app saves every criterion, also those that restrict nothing.
    ...pristineFilters,
    city_id: 1,
    ...criteria,
    id,
    created_at: new Date(now - savedDaysAgo * 24 * HOUR).toISOString(),
    last_seen_listings_logical_posted_at: new Date(now - seenHoursAgo * HOUR).toISOString(),
    mobile_notification_frequency_identifier: 'daily',
    email_notification_frequency_identifier: 'weekly',
  })
  return [
    search(30001, 40, 60, {
      neighbourhood_ids: [1001, 1002, 1003, 1004, 1005, 1006, 1007, 1010, 1015],
      bedrooms_count_min: 1,
      price_min: 15000,
      price_max: 60000,
    }),
    search(30002, 20, 30, {
      is_rental: false,
      neighbourhood_ids: [1057, 1058],
      bedrooms_count_min: 2,
      gross_min: 500,
    }),
    search(30003, 5, 0, {
      location_range: { latitude: 22.2819, longitude: 114.1582, radius_in_meter: 1000, location_name: 'Central' },
      has_view_sea: true,
    }),
    search(30004, 3, 48, { city_id: 2, price_max: 40000 }),
  ]
}
