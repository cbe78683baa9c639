/*
 * Opens the search of a serviced section and, where the link names a project, that project's page
 * after it. The action picks an entry of the sections table, which supplies the section code, the
 * criteria and the way to find a project. Each later step depends on a request, so the section is
 * set first and the search opens before the project is looked up. A provider page can take the
 * place of the search.
 */
import { cloneDeep } from 'es-toolkit'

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
import type { Id, ServicedApartmentFilter, ServicedKind, ServicedProject } from '../../core/records'
import type { LinkTarget } from './LinkTarget'

/**
 * What differs between the sections. The criteria are laid over the pristine filter, and the code
 * serves both as search section and as the propertyType of the details page.
 */
interface ServicedSection {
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
 * Keyed by action, so the keys must equal those that openLinkTarget maps to openServicedSection.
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
    // Found by id alone; the neighbourhood that the caller passes is ignored.
    findProject: (id) => CoworkingSpaceModel.find(id.toLowerCase()),
  },
  serviced_offices: {
    code: 'so',
    criteria: { is_rental: true, is_commercial_listing: true },
    findProject: (id) => ServicedOfficeModel.find(id),
  },
}

const { navigate } = NavigationHelpers

/** The search of serviced projects, then the project that the link names; stays where it got to when a request fails. */
export async function openServicedSection(target: LinkTarget): Promise<void> {
  const { action, neighbourhood_id } = target
  // Holds while each action sent here has an entry above. One without it would throw on the next
  // line, outside the try.
  const section = sections[action]!
  target.setCurrentSearchSection(section.code)
  // The calls inside must be awaited: a promise left alone would reject past this catch.
  try {
    // Matches a whole word in either case, so "regus-central" counts and "regusa" doesn't.
    if (action === 'serviced_offices' && /\bregus\b/i.test(neighbourhood_id ?? ''))
      await openListedProvider(target, section)
    else if (neighbourhood_id) await openInNeighbourhood(target, section, neighbourhood_id)
    else openSearch(target, section)
  } catch {}
}

function openSearch(target: LinkTarget, { criteria }: ServicedSection): void {
  setFilter(target, criteria)
  navigate('Search')
}

const setFilter = ({ setServicedApartmentFilter }: LinkTarget, criteria: Partial<ServicedApartmentFilter>) =>
  setServicedApartmentFilter({ ...cloneDeep(AppConfig.pristineServicedApartmentFilters), ...criteria })

async function openInNeighbourhood(target: LinkTarget, section: ServicedSection, place: string): Promise<void> {
  const reply = await NeighbourhoodModel.fetch_one_from_server(place.toLowerCase())
  const neighbourhood = reply?.data?.neighbourhood
  if (neighbourhood) setFilter(target, { ...section.criteria, neighbourhood_ids: [neighbourhood.id] })
  navigate('Search')
  // Looked up after the search has opened, so a failed request leaves the user on the results. The
  // place goes along as the link spelled it, because findProject does any lower-casing itself.
  const project = target.id && (await section.findProject(target.id, place))
  if (!project) return
  // The neighbourhood just loaded is preferred; the one of the project's building stands in where
  // there is none.
  const { city } = await findSurroundings({
    neighbourhood: neighbourhood ?? project.building?.neighbourhood ?? undefined,
  })
  navigate('ServicedApartmentDetails', { project, city, propertyType: section.code })
}

/** An office provider with a page of its own is named in place of a neighbourhood. */
async function openListedProvider(target: LinkTarget, section: ServicedSection): Promise<void> {
  const offices = await ServicedOfficeModel.fetch_all_from_server()
  // The first office whose provider has the flag set to exactly true decides; a missing flag
  // doesn't count.
  const provider = offices?.find((office) => office.provider?.show_provider_link === true)?.provider
  if (provider?.id) openProviderPage(provider.id, provider.provider_logo_url)
  else openSearch(target, section)
}

/**
 * Needs no request: the provider's id comes straight from the link, and the logo from a fixed path
 * on the content host.
 */
export function openOfficeProvider({ id, setCurrentSearchSection }: LinkTarget): void {
  setCurrentSearchSection('so')
  openProviderPage(id, `https://${AppConfig.DOMIVERA_CONTENT_HOST}/domivera/mobile_searcher_app/images/regus_logo.png`)
}

const openProviderPage = (providerId: Id | string | undefined, providerLogoUrl: string | null | undefined) =>
  navigate('RegusServicedOfficeLandingPage', { providerId, providerLogoUrl })
