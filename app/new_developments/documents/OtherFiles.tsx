/*
 * Shows two kinds of a building's documents in one section, with a tab for each. The chosen type
 * is the only state: it marks the tab and decides which list is visible, while the other list
 * stays rendered but hidden. The notes above the tabs get the documents of both types at once, so
 * they do not change with the tab.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionProps } from '../developmentPage'
import { DocumentList } from './DocumentList'
import { DocumentNotes } from './DocumentNotes'
import { DownloadableItem } from './DownloadableItem'

/**
 * Each entry is used as a key of the building record, as the end of a translation key and as the
 * `type` of a row, so a new one has to fit all three. The first entry is the leftmost tab. `as
 * const` keeps the literal types, without which `building[type]` would not type-check.
 */
const TYPES = ['sales_brochure', 'register_of_transactions'] as const

/** The sales brochures, and the registers of what has been sold. */
export function OtherFiles({ building }: Pick<SectionProps, 'building'>) {
  const { t } = useLocalizationContext()
  const [chosen, setChosen] = useState<(typeof TYPES)[number]>('sales_brochure')
  return (
    <Section title={t('singular_detail_pages.other_files.title')}>
      <DocumentNotes documents={TYPES.flatMap((type) => building[type] ?? [])} />
      <View role="tablist" style={styles.tabs}>
        {TYPES.map((type) => (
          <Touchable
            key={type}
            role="tab"
            aria-selected={type === chosen}
            onPress={() => setChosen(type)}
            style={[styles.tab, type === chosen && styles.chosenTab]}
          >
            <Text style={[styles.label, type === chosen && styles.chosenLabel]}>
              {t(`singular_detail_pages.other_files.${type}`).trim()}
            </Text>
          </Touchable>
        ))}
      </View>
      {TYPES.map((type) => (
        // Both stay, each with as many rows as the user has asked for.
        <View key={type} style={type !== chosen && styles.hidden}>
          <DocumentList documents={building[type]} step={10}>
            {(document) => <DownloadableItem item={document} type={type} />}
          </DocumentList>
        </View>
      ))}
    </Section>
  )
}

/**
 * `hidden` takes a list out of the layout without unmounting it, so its state survives a change of
 * tab. `flex: 1` gives both tabs the same width, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: Spacings.S },
  tab: {
    flex: 1,
    minHeight: Spacings.TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacings.S,
    borderRadius: Spacings.CORNER,
  },
  chosenTab: { backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
  label: { ...TextStyles.caption, fontWeight: '600', textAlign: 'center' },
  chosenLabel: { color: AppColors.CALL_TO_ACTION },
  hidden: { display: 'none' },
})
