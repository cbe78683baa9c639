import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useEffect, useRef } from 'react'

import { onBackButton } from '../../platform/backButton'
import { NavigationHelpers } from './NavigationHelpers'

/** While the screen is in front, the back button runs the handler, or goes back one screen, and never leaves the app. */
export function useBackHandler(handler: () => void = goBack) {
  // Taking its place anew with every change, a screen would come before the sheet that lies over it.
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  }, [handler])
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          latest.current()
          return true
        }),
      [],
    ),
  )
}

const goBack = () => NavigationHelpers.navigate('back')
