/*
 * Shows which discounts went into a flat's price: first the chosen payment scheme with its
 * options, then the chosen bonuses. The hook gives only ids, which are looked up among the
 * building's live discounts, and a group with nothing to show is left out, heading included.
 * Scheme, options and bonuses are drawn by the same small component.
 */
import { StyleSheet, Text, View } from 'react-native'

import { MarkdownText } from '../../common/facts/MarkdownText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { DevelopmentDiscount, Id, NewPropertyDevelopment } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { RateTag } from '../prices/RateTag'
import { liveDiscounts } from '../rules/discounts'
import { percentage } from '../rules/prices'
import { useDiscounts } from '../rules/useDiscounts'

/** The discounts that a flat's price was worked out with. */
export function ChosenDiscounts({ building }: { building: Pick<NewPropertyDevelopment, 'id' | 'discounts'> }) {
  const { t } = useLocalizationContext()
  const { schemeIds, bonusIds } = useDiscounts(building)
  // An id whose discount is not live finds nothing and drops out silently. The result has the
  // order of the live discounts, not that of the ids.
  const chosen = (ids: readonly Id[]) => liveDiscounts(building.discounts).filter(({ id }) => ids.includes(id))
  const schemes = chosen(schemeIds)
  // A scheme and its options come in one list and are told apart by their parent. If 3 and 7 are
  // chosen and 7 has the parent 3, then 3 heads the box and 7 stands inside it. Without an entry
  // that has no parent, the whole group is left out, options too.
  const scheme = schemes.find(({ discount_parent_id }) => !discount_parent_id)
  // Bonuses are not split by parent; each gets a box of its own.
  const bonuses = chosen(bonusIds)
  return (
    <>
      {scheme ? (
        <View style={styles.group}>
          <Text role="heading" aria-level={2} style={TextStyles.title}>
            {t('singular_detail_pages.new_development_discounts.payment_schemes')}
          </Text>
          <View style={styles.box}>
            <DiscountText discount={scheme} hidesZero />
            {schemes
              .filter(({ discount_parent_id }) => discount_parent_id)
              .map((option) => (
                <View key={option.id} style={styles.option}>
                  <DiscountText discount={option} />
                </View>
              ))}
          </View>
        </View>
      ) : null}
      {bonuses.length > 0 ? (
        <View style={styles.group}>
          <Text role="heading" aria-level={2} style={TextStyles.title}>
            {t('singular_detail_pages.new_development_discounts.payment_bonus')}
          </Text>
          {bonuses.map((bonus) => (
            <View key={bonus.id} style={styles.box}>
              <DiscountText discount={bonus} />
            </View>
          ))}
        </View>
      ) : null}
    </>
  )
}

/**
 * `hidesZero` is set for the scheme alone, which may be a way of paying without any reduction.
 * Options and bonuses show their rate even when it is 0.
 */
type DiscountTextProps = { discount: DevelopmentDiscount; hidesZero?: boolean }

function DiscountText({ discount: { title, discount_rate, description }, hidesZero }: DiscountTextProps) {
  // The check for zero uses this converted value, the same one that the tag shows.
  const rate = percentage(discount_rate)
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.name}>{title}</Text>
        {rate === 0 && hidesZero ? null : <RateTag rate={rate} />}
      </View>
      {description ? <MarkdownText text={description} /> : null}
    </>
  )
}

/**
 * `name` takes the space beside the tag, so a long title wraps instead of pushing the tag out, and
 * `flex-start` keeps the tag level with the first line.
 */
const styles = StyleSheet.create({
  group: { gap: Spacings.S },
  box: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER,
  },
  option: {
    padding: Spacings.M,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.S },
  name: { ...TextStyles.strong, flex: 1 },
})
