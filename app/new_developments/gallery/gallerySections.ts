import { groupBy } from 'es-toolkit'

import type { BuildingImage } from '../rules/buildingImages'

export interface GallerySection {
  category_key: string
  /** The place of its first picture among all. */
  first: number
  images: BuildingImage[]
}

/** The pictures by category, in the order in which each first occurs. */
export function gallerySections(images: readonly BuildingImage[]): GallerySection[] {
  const sections = groupBy(images, ({ category_key }) => category_key)
  let first = 0
  return Object.entries(sections).map(([category_key, own]) => {
    const section = { category_key, first, images: own }
    first += own.length
    return section
  })
}
