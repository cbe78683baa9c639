/*
 * Shows a message's photo as a thumbnail in a size worked out from its attachment. A tap opens the
 * photo and passes on where the thumbnail stands in the window; after a failed load, when the icon
 * changes to a refresh sign, the same tap loads again.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Picture } from '../../common/blocks/pictures/Picture'
import { useAttachment } from '../../common/media/useAttachment'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ChatAttachment } from '../../core/records'
import { thumbnailSize } from './chatRows'

/** Where it is in the window. */
export type ThumbnailPlace = { width: number; height: number; pageX: number; pageY: number }

type Props = {
  url: string
  attachment: ChatAttachment
  openPhoto: (mediaUrl: string, place: ThumbnailPlace) => void
}

export function PhotoMessage({ url, attachment, openPhoto }: Props) {
  const { t } = useLocalizationContext()
  const { data, hasFailed, retry } = useAttachment(url)
  // Needs collapsable={false} on its view: Android may otherwise drop a view that merely wraps
  // another, and there would be nothing to measure.
  const thumbnail = useRef<View>(null)
  const open = () => {
    if (hasFailed) return retry()
    // Measured at the tap, as scrolling and the keyboard move the thumbnail. The result comes in a
    // callback, so the photo opens slightly later.
    thumbnail.current?.measureInWindow((pageX, pageY, width, height) => openPhoto(url, { width, height, pageX, pageY }))
  }
  return (
    <Touchable aria-label={t('chat.photo')} onPress={open}>
      <View ref={thumbnail} collapsable={false}>
        <Picture
          uri={data}
          placeholderIcon={hasFailed ? 'refresh' : 'image-outline'}
          style={[styles.picture, thumbnailSize(attachment)]}
        />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({ picture: { borderRadius: 12 } })
