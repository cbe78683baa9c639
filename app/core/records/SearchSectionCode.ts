/** Serviced apartments, co-living spaces, serviced offices and co-working spaces: sections of projects, not of listings. */
export type ServicedKind = 'sa' | 'cls' | 'so' | 'cws'

/**
 * rr, rs residential rent and sale; cr, cs commercial rent and sale; sa serviced apartments; cls co-living spaces;
 * so serviced offices; cws co-working spaces; op overseas properties; nd new developments.
 */
export type SearchSectionCode = 'rr' | 'rs' | 'cr' | 'cs' | ServicedKind | 'op' | 'nd'
