/*
 * Shows a loader's buildings as a carousel of cards. The figures of all buildings are measured
 * together, so columns line up from card to card and page to page, and each card then gets its own
 * row. Failure, first loading and an empty list each take the carousel's place.
 */
import { chunk } from 'es-toolkit'
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { ColumnRow, ColumnTitle, Figure } from '../blocks/columns/figureColumns'
import { useFigureColumns } from '../blocks/columns/useFigureColumns'
import { Carousel } from '../blocks/pictures/Carousel'
import { FailedRow } from '../blocks/states/FailedRow'
import type { useLoader } from '../loading/useLoader'
import { CARD_PADDING, SIDE_WIDTH } from './BuildingCard'

const CARDS_A_PAGE = 3

type Props = {
  /** Of the buildings; those before show until others arrive. */
  loader: Pick<ReturnType<typeof useLoader<Building[]>>, 'lastData' | 'isLoading' | 'hasFailed' | 'retry'>
  /** Over the figures of every card. */
  titles: readonly ColumnTitle[]
  /**
   * One figure for each title, in the same order.
   */
  figuresOf: (building: Building) => readonly Figure[]
  renderCard: (building: Building, figures: ColumnRow) => ReactNode
}

/** Cards of buildings, three to a page, with their figures in the same columns. */
export function CardPages({
  loader: { lastData = [], isLoading, hasFailed, retry },
  titles,
  figuresOf,
  renderCard,
}: Props) {
  const { t } = useLocalizationContext()
  // With four buildings the margins are three spacings: the outer one, the gap, and a strip in
  // which the next page shows. With three or fewer there is one page, and only the two outer ones
  // are taken off.
  const { width, fontScale } = useWindowDimensions()
  // The next page shows at the edge where there is one.
  const margins = (lastData.length > CARDS_A_PAGE ? 3 : 2) * Spacings.L
  // Stands before the early returns because hooks must run in the same order on every render;
  // until there is data it gets no rows. The side part's text grows with the font, so its width is
  // scaled too.
  const { rows } = useFigureColumns(
    { titles, rows: lastData.map(figuresOf), beside: SIDE_WIDTH * fontScale },
    margins + 2 * CARD_PADDING,
  )
  // A failure shows even when earlier buildings are still at hand.
  if (hasFailed) return <FailedRow onRetry={retry} style={styles.failed} />
  // Only the first load shows the spinner; later ones keep the earlier cards, dimmed.
  if (isLoading && lastData.length === 0)
    return (
      <View role="progressbar" aria-label={t('commons.loading')} style={styles.loading}>
        <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
      </View>
    )
  if (lastData.length === 0) return <Text style={styles.none}>{t('transactions.no_history')}</Text>
  // Rows match buildings by position, so they are paired before the split into pages: the fourth
  // building is first on its page but has the row at index 3.
  const cards = lastData.map((building, index) => ({ building, figures: rows[index]! }))
  return (
    <Carousel
      items={chunk(cards, CARDS_A_PAGE)}
      pageWidth={width - margins}
      gap={Spacings.L}
      margin={Spacings.L}
      renderItem={(page) => (
        <View style={styles.page}>
          {page.map(({ building, figures }) => (
            <View key={building.id}>{renderCard(building, figures)}</View>
          ))}
        </View>
      )}
      style={isLoading && styles.old}
    />
  )
}

const styles = StyleSheet.create({
  failed: { paddingHorizontal: Spacings.L },
  loading: { height: 160, justifyContent: 'center' },
  none: { ...TextStyles.secondary, paddingHorizontal: Spacings.L },
  page: { gap: Spacings.M },
  old: { opacity: 0.5 },
})
