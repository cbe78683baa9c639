/*
 * Lists a building's sales arrangements under a title of their own, with the notes and the rows
 * fed from the same array. It keeps no state and leaves it to DocumentList how many rows are
 * shown.
 */
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { SectionProps } from '../developmentPage'
import { DocumentList } from './DocumentList'
import { DocumentNotes } from './DocumentNotes'
import { DownloadableItem } from './DownloadableItem'

/** When and how the developer sells which flats. */
export function SalesArrangements({ building: { sales_arrangements } }: Pick<SectionProps, 'building'>) {
  // The title comes from the same group of texts as the tab labels in OtherFiles, and is trimmed
  // as they are.
  const { t } = useLocalizationContext()
  return (
    <Section title={t('singular_detail_pages.other_files.sales_arrangements').trim()}>
      <DocumentNotes documents={sales_arrangements} />
      <DocumentList documents={sales_arrangements} step={10}>
        {(document) => <DownloadableItem item={document} type="sales_arrangements" />}
      </DocumentList>
    </Section>
  )
}
