import { type ReactNode, useState } from 'react'

import { BottomSheet } from '../blocks/sheets/BottomSheet'

const CONFIRMING_STOPS = ['40%', '65%']

/** Whether the sheet asks if the user wants to stop following. */
export interface Asking {
  isAsking: boolean
  setIsAsking: (isAsking: boolean) => void
}

type Props = {
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
  stops: string[]
  /** Each page scrolls by itself, so that the next one begins at its top. */
  children: (asking: Asking) => ReactNode
}

/** A sheet that holds a `FollowTypeSelection`: it is lower while that asks. */
export function FollowSheet({ isOpen, onOpenChange, stops, children }: Props) {
  const [isAsking, setIsAsking] = useState(false)
  const change = (isOpenNow: boolean) => {
    onOpenChange(isOpenNow)
    if (!isOpenNow) setIsAsking(false)
  }
  return (
    <BottomSheet isOpen={isOpen} onOpenChange={change} stops={isAsking ? CONFIRMING_STOPS : stops}>
      {children({ isAsking, setIsAsking })}
    </BottomSheet>
  )
}
