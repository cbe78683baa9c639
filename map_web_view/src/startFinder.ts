import { reportError } from './appHost'
import { type FinderNews, type FinderOrder, ListingFinder } from './listingFinder'

/** The bundled listingWorker.ts. */
declare const WORKER_SCRIPT: string

const LONGEST_START_MS = 5000

/** Has the listings found in a worker, or by the page itself where none starts. Gives what takes the orders. */
export function startFinder(tell: (news: FinderNews) => void): (order: FinderOrder) => void {
  const waiting: FinderOrder[] = []
  let give = (order: FinderOrder): void => void waiting.push(order)
  const begin = (receive: typeof give) => {
    give = receive
    waiting.splice(0).forEach(receive)
  }
  void startWorker(tell).then((worker) => {
    if (worker) return begin((order) => worker.postMessage(order))
    const finder = new ListingFinder(tell)
    begin((order) => finder.receive(order))
  })
  return (order) => give(order)
}

function startWorker(tell: (news: FinderNews) => void): Promise<Worker | null> {
  return new Promise<Worker | null>((resolve) => {
    const worker = new Worker(URL.createObjectURL(new Blob([WORKER_SCRIPT], { type: 'text/javascript' })))
    let hasStarted = false
    const giveUp = () => {
      worker.terminate()
      resolve(null)
    }
    // Where blobs are refused, some web views tell so and some stay silent.
    const timer = setTimeout(giveUp, LONGEST_START_MS)
    worker.onerror = ({ message }) => {
      if (hasStarted) reportError(message)
      else giveUp()
    }
    worker.onmessage = ({ data }: MessageEvent<FinderNews | 'ready'>) => {
      if (data !== 'ready') return tell(data)
      clearTimeout(timer)
      hasStarted = true
      resolve(worker)
    }
  }).catch(() => null)
}
