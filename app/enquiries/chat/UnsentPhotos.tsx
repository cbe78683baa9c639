/*
 * Shows a thread's unsent photos, each in one of two states told apart by its progress. Without a
 * progress the photo has failed and can be tapped for a sheet that sends it again or deletes it;
 * with one it is on its way and shows its percentage and a bar. Sending again is left to the
 * parent, while deleting goes straight to dropPhoto.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { Picture } from '../../common/blocks/pictures/Picture'
import { useLoader } from '../../common/loading/useLoader'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { photoAddress } from '../../platform/photoFiles'
import type { PickedPhoto } from '../../platform/photoPicker'
import type { ActionSheetContent } from './ActionSheet'
import { thumbnailSize } from './chatRows'
import { dropPhoto, useUnsentPhotos } from './unsentPhotos'

type Props = {
  threadId: Id
  openSheet: (content: ActionSheetContent) => void
  onSendAgain: (photo: PickedPhoto) => void
}

/** Photos that are on their way, or couldn't be sent, stand below the newest message. */
export function UnsentPhotos({ threadId, openSheet, onSendAgain }: Props) {
  const { t } = useLocalizationContext()
  const offer = (photo: PickedPhoto) =>
    openSheet({
      actions: [
        { icon: 'refresh', label: t('commons.errors.retry'), onPress: () => onSendAgain(photo) },
        { icon: 'trash-outline', label: t('chat.delete'), onPress: () => dropPhoto(photo) },
      ],
    })
  // Compared with undefined and not just tested for truth, because 0 is a photo whose sending has
  // begun. A progress of 40 gives "40 %" and a bar over 40% of the thumbnail's width. The uri is
  // the key, so it has to be unique within the thread.
  return useUnsentPhotos(threadId).map(({ photo, progress }) =>
    progress === undefined ? (
      <Touchable
        key={photo.uri}
        aria-label={`${t('chat.photo')}: ${t('commons.errors.retry')}`}
        onPress={() => offer(photo)}
        style={styles.row}
      >
        <Icon name="alert-circle" size={24} color={AppColors.CAUTION_RED} />
        <Thumbnail photo={photo} />
      </Touchable>
    ) : (
      <View key={photo.uri} role="progressbar" aria-label={t('chat.photo')} aria-valuenow={progress} style={styles.row}>
        <Text style={TextStyles.caption}>{progress} %</Text>
        <Thumbnail photo={photo}>
          <View style={[styles.bar, { width: `${progress}%` }]} />
        </Thumbnail>
      </View>
    ),
  )
}

function Thumbnail({ photo, children }: { photo: PickedPhoto; children?: ReactNode }) {
  // The picked uri isn't drawn directly: photoAddress turns it into the address that Picture gets,
  // and the loader is keyed by the uri.
  const { data } = useLoader(photo.uri, () => photoAddress(photo.uri))
  // The children stand outside the faded view, so the progress bar keeps its full colour over the
  // paler photo.
  return (
    <View style={styles.picture}>
      <View style={styles.faded}>
        <Picture
          uri={data}
          placeholderIcon="image-outline"
          style={thumbnailSize({ image_width: photo.width, image_height: photo.height })}
        />
      </View>
      {children}
    </View>
  )
}

/**
 * The hidden overflow cuts both the photo and the bar at its lower edge to the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingBottom: 10,
  },
  faded: { opacity: 0.6 },
  picture: { borderRadius: 12, overflow: 'hidden' },
  bar: { position: 'absolute', left: 0, bottom: 0, height: 4, backgroundColor: AppColors.CALL_TO_ACTION },
})
