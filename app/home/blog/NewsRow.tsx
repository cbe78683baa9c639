/*
 * Draws one post as a pressable row: the picture on the left, the title with its categories and
 * date on the right. The texts arrive ready for display from newsItemOf, so nothing is formatted
 * here, and a press hands the whole item to openPost.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Picture } from '../../common/blocks/pictures/Picture'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { NewsItem } from './blogFeed'
import { openPost } from './openPost'

export const NewsRow = ({ news_item }: { news_item: NewsItem }) => (
  <Touchable onPress={() => openPost(news_item)} style={styles.row}>
    <Picture uri={news_item.image_url} placeholderIcon="newspaper-outline" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.title}>{news_item.blog_title}</Text>
      <View>
        <Text style={TextStyles.caption}>{news_item.categories}</Text>
        <Text style={TextStyles.caption}>{news_item.date}</Text>
      </View>
    </View>
  </Touchable>
)

/**
 * The picture keeps a fixed box of 124 by 70 while the texts take the remaining width. With
 * space-between, a short title stays at the top and the categories and date sit at the bottom
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacings.M,
    marginHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  picture: { width: 124, height: 70, borderRadius: Spacings.CORNER_SMALL },
  texts: { flex: 1, justifyContent: 'space-between', gap: Spacings.S },
  title: { ...TextStyles.strong, lineHeight: 20 },
})
