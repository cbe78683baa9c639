import { type ComponentType, useState } from 'react'

import type { UserProfile } from '../../core/records'
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import { accountOf } from './contactOwner'

export interface Writer {
  /** As it was when the form started; null for a guest. */
  profile: UserProfile | null
}

/**
 * A screen whose form asks who writes. Once somebody else is signed in, it starts anew with his contact details; what
 * else was filled in is among the `unsentForms`.
 */
export function contactScreen<Props extends object>(Form: ComponentType<Props & Writer>) {
  function StartedForm(props: Props) {
    const [profile] = useState(() => {
      const { loggedIn, userProfile } = UserContext.getState()
      return loggedIn ? userProfile : null
    })
    return <Form {...props} profile={profile} />
  }
  return function ContactScreen(props: Props) {
    return <StartedForm key={useUserContext(accountOf)} {...props} />
  }
}
