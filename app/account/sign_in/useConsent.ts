import { useState } from 'react'

import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

/** What a user agrees to by signing up: `boxes` for the two rows that ask, and `withConsent` around every sign-up. */
export function useConsent() {
  const [acceptsTerms, setAcceptsTerms] = useState(true)
  const [receive_promotions, setReceivePromotions] = useState(true)
  const withConsent = (signUp: () => void) => {
    if (acceptsTerms) signUp()
    else {
      NavigationHelpers.navigate('ConsentOverlay', {
        consentSigninCallback: signUp,
        setUserAcceptTermsAndConditions: setAcceptsTerms,
      })
    }
  }
  return {
    receive_promotions,
    withConsent,
    boxes: { acceptsTerms, setAcceptsTerms, receive_promotions, setReceivePromotions },
  }
}
