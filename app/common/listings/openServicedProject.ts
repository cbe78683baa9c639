import { t } from '../../core/i18n'
import { servicedProjectModels } from '../../core/models/servicedProjectModels'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, Neighbourhood, ServicedKind, ServicedProject } from '../../core/records'
import { showToast } from '../blocks/sheets/toast'
import { openOnce } from '../loading/openOnce'

interface Options {
  project: ServicedProject
  neighbourhood?: Neighbourhood | null
  city?: City | null
  property_type: ServicedKind
  setLoading?: (isLoading: boolean) => void
}

/** Offices and co-working spaces are listed without what their page shows. */
const needsDetails = (kind: ServicedKind) => kind === 'so' || kind === 'cws'

const kindOf = ({ entry_type_identifier }: ServicedProject): ServicedKind | undefined => {
  if (entry_type_identifier === 'coworking_space') return 'cws'
  return entry_type_identifier === 'serviced_office' ? 'so' : undefined
}

/** Opens a project's page; nothing where its place isn't known. */
export const openServicedProject = ({ project, neighbourhood, city, property_type, setLoading }: Options) =>
  openOnce(async () => {
    if (!neighbourhood || !city) return undefined
    const propertyType = kindOf(project) ?? property_type
    // A provider's offices are opened from over the page of one of them.
    const show = (shown: ServicedProject) => () =>
      NavigationHelpers.push('ServicedApartmentDetails', { project: shown, neighbourhood, city, propertyType })

    if (!needsDetails(propertyType)) return show(project)
    setLoading?.(true)
    try {
      return show(await servicedProjectModels[propertyType].find(project.id))
    } catch {
      showToast(t('commons.errors.try_again'))
      return undefined
    } finally {
      setLoading?.(false)
    }
  })
