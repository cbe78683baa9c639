interface Place {
  left?: number
  top?: number
  right?: number
  bottom?: number
}

/** One step of a tutorial overlay. */
export interface TutorialItem {
  /** The id under which the highlighted element is registered. */
  key: string
  text: string
  skip_position?: Omit<Place, 'bottom'>
  overlay_text_width?: number
  overlay_text_offset_y?: number
  forward_icon_disabled?: boolean
  click_icon_location?: {
    clickable_area_width?: number
    clickable_area_height?: number
    clickable_area_right?: number
    clickable_area_bottom?: number
    right?: number
    bottom?: number
  }
  paths?: ({ type: 'point' | 'path' } & Place)[]
  callback?: () => unknown
  custom_click_action?: () => void
  custom_skip_action?: () => void
}
