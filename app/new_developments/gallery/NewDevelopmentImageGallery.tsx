/*
 * Shows pictures by category in a bottom sheet, with a tab bar that follows the list. The outer
 * component holds the category, so it does not depend on the list inside staying mounted.
 * Scrolling reports the topmost visible section, which becomes the category and marks its tab;
 * tapping a tab only scrolls the list, and the category follows from that. Section heights are
 * computed instead of measured, which lets the list start at or jump to a section that is not
 * rendered yet.
 */
import { type BottomSheetFlatListMethods } from '@gorhom/bottom-sheet'
import { useRef, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Picture } from '../../common/blocks/pictures/Picture'
import { BottomSheet, SheetFlatList } from '../../common/blocks/sheets/BottomSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { hasText } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { BuildingImage } from '../rules/buildingImages'
import { type GallerySection, gallerySections } from './gallerySections'
import { ImageTabBar } from './ImageTabBar'

type Props = {
  images: readonly BuildingImage[]
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
}

/** The sheet with all pictures by category. */
export function NewDevelopmentImageGallery({ images, isOpen, onOpenChange }: Props) {
  // Opens again where it was closed.
  const [category, setCategory] = useState<string>()
  return (
    // On a phone, a list that could drag the sheet goes back to its top while the sheet rises.
    <BottomSheet isOpen={isOpen} onOpenChange={onOpenChange} stops={['92%']} isDraggedByHandle>
      <Gallery sections={gallerySections(images)} category={category} onCategoryChange={setCategory} />
    </BottomSheet>
  )
}

/**
 * The section heights are worked out from these figures, and the styles use them too. A size
 * changed in only one of the two places would make the list land beside the section it was sent
 * to.
 */
const PER_ROW = 3
const THUMB_HEIGHT = 109
const HEADING_HEIGHT = 44
/**
 * A section counts as visible once a tenth of it has been in view for 10 ms, so the one leaving at
 * the top keeps its tab until little of it is left. It is a constant out here because the list
 * does not accept another config after mounting.
 */
const MOSTLY_HIDDEN = { itemVisiblePercentThreshold: 10, minimumViewTime: 10 }

type GalleryProps = {
  sections: readonly GallerySection[]
  category: string | undefined
  onCategoryChange: (category: string | undefined) => void
}

function Gallery({ sections, category, onCategoryChange }: GalleryProps) {
  const { t } = useLocalizationContext()
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const list = useRef<BottomSheetFlatListMethods>(null)
  // Worked out once, on mounting, so that later changes of the category through scrolling do not
  // move the start. A category that is unset or no longer among the sections gives -1, which
  // becomes 0, the first section.
  const [startIndex] = useState(() =>
    Math.max(
      sections.findIndex(({ category_key }) => category_key === category),
      0,
    ),
  )
  // The list takes no other function later on.
  const [followView] = useState(() => ({ viewableItems }: { viewableItems: { item: GallerySection }[] }) => {
    // The first visible item is the topmost. With none visible the category becomes undefined, and
    // the bar falls back to the first tab. The callback of the first render is kept for good, so
    // it has to be a stable one, as the state setter passed in is.
    onCategoryChange(viewableItems[0]?.item.category_key)
  })

  // When 'other' is the only category, tabs and headings would tell nothing, so both are left out
  // and `heightOf` counts no heading.
  const hasCategories = sections.some(({ category_key }) => category_key !== 'other')
  // A category without a translation is shown under the text for 'other', though it keeps its own
  // section and tab.
  const titleOf = (key: string) => {
    const text = `photos.categories.${key}`
    return hasText(text) ? t(text) : t('photos.categories.other')
  }
  // Seven pictures fill 3 rows, which makes 3 × (109 + Spacings.S), plus 44 if there are headings.
  // The spacing counted after the last row is the grid's bottom margin.
  const heightOf = ({ images }: GallerySection) =>
    Math.ceil(images.length / PER_ROW) * (THUMB_HEIGHT + Spacings.S) + (hasCategories ? HEADING_HEIGHT : 0)
  // Needed for the footer, where 0.92 repeats the sheet's stop and 56 the height of the tab bar.
  // With a window 800 high, no insets and a last section of 300, the footer is 736 - 56 - 300 =
  // 380 high. No sections count as 0.
  const lastHeight = sections.length ? heightOf(sections.at(-1)!) : 0
  // Lets the last category reach the top.
  const footerHeight = Math.max(height * 0.92 - 56 - top - bottom - lastHeight, Spacings.L)
  // Flattened in the order of the sections, which is what `first` counts in; the original order of
  // the images may differ.
  const all = sections.flatMap(({ images }) => images)
  // Either one entry per picture, blank ones included, or nothing at all, so that a caption has
  // the same index as its picture.
  const captions = all.some(({ caption }) => caption) ? all.map(({ caption }) => caption) : undefined

  // The index has two meanings. With captions, or without categories, it is the place among all
  // pictures; otherwise it is the place within the category, whose key goes along. The third
  // thumbnail of a section that starts at 12 is sent as 14 in the first case and as 2 with the key
  // in the second.
  const open = (section: GallerySection, index: number) =>
    NavigationHelpers.push('Photos', {
      images: all,
      captions,
      ...(captions || !hasCategories
        ? { index: section.first + index }
        : { index, selected_category_key: section.category_key }),
    })
  return (
    <>
      {hasCategories ? (
        <ImageTabBar
          tabs={sections.map(({ category_key }) => ({ key: category_key, title: titleOf(category_key) }))}
          selected={category ?? sections[0]?.category_key}
          onSelect={(index) => list.current?.scrollToIndex({ index, animated: true })}
        />
      ) : null}
      <SheetFlatList
        ref={list}
        data={sections}
        keyExtractor={({ category_key }) => category_key}
        initialScrollIndex={startIndex}
        getItemLayout={(_, index) => ({
          index,
          length: heightOf(sections[index]!),
          offset: sections.slice(0, index).reduce((sum, section) => sum + heightOf(section), 0),
        })}
        viewabilityConfig={MOSTLY_HIDDEN}
        onViewableItemsChanged={followView}
        ListFooterComponent={<View style={{ height: footerHeight }} />}
        renderItem={({ item }) => (
          <View>
            {hasCategories ? (
              <Text role="heading" aria-level={2} numberOfLines={1} style={styles.heading}>
                {titleOf(item.category_key)}
              </Text>
            ) : null}
            <Thumbnails section={item} name={titleOf(item.category_key)} onPress={(index) => open(item, index)} />
          </View>
        )}
      />
    </>
  )
}

type ThumbnailsProps = { section: GallerySection; name: string; onPress: (index: number) => void }

function Thumbnails({ section: { images }, name, onPress }: ThumbnailsProps) {
  const { width } = useWindowDimensions()
  // The 48 has to cover both side paddings and the two gaps of a row. If it were less, the third
  // picture would wrap and the computed heights would no longer hold. A window 408 wide gives
  // pictures of 120.
  const size = { width: (width - 48) / PER_ROW, height: THUMB_HEIGHT }
  return (
    <View style={styles.grid}>
      {images.map(({ thumb_image_url, caption }, index) => (
        <Touchable
          key={index}
          aria-label={caption || `${name} ${index + 1}/${images.length}`}
          onPress={() => onPress(index)}
        >
          <Picture uri={thumb_image_url} placeholderIcon="image-outline" style={[styles.picture, size]} />
        </Touchable>
      ))}
    </View>
  )
}

/**
 * The heading is one line with a fixed height, and the equal line height centres its text. The
 * grid's gap and bottom margin are both part of `heightOf`.
 */
const styles = StyleSheet.create({
  heading: { ...TextStyles.title, height: HEADING_HEIGHT, paddingHorizontal: Spacings.L, lineHeight: HEADING_HEIGHT },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    marginBottom: Spacings.S,
  },
  picture: { borderRadius: Spacings.CORNER_SMALL },
})
