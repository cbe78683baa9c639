import { Image, type ImageContentFit, type ImageStyle } from 'expo-image'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { pictureAddress } from '../../format/pictureAddress'
import { Icon, type IconName } from './Icon'

type Props = {
  uri: string | null | undefined
  style?: StyleProp<ImageStyle>
  fit?: ImageContentFit
  /** What a screen reader says; a picture without it is decoration. */
  label?: string
  /** Stands in until the picture has loaded, and where there is none. */
  placeholderIcon?: IconName | null
  /** For a picture that can be enlarged. */
  keepsDetail?: boolean
  onLoad?: (size: { width: number; height: number }) => void
}

/** A picture from the net, kept on the phone and decoded at the size shown. */
export function Picture({
  uri,
  style,
  fit = 'cover',
  label,
  placeholderIcon = 'home-outline',
  keepsDetail,
  onLoad,
}: Props) {
  const address = pictureAddress(uri) || undefined
  // By address, since rows of a list are used again for other pictures.
  const [loaded, setLoaded] = useState<string>()
  const isLoaded = address !== undefined && loaded === address
  // A picture that fills its frame hides what is behind it, without a redraw.
  const showsFrame = fit !== 'cover'
  return (
    <View style={[styles.frame, isLoaded && styles.loaded, style]}>
      {isLoaded || !placeholderIcon ? null : (
        <Icon name={placeholderIcon} size={32} color={AppColors.GRAY_FOR_BORDER} />
      )}
      {address ? (
        <Image
          source={address}
          recyclingKey={address}
          contentFit={fit}
          transition={150}
          allowDownscaling={!keepsDetail}
          style={styles.picture}
          accessible={label !== undefined}
          alt={label ?? ''}
          onLoad={({ source }) => {
            if (showsFrame) setLoaded(address)
            onLoad?.(source)
          }}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center', backgroundColor: '#EEF1F4' },
  loaded: { backgroundColor: 'transparent' },
  picture: { position: 'absolute', inset: 0 },
})
