import type { UnitSaleStatus } from '../../core/records'

/** In the order of a legend. */
export const SALE_STATUS_COLORS: Record<UnitSaleStatus, string> = {
  for_sale: '#FFE6AA',
  not_for_sale_yet: '#EBF2FC',
  sold: '#FBFBFB',
}

/** A flat's status with its colour and the key of its name; an unknown one isn't for sale yet. */
export function unitStatus(status: string | null | undefined) {
  const known = Object.keys(SALE_STATUS_COLORS).includes(status ?? '') ? (status as UnitSaleStatus) : 'not_for_sale_yet'
  return {
    status: known,
    color: SALE_STATUS_COLORS[known],
    nameKey: `new_development.layout.status.${known}.zero`,
  } as const
}
