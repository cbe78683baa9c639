import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useScreenTutorial } from '../../common/tutorial/useScreenTutorial'
import { t } from '../../core/i18n'
import type { Id, ListingContactRequest, TutorialItem } from '../../core/records'
import { keyValueStore, useStored } from '../../platform/keyValueStore'

export const TUTORIAL_KEY = 'inbox_filter_2'

/** The id of the user's first enquiry, until it has been shown to him; then false. */
export const INBOX_TUTORIAL = 'inboxTutorialShown'
const DELAY_MS = 300

/** Shows the user his first enquiry, once; answers with the thread that is pointed at. */
export function useInboxTutorial(threads: ListingContactRequest[]): Id | undefined {
  const marker = useStored<number>(INBOX_TUTORIAL, 'number')
  const isFocused = useIsFocused()
  const { width, height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const [shownId, setShownId] = useState<Id>()
  const showTutorial = useScreenTutorial()
  const isDue = isFocused && Boolean(marker) && threads.some(({ id }) => id === marker)

  const show = useEffectEvent(() => {
    setShownId(marker)
    showTutorial([tutorialStep(width, height, top)])
    keyValueStore.set(INBOX_TUTORIAL, false)
  })
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => show(), DELAY_MS)
    return () => clearTimeout(timer)
  }, [isDue])
  return shownId
}

function tutorialStep(width: number, height: number, topInset: number): TutorialItem {
  // From the lower edge of the first row to the text.
  const top = topInset + 229
  const bottom = height / 2 + 30
  return {
    key: TUTORIAL_KEY,
    text: t('tutorial.inbox_filter.chat'),
    skip_position: { top: topInset, right: 0 },
    overlay_text_width: 295,
    overlay_text_offset_y: 150,
    paths: [
      { type: 'point', left: width / 2 - 1, top },
      { type: 'path', left: width / 2, top, bottom },
      { type: 'point', left: width / 2 - 1, bottom },
    ],
  }
}
