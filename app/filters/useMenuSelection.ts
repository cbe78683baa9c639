import { pick } from 'es-toolkit'

import type { FilterMenuProps } from './FilterMenuProps'
import type { FilterSetter } from './options/filterOptions'
import { usePendingSelection } from './usePendingSelection'

/** The filter's members that a menu is for. The live count follows every choice, the filter itself the confirmation. */
export function useMenuSelection<Filter extends object, Key extends keyof Filter>(
  { opened, selectedFilter, setSelectedFilter, setTempFilter, closeCallback }: FilterMenuProps<Filter>,
  keys: readonly Key[],
) {
  const [pending, setPending] = usePendingSelection<Pick<Filter, Key>>(opened, pick(selectedFilter, keys))
  const choose: FilterSetter<Pick<Filter, Key>> = (change) => {
    const next = change(pending)
    setPending(next)
    setTempFilter?.((previous) => ({ ...previous, ...next }))
  }
  const confirm = () => {
    setSelectedFilter((previous) => ({ ...previous, ...pending }))
    closeCallback()
  }
  return { pending, choose, confirm }
}
