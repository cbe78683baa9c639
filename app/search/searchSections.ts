/*
 * Answers by lookup which kind a section code is and whether it has a map; op and nd count as
 * neither listing nor serviced.
 */
import type { SearchSectionCode } from '../core/records'

const listingSections: SearchSectionCode[] = ['rr', 'rs', 'cr', 'cs']
const servicedSections: SearchSectionCode[] = ['sa', 'cls', 'so', 'cws']
/**
 * A code not listed here counts as having a map.
 */
const sectionsWithoutMap: SearchSectionCode[] = ['cls', 'so', 'cws', 'op', 'nd']

export const isListingSection = (section: SearchSectionCode): boolean => listingSections.includes(section)
export const isServicedSection = (section: SearchSectionCode): boolean => servicedSections.includes(section)
export const hasMap = (section: SearchSectionCode): boolean => !sectionsWithoutMap.includes(section)
