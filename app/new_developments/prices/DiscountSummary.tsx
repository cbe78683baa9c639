/*
 * Sums up the payment scheme and the bonuses currently ticked for a building, with the rate of
 * each and the total. All of it comes from useDiscounts, and nothing is added up here. The button
 * at the foot gets just the building; a changed choice reaches this section through the hook, not
 * through a callback.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { SectionProps } from '../developmentPage'
import type { Discount } from '../rules/discounts'
import { useDiscounts } from '../rules/useDiscounts'
import { DiscountButton } from './DiscountButton'
import { rateText } from './rateText'

const TEXTS = 'singular_detail_pages.new_development_discounts'

/** The discounts that are ticked, and what they take off. */
export function DiscountSummary({ building }: Pick<SectionProps, 'building'>) {
  const { t } = useLocalizationContext()
  const { schemes, bonuses, schemeIds, bonusIds, schemeRate, bonusRate, totalRate } = useDiscounts(building)
  // Depends on what is on offer, not on what is ticked: with nothing chosen the card still stands,
  // showing the total and the button but no rows.
  if (schemes.length === 0 && bonuses.length === 0) return null

  // Names the first chosen id only, and gives an empty title if that id is no longer among the
  // discounts.
  const titleOf = (discounts: readonly Discount[], ids: typeof bonusIds) =>
    discounts.find(({ id }) => id === ids[0])?.title ?? ''
  // Counts all chosen bonuses, the named one included: three ticked ones read as the first title
  // followed by (3), a single one has no number.
  const moreBonuses = bonusIds.length > 1 ? ` (${bonusIds.length})` : ''
  return (
    <Section title={t(`${TEXTS}.payment_schemes_and_bonus`)}>
      <View style={styles.card}>
        {schemeIds.length > 0 ? (
          <Row kind={t(`${TEXTS}.payment_schemes`)} title={titleOf(schemes, schemeIds)} rate={schemeRate} />
        ) : null}
        {bonusIds.length > 0 ? (
          <Row
            kind={t(`${TEXTS}.payment_bonus`)}
            title={`${titleOf(bonuses, bonusIds)}${moreBonuses}`}
            rate={bonusRate}
          />
        ) : null}
        <View style={[styles.row, styles.total]}>
          <Text style={[TextStyles.strong, styles.name]}>{t(`${TEXTS}.max_discount_rate`)}</Text>
          <Text style={styles.totalRate}>{rateText(totalRate)}</Text>
        </View>
        <View style={styles.button}>
          <DiscountButton building={building} />
        </View>
      </View>
    </Section>
  )
}

/**
 * Shared by scheme and bonus, so both line up; the name takes the free width and pushes the rate
 * to the edge.
 */
const Row = ({ kind, title, rate }: { kind: string; title: string; rate: number }) => (
  <View style={styles.row}>
    <View style={styles.name}>
      <Text style={TextStyles.caption}>{kind}</Text>
      <Text style={TextStyles.body}>{title}</Text>
    </View>
    <Text style={TextStyles.strong}>{rateText(rate)}</Text>
  </View>
)

/**
 * The total line uses row together with total, so it keeps the spacing of the lines above and
 * differs by its background.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 6px #00000026',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
  },
  name: { flex: 1 },
  total: { backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  totalRate: { ...TextStyles.title, color: AppColors.CALL_TO_ACTION },
  button: { padding: Spacings.L },
})
