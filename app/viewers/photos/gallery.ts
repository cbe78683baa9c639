/*
 * Turns the route's loose list of images into pictures that have an address, and finds the one to
 * start with.
 */
import type { RouteParams } from '../../core/navigation/RouteParams'

type GalleryParams = RouteParams['Photos']

export interface GalleryPicture {
  address: string
  category?: string
}

export function galleryPictures(images: GalleryParams['images'] = []): GalleryPicture[] {
  return images.flatMap((image) => {
    const { image_url, category_key } = typeof image === 'string' ? { image_url: image } : (image ?? {})
    return image_url ? [{ address: image_url, category: category_key ?? undefined }] : []
  })
}

export function startOfGallery(pictures: GalleryPicture[], { index = 0, selected_category_key }: GalleryParams) {
  const first = selected_category_key ? pictures.findIndex(({ category }) => category === selected_category_key) : 0
  // The index counts on from the category's first picture, or from 0 without a match; an empty
  // list gives 0.
  return Math.min(Math.max(Math.max(first, 0) + index, 0), Math.max(pictures.length - 1, 0))
}
