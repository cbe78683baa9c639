import { chunk } from 'es-toolkit'
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Carousel } from '../blocks/pictures/Carousel'
import { FailedRow } from '../blocks/states/FailedRow'
import type { useLoader } from '../loading/useLoader'

const CARDS_A_PAGE = 3

type Props = {
  /** Of the buildings; those before show until others arrive. */
  loader: Pick<ReturnType<typeof useLoader<Building[]>>, 'lastData' | 'isLoading' | 'hasFailed' | 'retry'>
  renderCard: (building: Building) => ReactNode
}

/** Cards of buildings, three to a page. */
export function CardPages({ loader: { lastData = [], isLoading, hasFailed, retry }, renderCard }: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  if (hasFailed) return <FailedRow onRetry={retry} style={styles.failed} />
  if (isLoading && lastData.length === 0)
    return (
      <View role="progressbar" aria-label={t('commons.loading')} style={styles.loading}>
        <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
      </View>
    )
  if (lastData.length === 0) return <Text style={styles.none}>{t('transactions.no_history')}</Text>
  const pages = chunk(lastData, CARDS_A_PAGE)
  // The next page shows at the edge where there is one.
  const pageWidth = width - (pages.length > 1 ? 3 : 2) * Spacings.L
  return (
    <Carousel
      items={pages}
      pageWidth={pageWidth}
      gap={Spacings.L}
      margin={Spacings.L}
      renderItem={(buildings) => (
        <View style={styles.page}>
          {buildings.map((building) => (
            <View key={building.id}>{renderCard(building)}</View>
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
