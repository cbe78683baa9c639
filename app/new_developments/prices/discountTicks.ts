/*
 * Works out the new id lists when a discount is ticked or unticked, without changing the lists
 * passed in. Added ids go where the listing has them, not at the end, because isSameChoice
 * compares in order.
 */
import type { Id } from '../../core/records'
import type { Discount, DiscountChoice, PaymentScheme } from '../rules/discounts'

type Ids = readonly Id[]

/** With all its options, also when it was chosen already. */
export const chooseScheme = ({ id, child_ps_ids }: PaymentScheme): Ids => [id, ...child_ps_ids]

const without = (ids: Ids, id: Id) => ids.filter((other) => other !== id)

/**
 * The scheme's own id always leads when an option is added, followed by its options in listed
 * order.
 */
export const toggleOption = (scheme: PaymentScheme, option: Id, ids: Ids): Ids =>
  ids.includes(option)
    ? without(ids, option)
    : [scheme.id, ...scheme.child_ps_ids.filter((id) => id === option || ids.includes(id))]

export const toggleBonus = (bonuses: readonly Discount[], bonus: Id, ids: Ids): Ids =>
  ids.includes(bonus)
    ? without(ids, bonus)
    : bonuses.map(({ id }) => id).filter((id) => id === bonus || ids.includes(id))

const idsOf = ({ schemeIds, bonusIds }: DiscountChoice) => [...schemeIds, ...bonusIds].join()

export const isSameChoice = (a: DiscountChoice, b: DiscountChoice): boolean => idsOf(a) === idsOf(b)
