/*
 * Draws the heart that shortlists a listing or a project. Two thin wrappers get the state and the
 * toggle from their hook and spread them into one shared button, which keeps no state itself.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id, Listing } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { IconButton } from '../blocks/buttons/IconButton'
import type { ProjectKind } from './readShortlists'
import { useListingHeart, useProjectHeart } from './useShortlistHeart'

type HeartProps = { isFilled: boolean; toggle: () => void; style?: StyleProp<ViewStyle> }

/**
 * The label names what a tap will do, not what the icon shows: a filled heart offers removal.
 */
function ShortlistHeart({ isFilled, toggle, style }: HeartProps) {
  const { t } = useLocalizationContext()
  return (
    <IconButton
      icon={isFilled ? 'heart' : 'heart-outline'}
      label={t(isFilled ? 'shortlists.remove_shortlist' : 'shortlists.add_shortlist')}
      size={24}
      color={isFilled ? AppColors.BUTTON_RED : AppColors.NAV_BAR_COLOR}
      onPress={toggle}
      style={style}
    />
  )
}

// Apart from the card, so that a tap redraws nothing else.

export const ListingHeart = ({ listing, style }: { listing: Listing; style?: StyleProp<ViewStyle> }) => (
  <ShortlistHeart {...useListingHeart(listing)} style={style} />
)

/**
 * The kind goes along because an id alone doesn't say which shortlist is meant.
 */
export const ProjectHeart = ({ id, kind }: { id: Id; kind: ProjectKind }) => (
  <ShortlistHeart {...useProjectHeart(id, kind)} />
)
