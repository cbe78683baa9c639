export type PropertyType = 'residential' | 'commercial'
