import type { BuildingImage } from '../rules/buildingImages'

type Props = {
  images: readonly BuildingImage[]
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
}

/** The sheet with all pictures by category. */
export function NewDevelopmentImageGallery(_props: Props) {
  return null
}
