/*
 * Offers an estate's phases as a sheet of radio buttons and gives the caller the whole chosen
 * phase, though the sheet itself deals in ids only. Whether it is open is the caller's state,
 * passed straight through.
 */
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building } from '../../core/records'
import { RadioSelectionFilter } from '../blocks/sheets/RadioSelectionFilter'

type Phase = Pick<Building, 'id' | 'name'>

type Props = {
  showOverlay: boolean
  setShowOverlay: (isShown: boolean) => void
  phaseLevelBuildingData: readonly (Phase | null | undefined)[]
  selectedPhaseLevelBuilding?: Phase
  setSelectedPhaseLevelBuilding: (phase: Phase) => void
}

/** The phases of an estate to choose from. Stands last at the screen's root. */
export function PhaseBuildingMenu({
  phaseLevelBuildingData,
  selectedPhaseLevelBuilding,
  setSelectedPhaseLevelBuilding,
  ...sheet
}: Props) {
  const { t } = useLocalizationContext()
  // Gaps in the data are dropped first. The rows and the lookup of the chosen id both use this
  // list, so an id picked from a row is found again.
  const phases = phaseLevelBuildingData.filter((phase) => phase != null)
  return (
    <RadioSelectionFilter
      {...sheet}
      headingText={t('commons.phase')}
      customHeight="100%"
      data={phases.map(({ id, name }) => ({ id, displayText: name }))}
      selectedItem={selectedPhaseLevelBuilding?.id}
      setSelectedItem={(id) => setSelectedPhaseLevelBuilding(phases.find((phase) => phase.id === id)!)}
    />
  )
}
