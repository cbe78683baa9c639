/*
 * Translates between the three choices that the user sees and the four flags of a following, whose
 * names carry the content it is followed for. Transactions are one choice but two flags:
 * `choiceMembers` writes both alike, and `choicesIn` takes the choice as on if either is.
 */
import type { FollowedKind } from './followedKinds'

/** What the user wants to hear of a place. */
export interface FollowChoices {
  rental: boolean
  sale: boolean
  transactions: boolean
}

export const FOLLOW_CHOICES = ['rental', 'sale', 'transactions'] as const satisfies (keyof FollowChoices)[]

export const ALL_NEWS: FollowChoices = { rental: true, sale: true, transactions: true }

/** The members of a place's following that hold the choices. */
export function choiceMembers(content: FollowedKind['content'], { rental, sale, transactions }: FollowChoices) {
  const prefix = `is_following_for_${content}`
  return {
    [`${prefix}_rental_content`]: rental,
    [`${prefix}_sale_content`]: sale,
    [`${prefix}_rental_transactions_content`]: transactions,
    [`${prefix}_sale_transactions_content`]: transactions,
  }
}

export function choicesIn(content: FollowedKind['content'], following: object): FollowChoices {
  // A flag that the following lacks counts as off.
  const isOn = (news: string) =>
    Boolean((following as Record<string, unknown>)[`is_following_for_${content}_${news}_content`])
  return {
    rental: isOn('rental'),
    sale: isOn('sale'),
    transactions: isOn('rental_transactions') || isOn('sale_transactions'),
  }
}
