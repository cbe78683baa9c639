import type { CityRegion, Neighbourhood } from '../../../core/records'

const plain = (text: string) => text.replaceAll(' ', '').toLowerCase()

/** What of a city a typed text may mean, by its name in any language; spaces and capitals don't count. */
export function matchingAreas(
  text: string,
  neighbourhoods: readonly Neighbourhood[],
  regions: readonly CityRegion[],
): { neighbourhoods: Neighbourhood[]; districts: CityRegion[] } {
  if (!text) return { neighbourhoods: [], districts: [] }
  const wanted = plain(text)
  return {
    neighbourhoods: neighbourhoods.filter(({ name, name_en, name_zh_tw, name_zh_cn }) =>
      plain([name, name_en, name_zh_tw, name_zh_cn].join('')).includes(wanted),
    ),
    districts: regions.filter(({ name }) => plain(name).includes(wanted)),
  }
}
