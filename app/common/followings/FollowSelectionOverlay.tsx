import { useNavigation } from '@react-navigation/core'
import { type ReactNode, useState } from 'react'

import { BottomSheet } from '../blocks/sheets/BottomSheet'
import type { Place } from './followedPlaces'
import { FollowSelectionContext } from './FollowSelectionContext'
import { FollowTypeSelection } from './FollowTypeSelection'
import { UnfollowConfirmation } from './UnfollowConfirmation'
import { useFollowChoices } from './useFollowChoices'
import { unfollowAndTell } from './useFollowing'

const CHOOSING_STOPS = ['70%']
const CONFIRMING_STOPS = ['40%', '65%']

/**
 * Wraps a page with follow buttons: whenever one has followed its place, a sheet rises over the page
 * in which the user chooses what he wants to hear of.
 */
export function FollowSelectionOverlay({ children }: { children: ReactNode }) {
  const navigation = useNavigation()
  const [isOpen, setIsOpen] = useState(false)
  const [isConfirming, setIsConfirming] = useState(false)
  const { place, choices, start, choose } = useFollowChoices()

  // Kept from the first drawing on, so that the buttons aren't drawn again with the sheet.
  const [sheet] = useState(() => ({
    open(followed: Place) {
      start(followed)
      setIsConfirming(false)
      // Whoever has gone on in the meantime isn't met by a sheet on his return.
      if (navigation.isFocused()) setIsOpen(true)
    },
    close: () => setIsOpen(false),
  }))

  const closed = () => {
    setIsOpen(false)
    setIsConfirming(false)
  }

  return (
    <>
      <FollowSelectionContext value={sheet}>{children}</FollowSelectionContext>
      <BottomSheet
        isOpen={isOpen}
        onOpenChange={(opened) => {
          if (!opened) closed()
        }}
        stops={isConfirming ? CONFIRMING_STOPS : CHOOSING_STOPS}
      >
        {place && choices && isConfirming ? (
          <UnfollowConfirmation
            name={place.name}
            onBack={() => setIsConfirming(false)}
            onConfirm={() => {
              setIsOpen(false)
              void unfollowAndTell(place)
            }}
          />
        ) : null}
        {place && choices && !isConfirming ? (
          <FollowTypeSelection
            name={place.name}
            choices={choices}
            onChoose={choose}
            onLastTurnedOff={() => setIsConfirming(true)}
          />
        ) : null}
      </BottomSheet>
    </>
  )
}
