import { useRef, useState } from 'react'

/** Runs one sending at a time: what comes while one is under way is left out, even before the screen shows it. */
export function useOnePerPress() {
  const isUnderWay = useRef(false)
  const [isSending, setIsSending] = useState(false)

  const mark = (isRunning: boolean) => {
    isUnderWay.current = isRunning
    setIsSending(isRunning)
  }
  const run = async (send: () => Promise<void>) => {
    if (isUnderWay.current) return
    mark(true)
    await send().finally(() => mark(false))
  }
  return { isSending, run }
}
