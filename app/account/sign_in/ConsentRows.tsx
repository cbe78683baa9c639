/*
 * Shows two check rows for signing up: agreement to the terms, and a wish not to get marketing
 * messages. Both values belong to the parent, which passes them in with their setters; a tap
 * reports the opposite of the present value. Links inside the texts open the terms and the privacy
 * policy, or explain the marketing e-mails.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { PressableText } from '../../common/blocks/buttons/PressableText'
import { CheckRow } from '../../common/blocks/fields/CheckRow'
import { signUpButtonNames, type SocialProvider } from '../../common/forms/signUpButtonNames'
import { WebPageLink } from '../../common/links/WebPageLink'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { showAlert } from '../../platform/alerts'
import type { TranslationKey } from '../../translations'

type Props = {
  /**
   * Goes into the consent sentence, which names the buttons that count as agreement; it should
   * match the buttons the form really shows.
   */
  providers: SocialProvider[]
  /** Where it isn't called "Register". */
  emailButton?: TranslationKey
  acceptsTerms: boolean
  setAcceptsTerms: (accepts: boolean) => void
  /**
   * The second box shows the opposite of this value: true leaves it unchecked, and checking it
   * sets false. The parent keeps the positive meaning throughout.
   */
  receive_promotions: boolean
  setReceivePromotions: (receives: boolean) => void
}

/** What a user agrees to by signing up. */
export function ConsentRows(props: Props) {
  const { providers, emailButton, acceptsTerms, setAcceptsTerms, receive_promotions, setReceivePromotions } = props
  // The button names are built with dataLocale, while the sentence around them comes from t.
  const { t, dataLocale } = useLocalizationContext()
  // Opens an explanation without touching the choice. The policy's name is put into the text as a
  // parameter, so the alert and the link above use the same translation.
  const explainMarketing = () => {
    const privacy_policy = t('login.privacy_policy')
    showAlert(null, t('login.direct_marketing_emails_description', { privacy_policy }), [{ text: t('commons.ok') }], {
      cancelable: true,
    })
  }
  return (
    <View style={styles.rows}>
      <ConsentRow
        name={t('login.terms_and_conditions')}
        isChecked={acceptsTerms}
        onPress={() => setAcceptsTerms(!acceptsTerms)}
      >
        {t('login.signup_and_agree.by_checking', {
          button_names: signUpButtonNames(providers, dataLocale, emailButton),
        })}
        <WebPageLink page="/terms">{t('login.terms_and_conditions')}</WebPageLink>
        {t('login.signup_and_agree.and')}
        <WebPageLink page="/privacy">{t('login.privacy_policy')}</WebPageLink>
        {t('login.signup_and_agree.and_consent')}
      </ConsentRow>
      <ConsentRow
        name={t('login.do_not_wish_to_receive') + t('login.direct_marketing_emails')}
        isChecked={!receive_promotions}
        onPress={() => setReceivePromotions(!receive_promotions)}
      >
        {t('login.do_not_wish_to_receive')}
        <PressableText role="link" style={styles.link} onPress={explainMarketing}>
          {t('login.direct_marketing_emails')}
        </PressableText>
        {t('login.or_other_communication')}
      </ConsentRow>
    </View>
  )
}

/**
 * The name labels the check control, which has no visible label of its own, and the children are
 * the text beside it. Box and text share one onPress, so a tap on either switches the row.
 */
type RowProps = { name: string; isChecked: boolean; onPress: () => void; children: ReactNode }

// The text stands beside the control, not in it, so that a screen reader reaches its links.
const ConsentRow = ({ name, isChecked, onPress, children }: RowProps) => (
  <View style={styles.row}>
    <CheckRow label={null} name={name} isChecked={isChecked} onPress={onPress} style={styles.box} />
    <PressableText style={styles.text} onPress={onPress}>
      {children}
    </PressableText>
  </View>
)

/**
 * The box is at least 32 by 32 for easier tapping, and its negative margins pull it up and to the
 * left to line up with the small text. The text takes the rest of the row's width and wraps there.
 */
const styles = StyleSheet.create({
  rows: { gap: Spacings.L },
  row: { flexDirection: 'row', gap: Spacings.S },
  box: {
    alignSelf: 'flex-start',
    minWidth: 32,
    minHeight: 32,
    marginTop: -6,
    marginLeft: -4,
    justifyContent: 'center',
  },
  text: { ...TextStyles.caption, flex: 1 },
  link: { color: AppColors.HYPERLINK_BLUE, fontWeight: '500' },
})
