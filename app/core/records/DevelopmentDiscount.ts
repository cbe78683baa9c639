import type { Id } from './Id'

/** What the developer takes off the price. */
export interface DevelopmentDiscount {
  id: Id
  title?: string | null
  /** A buyer picks one payment scheme, with any of its options, and as many bonuses as there are. */
  discount_type: 'payment_schemes' | 'payment_bonus'
  /** In percent. */
  discount_rate?: number | string | null
  /** On an option: the payment scheme that it belongs to. */
  discount_parent_id?: Id | null
  expired_at?: string | null
  /** Markdown. */
  description?: string | null
  remarks?: string | null
}
