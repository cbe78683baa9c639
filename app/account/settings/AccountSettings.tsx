/*
 * Offers account deletion behind two steps: a card that explains it, then a confirmation. Agreeing
 * sends the request, and only its success signs the user out. The card is hidden during sending
 * and comes back after a failure, since isExplained is still true then.
 */
import { useState } from 'react'

import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { tellInAlert } from '../../common/blocks/sheets/tellInAlert'
import { useSend } from '../../common/feedback/useSend'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { inSession } from '../../core/session/inSession'
import { showAlert } from '../../platform/alerts'
import { DeactivationCard } from './DeactivationCard'
import { MenuScreen } from './MenuScreen'
import { requestAccountDeletion } from './requestAccountDeletion'

export function AccountSettings() {
  const { t } = useLocalizationContext()
  const [isExplained, setIsExplained] = useState(false)
  const { isSending, send } = useSend('account deletion')
  useBackHandler()

  const deactivate = () =>
    void send(
      async () => {
        // Must come before the signing out, as the request needs the session. If it fails, none of
        // the lines after it run and the user stays signed in.
        await inSession(requestAccountDeletion)
        setIsExplained(false)
        tellInAlert(t('more.deactivate_account.will_be_deleted'))
        // It leads back to the tabs.
        AuthenticationUtils.sign_out()
      },
      () => tellInAlert(t('commons.errors.try_again')),
    )
  // Cancelling the confirmation leaves the settings altogether, whereas closing the card only
  // returns to the menu.
  const keepAccount = () => {
    setIsExplained(false)
    NavigationHelpers.pop()
  }
  const confirm = () =>
    showAlert(t('more.deactivate_account.deactivate_confirmation_prompt'), null, [
      { text: t('commons.yes'), style: 'destructive', onPress: deactivate },
      { text: t('commons.cancel'), style: 'cancel', onPress: keepAccount },
    ])

  return (
    <MenuScreen
      title={t('more.account_settings')}
      isBusy={isSending}
      over={
        isExplained && !isSending ? (
          <DeactivationCard close={() => setIsExplained(false)} onDeactivate={confirm} />
        ) : null
      }
    >
      <MenuRow label={t('more.deactivate_account.deactivate_account')} onPress={() => setIsExplained(true)} />
    </MenuScreen>
  )
}
