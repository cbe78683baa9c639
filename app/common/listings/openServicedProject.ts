import { t } from '../../core/i18n'
import { CoworkingSpaceModel, ServicedOfficeModel } from '../../core/models/servicedProjectModels'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, Neighbourhood, ServicedKind, ServicedProject } from '../../core/records'
import { showToast } from '../blocks/sheets/toast'
import { openOnce } from './openOnce'

interface Options {
  project: ServicedProject
  neighbourhood?: Neighbourhood | null
  city?: City | null
  property_type: ServicedKind
  setLoading?: (isLoading: boolean) => void
}

/** Offices and co-working spaces are listed without what their page shows. */
const detailed = {
  coworking_space: { model: CoworkingSpaceModel, propertyType: 'cws' },
  serviced_office: { model: ServicedOfficeModel, propertyType: 'so' },
} as const

/** Opens a project's page; nothing where its place isn't known. */
export const openServicedProject = ({ project, neighbourhood, city, property_type, setLoading }: Options) =>
  openOnce(async () => {
    if (!neighbourhood || !city) return undefined
    const show = (shown: ServicedProject, propertyType: ServicedKind) => () =>
      NavigationHelpers.navigate('ServicedApartmentDetails', { project: shown, neighbourhood, city, propertyType })

    const details = detailed[project.entry_type_identifier as keyof typeof detailed]
    if (!details) return show(project, property_type)
    setLoading?.(true)
    try {
      return show(await details.model.find(project.id), details.propertyType)
    } catch {
      showToast(t('commons.errors.try_again'))
      return undefined
    } finally {
      setLoading?.(false)
    }
  })
