import { useWindowDimensions } from 'react-native'

/** The window's width for texts: of 360 points, a user with text at 150 % has as much room as others in 240. */
export function useTextRoom(): number {
  const { width, fontScale } = useWindowDimensions()
  return width / fontScale
}

/** Whether what else stands side by side has to stand one below the other. */
export const useIsTextStacked = (): boolean => useTextRoom() < 280

/** Figures are shorter than words: whether even they have no room side by side. */
export const useAreFiguresStacked = (): boolean => useTextRoom() < 250
