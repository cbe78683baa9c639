/*
 * Offers a way to the e-mail subscription page before the user goes on to deactivate the account.
 * One flowing text carries two links: the first opens that page and closes the card, the second
 * hands over to the parent.
 */
import { StyleSheet, Text } from 'react-native'

import { PressableText } from '../../common/blocks/buttons/PressableText'
import { DialogCard } from '../../common/blocks/sheets/DialogCard'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { emailSubscriptionsPage } from './emailSubscriptionsPage'

/**
 * Following the deactivation link runs only onDeactivate; the card doesn't call close then, so the
 * parent decides whether it stays.
 */
type Props = { close: () => void; onDeactivate: () => void }

/** Before an account goes: perhaps fewer e-mails are all that is wanted. */
export function DeactivationCard({ close, onDeactivate }: Props) {
  const { t } = useLocalizationContext()
  // The back handler is given the same close function as the card's dismissal, so both end in the
  // parent's one way of closing.
  useBackHandler(close)
  // The page's address is built at the press and not at render, so it carries the session key of
  // that moment. The card closes as well, so that it isn't still open when the user comes back.
  const openSubscriptions = () => {
    NavigationHelpers.navigate('WebPageViewer', { external_url: emailSubscriptionsPage() })
    close()
  }
  return (
    <DialogCard label={t('more.deactivate_account.deactivate_account')} onDismiss={close} contentStyle={styles.content}>
      <Text style={styles.text}>
        {t('more.deactivate_account.you_can')}
        <PressableText role="link" style={TextStyles.link} onPress={openSubscriptions}>
          {t('more.deactivate_account.click_here_notification_subscription')}
        </PressableText>
        {t('more.deactivate_account.to_unsubscribe_email')}
        {t('more.deactivate_account.if_still_deactivate')}
        <PressableText role="link" style={TextStyles.link} onPress={onDeactivate}>
          {t('more.deactivate_account.click_here_deactivate')}
        </PressableText>
        {t('more.deactivate_account.end')}
      </Text>
    </DialogCard>
  )
}

const styles = StyleSheet.create({
  content: { padding: Spacings.XL },
  // Lines far enough apart to hit one link and not the other.
  text: { ...TextStyles.body, lineHeight: 28 },
})
