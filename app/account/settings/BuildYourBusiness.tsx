/*
 * Shows a menu with one row for each kind of lister; a tap hands the whole entry to
 * startListingAs, which decides between app, store and web page.
 */
import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { listerTypes, startListingAs } from '../profile/listerTypes'
import { MenuScreen } from './MenuScreen'

export function BuildYourBusiness() {
  const { t } = useLocalizationContext()
  useBackHandler()
  return (
    <MenuScreen title={t('more.byb_title')}>
      {listerTypes.map((type) => (
        <MenuRow key={type.lister_type_id} label={t(type.title)} onPress={() => void startListingAs(type)} />
      ))}
    </MenuScreen>
  )
}
