/*
 * Shows a blog post as a row of picture, facts and title that opens the post when pressed. The
 * tags are laid over the lower edge of the row, in room that the texts keep free for them.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Picture } from '../../common/blocks/pictures/Picture'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import type { NewsItem } from './blogFeed'
import { openPost } from './openPost'
import { TagStrip } from './TagStrip'

/**
 * Empty facts are filtered out before joining, so a post with a category but no date shows no
 * stray separator.
 */
export function BlogItem({ news_item }: { news_item: NewsItem }) {
  // The tags are positioned absolutely and push nothing away, so the room for them must grow with
  // the user's font size: at a scale of 1.5 the 24 become 36.
  const { fontScale } = useWindowDimensions()
  return (
    <View>
      <Touchable onPress={() => openPost(news_item)} style={styles.row}>
        <Picture uri={news_item.image_url} placeholderIcon="newspaper-outline" style={styles.picture} />
        <View style={[styles.texts, { paddingBottom: TAGS_HEIGHT * fontScale }]}>
          <Text style={styles.facts}>{[news_item.categories, news_item.date].filter(Boolean).join(' | ')}</Text>
          <Text numberOfLines={2} style={styles.title}>
            {news_item.blog_title}
          </Text>
        </View>
      </Touchable>
      {/* Beside the button rather than in it, as the tags are only there to read. */}
      <View style={styles.tags}>
        <TagStrip tags={news_item.tags} />
      </View>
    </View>
  )
}

const TAGS_HEIGHT = 24
/**
 * Sets both the picture's width and the left edge of the tags, which keeps the tags in line with
 * the title.
 */
const PICTURE_WIDTH = 139

const styles = StyleSheet.create({
  row: { minHeight: 104, flexDirection: 'row', gap: Spacings.M },
  picture: { width: PICTURE_WIDTH, height: 104, borderRadius: Spacings.CORNER },
  texts: { flex: 1, gap: Spacings.XS },
  facts: { ...TextStyles.caption, fontSize: TextSizes.TINY, lineHeight: 16 },
  title: { ...TextStyles.strong, lineHeight: 20 },
  tags: { position: 'absolute', left: PICTURE_WIDTH + Spacings.M, right: 0, bottom: 0 },
})
