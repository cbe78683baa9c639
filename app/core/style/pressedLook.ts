/** How whatever can be tapped looks under the finger. Most take it from `Touchable`. */
export const pressedLook = { opacity: 0.6 } as const
