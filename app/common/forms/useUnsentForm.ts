import { useEffect, useState } from 'react'

import { closeScreen } from '../../core/navigation/closeScreen'
import type { RouteName, ScreenProps } from '../../core/navigation/RouteParams'
import type { ContactValues } from './contactRules'
import { unsentForms } from './unsentForms'

/** There may be several about one thing, where a link led to it again. */
const openForms = new Set<{ about: string; close: () => void }>()

/**
 * What an earlier form about the same thing was left with, and how to close the form once it has been sent, with as many
 * screens as `closing` says.
 */
export function useUnsentForm<Form extends ContactValues>(
  about: string,
  { route, navigation }: ScreenProps<RouteName>,
  closing = 1,
) {
  const [unsent] = useState(() => unsentForms.get<Form>(about))
  useEffect(() => {
    const form = { about, close: () => closeScreen({ route, navigation }, closing) }
    openForms.add(form)
    return () => void openForms.delete(form)
  }, [about, route, navigation, closing])

  /** Whoever went back during the sending and opened the form again would else send the same once more. */
  const closeSent = () => {
    unsentForms.delete(about)
    for (const form of openForms) if (form.about === about) form.close()
  }
  return { unsent, closeSent }
}
