/*
 * Shows the sentence that links to the terms and privacy pages and, for guests, a check row about
 * marketing emails. It holds no state of its own: the parent keeps the choice and gets the new one
 * through setReceivePromotions.
 */
import { StyleSheet, Text, View } from 'react-native'

import { CheckRow } from '../../common/blocks/fields/CheckRow'
import { WebPageLink } from '../../common/links/WebPageLink'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = {
  /** Is signed up with the enquiry, and asked about advertising. */
  isGuest: boolean
  /**
   * The check row shows the opposite of this value: true leaves it unticked, and a press then
   * passes false, which ticks it.
   */
  receive_promotions: boolean
  setReceivePromotions: (receives: boolean) => void
}

/** What a user agrees to by sending. */
export function EnquiryConsent({ isGuest, receive_promotions, setReceivePromotions }: Props) {
  const { t } = useLocalizationContext()
  // Needed twice: inside the styled label element, and as the plain string the row takes for its
  // name.
  const refusal = t('listing_contact_request.direct_marketing_emails')
  return (
    <View style={styles.texts}>
      <Text style={TextStyles.caption}>
        {t('listing_contact_request.accept')}
        <WebPageLink page="/terms">{t('listing_contact_request.terms_of_use')}</WebPageLink>
        {t('listing_contact_request.and')}
        <WebPageLink page="/privacy">{t('listing_contact_request.privacy_policy')}</WebPageLink>
        {t('listing_contact_request.agree')}
      </Text>
      {isGuest ? (
        <CheckRow
          label={<Text style={[TextStyles.caption, styles.refusal]}>{refusal}</Text>}
          name={refusal}
          isChecked={!receive_promotions}
          onPress={() => setReceivePromotions(!receive_promotions)}
          style={styles.row}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  texts: { gap: Spacings.M },
  row: { alignItems: 'flex-start' },
  refusal: { flex: 1 },
})
