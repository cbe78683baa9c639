import { useWindowDimensions } from 'react-native'

import { type ColumnTexts, figureColumns } from './figureColumns'

/** Columns for a block as wide as the window without these margins. */
export function useFigureColumns(texts: ColumnTexts, margins: number) {
  const { width, fontScale } = useWindowDimensions()
  return figureColumns(texts, width - margins, fontScale)
}
