/*
 * Turns school areas into named items for a CheckList and ties it to the shared school selection.
 * One flag switches both the wording and the "all" row, so districts and nets can use the same
 * component.
 */
import { use } from 'react'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { SchoolCatchmentArea } from '../../core/records'
import { CheckList } from '../selection/CheckList'
import { SchoolCatchmentAreaSelectionContext } from './SchoolCatchmentAreaSelectionContext'

type Props = {
  applicableCitySchoolCatchmentAreas?: readonly SchoolCatchmentArea[]
  allLabel?: string
  renderAsSecondaryList?: boolean
  /** Names districts, and has no row that selects all. */
  hideRegionDropdown?: boolean
}

export function SchoolCatchmentAreasList({
  applicableCitySchoolCatchmentAreas = [],
  allLabel = 'all',
  renderAsSecondaryList,
  hideRegionDropdown = false,
}: Props) {
  const { t } = useLocalizationContext()
  const { selectedCitySchoolCatchmentAreaIds, setSelectedCitySchoolCatchmentAreaIds } = use(
    SchoolCatchmentAreaSelectionContext,
  )
  // The label is built from a different field per level: the district name for districts, the net
  // identifier for nets. The flag must therefore match the areas passed in.
  const nameOf = ({ district_name, school_net_identifier }: SchoolCatchmentArea) =>
    hideRegionDropdown
      ? t('commons.secondary_school_district', { district_name })
      : t('commons.school_net', { school_net_number: school_net_identifier })
  // Only id and name are handed on, and the ids are unchanged, so what is ticked here can be
  // compared directly with the areas elsewhere.
  return (
    <CheckList
      items={applicableCitySchoolCatchmentAreas.map((area) => ({ id: area.id, name: nameOf(area) }))}
      selectedIds={selectedCitySchoolCatchmentAreaIds}
      setSelectedIds={setSelectedCitySchoolCatchmentAreaIds}
      allLabel={hideRegionDropdown ? undefined : allLabel}
      isSecondary={renderAsSecondaryList}
    />
  )
}
