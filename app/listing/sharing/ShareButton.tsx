/*
 * Shows an icon button that opens the share sheet with the listing's message. The price text comes
 * from a hook and so is read during render, while the message is put together on the press. The
 * link needs no separate argument, as the message already contains it.
 */
import { IconButton } from '../../common/blocks/buttons/IconButton'
import { openShareSheet } from '../../common/links/openShareSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { type SectionProps, useListingPrice } from '../listingPage'
import { shareContent } from './shareContent'

export function ShareButton({ listing, building, city }: SectionProps) {
  const { t } = useLocalizationContext()
  const { text } = useListingPrice(listing, city)
  return (
    <IconButton
      icon="share-social-outline"
      label={t('functional_popups.shares.share_listing')}
      color={AppColors.NAV_BAR_COLOR}
      onPress={() => void openShareSheet(shareContent(listing, building, text).message)}
    />
  )
}
