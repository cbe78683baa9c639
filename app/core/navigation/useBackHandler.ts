import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'

import { onBackButton } from '../../platform/backButton'
import { NavigationHelpers } from './NavigationHelpers'

/** While the screen is in front, the back button runs the handler, or goes back one screen, and never leaves the app. */
export function useBackHandler(handler: () => void = goBack) {
  useFocusEffect(
    // The focus effect is made again for every new function it is given.
    useCallback(
      () =>
        onBackButton(() => {
          handler()
          return true
        }),
      [handler],
    ),
  )
}

const goBack = () => NavigationHelpers.navigate('back')
