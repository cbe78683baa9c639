/*
 * Composes a whole project screen from data that the caller has already turned into texts. Name,
 * address and place are worked out once through the fallbacks to the building and then handed to
 * the title bar, the media header and the map. Parts without data are left out. The scrolling page
 * lies between a title bar and a bar of actions that both stay put, and its scroll offset goes to
 * the sections inside through a context.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { TopBar } from '../blocks/screen/TopBar'
import type { DescriptionBlock } from '../format/TextHelpers'
import { openShareSheet } from '../links/openShareSheet'
import { MediaHeader } from '../media/MediaHeader'
import { ScrollOffsetContext } from '../sections/DeferredSection'
import { addressOf, nameOf, placeOf, type Project } from './Project'
import { ProjectBar } from './ProjectBar'
import { ProjectDescription } from './ProjectDescription'
import { ProjectMap } from './ProjectMap'
import { projectMessage } from './projectMessage'
import { RoomTable } from './RoomTable'
import type { Room } from './useRoomColumns'

type Props = {
  /**
   * A union of two kinds: a field that only one of them has is tested with "in" before it is read,
   * as with the YouTube video and the panoramas.
   */
  project: Project
  /** The building whose web page is shared along. */
  buildingId: Id | undefined
  /** What kind of project it is, in the corner beside its name. */
  kind?: string
  /** Stands below the name. */
  provider?: ReactNode
  /**
   * Title of the table's price column, already translated, since the caller knows what the prices
   * mean.
   */
  priceHeader: string
  /**
   * With an empty list the table goes, its header row included. Each id must be unique, as it
   * becomes the key of a row.
   */
  rooms: readonly Room[]
  description: readonly DescriptionBlock[]
  onContact: () => void
  heart: ReactNode
  /**
   * Passed on to the bar of actions, where it adds the bottom inset.
   */
  isTopLevel?: boolean
  /** Further sections, between the description and the map. */
  children?: ReactNode
}

/** The page of a project, serviced or abroad: its pictures, rooms, description and place. */
export function ProjectPage({
  project,
  buildingId,
  kind,
  provider,
  priceHeader,
  rooms,
  description,
  onContact,
  heart,
  isTopLevel,
  children,
}: Props) {
  const { t } = useLocalizationContext()
  // A shared value, not React state: scrolling changes it without rendering the page again, and
  // sections read it through ScrollOffsetContext.
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y))
  // When true the kind moves from beside the name to below it.
  const isStacked = useIsTextStacked()
  useBackHandler()

  const name = nameOf(project)
  // Empty when neither the project nor its building has one; the line under the name is then left
  // out.
  const address = addressOf(project)
  // May be null: the media header is given that as it is, while the map section is dropped.
  const place = placeOf(project)
  return (
    <View style={styles.screen}>
      <TopBar title={name} />
      <ScrollOffsetContext value={scrollOffset}>
        <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={8} style={styles.page}>
          <MediaHeader
            images={project.images}
            position={place}
            videoId={project.video_id || ('youtube_video_id' in project ? project.youtube_video_id : null)}
            panoramas={'standalone_panorama_urls' in project ? project.standalone_panorama_urls : null}
            label={project.is_featured ? t('commons.featured') : undefined}
          />
          <View style={styles.main}>
            <View style={[styles.heading, isStacked && styles.stacked]}>
              <View style={[styles.names, isStacked && styles.whole]}>
                <Text role="heading" aria-level={2} style={styles.name}>
                  {name}
                </Text>
                {provider}
                {address ? <Text style={TextStyles.secondary}>{address}</Text> : null}
              </View>
              {kind ? <Text style={styles.kind}>{kind}</Text> : null}
            </View>
            {rooms.length > 0 ? <RoomTable priceHeader={priceHeader} rooms={rooms} /> : null}
          </View>
          <ProjectDescription blocks={description} />
          {children}
          {place ? <ProjectMap place={place} /> : null}
        </Animated.ScrollView>
      </ScrollOffsetContext>
      <ProjectBar
        onShare={() => void openShareSheet(projectMessage(project, buildingId))}
        onContact={onContact}
        heart={heart}
        isTopLevel={isTopLevel}
      />
    </View>
  )
}

/**
 * In a row the names' flex 1 takes the width beside the kind. In a column it would act on the
 * height instead, so "whole" undoes it and lets the names be as high as their text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  main: { gap: Spacings.L, padding: Spacings.L, backgroundColor: AppColors.WHITE },
  heading: { flexDirection: 'row', gap: Spacings.M },
  stacked: { flexDirection: 'column' },
  names: { flex: 1, gap: Spacings.XS },
  whole: { flex: 0, flexBasis: 'auto' },
  name: { ...TextStyles.title, fontSize: TextSizes.TITLE, lineHeight: 28, fontWeight: '700' },
  kind: { ...TextStyles.caption, textAlign: 'right' },
})
