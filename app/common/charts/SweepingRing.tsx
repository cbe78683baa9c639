/*
 * Draws a ring whose parts grow from nothing and later slide from one division to another. The
 * amounts become shares of their total, a hook moves the displayed shares towards them frame by
 * frame, and what is not yet reached is drawn as a grey last part. So the displayed shares and the
 * grey rest together make one whole throughout a glide.
 */
import { type ComponentProps, useEffect, useRef, useState } from 'react'

import { AppColors } from '../../core/style/AppColors'
import { RingChart } from './RingChart'

type Props = Omit<ComponentProps<typeof RingChart>, 'parts'> & {
  parts: readonly { amount: number; color: string }[]
  duration?: number
}

const DELAY = 100
/**
 * Slow at first and fast at the end: half the time gives 2 ** -5, about 0.03 of the way. From time
 * 1 on the result is exactly 1, which makes the glide land on its target and stop.
 */
const easeIn = (time: number) => (time >= 1 ? 1 : 2 ** (10 * (time - 1)))

/** A ring that is drawn once around, and later moves from one division to the next. */
export function SweepingRing({ parts, duration = 500, ...ring }: Props) {
  const total = parts.reduce((sum, { amount }) => sum + amount, 0)
  const shares = useGlidingNumbers(
    parts.map(({ amount }) => (total ? amount / total : 0)),
    duration,
  )
  // Without this rest the pie would stretch the first small shares to a full circle. Shares of 0.1
  // and 0.3 leave 0.6 grey; a rest below 1e-6 is only rounding and is dropped.
  const undrawn = 1 - shares.reduce((sum, share) => sum + share, 0)
  return (
    <RingChart
      {...ring}
      parts={[
        ...parts.map(({ color }, index) => ({ color, value: shares[index]! })),
        { color: AppColors.LIGHT_GRAY_SEPARATOR, value: undrawn < 1e-6 ? 0 : undrawn },
      ]}
    />
  )
}

/** Starts at zeros, and from then on glides to the wanted numbers from wherever it is. */
function useGlidingNumbers(wanted: readonly number[], duration: number): readonly number[] {
  const [numbers, setNumbers] = useState<readonly number[]>(() => wanted.map(() => 0))
  // Holds the numbers last drawn, so that a new glide can read them without the effect depending
  // on the state it sets.
  const latest = useRef(numbers)
  // The wanted array is new on each render, and each frame renders. As text it is compared by
  // content, so a glide is not restarted by its own frames.
  const target = JSON.stringify(wanted)
  useEffect(() => {
    const to: number[] = JSON.parse(target)
    const from = latest.current
    let frame = 0
    const draw = (start: number) => {
      const progress = easeIn((performance.now() - start) / duration)
      latest.current = to.map((number, index) => from[index]! + (number - from[index]!) * progress)
      setNumbers(latest.current)
      if (progress < 1) frame = requestAnimationFrame(() => draw(start))
    }
    const timer = setTimeout(() => draw(performance.now()), DELAY)
    // A changed target or an unmount stops both the waiting timer and the running frame; otherwise
    // two glides would write to the same numbers.
    return () => {
      clearTimeout(timer)
      cancelAnimationFrame(frame)
    }
  }, [target, duration])
  return numbers
}
