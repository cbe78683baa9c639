/*
 * Checks which images a gallery keeps, where it starts and how large a picture is shown, without
 * rendering anything.
 */
import { expect, it } from 'vitest'

import { shownSize } from '../../common/media/photoSizes'
import { galleryPictures, startOfGallery } from './gallery'

/**
 * The entry without an address drops out, leaving facade 0, pool 1 and gym 2. Index 1 within the
 * clubhouse is thus 1 + 1 = 2.
 */
const building = [
  { image_url: 'facade', category_key: 'property_appearance' },
  { image_url: '', category_key: 'clubhouse' },
  { image_url: 'pool', category_key: 'clubhouse' },
  { image_url: 'gym', category_key: 'clubhouse' },
]

it('leaves out what has no address', () => {
  // toEqual ignores undefined keys, so the missing categories needn't be listed.
  expect(galleryPictures(['a', '', null, undefined, {}, { image_url: 'b' }])).toEqual([
    { address: 'a' },
    { address: 'b' },
  ])
  expect(galleryPictures(undefined)).toEqual([])
})

it.each([
  [{ index: 1 }, 1],
  [{}, 0],
  [{ index: 1, selected_category_key: 'clubhouse' }, 2],
  [{ index: 1, selected_category_key: 'street_view' }, 1],
  [{ index: 99 }, 2],
  [{ index: -1 }, 0],
])('starts with %o at %i', (params, start) => {
  expect(startOfGallery(galleryPictures(building), { images: building, ...params })).toBe(start)
})

it.each([
  ['a wide picture by the width', { width: 1200, height: 900 }, { width: 390, height: 292.5 }],
  ['a tall one below the header', { width: 500, height: 2000 }, { width: 171, height: 684 }],
  ['a small one no higher than it is', { width: 120, height: 60 }, { width: 120, height: 60 }],
])('fits %s', (_, own, shown) => {
  // The wide picture shrinks by 390 / 1200 = 0.325, and 900 becomes 292.5.
  expect(shownSize(own, { width: 390, height: 844 })).toEqual(shown)
})
