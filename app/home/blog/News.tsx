/*
 * Shows the posts of the category named in the route, with a search field above the list. Typed
 * text goes into local state, a deferred copy of it becomes the search term of useFetchNewsData,
 * and the items, flags and callbacks that come back are handed on to PagedList.
 */
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { SearchField } from '../../common/blocks/fields/SearchField'
import { PagedList } from '../../common/blocks/lists/PagedList'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { NewsItem } from './blogFeed'
import { NewsRow } from './NewsRow'
import { useFetchNewsData } from './useFetchNewsData'

/**
 * Kept outside the component so that the list gets the same function on each render, not a new one
 * with each typed letter.
 */
const renderRow = ({ item }: { item: NewsItem }) => <NewsRow news_item={item} />

/** The posts of one category. */
export function News({ route }: ScreenProps<'News'>) {
  const { t } = useLocalizationContext()
  const [text, setText] = useState('')
  // React first renders with the old term, so the field shows the new letter without waiting for
  // the list, and then renders again with the new term. During quick typing some terms in between
  // can be skipped; there is no fixed delay.
  const searchTerm = useDeferredValue(text)
  const { newsItems, shouldFetch, hasFailed, fetchMore, retry } = useFetchNewsData({
    searchTerm,
    categoryId: route.params.category_id,
  })
  useBackHandler()
  return (
    <View style={styles.screen}>
      <TopBar title={t('commons.news')} />
      <SearchField
        value={text}
        onChangeText={setText}
        placeholder={t('blog_news.search_bar_hint')}
        style={styles.search}
      />
      <PagedList
        items={newsItems}
        renderItem={renderRow}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        isLoading={shouldFetch}
        hasFailed={hasFailed}
        fetchMore={fetchMore}
        retry={retry}
        emptyTitle={t('blog_news.no_search_result')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  search: { marginHorizontal: Spacings.L, marginVertical: Spacings.M },
})
