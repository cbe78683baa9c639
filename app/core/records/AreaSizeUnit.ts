/**
 * Limits an area's unit to these three strings, checked at compile time.
 */
export type AreaSizeUnit = 'sqft' | 'sqm' | 'ping'
