/*
 * Puts a minus sign before and a percent sign after a rate rounded with precision 3.
 */
import { NumberFormat } from '../../common/format/NumberFormat'

export const rateText = (rate: number): string => `-${NumberFormat.number_to_rounded(rate, { precision: 3 })}%`
