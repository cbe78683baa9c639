/*
 * Draws a rectangle of the world map as one SVG string. Places are turned into pixels on the whole
 * world's map at the given zoom and then shifted by the view's corner, so neighbouring tiles fit
 * together without knowing of each other. Views centred in the charted area get coast, towns,
 * streets, parks, rivers, railway lines and names, stacked in a fixed order; others get a plain
 * ground with a street grid when close enough. The choice of names is kept per zoom between calls.
 */
import { LAND, PARKS, RIVERS, type Point } from '../data/coast'
import type { Neighbourhood } from '../data/geography'
import type { World } from '../data/world'

export type MapStyle = 'road' | 'satellite'

interface View {
  style: MapStyle
  zoom: number
  /** The map page writes the neighbourhoods' names itself while it groups by them. */
  namesFromZoom?: number
  /** The corner of the view on the whole world's map at this zoom, in pixels. */
  left: number
  top: number
  width: number
  height: number
  marker?: boolean
}

const COLOURS = {
  road: {
    sea: '#B7D6E6',
    land: '#DCE8CF',
    town: '#F1EEE6',
    street: '#FFFFFF',
    edge: '#FBE3A2',
    park: '#BFDDB0',
    text: '#4A5560',
    halo: '#FFFFFF',
  },
  satellite: {
    sea: '#1F4258',
    land: '#3F5A3C',
    town: '#7A7B70',
    street: '#9B9A8E',
    edge: '#B5B09C',
    park: '#4C7045',
    text: '#FFFFFF',
    halo: '#1E2A26',
  },
}

/** Where a place lies on the whole world's map at this zoom, in pixels. */
export function onWorldMap([latitude, longitude]: Point, zoom: number): [left: number, top: number] {
  // The world is a square of 256 pixels at zoom 0 and doubles with each step. This is the Web
  // Mercator projection: latitude 0, longitude 0 at zoom 1 gives 256, 256, the middle of 512. Top
  // grows southwards, and a latitude of 90 has no finite result.
  const scale = 256 * 2 ** zoom
  const sine = Math.sin((latitude * Math.PI) / 180)
  return [((longitude + 180) / 360) * scale, (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * scale]
}

/** Coast, towns, streets, parks and railway lines around Hong Kong and Taipei; plain land elsewhere. */
export function drawMap(
  world: World,
  { style, zoom, namesFromZoom = 12, left, top, width, height, marker }: View,
): string {
  const colours = COLOURS[style] ?? COLOURS.road
  const scale = 256 * 2 ** zoom
  const project = (place: Point): [number, number] => {
    const [fromLeft, fromTop] = onWorldMap(place, zoom)
    return [fromLeft - left, fromTop - top]
  }
  /** A path in this view, or nothing where it lies wholly outside. */
  const path = (points: Point[], closed = true) => {
    const spots = points.map(project)
    const [xs, ys] = [spots.map(([x]) => x), spots.map(([, y]) => y)]
    // The test uses the shape's bounding box with 60 pixels to spare, so thick strokes just
    // outside still reach in. An empty list of points also gives an empty string, as its smallest
    // x is Infinity.
    if (Math.min(...xs) > width + 60 || Math.max(...xs) < -60 || Math.min(...ys) > height + 60 || Math.max(...ys) < -60)
      return ''
    return `M${spots.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}${closed ? 'Z' : ''}`
  }

  const [x, y] = [(left + width / 2) / scale, (top + height / 2) / scale]
  // Only the view's centre counts, as a share of the world's width and height. The limits come to
  // roughly 111.6 to 122.4 degrees east and 17.7 to 27.7 degrees north.
  const isCharted = zoom >= 7 && x > 0.81 && x < 0.84 && y > 0.42 && y < 0.45
  const frame = (content: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}${marker ? pin(width, height) : ''}</svg>`
  if (!isCharted)
    return frame(
      `<rect width="100%" height="100%" fill="${colours.town}"/>${zoom >= 12 ? plainStreets(left, top, width, height, colours.street) : ''}`,
    )

  // The wrapping function is needed: passing path straight to map would hand it the index as
  // closed, leaving the first polygon open.
  const land = LAND.map((polygon) => path(polygon)).join('')
  // Pixels per metre on the ground. The first part holds at the equator; 1.08 makes up for the
  // projection's stretch around 22 degrees north. At zoom 14 this gives about 0.113, so a block of
  // 170 by 85 metres is about 19 by 10 pixels.
  const metres = (scale / 40075017) * 1.08
  const towns = world.neighbourhoods.flatMap((place) => {
    const area = path(place.boundary)
    return area ? [{ place, area }] : []
  })
  // Each town has streets in a direction of its own, anchored to the ground so that tiles meet.
  const streets =
    zoom < 14
      ? ''
      : towns
          .map(({ place, area }) => {
            const [atX, atY] = project(place.position)
            const [long, short] = [170 * metres, 85 * metres]
            // The pattern starts at the town's own position and so moves with the ground from tile
            // to tile. The angle follows from the id and lies between -30 and 29 degrees: id 5
            // gives 185 % 60 - 30 = -25.
            return `<pattern id="s${place.id}" width="${long.toFixed(2)}" height="${short.toFixed(2)}" patternUnits="userSpaceOnUse" patternTransform="translate(${atX.toFixed(1)} ${atY.toFixed(1)}) rotate(${((place.id * 37) % 60) - 30})"><path d="M0 0H${long}M0 0V${short}" stroke="${colours.street}" stroke-width="${(13 * metres).toFixed(1)}"/></pattern><path d="${area}" fill="url(#s${place.id})"/>`
          })
          .join('')
  const rivers = RIVERS.map((river) => path(river, false)).join('')
  const lines = world.lines
    .map((line) => {
      const track = path(
        line.stops.map((stop) => stop.position),
        false,
      )
      return track ? `<path d="${track}" stroke="${line.colour}"/>` : ''
    })
    .join('')
  const names =
    zoom < namesFromZoom
      ? ''
      : namedAt(world, zoom)
          .map((place) => {
            const [atX, atY] = project(place.position)
            // Text is centred on its place, so a name whose place lies in the next tile can still
            // reach into this one. Dropping it at the edge would cut names in half where tiles
            // meet.
            if (atX < -90 || atX > width + 90 || atY < -40 || atY > height + 40) return ''
            return `<text x="${atX.toFixed(1)}" y="${atY.toFixed(1)}">${place.name.en}<tspan x="${atX.toFixed(1)}" dy="1.25em">${place.name.zh}</tspan></text>`
          })
          .join('')

  // Later layers cover earlier ones. Towns, streets, parks and town edges are clipped to the land,
  // so boundaries may run out over the sea; with no land in view the clip has no area and none of
  // them show.
  return frame(`<defs><clipPath id="land"><path d="${land || 'M0 0'}"/></clipPath></defs>
<rect width="100%" height="100%" fill="${colours.sea}"/><path d="${land}" fill="${colours.land}"/>
<g clip-path="url(#land)"><path d="${towns.map(({ area }) => area).join('')}" fill="${colours.town}"/>${streets}
<path d="${PARKS.map((park) => path(park)).join('')}" fill="${colours.park}"/>
<path d="${towns.map(({ area }) => area).join('')}" fill="none" stroke="${colours.edge}" stroke-width="${Math.min(9, Math.max(0.6, 24 * metres)).toFixed(1)}" stroke-linejoin="round"/></g>
<path d="${rivers}" fill="none" stroke="${colours.sea}" stroke-width="${Math.max(1, 220 * metres).toFixed(1)}" stroke-linecap="round" stroke-linejoin="round"/>
${zoom >= 11 ? `<g fill="none" stroke-width="${zoom >= 14 ? 3.5 : 2}" stroke-linejoin="round" opacity=".55">${lines}</g>` : ''}
<g font-family="sans-serif" font-size="${zoom >= 14 ? 13 : 11}" font-weight="600" text-anchor="middle" fill="${colours.text}" stroke="${colours.halo}" stroke-width="3" paint-order="stroke">${names}</g>`)
}

/**
 * Kept by zoom alone for as long as the module is loaded, so every call is expected to pass the
 * same world with the same neighbourhoods.
 */
const named = new Map<number, Neighbourhood[]>()

/** The neighbourhoods whose names have room at this zoom: the same for every tile. */
function namedAt(world: World, zoom: number): Neighbourhood[] {
  let places = named.get(zoom)
  if (!places) {
    places = []
    const pixelsPerDegree = (256 * 2 ** zoom) / 360
    for (const place of world.neighbourhoods) {
      // Places are taken in list order, and an earlier one keeps its room. Two names clash only if
      // they are within 100 pixels across and 34 down: at zoom 12 a degree is about 2913 pixels,
      // so places 0.03 degrees apart in longitude and 0.01 in latitude, 87 and 31 pixels, cannot
      // both stay.
      const isFree = places.every(
        ({ position }) =>
          Math.abs(position[1] - place.position[1]) * pixelsPerDegree > 100 ||
          Math.abs(position[0] - place.position[0]) * pixelsPerDegree * 1.08 > 34,
      )
      if (isFree) places.push(place)
    }
    named.set(zoom, places)
  }
  return places
}

function plainStreets(left: number, top: number, width: number, height: number, colour: string): string {
  // Lines fall on multiples of 64 on the world's map, so they carry on in the next tile. The
  // double remainder stays positive for a negative start: 100 gives a first line at -36, and -10
  // gives one at -54. The extra line covers the part lost by starting before the edge.
  const grid = (start: number, length: number) =>
    Array.from({ length: Math.ceil(length / 64) + 1 }, (_, i) => i * 64 - (((start % 64) + 64) % 64))
  const path =
    grid(left, width)
      .map((x) => `M${x.toFixed(1)} 0V${height}`)
      .join('') +
    grid(top, height)
      .map((y) => `M0 ${y.toFixed(1)}H${width}`)
      .join('')
  return `<path d="${path}" stroke="${colour}" stroke-width="6"/>`
}

function pin(width: number, height: number): string {
  // The tip is at the origin, so it points exactly at the view's centre and the body rises above
  // it.
  return `<g transform="translate(${width / 2} ${height / 2})"><path d="M0 0C-5-11-15-17-15-28a15 15 0 0 1 30 0C15-17 5-11 0 0z" fill="#1D3960" stroke="#fff" stroke-width="2"/><path d="M-7-27 0-34 7-27V-20H-7z" fill="#fff"/></g>`
}
