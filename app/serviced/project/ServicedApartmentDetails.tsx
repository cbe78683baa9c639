/*
 * Turns the route's parameters into what the shared project page draws, for four kinds of project.
 * `propertyType` picks the title, goes to the room table and the heart, and names the contact
 * event. The user's reading goes whole to the table, while the description needs its unit alone.
 */
import { TextHelpers } from '../../common/format/TextHelpers'
import { useReading } from '../../common/format/useReading'
import { contactProject } from '../../common/projects/contactProject'
import { ProjectPage } from '../../common/projects/ProjectPage'
import { ProjectHeart } from '../../common/shortlists/ShortlistHeart'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { ProviderLink } from './ProviderLink'
import { roomsForRent } from './roomsForRent'

/**
 * Keyed by the values of `propertyType`, so a new kind needs its text here as well.
 */
const kindTexts = {
  sa: 'singular_detail_pages.project_types.serviced_apartment',
  cls: 'singular_detail_pages.project_types.coliving_space',
  cws: 'singular_detail_pages.project_types.coworking_space',
  so: 'singular_detail_pages.project_types.serviced_office',
} as const

/** The page of a serviced apartment, co-living space, co-working space or serviced office. */
export function ServicedApartmentDetails({ route }: ScreenProps<'ServicedApartmentDetails'>) {
  const { project, city, propertyType, isTopLevel } = route.params
  const { t } = useLocalizationContext()
  const reading = useReading()
  // Only for `so` is a provider link passed on, and that link may still draw nothing. A press on
  // contact for kind `cls` is reported as `cls_project_contact_clicked`.
  return (
    <ProjectPage
      project={project}
      buildingId={project.building?.id ?? undefined}
      kind={t(kindTexts[propertyType])}
      provider={propertyType === 'so' ? <ProviderLink provider={project.provider} /> : null}
      priceHeader={t('singular_detail_pages.key_details.rent_header')}
      rooms={roomsForRent(project, propertyType, city, reading)}
      description={TextHelpers.text_components_for_project_desc(project, reading.unit)}
      onContact={() =>
        contactProject(project, `${propertyType}_project_contact_clicked`, false, { propertyType, city })
      }
      heart={<ProjectHeart id={project.id} kind={propertyType} />}
      isTopLevel={isTopLevel}
    />
  )
}
