/*
 * Lays out the steps of two tutorials as texts with points and lines, whose places are computed
 * from the screen frame. filterTutorialItems builds its steps and keeps those whose keys
 * filterTutorialKeys names for the map or the list, while saveSearchTutorialItems has a single
 * step. Each line turns at a height that turnsAt works out.
 */
import type { ScreenFrame } from '../../common/tutorial/ScreenFrame'
import type { t as translate } from '../../core/i18n'
import type { TutorialItem } from '../../core/records'

type Translate = typeof translate

const SEARCH_FILTER = ['search_filter_1', 'search_filter_2']
const SEARCH_FILTER_WITH_SORT = [...SEARCH_FILTER, 'search_filter_3']

/** The map has no sort button to point at. */
export const filterTutorialKeys = (isMapShown: boolean): readonly string[] =>
  isMapShown ? SEARCH_FILTER : SEARCH_FILTER_WITH_SORT

/** Lines run from the text in the middle of the screen up to the toggle, the filter buttons and the sort button. */
export function filterTutorialItems(
  t: Translate,
  { width, height, top }: ScreenFrame,
  isMapShown: boolean,
  filterButtonMinWidth: number,
): TutorialItem[] {
  const middle = width / 2
  // Serves as a distance from the bottom: at height 800 it is 441, so the line ends 41 above the
  // middle of the screen.
  const textTop = height / 2 + 41
  // The last argument is how far below top the line ends. With height 800 and top 40 that is at
  // 115, so up is (359 + 115) / 2 = 237, halfway between text and target, and down is (441 + 685)
  // / 2 - 40 = 523.
  const toggle = turnsAt(height, top, 75)
  const buttons = turnsAt(height, top, 124)
  // The sort button takes its width from the row only beside the list. At width 400 and a minimum
  // of 48 this gives (400 - 48 - 32) / 2 = 160 there, and 184 on the map.
  const buttonsX = (width - (isMapShown ? 0 : filterButtonMinWidth) - 32) / 2

  const items: TutorialItem[] = [
    {
      key: 'search_filter_1',
      text: t('tutorial.listing_search_filter.map_view'),
      skip_position: { left: 0, top },
      overlay_text_width: 200,
      paths: [
        { type: 'point', left: middle - 2, bottom: textTop },
        { type: 'path', left: middle - 1, top: toggle.up, bottom: textTop },
        { type: 'path', left: middle - 1, top: toggle.up, right: 29 },
        { type: 'path', top: top + 75, right: 29, bottom: toggle.down },
        { type: 'point', top: top + 75, right: 28 },
      ],
    },
    {
      key: 'search_filter_2',
      text: t('tutorial.listing_search_filter.main_filter'),
      skip_position: { right: 0, top },
      overlay_text_width: 250,
      paths: [
        { type: 'point', left: middle - 1, bottom: textTop },
        { type: 'path', left: middle, top: buttons.up, bottom: textTop },
        { type: 'path', left: buttonsX + 16, right: middle - 1, top: buttons.up },
        { type: 'path', left: buttonsX + 16, top: top + 124, bottom: buttons.down },
        { type: 'point', left: buttonsX + 15, top: top + 124 },
      ],
    },
    {
      key: 'search_filter_3',
      text: t('tutorial.listing_search_filter.sort'),
      skip_position: { right: 0, top },
      overlay_text_width: 240,
      paths: [
        { type: 'point', left: middle - 1, bottom: textTop },
        { type: 'path', left: middle, top: buttons.up, bottom: textTop },
        { type: 'path', left: middle, top: buttons.up, right: 41 },
        { type: 'path', top: top + 124, right: 41, bottom: buttons.down },
        { type: 'point', top: top + 124, right: 40 },
      ],
    },
  ]
  // The sort step is built in either case and dropped here on the map, so filterTutorialKeys alone
  // decides what is shown.
  const keys = filterTutorialKeys(isMapShown)
  return items.filter(({ key }) => keys.includes(key))
}

/** Where a line turns on its way up, measured from the screen's top and from its bottom. */
const turnsAt = (height: number, top: number, target: number) => ({
  up: (height / 2 - 41 + (top + target)) / 2,
  down: (height / 2 + 41 + (height - (top + target))) / 2 - top,
})

/**
 * Draws one vertical line at mid-width, from 60 below the centre of the screen down to 132 above
 * the frame's bottom, with a point at each end.
 */
export function saveSearchTutorialItems(t: Translate, { width, height, top, bottom }: ScreenFrame): TutorialItem[] {
  const middle = width / 2
  return [
    {
      key: 'save_search_1',
      text: t('tutorial.save_search'),
      skip_position: { right: 0, top },
      overlay_text_width: 270,
      paths: [
        { type: 'point', left: middle - 2, top: height / 2 + 60 },
        { type: 'path', left: middle - 1, top: height / 2 + 60, bottom: bottom + 132 },
        { type: 'point', left: middle - 2, bottom: bottom + 132 },
      ],
    },
  ]
}
