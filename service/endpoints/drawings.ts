/*
 * Draws map tiles, still maps and pictures from the numbers in their addresses. Tiles go out as
 * SVG, drawn anew for each request; the other two pass through `toBitmap`, which calls the drawing
 * function only if it holds no picture under the same key.
 */
import type { World } from '../data/world'
import { drawMap, type MapStyle, onWorldMap } from '../drawings/map'
import { drawPicture } from '../drawings/pictures'
import { toBitmap } from '../drawings/toBitmap'
import { Document, type Router } from '../router'

const TILE = 256

/** Everything the app shows as a picture, drawn when asked for. */
export function addDrawings(router: Router, world: World): void {
  const svg = (content: string) => new Document('image/svg+xml', content)
  // Zero or unreadable gives the usual size, and the rest is held between 16 and 2000: 5 becomes
  // 16 and 5000 becomes 2000.
  const size = (value: unknown, usual: number) => Math.min(2000, Math.max(16, Math.round(Number(value)) || usual))

  router.on('GET /tiles/*/*/*/*', ({ params: [style, z, x, y] }) =>
    svg(
      drawMap(world, {
        style: style as MapStyle,
        zoom: Number(z),
        namesFromZoom: 14,
        left: Number(x) * TILE,
        top: Number.parseInt(y!, 10) * TILE,
        width: TILE,
        height: TILE,
      }),
    ),
  )

  router.on('GET /static-map/1.x', ({ query }) => {
    const [longitude = 114.17, latitude = 22.3] = String(query.ll ?? '')
      .split(',')
      .map(Number)
    const [width, height] = String(query.size ?? '').split(',')
    const zoom = Math.min(17, Number(query.z) || 16)
    // The query puts longitude first, the projection latitude. The point is the centre of the map,
    // so half the frame is taken off on both axes below.
    const [left, top] = onWorldMap([latitude, longitude], zoom)
    const frame = { width: size(width, 650), height: size(height, 450) }
    // The key must hold every value the drawing uses, or one map would be given out for another.
    // It is not kept for the next start, since the map also depends on the world.
    return toBitmap(
      `map ${longitude} ${latitude} ${zoom} ${frame.width} ${frame.height} ${Boolean(query.pt)}`,
      'png',
      () =>
        drawMap(world, {
          style: 'road',
          zoom,
          ...frame,
          marker: Boolean(query.pt),
          left: left - frame.width / 2,
          top: top - frame.height / 2,
        }),
    )
  })

  router.on('GET /pictures/*/*', ({ params: [scene = '', file = ''], query }) => {
    const [width, height] = [size(query.w, 800), size(query.h, 600)]
    const draw = () => drawPicture(scene, file.replace(/\.\w+$/, ''), width, height)
    // The sizes enter the key after clamping, so widths of 2000 and 5000 share one picture.
    return toBitmap(`${scene}/${file} ${width} ${height}`, file.endsWith('.png') ? 'png' : 'jpeg', draw, true)
  })
}
