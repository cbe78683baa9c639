/*
 * Shows the total number of units in a full-width box, followed by a box for each layout with its
 * net area and quantity. The total is counted from the separately loaded units, while the layouts
 * and their quantities come from the building's record, so the layouts can be shown before the
 * units arrive. Areas are converted to the user's unit before they are compared or joined.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { FigureText } from '../../common/blocks/texts/FigureText'
import { AreaUnits } from '../../common/format/AreaUnits'
import { NumberFormat } from '../../common/format/NumberFormat'
import { useReading } from '../../common/format/useReading'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { t } from '../../core/i18n'
import type { AreaSizeUnit, LayoutDetail } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import type { SectionWithUnits } from '../developmentPage'

function netAreaText({ net_area_min, net_area_max }: LayoutDetail, areaUnit: AreaSizeUnit): string {
  const shown = (area: number) =>
    NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(area, areaUnit))
  const unit = t(`commons.${areaUnit}`)
  // Drops a missing or zero area, so a lone maximum moves into area1: 0 and 500 give one area of
  // 500, not a range.
  const [area1, area2] = [net_area_min, net_area_max].flatMap((area) => (area ? shown(area) : []))
  if (!area1) return '-'
  // Compares the finished texts, so two areas that look the same after conversion are shown once.
  return !area2 || area1 === area2
    ? t('commons.net_area_range', { area: area1, unit })
    : t('commons.net_area_ranges', { area1, area2, unit })
}

/** How many flats there are, and how many of each layout. */
export function LayoutSummary({ building, units }: Pick<SectionWithUnits, 'building' | 'units'>) {
  const { t } = useLocalizationContext()
  const { unit } = useReading()
  // Used to work out the room a figure has: BOX_SHARE of the window less the box's padding on both
  // sides. When stacked, no room is passed at all.
  const { width } = useWindowDimensions()
  const isStacked = useIsTextStacked()
  // While loading or after a failure the total is a dash, so an empty list is not mistaken for a
  // count of 0.
  const isKnown = !units.isLoading && !units.hasFailed
  return (
    <Section title={t('new_development.layout.building_w_layout')}>
      <View style={styles.boxes}>
        <View style={[styles.box, styles.whole]}>
          <Text style={TextStyles.secondary}>{t('new_development.layout.no_units')}</Text>
          <Text style={styles.totalCount}>{isKnown ? NumberFormat.number_to_delimited(units.list.length) : '-'}</Text>
        </View>
        {building.layout_details?.map((layout, index) => (
          <View key={index} style={[styles.box, isStacked && styles.whole]}>
            <Text style={TextStyles.strong}>{layout.layout_identifier}</Text>
            <FigureText room={isStacked ? undefined : width * BOX_SHARE - 2 * Spacings.M} style={TextStyles.caption}>
              {netAreaText(layout, unit)}
            </FigureText>
            <Text style={TextStyles.caption}>
              {t('new_development.layout.quantity')}{' '}
              <Text style={styles.count}>
                {NumberFormat.number_to_delimited(layout.real_estate_units_count) ?? '-'}
              </Text>
            </Text>
          </View>
        ))}
      </View>
    </Section>
  )
}

/** Of the window. */
const BOX_SHARE = 0.43

/**
 * A basis of 45% with growth puts two boxes in a row. The full-width style must come after the box
 * style in the array, since it overrides both its basis and its maximum width.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S },
  box: {
    flexGrow: 1,
    flexBasis: '45%',
    // A single box in the last row is no wider than the others.
    maxWidth: '48.8%',
    gap: Spacings.XS,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT,
  },
  whole: { flexBasis: '100%', maxWidth: '100%' },
  totalCount: { ...TextStyles.strong, fontSize: TextSizes.HEADING, lineHeight: 32 },
  count: { fontWeight: '700', color: AppColors.GRAY_FOR_TEXT_DEFAULT },
})
