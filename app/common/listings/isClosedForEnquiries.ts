/*
 * Either flag alone closes a listing; missing flags leave it open.
 */
import type { Listing } from '../../core/records'

export const isClosedForEnquiries = ({ is_expired, is_paused }: Pick<Listing, 'is_expired' | 'is_paused'>): boolean =>
  Boolean(is_expired || is_paused)
