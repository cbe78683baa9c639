/*
 * Turns a development's raw pictures into gallery entries, grouped by category. Pictures without
 * an address are dropped first; the rest are sorted by two keys, the category's place in the fixed
 * list and then where the category first turns up.
 */
import { sortBy } from 'es-toolkit'

import { pictureAddress } from '../../common/format/pictureAddress'
import type { NewPropertyDevelopment } from '../../core/records'

export interface BuildingImage {
  thumb_image_url: string
  image_url: string
  category_key: string
  caption?: string | null
}

/**
 * The position here is the sort key, so moving an entry moves its pictures.
 */
const CATEGORIES = [
  'new_development_logo',
  'property_appearance',
  'street_view',
  'nearby_malls',
  'nearby_facilities',
  'public_transport',
  'show_room',
  'clubhouse',
  'other',
]

/** The pictures by category; those of a category without a place of its own come first, each category together. */
export function buildingImages({ images }: Pick<NewPropertyDevelopment, 'images'>): BuildingImage[] {
  // The full-size address falls back to the ordinary one, and a picture without a type counts as
  // 'other', which puts it at the end.
  const found = (images ?? []).flatMap(({ url, full_url, banner_type }) =>
    url
      ? {
          thumb_image_url: pictureAddress(url),
          image_url: pictureAddress(full_url || url),
          category_key: banner_type || 'other',
        }
      : [],
  )
  // Categories outside the list all get -1 from the first key, so this second key keeps them
  // apart. Types x, street_view, y, x get the keys (-1, 0), (2, 1), (-1, 2), (-1, 0) and come out
  // as x, x, y, street_view.
  const firstOf = (category: string) => found.findIndex(({ category_key }) => category_key === category)
  return sortBy(found, [
    ({ category_key }) => CATEGORIES.indexOf(category_key),
    ({ category_key }) => firstOf(category_key),
  ])
}
