import { useEffect, useState } from 'react'

import { closeScreen } from '../../core/navigation/closeScreen'
import type { RouteName, ScreenProps } from '../../core/navigation/RouteParams'
import { unsentForms } from './unsentForms'

const openForms = new Map<string, ScreenProps<RouteName>>()

/** What an earlier form about the same thing was left with, and how to close the form once it has been sent. */
export function useUnsentForm<Form extends object>(about: string, { route, navigation }: ScreenProps<RouteName>) {
  const [unsent] = useState(() => unsentForms.get<Form>(about))
  useEffect(() => {
    const screen = { route, navigation }
    openForms.set(about, screen)
    return () => {
      if (openForms.get(about) === screen) openForms.delete(about)
    }
  }, [about, route, navigation])

  /** Whoever went back during the sending and opened the form again would else send the same once more. */
  const closeSent = () => {
    unsentForms.delete(about)
    const open = openForms.get(about)
    if (open) closeScreen(open)
  }
  return { unsent, closeSent }
}
