import { useState } from 'react'

import { useUserContext } from './UserContext'

/** Like `useState`, for what one user chose: begins anew when he signs out. What a guest chose goes with him into his account. */
export function useStateOfUser<Value>(initial: Value) {
  const loggedIn = useUserContext((user) => user.loggedIn)
  const [wasLoggedIn, setWasLoggedIn] = useState(loggedIn)
  const [value, setValue] = useState(initial)
  if (wasLoggedIn !== loggedIn) {
    setWasLoggedIn(loggedIn)
    if (!loggedIn) setValue(initial)
  }
  return [value, setValue] as const
}
