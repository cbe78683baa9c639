/*
 * Puts the strip of floor plans into a section that runs from edge to edge, with a line of small
 * print below.
 */
import { StyleSheet, Text } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { FloorPlan } from './FloorPlan'
import { Section } from './Section'

/**
 * The strip draws ten cards at most, whereas the section's link hands over the whole list from the
 * first picture. With an empty list the title and the note still appear, so whether to show the
 * section is up to the caller.
 */
export function FloorPlanSection({ pictures }: { pictures: string[] }) {
  const { t } = useLocalizationContext()
  return (
    <Section
      title={t('singular_detail_pages.floor_plan.floor_plan')}
      onSeeMore={() => NavigationHelpers.push('Photos', { index: 0, images: pictures })}
      hasMargins={false}
    >
      <FloorPlan image_urls={pictures} />
      <Text style={styles.note}>{t('singular_detail_pages.floor_plan.for_reference_only')}</Text>
    </Section>
  )
}

const styles = StyleSheet.create({
  note: {
    ...TextStyles.caption,
    marginTop: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
})
