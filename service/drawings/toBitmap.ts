import sharp from 'sharp'
import { Document } from '../router'

const HELD = 2000
const held = new Map<string, Promise<Document>>()

/**
 * A drawing as the JPEG or PNG that a real service would send. The work runs off the main thread,
 * and what was asked for lately is kept, since every list and page shows the same pictures.
 */
export function toBitmap(address: string, type: 'jpeg' | 'png', draw: () => string): Promise<Document> {
  let picture = held.get(address)
  held.delete(address)
  picture ??= render(type, draw())
  held.set(address, picture)
  if (held.size > HELD) held.delete(held.keys().next().value!)
  return picture
}

async function render(type: 'jpeg' | 'png', drawing: string): Promise<Document> {
  const image = sharp(Buffer.from(drawing))
  const bitmap = type === 'png' ? image.png({ compressionLevel: 6 }) : image.flatten().jpeg({ quality: 82 })
  return new Document(`image/${type}`, await bitmap.toBuffer())
}
