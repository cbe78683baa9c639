/*
 * Checks how an attachment is read over HTTP: where the session header goes, which redirects are
 * followed and what becomes of a broken-off body. The first two tests run real local servers,
 * since the redirect itself matters there; the last replaces `fetch` to control the announced
 * length.
 */
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'

import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { AUTH_HTTP_HEADER_NAME } from '../../core/web/ajax_with_promise'
import { readAttachment } from './readAttachment'

const closing: (() => void)[] = []
// Without a session `readAttachment` rejects before it sends any request.
beforeEach(() => UserSessionAuthenticationData.set('key', 'secret'))
afterEach(() => {
  UserSessionAuthenticationData.clear()
  // `splice(0)` empties the list while handing it over, so no server is closed a second time after
  // a later test.
  for (const close of closing.splice(0)) close()
  vi.unstubAllGlobals()
})

async function serve(answer: RequestListener): Promise<string> {
  const server = createServer(answer)
  // Port 0 lets the system pick a free one, which is read back below once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  closing.push(() => server.close())
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`
}

it('follows the service to its file store, which never sees the session', async () => {
  const seen: unknown[] = []
  const store = await serve(({ headers }, response) => {
    seen.push(headers[AUTH_HTTP_HEADER_NAME.toLowerCase()])
    response.writeHead(200, { 'Content-Type': 'image/png' }).end('a picture')
  })
  const service = await serve(({ headers }, response) => {
    seen.push(headers[AUTH_HTTP_HEADER_NAME.toLowerCase()])
    response.writeHead(302, { Location: `${store}/signed?for=5` }).end()
  })
  expect(await readAttachment(`${service}/5`)).toBe(`data:image/png;base64,${btoa('a picture')}`)
  // The service is asked first and gets the header; the store comes second and finds none.
  expect(seen).toEqual(['key:secret', undefined])
})

it('follows to no file of the phone itself', async () => {
  const service = await serve((_, response) => response.writeHead(302, { Location: 'file:///data/user/0/x' }).end())
  // The service speaks `http:`, so a target must be `https:` or `http:` to be followed.
  await expect(readAttachment(`${service}/6`)).rejects.toMatchObject({ message: 'FORBIDDEN' })
})

it('takes no half of a file for the whole, and asks again', async () => {
  const reply = (content: string) => new Response(content, { headers: { 'Content-Length': '9' } })
  // The first body has 5 of the 9 announced bytes, the second all 9. The repeated call reaches the
  // second reply because a failed read isn't kept.
  const request = vi.fn().mockResolvedValueOnce(reply('a pic')).mockResolvedValueOnce(reply('a picture'))
  vi.stubGlobal('fetch', request)
  await expect(readAttachment('http://service.test/7')).rejects.toThrow()
  expect(await readAttachment('http://service.test/7')).toContain(btoa('a picture'))
})
