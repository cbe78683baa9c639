/*
 * Lists blocks as radio buttons in a full-height sheet. An estate with phases gets one folding
 * group for each; one without phases gets a single list under its own name. A tap writes the
 * choice to the caller's state and closes the sheet, while which groups are folded is kept here.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, Id } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { RadioButtonItem } from '../blocks/fields/RadioButtonItem'
import { FoldingGroup } from '../blocks/lists/FoldingGroup'
import { BottomSheet, SheetScrollView } from '../blocks/sheets/BottomSheet'

type Props = {
  showOverlay: boolean
  setShowOverlay: (isShown: boolean) => void
  building: Building
  /**
   * Compared by id below, so it may be another object than the one in the list.
   */
  selectedBlockInHistoricalTransactions?: Building
  setSelectedBlockInHistoricalTransactions: (block: Building) => void
  setSelectedPhaseInHistoricalTransactions: (phase: Building) => void
}

/** The blocks of an estate to choose from, under their phases where it has any. */
export function TransactionBlockFilter({
  showOverlay,
  setShowOverlay,
  building,
  selectedBlockInHistoricalTransactions: selected,
  setSelectedBlockInHistoricalTransactions,
  setSelectedPhaseInHistoricalTransactions,
}: Props) {
  const { t } = useLocalizationContext()
  // Holds the folded phases rather than the open ones, so that phases start open without being
  // listed first.
  const [shutPhases, setShutPhases] = useState<readonly Id[]>([])
  // Missing and null lists both become empty, so the lengths can decide the layout below.
  const phases = building.housing_estate_phase_level_children_buildings ?? []
  const blocks = building.housing_estate_block_level_children_buildings ?? []

  const listOf = (choices: Building[] | null | undefined, phase?: Building) => (
    <View role="radiogroup" style={styles.blocks}>
      {choices?.map((block) => (
        <RadioButtonItem
          key={block.id}
          left_offset={0}
          displayText={block.name}
          isSelected={block.id === selected?.id}
          onPress={() => {
            // Phase and block are set together, so that they belong to each other. Without phases
            // the phase is left as it was: `firstBlockOf` has already made it the estate itself.
            if (phase) setSelectedPhaseInHistoricalTransactions(phase)
            setSelectedBlockInHistoricalTransactions(block)
            setShowOverlay(false)
          }}
        />
      ))}
    </View>
  )
  // Builds a new array both ways, as React would skip the update for a mutated one.
  const fold = (id: Id) =>
    setShutPhases(shutPhases.includes(id) ? shutPhases.filter((shut) => shut !== id) : [...shutPhases, id])

  // Only closing is passed up from the sheet; it is opened through `showOverlay`.
  return (
    <BottomSheet
      stops={['100%']}
      title={t('commons.block')}
      isOpen={showOverlay}
      onOpenChange={(isOpen) => !isOpen && setShowOverlay(false)}
    >
      <SheetScrollView contentContainerStyle={styles.list}>
        {phases.map((phase) => (
          <FoldingGroup
            key={phase.id}
            name={phase.name}
            isExpanded={!shutPhases.includes(phase.id)}
            onToggle={() => fold(phase.id)}
          >
            {listOf(phase.block_level_children_buildings, phase)}
          </FoldingGroup>
        ))}
        {phases.length === 0 && blocks.length > 0 ? (
          <>
            <Text style={styles.name}>{building.name}</Text>
            {listOf(blocks)}
          </>
        ) : null}
      </SheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  list: { paddingBottom: Spacings.L },
  blocks: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.S },
  name: { ...TextStyles.strong, padding: Spacings.L, paddingBottom: Spacings.S },
})
