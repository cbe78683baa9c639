/*
 * Shows the blog on the home page: category tabs, a carousel of posts and a button to see more.
 * The selected id lives in Blog and steers all three, with null while no category is chosen.
 * Failed categories hide the whole section, whereas failed posts show a retry in their place.
 */
import { useIsFocused } from '@react-navigation/core'
import { chunk } from 'es-toolkit'
import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { Carousel } from '../../common/blocks/pictures/Carousel'
import { FailedState } from '../../common/blocks/states/FailedState'
import { useLoader } from '../../common/loading/useLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { HomeHeading } from '../HomeHeading'
import { fetchBlogSectionNewsCategories, type NewsItem } from './blogFeed'
import { BlogItem } from './BlogItem'
import { BlogTabs } from './BlogTabs'
import { useFetchNewsData } from './useFetchNewsData'

/** Each language has a blog of its own, with its own categories. */
export function BlogSection() {
  const { locale } = useLocalizationContext()
  // The key mounts Blog anew when the language changes. That drops the selected id, which belongs
  // to the other blog, and loads the categories again, though the loader's own key stays the same.
  return <Blog key={locale} locale={locale} />
}

function Blog({ locale }: { locale: string }) {
  const { t } = useLocalizationContext()
  const [selectedId, setSelectedId] = useState<Id | null>(null)
  const {
    data: categories = [],
    hasFailed,
    retry,
  } = useLoader('categories', () => fetchBlogSectionNewsCategories(locale))

  // Without its categories there is no blog, but a later visit may find it.
  const isFocused = useIsFocused()
  // As an effect event it sees the latest hasFailed without being a dependency. If the effect
  // depended on the failure, each failed attempt would start the next one while the screen is in
  // focus.
  const lookAgain = useEffectEvent(() => {
    if (hasFailed) retry()
  })
  useEffect(() => {
    if (isFocused) lookAgain()
  }, [isFocused])
  // Has to stay below the hooks, which React needs in the same order at each render. Blog remains
  // mounted while it shows nothing, so it can still retry.
  if (hasFailed) return null

  const seeMore = () =>
    selectedId === null
      ? NavigationHelpers.navigate('NewsCategories')
      : NavigationHelpers.navigate('News', { category_id: selectedId })
  return (
    <View style={styles.section}>
      <View style={styles.inset}>
        <HomeHeading>{t('commons.blog')}</HomeHeading>
      </View>
      <BlogTabs categories={categories} selectedId={selectedId} onSelect={setSelectedId} />
      <View style={styles.strip}>
        <Posts categoryId={selectedId} />
      </View>
      <View style={styles.inset}>
        <Button kind="outlined" title={t('commons.see_all')} onPress={seeMore} />
      </View>
    </View>
  )
}

function Posts({ categoryId }: { categoryId: Id | null }) {
  const { width } = useWindowDimensions()
  const { newsItems, shouldFetch, hasFailed, retry } = useFetchNewsData({ page_size: 9, categoryId })
  if (shouldFetch) return <ActivityIndicator size="large" color={AppColors.NAV_BAR_COLOR} style={styles.posts} />
  if (hasFailed) return <FailedState onRetry={retry} style={styles.posts} />
  // Nine posts give three pages of three, seven give 3, 3 and 1. A chunk is never empty, so its
  // first post exists. The key starts the carousel anew for another category. The page width
  // leaves room for the margin, the gap and a glimpse of the next page.
  return (
    <Carousel
      key={categoryId}
      items={chunk(newsItems, 3)}
      keyOf={([first]) => first!.id}
      margin={Spacings.L}
      gap={Spacings.L}
      pageWidth={width - 3 * Spacings.L}
      renderItem={renderPage}
    />
  )
}

const renderPage = (posts: NewsItem[]) => (
  <View style={[styles.posts, styles.page]}>
    {posts.map((post) => (
      <BlogItem key={post.id} news_item={post} />
    ))}
  </View>
)

/**
 * Spinner, failure and pages share the minimum height of 360, so the button below hardly moves as
 * one replaces another.
 */
const styles = StyleSheet.create({
  section: { gap: Spacings.M, paddingBottom: Spacings.XXL },
  inset: { paddingHorizontal: Spacings.L },
  posts: { minHeight: 360 },
  // With the dots below the pages, which a single page lacks.
  strip: { minHeight: 380 },
  page: { gap: Spacings.XL },
})
