/*
 * Turns a layout filter into the data of the shared radio sheet, putting an entry for all before
 * the choices. It keeps no state: the parent holds the choice and the open state.
 */
import { RadioSelectionFilter } from '../../common/blocks/sheets/RadioSelectionFilter'
import type { Id } from '../../core/records'
import type { LayoutFilter } from './layouts'

type Props = LayoutFilter & {
  isOpen: boolean
  close: () => void
  /**
   * The id of a choice, or 'all' for the entry put first; no choice may therefore use that id
   * itself.
   */
  chosen: Id | string
  choose: (id: Id | string) => void
}

/** One of the layouts or blocks, or all. */
export const LayoutFilterSheet = ({ title, all, choices, isOpen, close, chosen, choose }: Props) => (
  <RadioSelectionFilter
    showOverlay={isOpen}
    setShowOverlay={(isShown) => !isShown && close()}
    headingText={title}
    data={[{ id: 'all', displayText: all }, ...choices]}
    selectedItem={chosen}
    setSelectedItem={choose}
  />
)
