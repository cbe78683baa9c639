/** What a tutorial's lines and marks are placed by. */
export interface ScreenFrame {
  width: number
  height: number
  /** The safe area's insets. */
  top: number
  bottom: number
}
