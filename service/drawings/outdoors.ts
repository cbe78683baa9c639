/*
 * Draws buildings from outside and a street scene as 800 by 600 pictures. A Town holds the stage
 * and the light for the hour; building, tree and car put solid things on that stage, while area
 * only returns markup for the ground. Each scene sets the eye, fills the town and then calls
 * picture, which lays backdrop, ground, stage and tint over each other in that order. The facade
 * function makes the scenes for single buildings, and street lines both sides of a road with
 * houses and shops.
 */
import type { Random } from '../data/random'
import { drawBackdrop, SKIES } from './backdrop'
import type { Home } from './home'
import { DEFINITIONS, shade, Stage, type Point3 } from './stage'

type Scene = (random: Random, home: Home) => string
type Style = 'flats' | 'old flats' | 'glass' | 'factory' | 'house'

const STONES: Record<Style, string[]> = {
  flats: ['#E9E1D3', '#DDE1E2', '#E6D5BF', '#F0ECE4', '#CDB8A0', '#D3DAD8'],
  'old flats': ['#E6C9B8', '#C9D8C6', '#E8DDB5', '#C7D5DF', '#DDC4CB', '#D8D2C6'],
  glass: ['#7E9BAB', '#6C8799', '#8FA9B0', '#7A8E8C'],
  factory: ['#C9C3B6', '#BFC6C4', '#D3C4AC'],
  house: ['#F3EDE1', '#E9DCC6', '#F4F3EF', '#E7D2C3'],
}

class Town {
  readonly stage: Stage

  constructor(
    readonly random: Random,
    readonly home: Home,
    eye: Point3,
    turn: number,
    zoom: number,
    readonly horizon: number,
  ) {
    // Dusk darkens every face by the same factor. In haze the right side is brighter, 0.9 instead
    // of 0.74, which brings it closer to the left and flattens the contrast.
    const dim = home.hour === 'dusk' ? 0.62 : 1
    const sunny = home.hour === 'hazy' ? 0.9 : 0.74
    this.stage = new Stage(eye, turn, zoom, horizon, { left: 1.04 * dim, right: sunny * dim, front: 0.96 * dim, top: 1.05 * dim }) // prettier-ignore
  }

  /** A building with its windows on every side that shows. */
  building(x: number, z: number, w: number, d: number, floors: number, style: Style, colour: string, ground = 0): void {
    const { stage, random } = this
    const storey = style === 'factory' ? 4 : 3
    const h = floors * storey
    const dusk = this.home.hour === 'dusk'
    const glass = dusk ? '#FFD893' : style === 'glass' ? '#A9C9D8' : '#5C7888'
    let svg = stage.faces(x, ground, z, w, h, d, colour)
    // Each side brings a function that turns a distance along the wall, a height and a distance
    // outwards into a point in space, so the drawing below is the same for every side. The front
    // shows if the eye is before it, and a flank only if the eye is beyond it, so two sides at
    // most are drawn. Hidden sides take no random draws either.
    const sides: { length: number; on: (along: number, up: number, out: number) => Point3 }[] = []
    if (stage.eye[2] < z) sides.push({ length: w, on: (along, up, out) => [x + along, ground + up, z - out] })
    if (stage.eye[0] < x) sides.push({ length: d, on: (along, up, out) => [x - out, ground + up, z + along] })
    if (stage.eye[0] > x + w) sides.push({ length: d, on: (along, up, out) => [x + w + out, ground + up, z + along] })
    for (const { length, on } of sides) {
      const quad = (from: number, to: number, low: number, high: number, fill: string, rest = '', out = 0) =>
        stage.flat([on(from, low, out), on(to, low, out), on(to, high, out), on(from, high, out)], fill, rest)
      // The bays divide the wall evenly, near the width usual for the style and never fewer than
      // two. A wall of 20 gives flats 20 / 4.2, rounded to 5 bays of 4.
      const bays = Math.max(2, Math.round(length / (style === 'old flats' ? 3 : style === 'house' ? 3.5 : 4.2)))
      const bay = length / bays
      for (let floor = 0; floor < floors; floor += 1) {
        const low = floor * storey
        if (style === 'glass' || style === 'factory') {
          // Glass and factory floors get one band of windows instead of separate ones, sometimes
          // with a brighter stretch. That stretch starts at 70% of the length at most and takes
          // 20%, so it stays on the wall.
          svg += quad(0.4, length - 0.4, low + 0.9, low + storey - 0.35, glass, `fill-opacity="${dusk ? 0.5 : 0.85}"`)
          if (random.chance(0.35)) {
            const from = random.between(0.1, 0.7) * length
            svg += quad(
              from,
              from + length * 0.2,
              low + 0.9,
              low + storey - 0.35,
              dusk ? '#FFEBC0' : '#E4F0F4',
              'fill-opacity=".6"',
            )
          }
          continue
        }
        for (let index = 0; index < bays; index += 1) {
          const start = index * bay
          const lit = random.chance(dusk ? 0.5 : 0.08)
          const pane = lit ? '#FFE3A3' : dusk ? '#46536B' : shade('#5C7888', random.between(0.85, 1.25))
          const wide = style === 'old flats' ? [0.25, 0.75] : style === 'house' ? [0.22, 0.78] : [0.12, 0.88]
          svg += quad(start + bay * wide[0]!, start + bay * wide[1]!, low + 0.8, low + 2.5, pane)
          if (style === 'old flats' && random.chance(0.5))
            svg += quad(start + bay * 0.3, start + bay * 0.62, low + 0.15, low + 0.7, '#EEF0EF')
        }
        // The ground floor is left out, as the band marks the line between two floors. It stands
        // 0.2 proud of the wall; the balconies of houses below stand out by 1.
        if (style === 'flats' && floor > 0)
          svg += quad(0, length, low - 0.12, low + 0.16, '#FFFFFF', 'fill-opacity=".55"', 0.2)
        if (style === 'house' && floor > 0) {
          svg += quad(length * 0.08, length * 0.92, low - 0.15, low + 0.1, shade(colour, 0.82), '', 1)
          svg += quad(
            length * 0.08,
            length * 0.92,
            low + 0.1,
            low + 1,
            '#C9DCE2',
            'fill-opacity=".45" stroke="#F6F6F4" stroke-width="1.5"',
            1,
          )
        }
      }
      if (style === 'flats' || style === 'glass')
        for (let index = 0; index <= bays; index += style === 'glass' ? 1 : 2)
          svg += stage.line(on(Math.min(length, index * bay), 0, 0.1), on(Math.min(length, index * bay), h, 0.1), shade(colour, style === 'glass' ? 0.7 : 1.12), style === 'glass' ? 1 : 2.6, 0.8) // prettier-ignore
      svg += quad(0, length, 0, h, 'url(#fall)')
    }
    // Walls, windows and balconies go to the stage as one item with the building's box, so they
    // are not ordered separately against other things.
    stage.add({ x, y: ground, z, w, h, d }, svg)
    // Taller buildings carry a smaller block on the roof, 3.4 high. It is added as an item of its
    // own on top of the building's box.
    if (floors > 4 && style !== 'house')
      stage.block(x + w * 0.3, ground + h, z + d * 0.3, w * 0.35, 3.4, d * 0.35, shade(colour, 0.9))
  }

  tree(x: number, z: number, height: number, ground = 0): void {
    const { stage, random, home } = this
    const [left, bottom] = stage.at([x, ground, z])
    // The tree is drawn about 100 units tall with its foot at the origin, and this scale makes 100
    // units equal to its height at that distance. Crown circles may reach slightly higher, up to
    // 113 units.
    const scale = (stage.scaleAt([x, ground, z]) * height) / 100
    const green = shade(SKIES[home.hour].green, home.hour === 'dusk' ? 1 : 0.98)
    const crown = Array.from({ length: 8 }, () => `<circle cx="${random.integer(-26, 26)}" cy="${random.integer(-88, -46)}" r="${random.integer(15, 25)}" fill="${shade(green, random.between(0.78, 1.22))}"/>`).join('') // prettier-ignore
    stage.add(
      { x: x - height * 0.2, y: ground, z: z - height * 0.2, w: height * 0.4, h: height, d: height * 0.4 },
      `<g transform="translate(${left.toFixed(1)} ${bottom.toFixed(1)}) scale(${scale.toFixed(3)})"><path d="M-3 0L-2-50H2L3 0z" fill="#6E5A48"/>${crown}</g>`,
    )
  }

  car(
    x: number,
    z: number,
    along: boolean,
    colour = this.random.pick(['#C43D35', '#F0F1F0', '#2F4257', '#5A6166', '#C9CCCB']),
  ): void {
    // prettier-ignore
    const { stage } = this
    // A car driving along the view has its length of 4.3 in z, one crossing it in x. The cabin's
    // place is given in shares of these, so it fits both.
    const [w, d] = along ? [1.8, 4.3] : [4.3, 1.8]
    stage.shadow(x, z, w, d, 1.4)
    stage.block(x, 0.3, z, w, 0.6, d, colour, 0.12)
    stage.block(x + w * 0.12, 0.9, z + d * 0.2, w * 0.76, 0.5, d * 0.55, '#3A4750', 0.12)
  }

  picture(far: string, ground: string): string {
    // A colour and its opacity, laid over the finished scene. By day the opacity is 0, so the
    // layer changes nothing.
    const tint = { day: ['#FFFFFF', 0], hazy: ['#D5DCDF', 0.12], golden: ['#FFB35C', 0.13], dusk: ['#3A3A66', 0.12] }[this.home.hour] // prettier-ignore
    return (
      `<defs>${DEFINITIONS}<radialGradient id="edges" r=".8"><stop offset=".5" stop-color="#0c0f14" stop-opacity="0"/><stop offset="1" stop-color="#0c0f14" stop-opacity=".2"/></radialGradient></defs>` +
      far +
      ground +
      this.stage.draw() +
      `<rect width="800" height="600" fill="${tint[0]}" fill-opacity="${tint[1]}"/><rect width="800" height="600" fill="url(#edges)"/>`
    )
  }

  /**
   * The result has to be passed to picture as ground. It is not put on the stage and therefore
   * lies under everything that is.
   */
  area(x: number, z: number, w: number, d: number, fill: string): string {
    return this.stage.flat([[x, 0, z], [x + w, 0, z], [x + w, 0, z + d], [x, 0, z + d]], fill) // prettier-ignore
  }
}

/** The building as seen from a window across the road. */
const facade =
  (styles: Style[], most: number): Scene =>
  (random, home) => {
    const style = random.pick(styles)
    const colour = random.pick(STONES[style])
    const low = style === 'house'
    // Houses have three floors whatever the limit. Others range from 45% of it upwards: 40 gives
    // 18 to 40 floors.
    const floors = low ? 3 : random.integer(Math.round(most * 0.45), most)
    const height = floors * (style === 'factory' ? 4 : 3)
    // The eye moves back as the building grows, so it still fits the picture: 40 floors of 3 are
    // 120 high and are seen from 153.6. Below a height of about 30 the distance stays at 38.
    const distance = low ? 17 : Math.max(38, height * 1.28)
    const turn = random.between(0.42, 0.66) * (random.chance(0.5) ? 1 : -1)
    const eyeHeight = low ? 2.6 : height * 0.26
    const horizon = low ? 380 : 420
    // The main building is centred on the origin, and the eye stands back from it against the
    // direction of view. A turn of 0.5 at distance 100 gives x -47.9 and z -87.8. The turn is
    // large enough that the front and one flank both show.
    const eye: Point3 = [-Math.sin(turn) * distance, eyeHeight, -Math.cos(turn) * distance]
    const town = new Town(random, home, eye, turn, low ? 560 : 500, horizon)
    const across = low ? random.between(8, 11) : random.between(0.2, 0.34) * height + 9
    const deep = low ? 9 : across * random.between(0.8, 1.1)
    // Only whether this is zero matters: 5 and 8 both give a base of two glass floors. That base
    // is 6 high, which is why the building above starts at 6.
    const plinth = low ? 0 : random.pick([0, 5, 8])
    if (plinth > 0) {
      town.building(-across * 0.75, -deep * 0.7, across * 1.5, deep * 1.5, 2, 'glass', shade(colour, 0.9))
    }
    town.building(-across / 2, -deep / 2, across, deep, floors, style, colour, plinth ? 6 : 0)
    // Neighbours stand back on both sides.
    for (const [way, aside] of [
      [-1, 1.7],
      [1, 1.8],
      [-1, 3.2],
      [1, 3.4],
    ] as const) {
      const size = across * random.between(0.7, 1)
      const tall = low ? random.integer(2, 3) : Math.max(4, Math.round(floors * random.between(0.35, 0.85)))
      const other = low ? 'house' : random.pick<Style>(['flats', 'old flats', style])
      // Aside and depth are measured from the viewer's direction and turned into x and z, so
      // neighbours appear left and right of the building at any turn. Half the size is taken off
      // because a building is placed by its corner.
      const x = way * across * aside * Math.cos(turn) - size / 2 + Math.sin(turn) * deep * 1.5
      const z = -way * across * aside * Math.sin(turn) - size / 2 + Math.cos(turn) * deep * 1.5
      town.building(x, z, size, size, tall, other, random.pick(STONES[other]))
    }
    const near = distance * (low ? 0.42 : 0.5)
    for (let index = 0; index < 11; index += 1) {
      // Eleven trees stand in a loose row across the view, about halfway to the building. The same
      // turning as for the neighbours is used, with a negative forward towards the eye. In front
      // of a house the middle stays free so that trees do not hide it.
      const aside = (index - 5) * near * 0.24 + random.between(-1, 1)
      if (low && Math.abs(aside) < 2.5) continue
      const forward = -near + random.between(-2, 3)
      town.tree(
        aside * Math.cos(turn) + forward * Math.sin(turn),
        -aside * Math.sin(turn) + forward * Math.cos(turn),
        low ? random.between(2, 3.6) : random.between(7, 12),
      )
    }
    const far = drawBackdrop(random, low ? 'hills' : home.outlook === 'garden' ? 'hills' : home.outlook, home.hour, horizon) // prettier-ignore
    const ground = town.area(-900, -900, 1800, 1800, home.hour === 'dusk' ? '#3E4650' : low ? '#A9B08C' : '#9DAA93')
    return town.picture(far, ground)
  }

/**
 * Each number is the most floors a building may have. Listing flats twice gives that style two of
 * the three places in the pick.
 */
export const flats = facade(['flats', 'flats', 'old flats'], 40)
export const cottage = facade(['house'], 3)
export const offices = facade(['glass'], 32)
export const factory = facade(['factory'], 18)

export const street: Scene = (random, home) => {
  const town = new Town(random, home, [random.between(-1.5, 3), 1.9, 0], random.between(-0.14, 0.14), 470, 360)
  const { stage } = town
  // Half the road's width, measured from its middle at x 0. A pavement of 3 follows on each side,
  // so with 5 the houses begin at -8 and 8.
  const road = random.between(4, 5.5)
  const signs = ['#C8372D', '#2F6F9F', '#E0A22C', '#2F7D5B', '#7A3F78', '#E7E2D6', '#D9662B']
  for (const way of [-1, 1]) {
    // The loop has no step of its own: z moves on at the end by the width of the front, at times
    // with a gap of 4 before the next house. The last front may reach past 110.
    for (let z = 3; z < 110;) {
      const front = random.between(7, 13)
      const x = way < 0 ? -road - 3 - 12 : road + 3
      const style = random.pick<Style>(['old flats', 'old flats', 'flats', 'glass'])
      const colour = random.pick(STONES[style])
      // The upper floors start at 4, on top of the shop floor added two lines below. Both use the
      // same 12 by front plot and have to stay in step.
      town.building(x, z, 12, front, random.integer(4, 20), style, colour, 4)
      const edge = way < 0 ? x + 12 : x
      stage.block(x, 0, z, 12, 4, front, shade(colour, 0.7))
      // Shop windows, awnings and signs over the pavement.
      for (let at = z + 0.4; at < z + front - 2; at += 3.2) {
        const lit = random.pick(['#FFF0C9', '#E8F0EE', '#F7DDB5', '#9BB2BC'])
        // The window lies 0.02 in front of the wall on the road side, so that it does not fall in
        // the same plane.
        const out = way < 0 ? edge + 0.02 : edge - 0.02
        stage.add(
          { x: way < 0 ? edge : edge - 0.03, y: 0.3, z: at, w: 0.03, h: 2.4, d: 2.7 },
          stage.flat([[out, 0.3, at], [out, 0.3, at + 2.7], [out, 2.7, at + 2.7], [out, 2.7, at]], lit), // prettier-ignore
        )
        if (z < 50) stage.block(way < 0 ? edge + 0.04 : edge - 1.04, 2.85, at, 1, 0.7, 2.8, random.pick(signs), 0.02)
        // The chance is drawn before the distance is tested, so far shops take that draw too,
        // although they get no sign.
        if (random.chance(0.4) && z < 60)
          stage.block(way < 0 ? edge + 0.1 : edge - 1.7, random.between(4.4, 8), at + 1, 1.6, random.between(0.9, 3), 0.2, random.pick(signs), 0.02) // prettier-ignore
      }
      if (random.chance(0.6)) town.tree(way * (road + 0.8), z + front / 2, random.between(4, 6))
      z += front + (random.chance(0.2) ? 4 : 0)
    }
  }
  town.car(-road + 0.7, random.between(9, 14), true, '#C8372D')
  town.car(road - 2.6, random.between(15, 26), true)
  const bus = random.pick(['#B9352C', '#E5B52E', '#2E7D64'])
  stage.block(-road + 0.6, 0.4, 28, 2.5, 3.8, 10, bus, 0.08)
  const far = drawBackdrop(random, 'hills', home.hour, 360)
  const dusk = home.hour === 'dusk'
  // The order of joining is the order of painting: pavement first, then the road over it, then the
  // dashes and the crossing.
  let ground = town.area(-200, -2, 400, 400, dusk ? '#4B4F5A' : '#C3BEB4') + town.area(-road, -2, road * 2, 400, dusk ? '#2E333D' : '#7B8082') // prettier-ignore
  for (let z = 3; z < 90; z += 5) ground += town.area(-0.08, z, 0.16, 2.4, '#F3F1E8')
  // Stripes of 0.55, one every 1, run across the road between 0.4 from either edge and make up the
  // crossing at z 5.
  for (let x = -road + 0.4; x < road - 0.4; x += 1) ground += town.area(x, 5, 0.55, 2.6, '#F3F1E8')
  return town.picture(far, ground)
}
