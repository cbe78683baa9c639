import { NavigationContext } from '@react-navigation/core'
import { use, useEffect } from 'react'

/** Sideways drags, as on a slider, would otherwise leave the screen. */
export function useSwipeBackOff(isOff: boolean) {
  const navigation = use(NavigationContext)
  useEffect(() => {
    if (!isOff || !navigation) return
    navigation.setOptions({ gestureEnabled: false })
    return () => navigation.setOptions({ gestureEnabled: true })
  }, [isOff, navigation])
}
