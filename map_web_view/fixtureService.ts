/*
 * Serves an invented town over HTTP on the local machine. Its places, buildings and listings are
 * computed from their ids by fixed formulas, so tests can rely on exact numbers. A request first
 * passes the CORS and tile steps, is then recorded, may be failed or delayed by interfere, and at
 * last gets its JSON from answer. Tests steer the service by replacing countFor and interfere on
 * the returned object, since both are looked up anew for each call.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'

const PER_BUILDING = 10
const TILE =
  '<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><path fill="#e9ece6" stroke="#fff" stroke-width="6" d="M0 0h256v256H0z"/></svg>'

export const city = { id: 1, latitude: 22.32, longitude: 114.17, currency_code: 'HKD' }

/** A town of 8 by 8 square neighbourhoods, two rows to a region. */
export const neighbourhoods = Array.from({ length: 64 }, (_, i) => {
  // Centres lie 0.02 degrees apart and rings reach 0.01 to each side, so neighbours share an edge.
  // Index 0 is centred on 22.25, 114.10 and index 63 on 22.39, 114.24.
  const latitude = city.latitude + (Math.floor(i / 8) - 3.5) * 0.02
  const longitude = city.longitude + ((i % 8) - 3.5) * 0.02
  const ring = [
    [-1, -1],
    [-1, 1],
    [1, 1],
    [1, -1],
  ].map(([y = 0, x = 0]) => [latitude + y * 0.01, longitude + x * 0.01])
  return { id: i + 1, name: `Quarter ${i + 1}`, latitude, longitude, coordinates: ring }
})

export const territories = [0, 1, 2, 3].map((row) => ({
  id: 10 + row,
  name: ['North', 'Middle', 'Harbour', 'South'][row] ?? '',
  parent_city_region_id: 1,
  neighbourhoods: neighbourhoods.slice(row * 16, row * 16 + 16).map(({ id }) => ({ id })),
}))

const buildingOf = (id: number) => {
  const home = neighbourhoods[id % 64]!
  const turn = id * 2.4
  // Gives 20/14000 to 119/14000 degrees, about 0.0014 to 0.0085. That is less than the 0.01 to the
  // edge, so a house stays inside its own neighbourhood. House 1 lies 57/14000 from the centre of
  // Quarter 2.
  const distance = (20 + ((id * 37) % 100)) / 14000
  return {
    id,
    name: `House ${id}`,
    neighbourhood_id: home.id,
    latitude: home.latitude + Math.sin(turn) * distance,
    longitude: home.longitude + Math.cos(turn) * distance,
  }
}

/**
 * Ids start at 1: listings 1 to 10 belong to building 1, and 11 opens building 2. Prices run from
 * 15000 to 34500 and repeat after 40 listings.
 */
const listingOf = (id: number) => ({
  id,
  building_id: Math.floor((id - 1) / PER_BUILDING) + 1,
  price: 15000 + (id % 40) * 500,
})

/**
 * The end is excluded, and an end before the start gives an empty list, as for a page past the
 * last one.
 */
const range = (from: number, to: number) => Array.from({ length: Math.max(0, to - from) }, (_, i) => from + i)

export interface FixtureService {
  url: string
  requests: string[]
  /** How many listings a search finds, by its filter. */
  countFor: (filter: Record<string, unknown>) => number
  /** Return a status or a delay to make a call fail or wait. */
  interfere: (path: string, body: Record<string, unknown>) => { status?: number; delay?: number } | undefined
  server: Server
}

export async function startFixtureService(port = 0): Promise<FixtureService> {
  const server = createServer(async (request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost')
    const body = await bodyOf(request)
    response.setHeader('Access-Control-Allow-Origin', '*')
    response.setHeader('Access-Control-Allow-Headers', 'content-type')
    if (request.method === 'OPTIONS') return response.writeHead(204).end()
    if (pathname.startsWith('/tiles/')) return response.setHeader('Content-Type', 'image/svg+xml').end(TILE)
    // Preflights and tiles have been answered by now, so neither shows up among the recorded
    // paths.
    service.requests.push(pathname)
    const { status = 200, delay = 0 } = service.interfere(pathname, body) ?? {}
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay))
    response.writeHead(status, { 'Content-Type': 'application/json' })
    response.end(status === 200 ? JSON.stringify(answer(service, pathname, searchParams, body)) : '{}')
  })
  // Port 0 lets the system pick a free port, which can be read only once the server listens.
  await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve))
  const service: FixtureService = {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    requests: [],
    countFor: () => 20000,
    interfere: () => undefined,
    server,
  }
  return service
}

async function bodyOf(request: IncomingMessage): Promise<Record<string, unknown>> {
  let text = ''
  for await (const chunk of request) text += chunk
  return text ? JSON.parse(text) : {}
}

function answer(service: FixtureService, path: string, query: URLSearchParams, body: Record<string, unknown>): unknown {
  const values = (valueOf: (id: number) => number) => ({
    data: { values: neighbourhoods.map(({ id }) => ({ id, value: valueOf(id) })) },
  })
  switch (path) {
    case '/api/searches/listings': {
      const total = service.countFor(body.listing_search as Record<string, unknown>)
      const [page, size] = [Number(body.page), Number(body.page_size)]
      // With 1200 listings and a page size of 500, page 3 holds ids 1001 to 1200 and page 4 is
      // empty.
      const listings = range((page - 1) * size + 1, Math.min(total, page * size) + 1).map(listingOf)
      return {
        data: { listings },
        pagination: { total_record_count: total, last_page_number: Math.ceil(total / size) },
      }
    }
    case '/api/buildings/page/1/per/1000':
      return { data: { buildings: (query.get('ids') ?? '').split(',').map((id) => buildingOf(Number(id))) } }
    case '/api/neighbourhoods':
      return { data: { neighbourhoods } }
    case '/api/cities/1/affordability':
      // 7 and 50 share no factor, so the 64 ids reach each tenth from -2.0 to 2.9. The legend
      // expected in the page's test ends on these two values.
      return values((id) => ((id * 7) % 50) / 10 - 2)
    case '/api/cities/1/affordability/income':
      return values((id) => 8000 + ((id * 13) % 64) * 400)
    case '/api/cities/1/schools/info':
      return {
        data: {
          schools: neighbourhoods.map(({ id, latitude, longitude }) => ({
            id,
            name: `School ${id}`,
            address: `${id} High Street`,
            latitude,
            longitude,
          })),
        },
      }
    case '/api/building_tragic_events/search':
      return { data: { building_tragic_events: [{ ...city, address: '<b>1</b> Long Road', date: '2019-05-02' }] } }
    default:
      return { data: {} }
  }
}
