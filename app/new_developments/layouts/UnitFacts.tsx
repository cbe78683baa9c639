/*
 * Lists the facts of a flat as labelled rows, first those of the sale and then, below a thin line,
 * its areas. The texts come ready from `saleFacts` and `areaFacts`; here they are only laid out. A
 * fact may carry an explanation, which `FactRow` puts behind an information icon and shows in a
 * dark box below the row.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { LabelledValue } from '../../common/blocks/texts/LabelledValue'
import { useReading } from '../../common/format/useReading'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { TradedUnit } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { areaFacts, saleFacts, type UnitFact, type UnitSale } from './unitTexts'
import type { Notice } from './useNotice'

type Props = {
  unit: TradedUnit
  sale: UnitSale
  /**
   * Owned by the parent and shared by all rows, so one press on an icon shows or hides the
   * explanations of each row that has one.
   */
  notice: Notice
}

/** What a flat costs, and all that belongs to it. */
export function UnitFacts({ unit, sale, notice }: Props) {
  const { t } = useLocalizationContext()
  const reading = useReading()
  // Checked for length below, so that a flat without known areas gets no dividing line with
  // nothing under it.
  const areas = areaFacts(unit, reading)
  // Labels serve as keys, so no two facts in the same list may have the same label.
  return (
    <View style={styles.facts}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {t('new_development.sales_status.property_information')}
      </Text>
      {saleFacts(unit, sale, reading).map((fact) => (
        <FactRow key={fact.label} fact={fact} notice={notice} />
      ))}
      {areas.length > 0 ? (
        <View style={styles.areas}>
          {areas.map((fact) => (
            <FactRow key={fact.label} fact={fact} notice={notice} />
          ))}
        </View>
      ) : null}
    </View>
  )
}

/**
 * `notice` comes in twice: the one inside `fact` is the explanation, renamed to `text`, and the
 * other holds the shared open state. Without a text there is neither icon nor box.
 */
function FactRow({ fact: { label, value, isMain, notice: text }, notice }: { fact: UnitFact; notice: Notice }) {
  const { locale } = useLocalizationContext()
  const { width } = useWindowDimensions()
  // The box is wider for Chinese: in a window of 400 it takes 280, in other languages 216.
  return (
    <View style={[styles.row, text ? styles.above : null]}>
      <LabelledValue
        selectable
        label={label}
        value={value}
        valueStyle={isMain && styles.main}
        icon={
          text ? (
            <IconButton
              icon="information-circle-outline"
              label={text}
              size={18}
              color={AppColors.LABEL_GRAY}
              onPress={notice.toggle}
              style={styles.icon}
            />
          ) : null
        }
      />
      {text && notice.isShown ? (
        <View style={[styles.notice, { width: locale.startsWith('zh') ? width * 0.7 : width / 2 + 16 }]}>
          <Text style={styles.noticeText}>{text}</Text>
        </View>
      ) : null}
    </View>
  )
}

/**
 * The box is placed absolutely at the lower edge of its row and so covers the rows that follow;
 * `above` lifts its row, or those later rows would be painted over it. The icon is as high as the
 * minimum of a row, so rows with and without one keep the same height.
 */
const styles = StyleSheet.create({
  facts: { gap: Spacings.S },
  title: { ...TextStyles.title, marginBottom: Spacings.XS },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  above: { zIndex: 1 },
  icon: { height: 24, marginLeft: -Spacings.S },
  main: { fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
  areas: {
    gap: Spacings.S,
    marginTop: Spacings.S,
    paddingTop: Spacings.L,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  notice: {
    position: 'absolute',
    top: '100%',
    left: 0,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: '#1F2937F2',
  },
  noticeText: { ...TextStyles.caption, color: AppColors.WHITE },
})
