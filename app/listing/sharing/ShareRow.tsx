/*
 * Shows a row of round buttons, one for each way to share a listing. The looks decide which
 * buttons appear and in what order, and the sender of the same name in shareTargets does the work.
 * A press builds the content from the listing, the building and the current price text, then runs
 * the sender through shareOnce.
 */
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon, type IconName } from '../../common/blocks/pictures/Icon'
import { shareOnce } from '../../common/links/openShareSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { TranslationKey } from '../../translations'
import { type SectionProps, useListingPrice } from '../listingPage'
import { shareContent } from './shareContent'
import { type ShareTarget, shareTargets } from './shareListing'

/**
 * The Record type demands an entry for every target, so a sender added to shareTargets without a
 * look here fails to compile.
 */
const looks: Record<ShareTarget, { icon: IconName; color: string; label: TranslationKey }> = {
  facebook: { icon: 'logo-facebook', color: '#1877F2', label: 'functional_popups.shares.options.facebook' },
  whatsapp: { icon: 'logo-whatsapp', color: '#1FAF55', label: 'functional_popups.shares.options.whatsapp' },
  twitter: { icon: 'logo-twitter', color: '#1D9BF0', label: 'functional_popups.shares.options.twitter' },
  pinterest: { icon: 'logo-pinterest', color: '#C8232C', label: 'functional_popups.shares.options.pinterest' },
  email: { icon: 'mail', color: AppColors.LABEL_GRAY, label: 'functional_popups.shares.options.email' },
  copy: { icon: 'copy', color: AppColors.LABEL_GRAY, label: 'functional_popups.shares.options.copy_url' },
}
/**
 * Object.keys is typed as plain strings, hence the cast. The keys keep the order in which they are
 * written above.
 */
const targets = Object.keys(looks) as ShareTarget[]

/**
 * The sender runs inside an async function, so those that return nothing and copy, which returns a
 * promise, look the same to shareOnce. An error while the content is built becomes a rejection
 * too.
 */
export function ShareRow({ listing, building, city }: SectionProps) {
  const { t } = useLocalizationContext()
  const { text } = useListingPrice(listing, city)
  return (
    <View style={styles.row}>
      {targets.map((target) => (
        <Touchable
          key={target}
          role="button"
          aria-label={`${t('functional_popups.shares.share_with')} ${t(looks[target].label)}`}
          hitSlop={(Spacings.TOUCH_TARGET - SIZE) / 2}
          onPress={() => void shareOnce(async () => shareTargets[target](shareContent(listing, building, text)))}
          style={styles.button}
        >
          <Icon name={looks[target].icon} size={17} color={looks[target].color} />
        </Touchable>
      ))}
    </View>
  )
}

/**
 * The drawn size; hitSlop adds half of what is missing to the touch target on each side. A target
 * of 48, for example, would add 8.
 */
const SIZE = 32

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
  },
})
