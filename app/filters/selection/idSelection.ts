import { uniq } from 'es-toolkit'

export const areAllSelected = <Id>(selection: readonly Id[], ids: readonly Id[]): boolean =>
  ids.every((id) => selection.includes(id))

export const toggleId = <Id>(selection: readonly Id[], id: Id): Id[] =>
  selection.includes(id) ? selection.filter((selected) => selected !== id) : [...selection, id]

/**
 * Takes all of the ids out when all are selected, and adds the missing ones otherwise. `companions` go along with them
 * without being asked for.
 */
export const toggleAll = <Id>(selection: readonly Id[], ids: readonly Id[], companions: readonly Id[] = []): Id[] => {
  const group = [...ids, ...companions]
  return areAllSelected(selection, ids) ? selection.filter((id) => !group.includes(id)) : uniq([...selection, ...group])
}
