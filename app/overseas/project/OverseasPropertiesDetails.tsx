/*
 * Fills the shared project page with what is particular to a project abroad: its unit table,
 * description, contact action, shortlist heart and brochure section. The project comes complete
 * with the route, so nothing is fetched here.
 */
import { TextHelpers } from '../../common/format/TextHelpers'
import { useReading } from '../../common/format/useReading'
import { contactProject } from '../../common/projects/contactProject'
import { ProjectPage } from '../../common/projects/ProjectPage'
import { ProjectHeart } from '../../common/shortlists/ShortlistHeart'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { BrochureSection } from './BrochureSection'
import { unitsOnOffer } from './unitsOnOffer'

/** The page of a development project abroad. */
export function OverseasPropertiesDetails({ route }: ScreenProps<'OverseasPropertiesDetails'>) {
  const { project, isTopLevel } = route.params
  const { t } = useLocalizationContext()
  // The unit table and the description both take their area unit from this one reading, so they
  // agree with each other.
  const reading = useReading()
  // A project without a building passes its own id as the building id.
  return (
    <ProjectPage
      project={project}
      buildingId={project.building?.id ?? project.id}
      priceHeader={t('singular_detail_pages.key_details.starting_from_header')}
      rooms={unitsOnOffer(project, reading)}
      description={TextHelpers.text_components_for_overseas_properties_desc(project, reading.unit)}
      onContact={() => contactProject(project, 'op_project_contact_clicked', true)}
      heart={<ProjectHeart id={project.id} kind="op" />}
      isTopLevel={isTopLevel}
    >
      <BrochureSection project={project} />
    </ProjectPage>
  )
}
