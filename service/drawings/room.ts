/*
 * Draws the inside of a room as SVG in perspective. Building a room paints ceiling, walls and
 * floor at once; later calls add to one of two layers. Flat things such as windows, curtains, art
 * and rugs are appended to the shell, where later pieces cover earlier ones, while blocks go to
 * the stage, which sorts them by what hides what. The last call joins the shell, the floor shadows
 * and the solids under a tint. The random choices here come from one shared generator, so an added
 * or reordered call changes what is drawn after it.
 */
import type { Random } from '../data/random'
import { drawBackdrop, SKIES } from './backdrop'
import { Furniture } from './furniture'
import type { Home } from './home'
import { DEFINITIONS, shade, Stage, type Light, type Point3 } from './stage'

/**
 * The pixel row, out of 600, on which points at eye height land. The backdrop gets the same value,
 * so that the view outside agrees with the perspective inside.
 */
const HORIZON = 268

export type Wall = 'back' | 'left' | 'right'

interface Size {
  width: number
  depth: number
  height: number
}

/** Four walls, seen from where a photographer stands: in a corner, at chest height, with a wide lens. */
export class Room extends Furniture {
  private shell = ''
  private windows = 0
  private readonly colours: Record<Wall, string>

  constructor(
    home: Home,
    random: Random,
    readonly size: Size,
    { from, turn, zoom = 540, windows }: { from: number; turn: number; zoom?: number; windows: Wall },
    walls: Partial<Record<Wall, string>> = {},
  ) {
    // Sides are named by where they look: with the window on the left, faces looking left get 1.1
    // and those looking right 0.74. With the window at the back both get 0.86, and faces towards
    // the viewer drop to 0.9.
    const light: Light = {
      left: windows === 'left' ? 1.1 : windows === 'right' ? 0.74 : 0.86,
      right: windows === 'right' ? 1.1 : windows === 'left' ? 0.74 : 0.86,
      front: windows === 'back' ? 0.9 : 0.97,
      top: 1.07,
    }
    // The eye is 1.3 m up and 12 cm into the room, and `from` is a share of the width: 0.2 in a
    // room 4 m wide puts it at x = 0.8.
    super(new Stage([size.width * from, 1.3, 0.12], turn, zoom, HORIZON, light), home, random)
    this.colours = { back: home.wall, left: home.wall, right: home.wall, ...walls }
    this.paintShell(light)
  }

  /** A place on a wall: along it from the left or from the viewer, and up; `out` leads into the room. */
  on(wall: Wall, along: number, up: number, out = 0): Point3 {
    // Along 2, up 1 and out 0.1 give [0.1, 1, 2] on the left wall, and [2, 1, 4.9] on the back
    // wall of a room 5 m deep. Callers can thus place things without knowing which axis a wall
    // follows.
    const { width, depth } = this.size
    if (wall === 'back') return [along, up, depth - out]
    return wall === 'left' ? [out, up, along] : [width - out, up, along]
  }

  panel(wall: Wall, from: number, to: number, low: number, high: number, fill: string, rest = '', out = 0): string {
    const corners = [this.on(wall, from, low, out), this.on(wall, to, low, out), this.on(wall, to, high, out), this.on(wall, from, high, out)] // prettier-ignore
    return this.stage.flat(corners, fill, rest)
  }

  put(svg: string): void {
    this.shell += svg
  }

  private paintShell(light: Light): void {
    const { width, depth, height } = this.size
    const { stage, home } = this
    // Floor, ceiling and side walls begin at z = -1, behind the eye, and the stage cuts them at
    // its near plane. Starting them further ahead would leave gaps at the edges of the picture.
    const floor: Point3[] = [[0, 0, -1], [width, 0, -1], [width, 0, depth], [0, 0, depth]] // prettier-ignore
    this.put(stage.flat(floor.map(([x, , z]) => [x, height, z]), '#F6F4F0') + stage.flat(floor.map(([x, , z]) => [x, height, z]), 'url(#overhead)')) // prettier-ignore
    for (const wall of ['left', 'right', 'back'] as const) {
      const end = wall === 'back' ? width : depth
      const start = wall === 'back' ? 0 : -1
      // A wall's face looks the other way than the thing that stands against it.
      const factor = wall === 'left' ? light.right : wall === 'right' ? light.left : light.front
      // Halves the contrast of the light on walls: 1.1 becomes 1.05 and 0.74 becomes 0.87.
      this.put(this.panel(wall, start, end, 0, height, shade(this.colours[wall], 0.5 + factor * 0.5)))
      this.put(this.panel(wall, start, end, 0, height, 'url(#fall)'))
      this.put(this.panel(wall, Math.max(0, start), end, 0, height, 'url(#corners)'))
      this.put(this.panel(wall, start, end, 0, 0.09, shade('#FBFAF7', factor), '', 0.01))
    }
    this.put(stage.flat(floor, home.floor))
    const line = shade(home.floor, home.flooring === 'tiles' ? 0.86 : 0.78)
    if (home.flooring === 'planks') {
      for (let x = 0; x < width; x += 0.17) {
        this.put(stage.line([x, 0, -1], [x, 0, depth], line, 1, 0.6))
        // Joints start at a random place in each 17 cm row and repeat every 1.4 m, so that
        // neighbouring rows seldom line up. Tinted lengths are cut off at the back wall.
        for (let z = this.random.between(0, 1.4); z < depth; z += 1.4) {
          this.put(stage.line([x, 0, z], [x + 0.17, 0, z], line, 1, 0.6))
          if (this.random.chance(0.45))
            this.put(stage.flat([[x, 0, z], [x + 0.17, 0, z], [x + 0.17, 0, z + 1.4], [x, 0, z + 1.4]].map(([px, py, pz]) => [px!, py!, Math.min(pz!, depth)] as const), this.random.chance(0.5) ? '#FFFFFF' : '#2b1a0c', 'fill-opacity=".06"')) // prettier-ignore
        }
      }
    } else if (home.flooring === 'tiles') {
      for (let x = 0; x < width; x += 0.6) this.put(stage.line([x, 0, -1], [x, 0, depth], line, 1.2, 0.8))
      for (let z = 0; z < depth; z += 0.6) this.put(stage.line([0, 0, z], [width, 0, z], line, 1.2, 0.8))
    }
    this.put(stage.flat(floor, 'url(#sheen)'))
  }

  window(wall: Wall, from: number, to: number, low: number, high: number, panes = 2): void {
    const { stage } = this
    // Each window needs a clip path id of its own, or a second window would be cut to the shape of
    // the first.
    const id = `w${(this.windows += 1)}`
    const outline = (out: number, grow = 0) =>
      stage.outline([this.on(wall, from - grow, low - grow, out), this.on(wall, to + grow, low - grow, out), this.on(wall, to + grow, high + grow, out), this.on(wall, from - grow, high + grow, out)]) // prettier-ignore
    const frame = shade('#F8F8F6', this.home.hour === 'dusk' ? 0.85 : 1)
    // The frame is painted 6 cm larger than the opening, so a rim of it stays visible around the
    // view. What shows through is the one outside drawing defined in `picture`, so two windows
    // reveal different parts of the same scene.
    let svg = `<polygon points="${outline(0, 0.06)}" fill="${frame}"/><clipPath id="${id}"><polygon points="${outline(0)}"/></clipPath><use href="#outside" clip-path="url(#${id})"/>`
    // Bars stand only between panes: two panes from 1 to 3 m give one bar centred on 2 m, and a
    // single pane gives none.
    for (let pane = 1; pane < panes; pane += 1) {
      const along = from + ((to - from) * pane) / panes
      svg += this.panel(wall, along - 0.025, along + 0.025, low, high, frame)
    }
    svg += this.panel(wall, from - 0.1, to + 0.1, low - 0.09, low - 0.03, '#FFFFFF', '', 0.06)
    this.put(svg)
    if (this.home.hour !== 'dusk' && this.home.hour !== 'hazy') this.sunFrom(wall, from, to, low, high)
  }

  private sunFrom(wall: Wall, from: number, to: number, low: number, high: number): void {
    const reach = 0.75
    const { width, depth } = this.size
    const lean = 0.35
    const spot = (along: number, up: number): Point3 => {
      // Light through a point at height `up` lands 0.75 times that height into the room and 0.35
      // times it along the wall: an upper edge at 2 m falls 1.5 m in and 0.7 m along.
      const [x, , z] = this.on(wall, along + up * lean, 0, up * reach)
      return [Math.min(width, Math.max(0, x)), 0, Math.min(depth, z)]
    }
    const warm = this.home.hour === 'golden' ? '#FFD596' : '#FFF8E6'
    // The stage's ground layer lies over the shell but under the solids, so the patch of sun falls
    // across rugs and is covered by furniture.
    this.stage.onFloor(
      this.stage.flat([spot(from, low), spot(to, low), spot(to, high), spot(from, high)], warm, 'fill-opacity=".34"'),
    )
  }

  curtains(wall: Wall, from: number, to: number, colour: string): void {
    const { height } = this.size
    const top = height - 0.12
    // Both curtains start 0.3 m outside the opening and fold inwards. Folds 0.08 m wide at steps
    // of 0.075 m overlap slightly, so no wall shows between them, and the sixth ends 0.155 m
    // inside the opening.
    for (const [start, way] of [
      [from - 0.3, 1],
      [to + 0.3, -1],
    ] as const) {
      for (let fold = 0; fold < 6; fold += 1) {
        const edge = start + way * fold * 0.075
        const fill = shade(colour, fold % 2 ? 0.9 : 1.06)
        this.put(this.panel(wall, Math.min(edge, edge + way * 0.08), Math.max(edge, edge + way * 0.08), 0.03, top, fill, 'fill-opacity=".95"', 0.09)) // prettier-ignore
      }
    }
    this.put(this.panel(wall, from - 0.42, to + 0.42, top, top + 0.03, this.home.metal, '', 0.1))
  }

  art(wall: Wall, along: number, up: number, w: number, h: number): void {
    const { random, home } = this
    const frame = random.pick([home.wood, home.metal, '#FFFFFF'])
    const [left, low] = [along - w / 2, up - h / 2]
    const paint = [home.accent, home.textile, home.sofa, shade(home.wood, 1.2)]
    let svg =
      this.panel(wall, left - 0.02, left + w + 0.04, low - 0.05, low + h, '#1b130c', 'fill-opacity=".16"') +
      this.panel(wall, left, left + w, low, low + h, frame, '', 0.02) +
      this.panel(wall, left + 0.025, left + w - 0.025, low + 0.025, low + h - 0.025, '#FBF9F4', '', 0.02)
    const style = random.integer(0, 2)
    const inner = { left: left + w * 0.14, right: left + w * 0.86, low: low + h * 0.14, high: low + h * 0.86 }
    if (style === 0) {
      const middle = inner.low + (inner.high - inner.low) * random.between(0.3, 0.6)
      svg +=
        this.panel(wall, inner.left, inner.right, middle, inner.high, random.pick(paint), '', 0.02) +
        this.panel(wall, inner.left, inner.right, inner.low, middle, random.pick(paint), '', 0.02)
    } else if (style === 1) {
      const third = (inner.right - inner.left) / 3
      for (const index of [0, 1, 2])
        svg += this.panel(wall, inner.left + index * third, inner.left + (index + 0.8) * third, inner.low, inner.low + (inner.high - inner.low) * random.between(0.4, 1), random.pick(paint), '', 0.02) // prettier-ignore
    } else {
      const [x, y] = this.stage.at(this.on(wall, along, up, 0.02))
      // Unlike the panels, the circle is not foreshortened; only its radius follows the distance.
      // A picture of 0.6 by 0.8 m gives 0.168 m before scaling.
      const radius = (Math.min(w, h) * 0.28 * this.stage.scaleAt(this.on(wall, along, up))).toFixed(1)
      svg += `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${radius}" fill="${random.pick(paint)}"/>`
    }
    this.put(svg)
  }

  rug(x: number, z: number, w: number, d: number): void {
    const { stage, home, random } = this
    const colour = random.pick([shade(home.accent, 1.25), shade(home.textile, 1.2), '#E6DFD3', shade(home.sofa, 1.3)])
    // A positive inset shrinks the rug and a negative one widens it: -0.03 leaves a 3 cm rim of
    // shadow, 0.12 places the border line inside the edge.
    const area = (inset: number): Point3[] => [[x + inset, 0, z + inset], [x + w - inset, 0, z + inset], [x + w - inset, 0, z + d - inset], [x + inset, 0, z + d - inset]] // prettier-ignore
    this.put(stage.flat(area(-0.03), '#1c1510', 'fill-opacity=".12"') + stage.flat(area(0), colour))
    if (random.chance(0.5)) this.put(stage.flat(area(0.12), 'none', `stroke="${shade(colour, 0.8)}" stroke-width="2"`))
    else
      for (let stripe = z + 0.25; stripe < z + d - 0.1; stripe += 0.3)
        this.put(stage.line([x + 0.05, 0, stripe], [x + w - 0.05, 0, stripe], shade(colour, 0.82), 2, 0.7))
  }

  airConditioner(wall: Wall, along: number): void {
    const up = this.size.height - 0.42
    const [x, , z] = this.on(wall, along, up)
    // Hangs as a solid with a 1 cm gap to the wall. `along` is its left end on the back wall, but
    // its end nearest the viewer on a side wall.
    if (wall === 'back') this.stage.block(x, up, z - 0.2, 0.8, 0.27, 0.19, '#FBFBFA', 0.02)
    else this.stage.block(wall === 'left' ? x + 0.01 : x - 0.2, up, z, 0.19, 0.27, 0.8, '#FBFBFA', 0.02)
  }

  downlights(): void {
    const { width, depth, height } = this.size
    for (let z = 1.2; z < depth; z += 1.3)
      for (const x of [width * 0.25, width * 0.75]) {
        const [left, top] = this.stage.at([x, height, z])
        const radius = 0.06 * this.stage.scaleAt([x, height, z])
        this.put(
          `<ellipse cx="${left.toFixed(1)}" cy="${top.toFixed(1)}" rx="${(radius * 4).toFixed(1)}" ry="${(radius * 1.4).toFixed(1)}" fill="#FFF6DC" fill-opacity=".35"/><ellipse cx="${left.toFixed(1)}" cy="${top.toFixed(1)}" rx="${radius.toFixed(1)}" ry="${(radius * 0.35).toFixed(1)}" fill="#FFFDF4"/>`,
        )
      }
  }

  /**
   * Call this last: the stage sorts and joins its solids here, so a block added afterwards is not
   * in the returned markup. The backdrop is drawn here too, so its random details depend on how
   * many draws the room has already used.
   */
  picture(): string {
    const { hour, outlook } = this.home
    const evening = hour === 'dusk'
    const tint = { day: ['#FFFFFF', 0], hazy: ['#C9D4DA', 0.1], golden: ['#FFB763', 0.12], dusk: ['#5B3A1E', 0.2] }[
      hour
    ]
    const glow = evening ? '#FFDDA0' : SKIES[hour].low
    return (
      `<defs>${DEFINITIONS}` +
      `<linearGradient id="overhead" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#5b5147" stop-opacity=".22"/><stop offset="1" stop-color="#5b5147" stop-opacity=".06"/></linearGradient>` +
      `<linearGradient id="sheen" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${glow}" stop-opacity=".34"/><stop offset=".5" stop-color="#fff" stop-opacity=".03"/><stop offset="1" stop-color="#180f08" stop-opacity=".24"/></linearGradient>` +
      `<radialGradient id="glow"><stop stop-color="#FFE3A8" stop-opacity=".9"/><stop offset=".4" stop-color="#FFD58A" stop-opacity=".3"/><stop offset="1" stop-color="#FFD58A" stop-opacity="0"/></radialGradient>` +
      `<linearGradient id="corners"><stop stop-color="#221810" stop-opacity=".12"/><stop offset=".2" stop-color="#221810" stop-opacity="0"/><stop offset=".8" stop-color="#221810" stop-opacity="0"/><stop offset="1" stop-color="#221810" stop-opacity=".12"/></linearGradient>` +
      `<radialGradient id="edges" r=".8"><stop offset=".4" stop-color="#120c07" stop-opacity="0"/><stop offset=".75" stop-color="#120c07" stop-opacity=".05"/><stop offset="1" stop-color="#120c07" stop-opacity=".2"/></radialGradient>` +
      `<g id="outside">${drawBackdrop(this.random, outlook, hour, HORIZON)}</g></defs>` +
      this.shell +
      this.stage.draw() +
      `<rect width="800" height="600" fill="${tint[0]}" fill-opacity="${tint[1]}"/><rect width="800" height="600" fill="url(#edges)"/>`
    )
  }
}
