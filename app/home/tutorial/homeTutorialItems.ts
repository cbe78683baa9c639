import type { ScreenFrame } from '../../common/tutorial/ScreenFrame'
import type { t as translate } from '../../core/i18n'
import type { TutorialItem } from '../../core/records'

type HomeFrame = Pick<ScreenFrame, 'width' | 'height' | 'top'> & {
  /** The counters end just above it. */
  coverEnd: number
  /** They push the sections down. */
  hasSavedSearches: boolean
}

type Path = NonNullable<TutorialItem['paths']>

/** What they take of the page, at the usual size of text. */
const SAVED_SEARCHES_HEIGHT = 228

const line = (x: number, top: number, bottom: number): Path => [
  { type: 'point', left: x - 1, top },
  { type: 'path', left: x, top, bottom },
  { type: 'point', left: x - 1, bottom },
]

/** A text's offset from the middle. On a short phone it stays below the way to skip. */
const belowSkip = (offset: number, { height, top }: Pick<ScreenFrame, 'height' | 'top'>) =>
  Math.max(offset, top + 86 - height / 2)

/** A line runs from each text to what it tells of. */
export function homeTutorialItems(
  t: typeof translate,
  { width, height, top, coverEnd, hasSavedSearches }: HomeFrame,
  scrollTo: (offset: number) => void,
): TutorialItem[] {
  const middle = width / 2
  const aboveText = height / 2 + 30
  const counters = coverEnd - 4
  const turn = (counters + height / 2 - 30) / 2
  // Scrolled by 100, the other sections stand where the residential ones did.
  const sectionsTop = coverEnd + (hasSavedSearches ? SAVED_SEARCHES_HEIGHT : 0)
  const textOffset = belowSkip(hasSavedSearches ? -130 : -230, { height, top })
  const sections = {
    overlay_text_offset_y: textOffset,
    paths: line(middle - 1, height / 2 + textOffset + 38, height - sectionsTop - 4),
  }

  /** From an outer counter down, across to the middle, and down to the text. */
  const around = (counter: number, across: { left: number; right: number }): Path => [
    { type: 'point', left: counter - 1, top: counters },
    { type: 'path', left: counter, top: counters, bottom: height - turn },
    { type: 'point', left: counter - 1, top: turn },
    { type: 'path', ...across, top: turn + 0.5 },
    { type: 'point', left: middle, top: turn },
    { type: 'path', left: middle + 1, top: turn, bottom: aboveText },
    { type: 'point', left: middle, bottom: aboveText },
  ]

  const step = (key: string, text: string, more: Partial<TutorialItem>): TutorialItem => ({
    key,
    text,
    skip_position: { top, right: 0 },
    overlay_text_width: 295,
    callback: () => scrollTo(0),
    ...more,
  })
  return [
    step('launchpad_1', t('tutorial.launchpad.residential_property'), { ...sections, overlay_text_width: 320 }),
    step('launchpad_2', t('tutorial.launchpad.other_property'), { ...sections, callback: () => scrollTo(100) }),
    step('launchpad_3', t('tutorial.launchpad.search'), {
      skip_position: { top: top + 80, right: 0 },
      paths: line(middle - 1, top + 100, height / 2 + 41),
    }),
    step('launchpad_4', t('tutorial.launchpad.shortlist'), {
      paths: around(middle - 106, { left: middle - 106, right: middle - 1 }),
    }),
    step('launchpad_5', t('tutorial.launchpad.follow'), { paths: line(middle - 1, counters, aboveText) }),
    step('launchpad_6', t('tutorial.launchpad.save_search'), {
      paths: around(middle + 105, { left: middle, right: middle - 106 }),
    }),
  ]
}

/** A step of its own, shown when the first search has been saved. */
export const savedSearchTutorialItems = (
  t: typeof translate,
  { width, height, top, coverEnd }: HomeFrame,
  scrollTo: (offset: number) => void,
): TutorialItem[] => {
  const textOffset = belowSkip(-250, { height, top })
  return [
    {
      key: 'launchpad_save_search_1',
      text: t('tutorial.launchpad.new_saved_search'),
      skip_position: { top, right: 0 },
      overlay_text_width: 250,
      overlay_text_offset_y: textOffset,
      // The search was perhaps begun further down.
      callback: () => scrollTo(0),
      paths: line(width / 2 - 1, height / 2 + textOffset + 38, height - coverEnd - 6),
    },
  ]
}
