import { ActivityIndicator, StyleSheet } from 'react-native'

import { FailedRow } from '../../common/blocks/states/FailedRow'
import { useFetchNewDevelopmentProperties } from '../../common/new_developments/useFetchNewDevelopmentProperties'
import { openDevelopment } from '../../common/opening/openDevelopment'
import { SearchHeading } from '../../common/search/SearchHeading'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { Chips } from './Chips'

export function SearchViewPopularNewDevelopmentItems() {
  const { t } = useLocalizationContext()
  const city = useCityContext((state) => state.currentCity)
  const { projects, shouldFetch, hasFailed, retry } = useFetchNewDevelopmentProperties({
    city_id: city?.id,
    page_size: 5,
  })
  if (!city || (!shouldFetch && !hasFailed && !projects.length)) return null

  return (
    <>
      <SearchHeading icon="business-outline" title={t('universal_search.popular_new_development')} />
      {shouldFetch ? <ActivityIndicator color={AppColors.NAV_BAR_COLOR} style={styles.spinner} /> : null}
      {hasFailed ? <FailedRow onRetry={retry} style={styles.failed} /> : null}
      <Chips
        names={projects.map(({ name }) => name ?? '')}
        onPress={(index) => openDevelopment(projects[index]!.id, city)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  spinner: { height: 36 },
  failed: { paddingHorizontal: Spacings.L },
})
