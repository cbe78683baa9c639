/*
 * Opens the search of one kind of serviced project, narrowed to the link's neighbourhood and with
 * the named project over it. Everything is loaded first; the function given back then sets the
 * section and filter and navigates. Each load that fails takes away only what depends on it:
 * without the project the search stays narrowed, and without the neighbourhood's reply a plain
 * search of the section remains. A provider of offices can take the place of the neighbourhood and
 * opens a page of its own instead of the search.
 */
import { cloneDeep } from 'es-toolkit'

import type { FindPage } from '../../common/opening/openPage'
import { AppConfig } from '../../core/config/AppConfig'
import { findSurroundings } from '../../core/models/findSurroundings'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import {
  ColivingSpaceModel,
  CoworkingSpaceModel,
  ServicedApartmentModel,
  ServicedOfficeModel,
} from '../../core/models/servicedProjectModels'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id, Neighbourhood, ServicedApartmentFilter, ServicedKind, ServicedProject } from '../../core/records'
import type { LinkTarget } from './LinkTarget'

interface ServicedSection {
  /**
   * Serves both as the search section and as the propertyType of the details page.
   */
  code: ServicedKind
  criteria: Partial<ServicedApartmentFilter>
  findProject: (id: string, neighbourhood: string) => Promise<ServicedProject>
}

/** These projects have names of their own only within their neighbourhood. */
const findIn =
  ({ find }: typeof ServicedApartmentModel) =>
  (id: string, neighbourhood: string) =>
    find(id.toLowerCase(), neighbourhood.toLowerCase())

/**
 * The keys are link actions and must match those that findLinkTarget sends here. Co-living sets no
 * is_rental, so the value of the pristine filter stands.
 */
const sections: Record<string, ServicedSection> = {
  coliving_spaces: { code: 'cls', criteria: { is_commercial_listing: false }, findProject: findIn(ColivingSpaceModel) },
  serviced_apartments: {
    code: 'sa',
    criteria: { is_rental: true, is_commercial_listing: false },
    findProject: findIn(ServicedApartmentModel),
  },
  coworking_spaces: {
    code: 'cws',
    criteria: { is_rental: true, is_commercial_listing: true },
    findProject: (id) => CoworkingSpaceModel.find(id.toLowerCase()),
  },
  serviced_offices: {
    code: 'so',
    criteria: { is_rental: true, is_commercial_listing: true },
    // Unlike the other three kinds, an office id keeps its capitals.
    findProject: (id) => ServicedOfficeModel.find(id),
  },
}

const { navigate } = NavigationHelpers

/** The search of serviced projects, with the project over it that the link names; without what can't be loaded. */
export async function findServicedSection(target: LinkTarget): ReturnType<FindPage> {
  const { action, neighbourhood_id } = target
  // The assertion holds because findLinkTarget maps just these four actions to this function.
  const section = sections[action]!
  // The word must stand by itself: a hyphen beside it is fine, a letter joined to it is not.
  const isOfProvider = action === 'serviced_offices' && /\bregus\b/i.test(neighbourhood_id ?? '')
  // Turns every failure into undefined, which the opener below answers with a plain search.
  const open = await (isOfProvider ? findListedProvider() : findInNeighbourhood(target, section)).catch(() => undefined)
  return () => {
    target.setCurrentSearchSection(section.code)
    if (open) open()
    else search(target, section.criteria)
  }
}

function search({ setServicedApartmentFilter }: LinkTarget, criteria: Partial<ServicedApartmentFilter>): void {
  setServicedApartmentFilter({ ...cloneDeep(AppConfig.pristineServicedApartmentFilters), ...criteria })
  navigate('Search')
}

/**
 * Without a neighbourhood the id is ignored too. A rejected request for the neighbourhood ends the
 * whole attempt, but a reply without a record still lets the project be looked up.
 */
async function findInNeighbourhood(target: LinkTarget, section: ServicedSection): ReturnType<FindPage> {
  const { id, neighbourhood_id: place } = target
  if (!place) return undefined
  const reply = await NeighbourhoodModel.fetch_one_from_server(place.toLowerCase())
  const neighbourhood = reply?.data?.neighbourhood
  // Caught apart, so that a missing project doesn't cost the narrowed search.
  const page = id && (await findProjectPage(section, id, place, neighbourhood).catch(() => undefined))
  return () => {
    // The filter needs the number from the record, as the link may give a name: "Central" becomes
    // [12].
    search(target, { ...section.criteria, ...(neighbourhood && { neighbourhood_ids: [neighbourhood.id] }) })
    if (page) navigate('ServicedApartmentDetails', page)
  }
}

async function findProjectPage(
  { code, findProject }: ServicedSection,
  id: string,
  place: string,
  known?: Neighbourhood,
) {
  const project = await findProject(id, place)
  // The neighbourhood already loaded is preferred; the one of the project's building is the
  // fallback.
  const { city } = await findSurroundings({ neighbourhood: known ?? project.building?.neighbourhood ?? undefined })
  return { project, city, propertyType: code }
}

/** An office provider with a page of its own is named in place of a neighbourhood. */
async function findListedProvider(): ReturnType<FindPage> {
  const offices = await ServicedOfficeModel.fetch_all_from_server()
  // Takes the first provider that is marked, and looks no further if that one has no id.
  const provider = offices?.find((office) => office.provider?.show_provider_link === true)?.provider
  return provider?.id ? () => openProviderPage(provider.id, provider.provider_logo_url) : undefined
}

/**
 * Loads nothing and passes the link's id on as it is, even when undefined. It sets the section
 * itself because findServicedSection isn't involved.
 */
export const officeProvider =
  ({ id, setCurrentSearchSection }: LinkTarget) =>
  () => {
    setCurrentSearchSection('so')
    openProviderPage(
      id,
      `https://${AppConfig.DOMIVERA_CONTENT_HOST}/domivera/mobile_searcher_app/images/regus_logo.png`,
    )
  }

const openProviderPage = (providerId: Id | string | undefined, providerLogoUrl: string | null | undefined) =>
  navigate('RegusServicedOfficeLandingPage', { providerId, providerLogoUrl })
