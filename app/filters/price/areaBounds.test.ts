/*
 * Checks that bounds are read from and written to whichever pair of members a record has, area or
 * gross, with null kept as no bound.
 */
import { expect, it } from 'vitest'

import { areaBounds, withAreaBounds } from './areaBounds'

it('writes the members that the record has', () => {
  expect(withAreaBounds({ area_min: null, area_max: 900 }, [500, null])).toEqual({ area_min: 500, area_max: null })
  expect(withAreaBounds({ gross_min: null, gross_max: 900 }, [500, null])).toEqual({ gross_min: 500, gross_max: null })
})

it('reads either pair', () => {
  expect(areaBounds({ area_min: 300, area_max: null })).toEqual([300, null])
  expect(areaBounds({ gross_min: null, gross_max: 900 })).toEqual([null, 900])
})
