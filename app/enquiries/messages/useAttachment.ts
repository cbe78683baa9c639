import { useEffect, useState } from 'react'

import { readAttachment } from './readAttachment'

/** The file of a message's `image` or `audio`: null while it loads, undefined when it can't be had. */
export function useAttachment(url: string | undefined): string | null | undefined {
  const [file, setFile] = useState<{ url: string; address?: string }>()
  useEffect(() => {
    if (!url) return undefined
    let isWanted = true
    readAttachment(url).then(
      (address) => isWanted && setFile({ url, address }),
      () => isWanted && setFile({ url }),
    )
    return () => {
      isWanted = false
    }
  }, [url])
  if (!url) return undefined
  return file?.url === url ? file.address : null
}
