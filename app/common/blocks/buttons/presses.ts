import { NavigationContext } from '@react-navigation/core'
import { type Dispatch, type RefObject, type SetStateAction, use, useState } from 'react'
import type { GestureResponderEvent } from 'react-native'

import { lastAlertAnswer } from '../../../platform/alertAnswers'
import { useIsThere } from '../../loading/useIsThere'
import { RowContext } from '../lists/RowContext'

/** Something to press: it can show that what it led to is on its way. */
export interface Control {
  setIsBusy: (isBusy: boolean) => void
  /** False once it has gone, as with the sheet it was in. */
  isThere: Readonly<RefObject<boolean>>
}

interface Press {
  x: number
  y: number
  /** When the finger was there by the phone's own clock, as far as that is told: a busy app hears of it later. */
  at?: number
  /** By the app's clock; now when left out. */
  heardAt?: number
}

/** Two taps closer than this are one double tap. */
const DOUBLE_TAP_MS = 400
const SAME_SPOT = 24

type PastPress = Partial<Press> & { heardAt: number; control: Control }

let last: PastPress | undefined
let pressed: Control | undefined

/** An alert goes with its answer, too. */
const alert: Control = { setIsBusy() {}, isThere: { current: false } }

function lastPress(): PastPress | undefined {
  const answer = lastAlertAnswer()
  return answer && answer.heardAt >= (last?.heardAt ?? 0) ? { ...answer, control: alert } : last
}

const isAtSameSpot = (press: Press, { x = press.x, y = press.y }: PastPress) =>
  Math.hypot(press.x - x, press.y - y) <= SAME_SPOT

/** Whether a press is the rest of a double tap on something that has given way to this control. */
function isLeftOver(control: Control, press: Press): boolean {
  const before = lastPress()
  const heardAt = press.heardAt ?? Date.now()
  last = { ...press, heardAt, control }
  if (!before || before.control === control) return false
  const pause = press.at && before.at ? press.at - before.at : heardAt - before.heardAt
  if (pause >= DOUBLE_TAP_MS || !isAtSameSpot(press, before)) return false
  // A third tap is meant for the first control, too.
  last.control = before.control
  return true
}

/** Where and when a press was. One by keyboard or screen reader has no place. */
export function pressOf(event: GestureResponderEvent | undefined): Press | undefined {
  const { pageX, pageY, timestamp } = event?.nativeEvent ?? {}
  return pageX && pageY ? { x: pageX, y: pageY, at: timestamp || event!.timeStamp } : undefined
}

/** What is being pressed right now. */
export const pressedControl = () => pressed

function runPressed(control: Control, action: () => void): void {
  pressed = control
  try {
    action()
  } finally {
    pressed = undefined
  }
}

function controlOf(isThere: Control['isThere'], setBusy: Dispatch<SetStateAction<Control | undefined>>): Control {
  const control: Control = {
    isThere,
    setIsBusy: (isBusy) => setBusy((busy) => (isBusy ? control : busy === control ? undefined : busy)),
  }
  return control
}

/**
 * For whatever takes presses by itself: runs what one leads to, unless it was meant for another control, or the screen
 * has been covered since.
 */
export function usePresses({ isOutsideScreens = false } = {}) {
  const screen = use(NavigationContext)
  const row = use(RowContext)
  const isThere = useIsThere()
  const [busy, setBusy] = useState<Control>()
  const [own, setOwn] = useState(() => ({ row, control: controlOf(isThere, setBusy) }))
  // A list's row that has scrolled away comes back as another, which leads elsewhere and isn't busy.
  if (own.row !== row) setOwn({ row, control: controlOf(isThere, setBusy) })
  const { control } = own
  const isBusy = busy === control

  const onPress = (press: Press | undefined, action: () => void) => {
    if (press && isLeftOver(control, press)) return
    if (isBusy || (screen && !isOutsideScreens && !screen.isFocused())) return
    runPressed(control, action)
  }
  return { isBusy, onPress }
}
