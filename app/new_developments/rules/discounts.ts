import { orderBy, sumBy } from 'es-toolkit'

import type { DevelopmentDiscount, Id } from '../../core/records'
import { percentage } from './prices'

export type Discount = Omit<DevelopmentDiscount, 'discount_rate'> & {
  discount_rate: number
}

export type PaymentScheme = Discount & {
  /** Its options, in the developer's order. */
  child_ps_ids: Id[]
}

export interface DiscountChoice {
  /** One payment scheme, then those of its options that are ticked. */
  schemeIds: readonly Id[]
  bonusIds: readonly Id[]
}

type Discounts = readonly DevelopmentDiscount[] | null | undefined

export const liveDiscounts = (discounts: Discounts, now = Date.now()): DevelopmentDiscount[] =>
  (discounts ?? []).filter(({ expired_at }) => expired_at == null || Date.parse(expired_at) > now)

const ofType = (discounts: Discounts, type: DevelopmentDiscount['discount_type'], now?: number): Discount[] =>
  liveDiscounts(discounts, now)
    .filter(({ discount_type }) => discount_type === type)
    .map((discount) => ({ ...discount, discount_rate: percentage(discount.discount_rate) }))

/** Payment schemes and their options in one list, by what each takes off with all its options, the most first. */
export function paymentSchemes(discounts: Discounts, now?: number): PaymentScheme[] {
  const all = ofType(discounts, 'payment_schemes', now)
  const schemes = all.filter(({ discount_parent_id }) => !discount_parent_id)
  const options = all.filter(({ discount_parent_id: parent }) => parent && schemes.some(({ id }) => id === parent))
  const listed = [...schemes, ...options]

  const optionsOf = ({ id }: Discount) => options.filter(({ discount_parent_id }) => discount_parent_id === id)
  const rateWithOptions = (scheme: Discount) => scheme.discount_rate + totalRate(optionsOf(scheme))
  return orderBy(listed, [rateWithOptions], ['desc']).map((scheme) => ({
    ...scheme,
    child_ps_ids: optionsOf(scheme).map(({ id }) => id),
  }))
}

/** The highest first. */
export const paymentBonuses = (discounts: Discounts, now?: number): Discount[] =>
  orderBy(ofType(discounts, 'payment_bonus', now), ['discount_rate'], ['desc'])

/** The scheme that takes off the most, with all its options, and every bonus. */
export const bestDiscounts = (schemes: readonly PaymentScheme[], bonuses: readonly Discount[]): DiscountChoice => ({
  schemeIds: schemes[0] ? [schemes[0].id, ...schemes[0].child_ps_ids] : [],
  bonusIds: bonuses.map(({ id }) => id),
})

const totalRate = (discounts: readonly Discount[]) => sumBy(discounts, ({ discount_rate }) => discount_rate)

/** In percent; an id without a discount takes nothing off. */
export const chosenRate = (discounts: readonly Discount[], ids: readonly Id[]): number =>
  totalRate(discounts.filter(({ id }) => ids.includes(id)))
