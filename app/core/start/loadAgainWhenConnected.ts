import { delay } from 'es-toolkit'

import { network } from '../../platform/network'
import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'

const FIRST_PAUSE_MS = 2000
/** The service may be away although the phone is connected. */
const LONGEST_PAUSE_MS = 60_000

/** A refusal or a reply of the wrong form would come again. */
export const mayPass = (error: unknown) =>
  !(error instanceof CustomError) || error.message === ErrorCodes.UNKNOWN_SERVER_ERROR

const whenConnected = () =>
  new Promise<void>((resolve) => {
    const stop = network.onChange(settle)
    void network.isConnected().then(settle, () => settle(true))
    function settle(isConnected: boolean) {
      if (!isConnected) return
      resolve()
      // The listener may be called before there is anything to stop.
      setTimeout(() => stop())
    }
  })

/**
 * Makes a load that, when it got no answer, goes on by itself until it gets one. Callers hear how the first attempt
 * ended; a newer call takes the place of whatever an older one still tries.
 */
export function loadAgainWhenConnected<Arguments extends unknown[]>(
  load: (...args: Arguments) => Promise<void>,
  mayHelp: (error: unknown) => boolean = mayPass,
) {
  let latestCall = 0

  async function goOn(call: number, args: Arguments): Promise<void> {
    for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
      await delay(pause)
      await whenConnected()
      if (call !== latestCall) return
      try {
        return await load(...args)
      } catch (error) {
        if (!mayHelp(error)) return
      }
    }
  }

  const start = async (...args: Arguments): Promise<void> => {
    latestCall += 1
    const call = latestCall
    try {
      await load(...args)
    } catch (error) {
      if (mayHelp(error)) void goOn(call, args)
      throw error
    }
  }
  /** Makes no further attempt; one under way still ends. */
  const stop = () => {
    latestCall += 1
  }
  return Object.assign(start, { stop })
}
