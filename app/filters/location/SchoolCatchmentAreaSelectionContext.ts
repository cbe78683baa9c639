import { createContext } from 'react'

import type { Setter } from '../../core/stores/createSharedState'
import type { Id } from '../../core/records'

type SchoolCatchmentAreaSelection = {
  selectedCitySchoolCatchmentAreaIds: Id[]
  setSelectedCitySchoolCatchmentAreaIds: Setter<Id[]>
}

/** What the school lists below read and change; their host provides it. */
export const SchoolCatchmentAreaSelectionContext = createContext<SchoolCatchmentAreaSelection>({
  selectedCitySchoolCatchmentAreaIds: [],
  setSelectedCitySchoolCatchmentAreaIds: () => undefined,
})
