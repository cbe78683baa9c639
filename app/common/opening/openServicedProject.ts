import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import { CoworkingSpaceModel, ServicedOfficeModel } from '../../core/models/servicedProjectModels'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, Neighbourhood, ServicedKind, ServicedProject } from '../../core/records'
import { openPage } from './openPage'

interface Options {
  project: ServicedProject
  neighbourhood?: Neighbourhood | null
  city?: City | null
  property_type: ServicedKind
}

/** Offices and co-working spaces are listed without what their page shows. */
const projectForPage = (kind: ServicedKind, project: ServicedProject) =>
  kind === 'so' ? ServicedOfficeModel.find(project.id) : kind === 'cws' ? CoworkingSpaceModel.find(project.id) : project

const kindOf = ({ entry_type_identifier }: ServicedProject): ServicedKind | undefined => {
  if (entry_type_identifier === 'coworking_space') return 'cws'
  return entry_type_identifier === 'serviced_office' ? 'so' : undefined
}

/** Of a listed project. */
export async function findServicedPage({ project, neighbourhood, city, property_type: propertyType }: Options) {
  const shown = await projectForPage(propertyType, project)
  return () => NavigationHelpers.push('ServicedApartmentDetails', { project: shown, neighbourhood, city, propertyType })
}

/** Opens a project's page; nothing where its place isn't known. A list may lack the neighbourhood that the project names. */
export const openServicedProject = ({ project, neighbourhood, city, property_type }: Options): void =>
  void openPage(async () => {
    const placeId = project.building?.neighbourhood?.id
    const place = neighbourhood ?? (placeId && (await NeighbourhoodModel.find(placeId)))
    if (!place || !city) return undefined
    return findServicedPage({ project, neighbourhood: place, city, property_type: kindOf(project) ?? property_type })
  })
