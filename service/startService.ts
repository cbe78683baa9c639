/*
 * Starts an HTTP server over a sample world built from a seed and hands back its address and a way
 * to close it. Each request passes one fixed sequence: preflight, parsing, the test's own
 * commands, logging, the test's rules, and at last an endpoint or a file of the app. The endpoints
 * work on one world, and those that know users share one Accounts object, which also finds the
 * user of each call. World, accounts, rules and log are created per start, so two running services
 * don't share rules or logged calls.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import qs from 'qs'
import { Accounts, SESSION_HEADER } from './accounts'
import { appFile } from './appFile'
import { toLocale } from './data/names'
import { sampleShortlists } from './data/sampleShortlists'
import { sampleWorld } from './data/world'
import { addAccountEndpoints } from './endpoints/account'
import { addBlog } from './endpoints/blog'
import { addBuildingPageEndpoints } from './endpoints/buildingPages'
import { addDevelopmentEndpoints } from './endpoints/developments'
import { addDrawings } from './endpoints/drawings'
import { addListingEndpoints } from './endpoints/listings'
import { addMortgageEndpoints } from './endpoints/mortgages'
import { addNotificationEndpoints } from './endpoints/notifications'
import { addOverlayEndpoints } from './endpoints/overlays'
import { addPlaceEndpoints } from './endpoints/places'
import { addProjectEndpoints } from './endpoints/projects'
import { addSavedEndpoints } from './endpoints/saved'
import { addSurroundings } from './endpoints/surroundings'
import { addTransactionEndpoints } from './endpoints/transactions'
import { addMessaging } from './messaging'
import { Records } from './records'
import { Document, Refusal, Reply, Router, type Call, type Json } from './router'
import { TestControl } from './testControl'

export interface RunningService {
  url: string
  close(): Promise<void>
}

export async function startService({
  port = 0,
  host = '127.0.0.1',
  seed = 1,
  appFolder,
}: { port?: number; host?: string; seed?: number; appFolder?: string } = {}): Promise<RunningService> {
  const world = sampleWorld(seed)
  const accounts = new Accounts(sampleShortlists(world))
  const control = new TestControl()
  const router = new Router()
  const records = new Records(world)
  addOverlayEndpoints(router, world, records)
  addPlaceEndpoints(router, world, records)
  addListingEndpoints(router, world, records, accounts)
  addProjectEndpoints(router, world, records)
  addDevelopmentEndpoints(router, world, records)
  addTransactionEndpoints(router, world, records)
  addMortgageEndpoints(router)
  addBuildingPageEndpoints(router, world, records)
  addAccountEndpoints(router, accounts)
  addNotificationEndpoints(router)
  addSavedEndpoints(router, world, accounts)
  addBlog(router)
  addSurroundings(router, world)
  addDrawings(router, world)
  // Kept, unlike the results of the other calls here, because a reset must clear the chats and
  // closing must stop them.
  const chats = addMessaging(router, world, accounts)

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const headers = corsHeaders(request)
    // Answered before rules and log are touched, so a browser's preflight neither uses up a rule
    // meant for the real call nor shows up among the requests.
    if (request.method === 'OPTIONS') {
      response.writeHead(204, headers).end()
      return
    }
    const call = await read(request, accounts)
    const origin = `http://${request.headers.host ?? `${host}:${port}`}`
    const send = (status: number, body: unknown) => {
      // Records name pictures and pages by path; the caller needs whole addresses.
      const text = JSON.stringify(body).replace(/"(\/(?:pictures|web)\/)/g, `"${origin}$1`)
      response.writeHead(status, { ...headers, 'Content-Type': 'application/json; charset=utf-8' }).end(text)
    }

    // Comes before the rules, so that a rule with a broad path can't block the call that removes
    // it. The lister path is left to the router and does obey rules.
    if (call.path.startsWith('/__test/') && call.path !== '/__test/lister') {
      const result = control.answer(call, () => {
        accounts.reset()
        chats.reset()
      })
      return send(result === undefined ? 404 : 200, result ?? {})
    }
    // Logged before a rule is applied, so calls that are refused or cut off are counted too.
    if (!/^\/(pictures|tiles|static-map|messaging|__test)\//.test(call.path))
      control.record(call, SESSION_HEADER in request.headers)
    // Looking a rule up also counts down its "times", so this may happen just once per request.
    const rule = control.ruleFor(call.method, call.path)
    if (rule?.delay_ms) await new Promise((resolve) => setTimeout(resolve, rule.delay_ms))
    // The caller sees a broken connection instead of a status.
    if (rule?.status === 0) {
      request.socket.destroy()
      return
    }
    // A rule with nothing but a delay falls through to the real endpoint. A body alone is sent
    // with 200, a status alone with empty data.
    if (rule?.status !== undefined || rule?.body !== undefined)
      return send(rule.status ?? 200, rule.body ?? { data: {} })

    try {
      // Endpoints win over files of the app, which are looked up only when a folder was given.
      const route = router.find(call.method, call.path) ?? (appFolder ? appFile(appFolder, call) : undefined)
      if (!route) throw new Refusal(404, { message: `No ${call.method} ${call.path}` })
      const result = await route.endpoint({ ...call, params: route.params })
      // Documents go out as they are, without the rewriting of paths that JSON replies get.
      if (result instanceof Document) {
        const caching = { 'Cache-Control': 'public, max-age=86400' }
        response
          .writeHead(result.status, {
            ...headers,
            ...(result.type.startsWith('image') && caching),
            'Content-Type': result.type.startsWith('text') ? `${result.type}; charset=utf-8` : result.type,
          })
          .end(result.content)
      } else send(200, result instanceof Reply ? result.body : { data: result })
    } catch (error) {
      // A refusal is an ordinary reply with its own status. Anything else goes on to the server's
      // handler, which logs it and replies 500.
      if (!(error instanceof Refusal)) throw error
      send(error.status, { data: error.data })
    }
  }

  // Closed by the service, an idle connection would fail the call that is just being sent over it.
  const server = createServer({ maxHeaderSize: 64 * 1024, keepAliveTimeout: 0 }, (request, response) => {
    answer(request, response).catch((error: unknown) => {
      console.error(`${request.method} ${request.url}`, error)
      // A second writeHead would throw once the headers are out.
      if (!response.headersSent)
        response.writeHead(500, { ...corsHeaders(request), 'Content-Type': 'application/json' })
      response.end('{"data":{}}')
    })
  })
  // A port that can't be opened rejects the start instead of leaving it waiting.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve))
  return {
    url: `http://${host}:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((resolve) => {
        chats.stop()
        server.close(() => resolve())
        // Without this, close would wait for idle connections, which have no timeout here.
        server.closeAllConnections()
      }),
  }
}

function corsHeaders(request: IncomingMessage): Record<string, string> {
  return {
    'Access-Control-Allow-Origin': request.headers.origin ?? '*',
    'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE, OPTIONS',
    'Access-Control-Allow-Headers': `content-type, charset, ${SESSION_HEADER}`,
    'Access-Control-Max-Age': '86400',
    Vary: 'Origin',
  }
}

async function read(request: IncomingMessage, accounts: Accounts): Promise<Call> {
  // Splits at the first question mark only: "/a?b=1?c" gives "/a" and "b=1?c".
  const [path = '/', search = ''] = (request.url ?? '/').split(/\?(.*)/s)
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk as Buffer)
  // Beyond its limits qs turns indexed lists into objects and drops parameters, so they are raised
  // for long lists.
  const query = qs.parse(search, { arrayLimit: 5000, parameterLimit: 10000 }) as Record<string, Json>
  let body: Record<string, Json> = {}
  try {
    const parsed: unknown = JSON.parse(Buffer.concat(chunks).toString() || '{}')
    // A bare number, string or null leaves the body an empty object, so endpoints can read fields
    // without checking.
    if (parsed && typeof parsed === 'object') body = parsed
  } catch {
    // Treated like a request without a body.
  }
  return {
    method: request.method ?? 'GET',
    path,
    params: [],
    query,
    body,
    locale: toLocale(query.locale ?? body.locale),
    user: accounts.userOf(request.headers),
    request,
  }
}
