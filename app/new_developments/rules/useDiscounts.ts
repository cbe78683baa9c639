import { create } from 'zustand'

import type { Id, NewPropertyDevelopment } from '../../core/records'
import { bestDiscounts, chosenRate, paymentBonuses, paymentSchemes, type DiscountChoice } from './discounts'

/** What is ticked, by development; the best discounts hold where nothing is. */
const useChoices = create<Partial<Record<Id, DiscountChoice>>>(() => ({}))

/** Holds at once on every screen that shows a price of the development. */
export const chooseDiscounts = (developmentId: Id, choice: DiscountChoice): void =>
  useChoices.setState({ [developmentId]: choice })

const openPages = new Map<Id, number>()

/** For a development's page, which may be open twice: the choice lasts until the last one calls the function returned. */
export function keepDiscounts(developmentId: Id): () => void {
  const add = (change: number) => {
    const count = (openPages.get(developmentId) ?? 0) + change
    openPages.set(developmentId, count)
    return count
  }
  add(1)
  return () => {
    if (add(-1) === 0) useChoices.setState({ [developmentId]: undefined })
  }
}

export function discountsOf(discounts: NewPropertyDevelopment['discounts'], choice?: DiscountChoice) {
  const schemes = paymentSchemes(discounts)
  const bonuses = paymentBonuses(discounts)
  const { schemeIds, bonusIds } = choice ?? bestDiscounts(schemes, bonuses)
  const schemeRate = chosenRate(schemes, schemeIds)
  const bonusRate = chosenRate(bonuses, bonusIds)
  const totalRate = schemeRate + bonusRate
  return {
    schemes,
    bonuses,
    schemeIds,
    bonusIds,
    /** In percent. */
    schemeRate,
    bonusRate,
    totalRate,
    /** What every list price of the development is multiplied by. */
    priceFactor: (100 - totalRate) / 100,
  }
}

/** A development's discounts with those that are ticked, and what they take off. */
export function useDiscounts({ id, discounts }: Pick<NewPropertyDevelopment, 'id' | 'discounts'>) {
  const choice = useChoices((choices) => choices[id])
  return discountsOf(discounts, choice)
}
