/*
 * Pins down the rules behind the texts, pictures, agents and links of a development's page. The
 * cases call the pure helpers directly and render nothing. Each starts from the same small record
 * and adds just the fields it is about.
 */
import { expect, test } from 'vitest'

import type { NewPropertyDevelopment } from '../../core/records'
import { buildingImages } from '../rules/buildingImages'
import { agentsOf, withPickedAgents } from '../rules/pickAgents'
import { developmentFacts } from './developmentFacts'
import { areaRangeText, lastUpdatedText, unitCountText } from './summaryTexts'

/**
 * Later fields win, so a case can also override the id, name or neighbourhood.
 */
const development = (more: Partial<NewPropertyDevelopment> = {}): NewPropertyDevelopment => ({
  id: 7,
  name: 'Pearl Tower',
  neighbourhood: { id: 2, name: 'Lai Chi Kok' },
  ...more,
})

test('keeps the pictures of a category together, those of unknown ones first', () => {
  // Leaving out the type gives undefined, which is the case that ends up under 'other'.
  const image = (url: string | null, banner_type?: string) => ({ url, banner_type })
  const images = [
    image('//pictures.test/1', 'clubhouse'),
    image('2'),
    image('3', 'roof'),
    image(null, 'roof'),
    image('4', 'lawn'),
    image('5', 'roof'),
    image('6', 'show_room'),
  ]
  const found = buildingImages(development({ images }))
  // The picture with a null url is gone, roof 3 and 5 stand together in their original order, and
  // the address starting with // has gained https.
  expect(found.map(({ thumb_image_url, category_key }) => `${category_key} ${thumb_image_url}`)).toEqual([
    'roof 3',
    'roof 5',
    'lawn 4',
    'show_room 6',
    'clubhouse https://pictures.test/1',
    'other 2',
  ])
})

test('shows three agents of an agency, the first ones where the agency orders them', () => {
  const agents = [1, 2, 3, 4, 5].map((id) => ({ id }))
  const picked = withPickedAgents(development({ midland_agent_users: agents, centaline_agent_users: agents }))
  // The set counts distinct objects, so an agent picked twice would give fewer than 3. Which three
  // are picked is left open for this agency, while the next line demands the first three in order.
  expect(new Set(picked.midland_agent_users).size).toBe(3)
  expect(picked.centaline_agent_users).toEqual(agents.slice(0, 3))
  expect(agentsOf(picked)).toHaveLength(6)
})

test('sums a development up', () => {
  const documents = { price_lists: [{ printed_at: '2026-03-02' }, {}], sales_brochure: [{ printed_at: '2026-05-04' }] }
  // The brochure's printing date wins although the page was created later, and the price list
  // without a date does no harm.
  expect(lastUpdatedText(development({ ...documents, created_at: '2026-06-01' }), 'en')).toContain('2026-05-04')
  expect(lastUpdatedText(development({ created_at: '2026-06-01' }), 'zh-HK')).toContain('2026年6月1日')

  const reading = { locale: 'en', currency: 'HKD', unit: 'sqft' } as const
  const area = (minimum_property_area_size: number | null, maximum_property_area_size: number) =>
    areaRangeText(development({ minimum_property_area_size, maximum_property_area_size }), reading)
  // Equal ends collapse into one number, a missing end leaves the other alone, and two zeros give
  // no text at all, not even the unit.
  expect([area(300, 1200), area(300, 300), area(null, 300), area(0, 0)]).toEqual([
    '300 - 1,200 ft²',
    '300 ft²',
    '300 ft²',
    '',
  ])

  const units = (unit_description: string) => unitCountText(development({ details: { unit_description } }))
  expect([units('1,200'), units('About 1,200 flats'), units('')]).toEqual(['1,200 Units', 'About 1,200 flats', ''])
})

test('leads only to addresses on the web', () => {
  const linkOf = (real_estate_project_website_url: string) =>
    developmentFacts(development({ details: { real_estate_project_website_url } })).find(
      ({ value }) => value === real_estate_project_website_url,
    )?.link
  expect(linkOf('//pearl.test')).toBe('https://pearl.test')
  // Expecting null rather than undefined also proves that the row is still there: had it been
  // dropped, the optional access would yield undefined.
  expect(linkOf('javascript:alert(1)')).toBeNull()
})
