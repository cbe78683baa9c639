import type { Reading } from '../../common/format/Reading'
import { t, type TranslationKey } from '../../core/i18n'
import type { ConciergeRegion } from '../../core/navigation/RouteParams'
import type { City } from '../../core/records'
import { budgetChoices } from './budgetChoices'

/** What the concierge looks for: a serviced apartment or a co-living space. */
export type ConciergeKind = 'sa' | 'cls'

/** One answer to a question, and what it adds to the request. */
export interface Choice {
  /** Means the same whatever else is offered, now or when an unsent form is found again. */
  id: string
  text: string
  sent: object
}

export type Question = 'stay_range' | 'budget_range' | 'bedroom_count_range' | 'region'

const STAYS = [
  { text: 'month', value: '1', sa: 'one_month', cls: '1,1' },
  { text: 'months', value: '2-3', sa: 'two_three_months', cls: '2,3' },
  { text: 'months', value: '3-6', sa: 'three_six_months', cls: '3,6' },
  { text: 'months', value: '6-12', sa: 'six_twelve_months', cls: '6,12' },
  { text: 'one_plus_year', value: '', sa: 'one_year', cls: '12,' },
] as const

const BEDROOMS = [
  ['any_beds', 'any'],
  ['studio', 'zero'],
  ['one', 'one'],
  ['one_plus', 'one_plus'],
  ['two', 'two'],
  ['two_plus', 'two_plus'],
  ['three', 'three'],
  ['three_plus', 'three_plus'],
  ['four', 'four'],
  ['four_plus', 'four_plus'],
] as const

interface Asked {
  city: City | null | undefined
  regions: readonly ConciergeRegion[] | undefined
  reading: Reading
}

/** The questions of a form, in their order, each with its answers; the first one holds until another is picked. */
export function conciergeChoices(kind: ConciergeKind, { city, regions = [], reading }: Asked) {
  const options = 'concierge.form.options'
  const choices: { [Name in Question]?: Choice[] } = {
    stay_range: STAYS.map((stay) => ({
      id: stay[kind],
      text: t(`${options}.stay_range.${stay.text}` satisfies TranslationKey, { value: stay.value }),
      sent: { stay_duration_range: stay[kind] },
    })),
    budget_range: budgetChoices(city, reading),
  }
  if (kind === 'sa')
    choices.bedroom_count_range = BEDROOMS.map(([name, bedroom_count_range]) => ({
      id: bedroom_count_range,
      text: t(`${options}.bedroom_count_range.${name}`),
      sent: { bedroom_count_range },
    }))
  choices.region = [
    { id: 'any', text: t(`${options}.region.any`), sent: {} },
    ...regions.map((region) => ({
      id: `${region.region_type} ${region.id}`,
      text: region.name,
      sent: regionToSend(kind, region),
    })),
  ]
  return choices
}

function regionToSend(kind: ConciergeKind, { id, region_type }: ConciergeRegion) {
  if (kind === 'cls') return { region_name_en: id }
  return region_type === 'neighbourhoods' ? { neighbourhood_id: id } : { city_region_id: id }
}
