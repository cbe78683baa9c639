import { createHash } from 'node:crypto'
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import { Document } from '../router'

const HELD = 1000
const FOLDER = 'node_modules/.cache/domivera-pictures'
const held = new Map<string, Promise<Document>>()

/**
 * A drawing as the JPEG or PNG that a real service would send. The work runs off the main thread,
 * and what was asked for lately is at hand, since every list and page shows the same pictures.
 * Only a drawing that depends on nothing but its address may be kept for the next start.
 */
export function toBitmap(address: string, type: 'jpeg' | 'png', draw: () => string, keep = false): Promise<Document> {
  let picture = held.get(address)
  held.delete(address)
  const make = () => render(type, draw())
  picture ??= (keep ? kept(address, make) : make()).then((content) => new Document(`image/${type}`, content))
  held.set(address, picture)
  if (held.size > HELD) held.delete(held.keys().next().value!)
  return picture
}

function render(type: 'jpeg' | 'png', drawing: string): Promise<Buffer> {
  const image = sharp(Buffer.from(drawing))
  return (type === 'png' ? image.png({ compressionLevel: 6 }) : image.flatten().jpeg({ quality: 82 })).toBuffer()
}

/** Named after the drawings' sources, so that a changed drawing is drawn anew. */
let folder: Promise<string> | undefined

async function openFolder(): Promise<string> {
  const hash = createHash('sha1')
  for (const file of (await readdir(__dirname)).sort()) hash.update(await readFile(join(__dirname, file)))
  const name = hash.digest('hex').slice(0, 12)
  await mkdir(join(FOLDER, name), { recursive: true })
  for (const other of await readdir(FOLDER))
    if (other !== name) await rm(join(FOLDER, other), { recursive: true, force: true })
  return join(FOLDER, name)
}

async function kept(address: string, make: () => Promise<Buffer>): Promise<Buffer> {
  const place = await (folder ??= openFolder()).catch(() => undefined)
  if (!place) return make()
  const file = join(place, createHash('sha1').update(address).digest('hex'))
  const found = await readFile(file).catch(() => undefined)
  if (found) return found
  const content = await make()
  // Under another name first: a second service may be reading.
  const draft = `${file}.${process.pid}`
  writeFile(draft, content)
    .then(() => rename(draft, file))
    .catch(() => undefined)
  return content
}
