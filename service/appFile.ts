/*
 * Answers GET requests outside /api/ with files of the exported app, and with index.html where the
 * path names no file, so that the app can handle its own addresses. Without an index.html either,
 * the result is undefined.
 */
import { existsSync, readFileSync, statSync } from 'node:fs'
import { extname, join, normalize } from 'node:path'
import { Document, type Call } from './router'

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
}

/** The exported app beside the service, so that both have one address. */
export function appFile(folder: string, { method, path }: Call) {
  if (method !== 'GET' || path.startsWith('/api/')) return undefined
  // The leading slash makes normalize drop ".." at the top: /../a.js becomes /a.js.
  const wanted = join(folder, normalize(`/${decodeURIComponent(path)}`))
  const file = existsSync(wanted) && statSync(wanted).isFile() ? wanted : join(folder, 'index.html')
  if (!existsSync(file)) return undefined
  return {
    params: [],
    endpoint: () => new Document(types[extname(file)] ?? 'application/octet-stream', readFileSync(file)),
  }
}
