import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { navigationRef } from '../../core/navigation/navigationRef'

const isInFront = () => navigationRef.getCurrentRoute()?.name === 'MandatoryUpgrade'

/** Until it is stopped, whatever a link, a push message or the app itself opens ends below the upgrade. */
export function keepUpgradeInFront(): () => void {
  const show = () => {
    if (!isInFront()) NavigationHelpers.navigate('MandatoryUpgrade')
  }
  show()
  const stopFollowing = navigationRef.addListener('state', show)
  return () => {
    stopFollowing()
    if (isInFront()) NavigationHelpers.pop()
  }
}
