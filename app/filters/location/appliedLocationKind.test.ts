/*
 * Checks which kind wins when a record holds several, and that a record without a recognised
 * location gives null.
 */
import { expect, test } from 'vitest'

import type { SchoolCatchmentArea } from '../../core/records'
import { appliedLocationKind } from './appliedLocationKind'

const area = (id: number) => ({ id }) as SchoolCatchmentArea
const nothing = { public_transport_stop_ids: [], neighbourhood_ids: [], city_school_catchment_area_ids: [] }

// Area 11 is primary and 22 secondary. For [22, 11] primary wins despite coming last, and 99 is in
// neither list, so it counts for nothing.
test.each([
  [{}, null],
  [{ neighbourhood_ids: [1], public_transport_stop_ids: [2] }, 'public_transport_route'],
  [{ neighbourhood_ids: [1], city_school_catchment_area_ids: [11] }, 'neighbourhoods'],
  [{ city_school_catchment_area_ids: [22, 11] }, 'city_primary_school_catchment_area'],
  [{ city_school_catchment_area_ids: [22] }, 'city_secondary_school_catchment_area'],
  [{ city_school_catchment_area_ids: [99] }, null],
])('%j is narrowed by %s', (held, kind) => {
  expect(appliedLocationKind({ ...nothing, ...held }, [area(11)], [area(22)])).toBe(kind)
})
