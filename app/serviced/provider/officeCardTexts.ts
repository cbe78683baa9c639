import type { Reading } from '../../common/format/Reading'
import { type CardTexts, projectPriceText, servicedCardTexts } from '../../common/listings/card/cardTexts'
import type { City, Neighbourhood, ServicedProject } from '../../core/records'

/** A provider's offices are told apart by the buildings they are in. */
export function officeCardTexts(
  project: ServicedProject,
  neighbourhood: Neighbourhood | null | undefined,
  city: City | null | undefined,
  reading: Reading,
): CardTexts {
  const { labels, title, place } = servicedCardTexts(project, { neighbourhood, city }, 'so', reading)
  return {
    labels,
    title: project.building?.name || title,
    place,
    price: projectPriceText(project, city, reading, 'commons.up'),
    // The card has two lines, too few for paragraphs.
    description: project.general_description?.replace(/\s*(<br\s*\/?>|\n)\s*/g, ' '),
  }
}
