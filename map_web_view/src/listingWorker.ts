/*
 * Runs the finder in a worker: orders come in as messages and its news goes out the same way.
 */
import { ListingFinder, type FinderOrder } from './listingFinder'

const finder = new ListingFinder((news) => self.postMessage(news))
self.addEventListener('message', ({ data }: MessageEvent<FinderOrder>) => finder.receive(data))
// Only errors reach the page.
self.addEventListener('unhandledrejection', ({ reason }) => {
  throw reason
})
// Sent last, when the listeners are in place.
self.postMessage('ready')
