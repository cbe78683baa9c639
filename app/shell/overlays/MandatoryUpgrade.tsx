/*
 * Covers the app with a card whose one button leads to the store page.
 */
import { Button } from '../../common/blocks/buttons/Button'
import { openStorePage } from '../../common/upgrade/openStorePage'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { OverlayCard } from './OverlayCard'

const stay = () => {}

/** There is no way past it: this version is no longer supported. */
export function MandatoryUpgrade() {
  const { t } = useLocalizationContext()
  // The card gets no onPressBackdrop either, so the button is the one thing here that acts.
  useBackHandler(stay)
  return (
    <OverlayCard title={t('functional_popups.upgrades.title')} text={t('functional_popups.upgrades.mandatory_upgrade')}>
      <Button title={t('functional_popups.upgrades.now')} onPress={openStorePage} />
    </OverlayCard>
  )
}
