/*
 * Lists new developments with filters and pages, gives the details and units of one, and makes
 * small PDF documents on request. `matcher` turns the query into a test that the list route runs
 * over all developments, while the routes for one development go through `developmentWith`.
 * Records are built by the helpers from `developmentRecords` after the selection, so a request for
 * the count alone builds none.
 */
import type { Development } from '../data/developments'
import { inLocale } from '../data/names'
import type { World } from '../data/world'
import { agentsOf, developmentDetails, developmentUnit, listedDevelopment } from '../developmentRecords'
import type { Records } from '../records'
import { amount, Document, idList, paged, Refusal, Reply, type Json, type Router } from '../router'

export function addDevelopmentEndpoints(router: Router, world: World, records: Records): void {
  const developmentWith = (id: unknown) => {
    // The id is compared as text, so it has to be written exactly as the number prints.
    const development = world.developments.find(({ building }) => String(building.id) === id)
    if (!development) throw new Refusal(404)
    return development
  }

  router.on('GET /api/new_property_developments', ({ query, locale }) => {
    const found = world.developments.filter(matcher(query))
    if (query.request_type === 'building_count_only') return { building_count: found.length }
    const { page, pagination } = paged(found, query.page, query.page_size)
    return new Reply({
      data: {
        new_property_developments: page.map((development) => ({
          ...listedDevelopment(development, locale),
          all_agent_contact_users: Object.values(agentsOf(development.seed, locale)).flat(),
        })),
      },
      pagination,
    })
  })

  router.on('GET /api/new_property_developments/*/details', ({ params: [id], locale }) => ({
    new_property_development: developmentDetails(developmentWith(id), records, locale),
  }))

  router.on('GET /api/new_property_developments/*/units', ({ params: [id], locale }) => ({
    units: developmentWith(id).units.map((unit) => developmentUnit(unit, locale)),
  }))

  router.on('POST /api/new_property_developments/tracking/building_relationship_event', () => ({}))

  router.on('GET /web/documents/*', ({ params: [file = ''] }) => {
    // Each run of characters other than ASCII letters, digits and underscores becomes one space:
    // `price-list.pdf` gives `price list`. This also keeps out brackets and backslashes, which
    // have a meaning inside a PDF text.
    const title = file.replace(/\.pdf$/, '').replace(/[^\w]+/g, ' ')
    return new Document('application/pdf', onePagePdf(title))
  })
}

function matcher(query: Record<string, Json>): (development: Development) => boolean {
  const places = idList(query.neighbourhood_ids)
  const text = String(query.query ?? '')
    .trim()
    .toLowerCase()
  // A missing bound is open, and both bounds are included.
  const within = (value: number, name: string) =>
    value >= (amount(query[`${name}_min`]) ?? -Infinity) && value <= (amount(query[`${name}_max`]) ?? Infinity)
  // Asked separately because a development without listed prices would fail the price test even
  // with both bounds open.
  const asksForPrice = amount(query.price_min) !== null || amount(query.price_max) !== null
  // Bedrooms and size must fit the same layout, but the price may come from any unit. The area is
  // divided by 0.78 before it is compared as gross, so 390 counts as 500. The name is searched in
  // all three locales, whatever the reader's own.
  return ({ building, units, layouts, ready }) =>
    building.cityId === Number(query.city_id) &&
    (places.length === 0 || places.includes(building.neighbourhood.id)) &&
    (['en', 'zh-TW', 'zh-CN'] as const).some((locale) =>
      inLocale(building.name, locale).toLowerCase().includes(text),
    ) &&
    layouts.some(
      ({ bedrooms, area }) => within(bedrooms, 'bedrooms_count') && within(Math.round(area / 0.78), 'gross'),
    ) &&
    (!asksForPrice || units.some(({ listedPrice }) => listedPrice !== null && within(listedPrice, 'price'))) &&
    (!amount(query.material_year) || ready.startsWith(String(query.material_year)))
}

/**
 * A PDF finds its objects by byte offset, so each offset is noted just before its object is
 * appended. String length serves as byte count because everything written is ASCII; a title with
 * other characters would shift the table.
 */
function onePagePdf(title: string): string {
  const content = `BT /F1 24 Tf 60 740 Td (${title}) Tj ET`
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${content.length}>>stream\n${content}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ]
  let pdf = '%PDF-1.4\n'
  const places = objects.map((object, index) => {
    const place = pdf.length
    pdf += `${index + 1} 0 obj${object}endobj\n`
    // A table entry must be exactly 20 bytes, hence the padding to ten digits and the space before
    // the line break. The first object follows the nine bytes of the header and gets 0000000009.
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  // The length of `pdf` is now where the table starts. The 6 is the five objects plus the free
  // entry at the head, and must change with their number.
  return `${pdf}xref\n0 6\n0000000000 65535 f \n${places.join('')}trailer<</Size 6/Root 1 0 R>>\nstartxref\n${pdf.length}\n%%EOF`
}
