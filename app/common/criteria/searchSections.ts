/*
 * Tells what kind of section a code stands for, and so which storage, model or view suits it.
 */
import { servicedProjectModels } from '../../core/models/servicedProjectModels'
import type { SearchSectionCode, ServicedKind } from '../../core/records'

const listingSections: SearchSectionCode[] = ['rr', 'rs', 'cr', 'cs']
const sectionsWithoutMap: SearchSectionCode[] = ['cls', 'so', 'cws', 'op', 'nd']

export const isListingSection = (section: SearchSectionCode): boolean => listingSections.includes(section)
export const isServicedSection = (section: SearchSectionCode): section is ServicedKind =>
  section in servicedProjectModels
/**
 * A code that isn't in the list counts as having a map.
 */
export const hasMap = (section: SearchSectionCode): boolean => !sectionsWithoutMap.includes(section)

/**
 * A section without a model of its own, such as 'rr', gets that of 'sa'.
 */
export const servicedProjectModelOf = (section: SearchSectionCode) =>
  servicedProjectModels[isServicedSection(section) ? section : 'sa']
