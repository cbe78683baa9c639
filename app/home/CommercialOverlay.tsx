/*
 * Lists the commercial sections of the current city in a bottom sheet and reports the chosen one.
 * The parent opens and closes the sheet through the ref; a choice alone doesn't close it.
 */
import type { Ref } from 'react'

import { MenuRow } from '../common/blocks/lists/MenuRow'
import { BottomSheet, type BottomSheetHandle, SheetScrollView } from '../common/blocks/sheets/BottomSheet'
import { useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { SectionIcon } from './SectionIcon'
import { type CommercialSection, commercialSections, sectionTexts } from './sections'

type Props = { ref: Ref<BottomSheetHandle>; onChoose: (section: CommercialSection) => void }

/**
 * Outside the component, so that the sheet gets the same array at each render.
 */
const STOPS = [440]

export function CommercialOverlay({ ref, onChoose }: Props) {
  const { t } = useLocalizationContext()
  // Selected from the store, so the rows follow a change of city.
  const city = useCityContext((state) => state.currentCity)
  return (
    <BottomSheet ref={ref} stops={STOPS} title={t('launchpad.commercial')}>
      <SheetScrollView>
        {commercialSections(city).map((section) => (
          <MenuRow
            key={section}
            picture={<SectionIcon drawing={section} />}
            label={t(sectionTexts[section])}
            onPress={() => onChoose(section)}
          />
        ))}
      </SheetScrollView>
    </BottomSheet>
  )
}
