import { useLoader } from '../loading/useLoader'
import { readAttachment } from './readAttachment'

/** The file of a message's `image` or `audio`, as `data`. */
export const useAttachment = (url: string) => useLoader(url, () => readAttachment(url))
