// @vitest-environment happy-dom
import { act, createElement, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test, vi } from 'vitest'

import { CityContext } from '../../core/stores/CityContext'
import type { City } from '../../core/records'
import { AppInitializers } from '../../core/start/AppInitializers'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import { useFetchNewDevelopmentProperties } from './useFetchNewDevelopmentProperties'

// React's act expects this global to be true; without it React warns that the environment isn't
// set up for act.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
// The loader awaits this promise before a request, so it resolves at once here and the app's real
// start is left out.
vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue(undefined)
const service = fakeService()

type Options = Parameters<typeof useFetchNewDevelopmentProperties>[0]
let list: ReturnType<typeof useFetchNewDevelopmentProperties>

function List(options: Options) {
  const result = useFetchNewDevelopmentProperties(options)
  // Without a dependency list the effect runs after every render of List, so `list` holds the
  // newest result and its fetchMore belongs to the newest options.
  useEffect(() => {
    list = result
  })
  return null
}

test('waits for a city, goes page by page, and offers the first years it sees', async () => {
  // Runs a change and then waits for settle inside act, so that the state updates which follow
  // from an answer are applied before the next expectation.
  const after = (change: () => void) =>
    act(async () => {
      change()
      await settle()
    })
  // Ids are the positions of the dates, so each answer counts from 0 again and two pages overlap
  // on purpose. The last page is 2 in each of them.
  const answer = (...dates: (string | null)[]) =>
    service.answer('/new_property_developments', {
      data: {
        new_property_developments: dates.map((date, id) => ({ id, sales_state: { estimated_material_date: date } })),
      },
      pagination: { last_page_number: 2 },
    })
  const root = createRoot(document.createElement('div'))
  const show = (options: Options) => after(() => root.render(createElement(List, options)))

  CityContext.setState({ currentCity: { id: 3 } as City })
  // Without a city the list counts as loading but sends nothing: the paths checked below hold no
  // request for this render.
  await show({ city_id: undefined })
  expect(list).toMatchObject({ shouldFetch: true, projects: [] })
  // Of these five dates null is dropped, "soon" gives NaN as its year and is dropped too, and 2028
  // occurs twice, which leaves 2027 and 2028.
  answer('2028-05-01', null, 'soon', '2027-05-01', '2028-01-15')
  const options = { city_id: 3, search_query: '', search_criteria_set: { price_min: null, neighbourhood_ids: [3, 8] } }
  await show(options)
  // Page 2 brings the ids 0 to 5, of which 0 to 4 are already listed, so just 5 is added. Its year
  // 2031 must not join those the first page has set.
  answer('2031-05-01', null, null, null, null, null)
  await after(() => list.fetchMore())
  // Page 2 was the last one, so this second call must not lead to a third request.
  await after(() => list.fetchMore())

  expect(list.projects.map(({ id }) => id)).toEqual([0, 1, 2, 3, 4, 5])
  expect(CityContext.getState().newDevelopmentMaterialYears).toEqual([2027, 2028])
  const rest = 'page_size=20&city_id=3&query=&price_min=&neighbourhood_ids[]=3&neighbourhood_ids[]=8'
  expect(service.paths()).toEqual([1, 2].map((page) => `/new_property_developments?page=${page}&${rest}`))

  await after(() => CityContext.setState({ currentCity: { id: 4 } as City }))
  expect(CityContext.getState().newDevelopmentMaterialYears).toEqual([])
  // A page of the city that was left has nothing to say about the next one's years.
  answer('2033-05-01')
  // The options still name city 3 while the current city is 4, so 2033 must not reach the years.
  await show({ ...options, search_query: 'a' })
  expect(CityContext.getState().newDevelopmentMaterialYears).toEqual([])
  await act(async () => root.unmount())
})
