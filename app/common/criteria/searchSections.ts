import type { SearchSectionCode, ServicedKind } from '../../core/records'

const listingSections: SearchSectionCode[] = ['rr', 'rs', 'cr', 'cs']
const sectionsWithoutMap: SearchSectionCode[] = ['cls', 'so', 'cws', 'op', 'nd']

/** What the web service calls the projects of each kind, in its paths and its replies. */
const projectLists = {
  sa: 'serviced_apartments',
  cls: 'coliving_spaces',
  so: 'serviced_offices',
  cws: 'coworking_spaces',
} as const satisfies Record<ServicedKind, string>

export const isListingSection = (section: SearchSectionCode): boolean => listingSections.includes(section)
export const isServicedSection = (section: SearchSectionCode): section is ServicedKind => section in projectLists
export const hasMap = (section: SearchSectionCode): boolean => !sectionsWithoutMap.includes(section)

export const projectListOf = (section: SearchSectionCode) => projectLists[isServicedSection(section) ? section : 'sa']
