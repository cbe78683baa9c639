export const searchSectionCodes = ['rr', 'rs', 'cr', 'cs', 'sa', 'cls', 'so', 'cws', 'op', 'nd'] as const

/**
 * rr, rs residential rent and sale; cr, cs commercial rent and sale; sa serviced apartments; cls co-living spaces;
 * so serviced offices; cws co-working spaces; op overseas properties; nd new developments.
 */
export type SearchSectionCode = (typeof searchSectionCodes)[number]
