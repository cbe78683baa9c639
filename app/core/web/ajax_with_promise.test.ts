/*
 * Drives ajax_with_promise on fake time and checks what is sent, how replies are parsed, which
 * failures are repeated, when an attempt is given up and what errors carry. Apart from the upload
 * at the end, each case sets an answer on the shared `fetchMock`, runs the call through `settled`,
 * then looks at the outcome or the recorded requests. The mock is reset before each case, so call
 * counts add up only within one.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../i18n'
import { ajax_with_promise, AUTH_HTTP_HEADER_NAME, type AjaxOptions } from './ajax_with_promise'
import { CustomError } from './CustomError'
import { RequestOverFetch } from './xmlHttpRequest.fixture'

// As a phone asks for a reply that isn't from the HTTP cache.
vi.mock('../../platform/freshHeaders', () => vi.importActual('../../platform/freshHeaders.ts'))

const service = 'http://service.test/api'
const fetchMock = vi.fn<typeof fetch>()

/**
 * Gives a function, so that each attempt gets a Response of its own: a body can be read only once.
 * A 204 must have a null body, or the constructor throws.
 */
const reply =
  (status: number, body: unknown = { data: {} }) =>
  async () =>
    new Response(status === 204 ? null : typeof body === 'string' ? body : JSON.stringify(body), { status })

const requestAt = (call: number) => {
  const [url, init] = fetchMock.mock.calls[call]!
  return {
    url,
    method: init?.method,
    body: init?.body,
    headers: init?.headers as Record<string, string>,
    cache: init?.cache,
  }
}

/** Settles a call while its pauses pass, and tells how long they took. */
const settled = async (options: AjaxOptions) => {
  const startedAt = Date.now()
  // Both outcomes are handled before the clock moves, so a rejection is not reported as unhandled.
  // `took` is fixed at the moment of settling: timers that run out later don't lengthen it.
  const outcome = ajax_with_promise(options).then(
    (body) => ({ body, error: undefined, took: Date.now() - startedAt }),
    (error: CustomError) => ({ body: undefined, error, took: Date.now() - startedAt }),
  )
  await vi.runAllTimersAsync()
  return outcome
}

beforeEach(() => {
  // Fakes Date too, on which both `took` and the limit for all attempts together rest.
  vi.useFakeTimers()
  vi.stubGlobal('fetch', fetchMock)
  fetchMock.mockReset()
  // With this setting the data locale is zh-TW, which the cases below expect in addresses and
  // bodies.
  setI18nConfig('zh-HK', true)
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

describe('the request', () => {
  it.each([
    [`${service}/cities`, `${service}/cities?locale=zh-TW`],
    [`${service}/cities/page/1/per/1000?ids=1,2`, `${service}/cities/page/1/per/1000?ids=1,2&locale=zh-TW`],
  ])('carries the language in the address of a GET: %s', async (url, sent) => {
    fetchMock.mockImplementation(reply(200))
    await settled({ url })
    expect(requestAt(0)).toEqual({
      url: sent,
      method: 'GET',
      body: undefined,
      headers: { 'Content-Type': 'application/json', 'Cache-Control': 'no-cache' },
      cache: 'reload',
    })
  })

  it('may be answered from the HTTP cache only when the caller says so', async () => {
    fetchMock.mockImplementation(reply(200))
    await settled({ url: service, cache: true })
    expect(requestAt(0)).toMatchObject({ headers: { 'Content-Type': 'application/json' }, cache: 'default' })
    // toMatchObject lets extra headers pass, so the absence needs a check of its own.
    expect(requestAt(0).headers).not.toHaveProperty('Cache-Control')
  })

  it('carries the language in the body of a POST, leaving the caller’s record alone', async () => {
    fetchMock.mockImplementation(reply(200))
    // The caller's 'en' gives way in what is sent, as the app's locale is spread last, into a
    // copy.
    const data = { page: 1, locale: 'en' }
    await settled({ url: service, method: 'POST', data })
    await settled({ url: service, method: 'PATCH' })
    expect(requestAt(0)).toMatchObject({
      url: service,
      body: '{"page":1,"locale":"zh-TW"}',
      headers: { charset: 'utf-8' },
    })
    expect(requestAt(1).body).toBe('{"locale":"zh-TW"}')
    expect(data).toEqual({ page: 1, locale: 'en' })
  })

  it('carries neither body nor language for a DELETE', async () => {
    fetchMock.mockImplementation(reply(204))
    // The given Content-Type is spread after the default and replaces it. The empty text of a 204
    // doesn't parse, which makes the body null.
    const { body } = await settled({ url: service, method: 'DELETE', requestHeaders: { 'Content-Type': 'text/plain' } })
    expect(body).toBeNull()
    expect(requestAt(0)).toMatchObject({ url: service, body: undefined, headers: { 'Content-Type': 'text/plain' } })
  })
})

describe('a reply', () => {
  it('is the parsed body, or null when it is no JSON', async () => {
    fetchMock.mockImplementationOnce(reply(200, { data: { cities: [] } })).mockImplementationOnce(reply(200, '<html>'))
    expect((await settled({ url: service })).body).toEqual({ data: { cities: [] } })
    expect((await settled({ url: service })).body).toBeNull()
  })

  it('leaves out the empty places of lists, and nothing else', async () => {
    // Nulls directly inside lists go, at any depth: [0,null] becomes [0]. The null of `url` stays
    // because it is a record's member, and the one in 'a, null' because it is part of a string.
    fetchMock.mockImplementation(
      reply(200, '{"data":[null, {"images":[ null,{"url":null},null],"name":"a, null","sizes":[[0,null],[]]}]}'),
    )
    expect((await settled({ url: service })).body).toEqual({
      data: [{ images: [{ url: null }], name: 'a, null', sizes: [[0], []] }],
    })
  })

  it.each([
    [401, 'CANNOT_BE_AUTHENTICATED'],
    [403, 'FORBIDDEN'],
    [404, 'NOT_FOUND'],
    [409, 'CONFLICT'],
    [422, 'UNPROCESSABLE_ENTITY'],
    [500, 'UNKNOWN_SERVER_ERROR'],
    [501, 'UNKNOWN_SERVER_ERROR'],
    [505, 'UNKNOWN_SERVER_ERROR'],
    [599, 'UNKNOWN_SERVER_ERROR'],
  ])('of %s fails at once with %s', async (status, message) => {
    // 505 and 599 are not in the table of final errors; they get their code from the rule for 505
    // and above.
    fetchMock.mockImplementation(reply(status, { data: { message: 'no' } }))
    const { error } = await settled({ url: service })
    expect(error).toBeInstanceOf(CustomError)
    expect(error).toMatchObject({ name: 'ajax_with_promise error', message, response_status: status })
    expect(JSON.parse(error!.data!)).toEqual({ data: { message: 'no' } })
    expect(fetchMock).toHaveBeenCalledOnce()
  })
})

describe('a passing failure', () => {
  it.each([400, 408, 429, 502, 503, 504])('of status %s is tried again after a pause', async (status) => {
    fetchMock.mockImplementationOnce(reply(status)).mockImplementationOnce(reply(200, { data: 1 }))
    expect(await settled({ url: service })).toMatchObject({ body: { data: 1 }, took: 200 })
    // The request is built once, before the first attempt, so a repeated one is the same in every
    // part.
    expect(requestAt(1)).toEqual(requestAt(0))
  })

  it('shares its attempts between statuses and the transport, and ends with the last one’s error', async () => {
    const lost = new TypeError('Network request failed')
    fetchMock
      .mockImplementationOnce(reply(503))
      .mockRejectedValueOnce(lost)
      .mockImplementationOnce(reply(429))
      .mockRejectedValueOnce(lost)
    // Pauses of 200, 400 and 600 ms between four attempts make 1200. The last failure came from
    // the transport, so its own error is passed on, not a CustomError.
    expect(await settled({ url: service })).toMatchObject({ error: lost, took: 1200 })
    expect(fetchMock).toHaveBeenCalledTimes(4)

    fetchMock.mockImplementation(reply(503, ''))
    // An explicit undefined takes the default of 3 retries, hence four more calls and eight in
    // total. The empty body parses to null, which the error holds as the text 'null'.
    const { error } = await settled({ url: service, retry: undefined })
    expect(error).toMatchObject({ message: 'UNKNOWN_SERVER_ERROR', data: 'null', response_status: 503 })
    expect(fetchMock).toHaveBeenCalledTimes(8)
  })

  it('is final without further attempts', async () => {
    fetchMock.mockImplementation(reply(503))
    expect(await settled({ url: service, retry: 0 })).toMatchObject({
      error: { message: 'UNKNOWN_SERVER_ERROR' },
      took: 0,
    })
  })
})

describe('a time limit', () => {
  // Sends the headers after one time and the body after another, in milliseconds. Aborting rejects
  // only the wait for the headers; the body takes no notice of it.
  const answerAfter = (headers: number, body: number) =>
    fetchMock.mockImplementation(
      (_, init) =>
        new Promise((resolve, reject) => {
          // This error isn't named AbortError, so the name expected below has to come from
          // ajax_with_promise.
          init!.signal!.addEventListener('abort', () => reject(new Error('fetch failed')))
          const text = () => new Promise((read) => setTimeout(read, body, '{}'))
          setTimeout(() => resolve({ ok: true, status: 200, text } as Response), headers)
        }),
    )

  it('ends an attempt for good', async () => {
    answerAfter(600, 0)
    // The reply due at 600 ms misses the limit of 500. Retries would be left, but running out of
    // time is not repeated.
    expect(await settled({ url: service, timeout: 500 })).toMatchObject({ error: { name: 'AbortError' }, took: 500 })
    expect(fetchMock).toHaveBeenCalledOnce()
  })

  it.each([
    ['no reply', Infinity, 0, 15_000],
    ['half a reply', 10, Infinity, 15_010],
  ])('ends every call that gets %s', async (_, headers, body, took) => {
    fetchMock.mockImplementation(async (_url, init) => {
      // For Infinity only the abort ends the wait. Without a reply that comes at 15,000 ms;
      // headers at 10 ms start a new limit for the body, so it comes at 15,010.
      const wait = (time: number) =>
        new Promise<void>((resolve, reject) => {
          init!.signal!.addEventListener('abort', () => reject(new Error('fetch failed')))
          if (time < Infinity) setTimeout(resolve, time)
        })
      await wait(headers)
      // A phone hands out the half.
      const text = () => wait(body).catch(() => '{"data":')
      return { ok: true, status: 200, text } as unknown as Response
    })
    // The half body resolves instead of rejecting, so it is the look at the abort signal after
    // reading that turns it into an error.
    expect(await settled({ url: service, method: 'POST' })).toMatchObject({ error: { name: 'AbortError' }, took })
    expect(fetchMock).toHaveBeenCalledOnce()
  })

  it('on the way to the service sends no POST twice', async () => {
    fetchMock.mockImplementation(reply(504))
    // A 504 leaves open whether the POST was carried out, so it is sent once. The GET below uses
    // all its four attempts, which makes five calls.
    await settled({ url: service, method: 'POST' })
    expect(fetchMock).toHaveBeenCalledTimes(1)
    await settled({ url: service })
    expect(fetchMock).toHaveBeenCalledTimes(5)
  })

  it('does not count the reading of the body', async () => {
    // Headers at 400 ms meet the limit of 500. Reading then has a limit of its own, here 15
    // seconds as the greater of the two, so ending at 800 is no failure.
    answerAfter(400, 400)
    expect(await settled({ url: service, timeout: 500 })).toMatchObject({ body: {}, took: 800 })
  })
})

it('keeps secrets out of its errors', async () => {
  fetchMock.mockImplementation(
    reply(422, {
      data: { errors: [{ type: 'wrong', path: 'old_password' }], user: { password: 's3cret', email: 'a@b.hk' } },
    }),
  )
  // Puts the secret into the address, also under an encoded nested name, into nested records, a
  // list and the session header. The members beside it must be kept, even `keyword`, whose name
  // merely starts with "key".
  const { error } = await settled({
    url: `${service}/passwords?reset_password_token=s3cret&city_id=1&user%5Bapi_key%5D=s3cret`,
    method: 'PUT',
    data: { user: { new_password: 's3cret', name: 'Chan' }, credentials: [{ token: 's3cret' }], keyword: 'flat' },
    requestHeaders: { [AUTH_HTTP_HEADER_NAME]: 's3cret:s3cret', Accept: 'text/plain' },
  })
  // An error's message and stack are not enumerable, so the spread misses them and they are added
  // separately.
  expect(JSON.stringify({ ...error }) + error!.message + error!.stack).not.toContain('s3cret')
  expect(JSON.parse(error!.data!)).toMatchObject({
    data: { errors: [{ type: 'wrong', path: 'old_password' }], user: { email: 'a@b.hk' } },
  })
  expect(JSON.parse(error!.ajax_options!)).toMatchObject({
    url: expect.stringContaining('&city_id=1&'),
    data: { user: { name: 'Chan' }, keyword: 'flat', locale: 'zh-TW' },
    requestHeaders: { Accept: 'text/plain' },
    retry: 3,
  })
  expect(error!.ajax_options).not.toContain(AUTH_HTTP_HEADER_NAME)
})

it('gives an upload up when nothing moves any more, however long it takes', async () => {
  vi.stubGlobal('XMLHttpRequest', RequestOverFetch)
  const unanswered = (_: unknown, init?: RequestInit) =>
    new Promise<Response>((_resolve, reject) => init!.signal!.addEventListener('abort', () => reject(new Error('cut'))))
  fetchMock.mockImplementation(unanswered)
  const onProgress = vi.fn()
  const ended = vi.fn()
  // `settled` won't do here: it runs the timers to their end and would reach the time limit at
  // once, before any progress.
  ajax_with_promise({ url: service, method: 'POST', data: {}, timeout: 1000, onProgress }).catch(ended)
  // Each step of 900 ms stays below the limit of 1000, which every progress event starts anew.
  // Thirty steps make 27 seconds, and 30 of 40 gives the 0.75 below.
  for (let loaded = 1; loaded <= 30; loaded++) {
    await vi.advanceTimersByTimeAsync(900)
    RequestOverFetch.latest.upload.onprogress!({ loaded, total: 40 })
  }
  expect(onProgress).toHaveBeenLastCalledWith(0.75)
  expect(ended).not.toHaveBeenCalled()
  // No event follows the last one, so the limit runs out 1000 ms after it, and the upload is not
  // sent again.
  await vi.advanceTimersByTimeAsync(1000)
  expect(ended).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ name: 'AbortError' }))
  expect(fetchMock).toHaveBeenCalledOnce()
})
