import { useFocusEffect } from '@react-navigation/core'
import { use, useCallback, useEffect, useRef } from 'react'

import { onBackButton } from '../../platform/backButton'
import { NavigationHelpers } from './NavigationHelpers'
import { PageShownContext } from './PageShownContext'

/**
 * While the screen is in front, and the page of it that this is called on, the back button runs the handler, or goes
 * back one screen, and never leaves the app.
 */
export function useBackHandler(handler: () => void = goBack) {
  // Taking its place anew with every change, a screen would come before the sheet that lies over it.
  const isShown = use(PageShownContext)
  const latest = useRef({ handler, isShown })
  useEffect(() => {
    latest.current = { handler, isShown }
  }, [handler, isShown])
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          if (latest.current.isShown) latest.current.handler()
          return latest.current.isShown
        }),
      [],
    ),
  )
}

const goBack = () => NavigationHelpers.navigate('back')
