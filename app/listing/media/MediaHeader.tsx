/*
 * Switches the head of the page between the pictures and the video, and ties the pictures and the
 * tabs to the page's scroll offset. The mode is kept here as state, and MediaTabs asks for a
 * change of it through its callback. Two animated styles read the same offset: one enlarges the
 * pictures, the other holds the tabs in place. Without an offset from the context, both behave as
 * if the page stood at its top.
 */
import { useIsFocused } from '@react-navigation/core'
import { use, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'

import { AppConfig } from '../../core/config/AppConfig'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { VideoPlayer } from '../../platform/videoPlayer'
import { ScrollOffsetContext } from '../../common/sections/DeferredSection'
import type { SectionProps } from '../listingPage'
import { hasMediaTabs, type MediaMode, MediaTabs } from './MediaTabs'
import { ListingPhotos } from './ListingPhotos'

const MOST_STRETCHED = 3

/** The pictures or the video at the head of the page; pulled down, the pictures grow and the tabs stay. */
export function MediaHeader({ listing, building }: SectionProps) {
  const scrollOffset = use(ScrollOffsetContext)
  const { width } = useWindowDimensions()
  const height = width * 0.75
  const [mode, setMode] = useState<MediaMode>('photos')

  // An offset of 0 or more gives scale 1, and clamping stops the growth at 3. At a width of 400
  // the height is 300, so an offset of -150 gives a scale of 2.
  const stretching = useAnimatedStyle(() => {
    const offset = scrollOffset?.get() ?? 0
    return { transform: [{ scale: interpolate(offset, [-height, 0], [MOST_STRETCHED, 1], Extrapolation.CLAMP) }] }
  })
  // Only a negative offset moves the tabs: at -50 they shift up by 50, which cancels the pull.
  // From 0 on they scroll away with the page.
  const standingStill = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(scrollOffset?.get() ?? 0, 0) }],
  }))
  return (
    <View>
      {hasMediaTabs(listing) ? (
        <Animated.View style={[styles.tabs, standingStill]}>
          <MediaTabs listing={listing} mode={mode} onChange={setMode} />
        </Animated.View>
      ) : null}
      {mode === 'video' && listing.video_id ? (
        <ListingVideo id={listing.video_id} />
      ) : (
        <Animated.View style={stretching}>
          <ListingPhotos listing={listing} building={building} />
        </Animated.View>
      )}
    </View>
  )
}

/**
 * The factor 0.5625 makes a 16:9 frame. Playing follows the screen's focus, so a page covered by
 * another no longer asks for playback. The id is encoded because it becomes a segment of the
 * address.
 */
function ListingVideo({ id }: { id: string }) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  return (
    <VideoPlayer
      url={`${AppConfig.VIDEO_PLAYER_URL}/${encodeURIComponent(id)}`}
      origin={AppConfig.WEB_SITE_URL}
      isPlaying={useIsFocused()}
      title={t('commons.video')}
      style={[styles.video, { width, height: Math.round(width * 0.5625) }]}
    />
  )
}

/**
 * The tabs come before the pictures in the tree, so without the higher zIndex the growing pictures
 * would be drawn over them.
 */
const styles = StyleSheet.create({
  tabs: { zIndex: 1 },
  video: { backgroundColor: AppColors.BLACK },
})
