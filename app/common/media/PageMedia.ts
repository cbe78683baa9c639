import type { Coordinates } from '../../../map_web_view/src/messages'

/** What the head of a listing's or project's page has to show. */
export interface PageMedia {
  images: readonly { url?: string | null }[] | null | undefined
  /** Shown on a map when there are no pictures. */
  position: Coordinates | null
  videoId?: string | null
  /** Pages to look around in. */
  panoramas?: readonly string[] | null
  /** Lies over the pictures. */
  label?: string
  /** In place of the full-screen photos. */
  onPressPictures?: () => void
}
