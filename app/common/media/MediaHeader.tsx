import { useIsFocused } from '@react-navigation/core'
import { use, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'

import { AppConfig } from '../../core/config/AppConfig'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { VideoPlayer } from '../../platform/videoPlayer'
import { ScrollOffsetContext } from '../sections/DeferredSection'
import { type MediaMode, MediaTabs } from './MediaTabs'
import type { PageMedia } from './PageMedia'
import { PagePhotos } from './PagePhotos'

type Props = PageMedia & {
  /** How large the pictures get when they are pulled down by their height; at 2 they fill just the room above the page. */
  mostStretched?: number
}

/** The pictures or the video at the head of a page; pulled down, the pictures grow and the tabs stay. */
export function MediaHeader({ mostStretched = 2, ...media }: Props) {
  const scrollOffset = use(ScrollOffsetContext)
  const { width } = useWindowDimensions()
  const height = width * 0.75
  const [mode, setMode] = useState<MediaMode>('photos')

  const stretching = useAnimatedStyle(() => {
    const offset = scrollOffset?.get() ?? 0
    const pulled = interpolate(offset, [-height, 0], [1, 0], Extrapolation.CLAMP)
    const growth = (mostStretched - 1) * pulled
    // The upper edge stays at the top of the view.
    return { transform: [{ translateY: Math.min(offset, 0) + (growth * height) / 2 }, { scale: 1 + growth }] }
  })
  const standingStill = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(scrollOffset?.get() ?? 0, 0) }],
  }))
  return (
    <View>
      <Animated.View style={[styles.tabs, standingStill]}>
        <MediaTabs {...media} mode={mode} onChange={setMode} />
      </Animated.View>
      {mode === 'video' && media.videoId ? (
        <Video id={media.videoId} />
      ) : (
        <Animated.View style={stretching}>
          <PagePhotos {...media} />
        </Animated.View>
      )}
    </View>
  )
}

function Video({ id }: { id: string }) {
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

const styles = StyleSheet.create({
  tabs: { zIndex: 1 },
  video: { backgroundColor: AppColors.BLACK },
})
