import { useEffect, useState } from 'react'

export type LatestRequest = {
  /**
   * The outcome of the newest request only. An overtaken one never settles, so what stands
   * after `await` (a busy flag taken back, say) is left to its successor.
   */
  <Result>(request: Promise<Result>): Promise<Result>
  cancel: () => void
}

export function createLatestRequest(): LatestRequest {
  let newest = 0
  const latest = <Result>(request: Promise<Result>): Promise<Result> => {
    const id = ++newest
    return new Promise((resolve, reject) => {
      request.then(
        (result) => id === newest && resolve(result),
        (error) => id === newest && reject(error),
      )
    })
  }
  const cancel = () => {
    newest++
  }
  return Object.assign(latest, { cancel })
}

/** `const reply = await latest(load())`; nothing settles any more once the screen has gone. */
export function useLatestRequest(): LatestRequest {
  const [latest] = useState(createLatestRequest)
  useEffect(() => latest.cancel, [latest])
  return latest
}
