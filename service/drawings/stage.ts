/** Metres: to the right, up, and away from the viewer. */
export type Point3 = readonly [number, number, number]

interface Box {
  x: number
  y: number
  z: number
  w: number
  h: number
  d: number
}

interface Solid extends Box {
  svg: string
}

/** How bright the sides of things are that look left, right, at the viewer and up. */
export interface Light {
  left: number
  right: number
  front: number
  top: number
}

const NEAR = 0.08

/** Darker below 1, nearer to white above. */
export function shade(colour: string, factor: number): string {
  const parts = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16))
  return `#${parts
    .map((part) => Math.round(factor <= 1 ? part * factor : part + (255 - part) * Math.min(1, factor - 1)))
    .map((part) => part.toString(16).padStart(2, '0'))
    .join('')}`
}

/** Draws boxes in perspective, each behind what stands in front of it. Uprights stay upright, as in photos of rooms. */
export class Stage {
  private readonly solids: Solid[] = []
  private ground = ''
  private readonly sine: number
  private readonly cosine: number

  constructor(
    readonly eye: Point3,
    turn: number,
    private readonly zoom: number,
    readonly horizon: number,
    private readonly light: Light,
  ) {
    this.sine = Math.sin(turn)
    this.cosine = Math.cos(turn)
  }

  /** Seen from the eye; the last is the distance ahead. */
  private seen([x, y, z]: Point3): [number, number, number] {
    const [dx, dz] = [x - this.eye[0], z - this.eye[2]]
    return [dx * this.cosine - dz * this.sine, y - this.eye[1], dx * this.sine + dz * this.cosine]
  }

  /** Pixels for a metre there. */
  scaleAt(point: Point3): number {
    return this.zoom / Math.max(NEAR, this.seen(point)[2])
  }

  at(point: Point3): [number, number] {
    const [x, y, ahead] = this.seen(point)
    const scale = this.zoom / Math.max(NEAR, ahead)
    return [400 + x * scale, this.horizon - y * scale]
  }

  /** The outline of a flat shape without what lies behind the viewer, as an SVG list of points. */
  outline(points: readonly Point3[]): string {
    const corners = points.map((point) => this.seen(point))
    const kept: [number, number, number][] = []
    corners.forEach((corner, index) => {
      const next = corners[(index + 1) % corners.length]!
      if (corner[2] >= NEAR) kept.push(corner)
      if (corner[2] >= NEAR !== next[2] >= NEAR) {
        const share = (NEAR - corner[2]) / (next[2] - corner[2])
        kept.push([corner[0] + (next[0] - corner[0]) * share, corner[1] + (next[1] - corner[1]) * share, NEAR])
      }
    })
    return kept
      .map(
        ([x, y, ahead]) =>
          `${(400 + (x * this.zoom) / ahead).toFixed(1)},${(this.horizon - (y * this.zoom) / ahead).toFixed(1)}`,
      )
      .join(' ')
  }

  flat(points: readonly Point3[], fill: string, rest = ''): string {
    const outline = this.outline(points)
    return outline ? `<polygon points="${outline}" fill="${fill}" ${rest}/>` : ''
  }

  line(from: Point3, to: Point3, colour: string, width: number, opacity = 1): string {
    const outline = this.outline([from, to])
    return outline
      ? `<polyline points="${outline}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}"/>`
      : ''
  }

  /** On the floor, under everything that stands on it. */
  onFloor(svg: string): void {
    this.ground += svg
  }

  shadow(x: number, z: number, w: number, d: number, strength = 1): void {
    for (const spread of [0.16, 0.09, 0.03]) {
      this.onFloor(
        this.flat(
          [
            [x - spread, 0, z - spread],
            [x + w + spread, 0, z - spread],
            [x + w + spread, 0, z + d + spread],
            [x - spread, 0, z + d + spread],
          ],
          '#1c1510',
          `fill-opacity="${0.1 * strength}"`,
        ),
      )
    }
  }

  /** Anything with a place of its own: the box says what it hides and what hides it. */
  add(box: Box, svg: string): void {
    this.solids.push({ ...box, svg })
  }

  block(x: number, y: number, z: number, w: number, h: number, d: number, colour: string, soft = 0): void {
    this.add({ x, y, z, w, h, d }, this.faces(x, y, z, w, h, d, colour, soft))
  }

  faces(x: number, y: number, z: number, w: number, h: number, d: number, colour: string, soft = 0): string {
    const [ex, ey, ez] = this.eye
    const [right, top, back] = [x + w, y + h, z + d]
    const radius = soft * this.scaleAt([x + w / 2, y + h / 2, z + d / 2])
    const face = (points: Point3[], factor: number, upright = true) => {
      const fill = shade(colour, factor)
      const edge =
        radius > 0.7
          ? `stroke="${fill}" stroke-width="${radius.toFixed(1)}" stroke-linejoin="round"`
          : `stroke="${fill}" stroke-width=".6"`
      return this.flat(points, fill, edge) + (upright && h > 0.12 ? this.flat(points, 'url(#fall)') : '')
    }
    let svg = ''
    if (ex < x)
      svg += face([[x, y, z], [x, top, z], [x, top, back], [x, y, back]], this.light.left) // prettier-ignore
    if (ex > right)
      svg += face([[right, y, z], [right, top, z], [right, top, back], [right, y, back]], this.light.right) // prettier-ignore
    if (ez < z) svg += face([[x, y, z], [right, y, z], [right, top, z], [x, top, z]], this.light.front) // prettier-ignore
    if (ey > top)
      svg += face([[x, top, z], [right, top, z], [right, top, back], [x, top, back]], this.light.top, false) // prettier-ignore
    if (ey < y) svg += face([[x, y, z], [right, y, z], [right, y, back], [x, y, back]], 0.62, false) // prettier-ignore
    return svg
  }

  /** Everything that was put up, the hidden first. */
  draw(): string {
    const { solids } = this
    const done = new Set<Solid>()
    let svg = ''
    const visit = (solid: Solid) => {
      if (done.has(solid)) return
      done.add(solid)
      for (const other of solids) if (!done.has(other) && this.hides(solid, other)) visit(other)
      svg += solid.svg
    }
    for (const solid of solids) visit(solid)
    return this.ground + svg
  }

  /** Whether the first can stand in front of the second, but not the other way round. */
  private hides(first: Box, second: Box): boolean {
    let [over, under] = [true, true]
    const sides = [
      [this.eye[0], first.x, first.w, second.x, second.w],
      [this.eye[1], first.y, first.h, second.y, second.h],
      [this.eye[2], first.z, first.d, second.z, second.d],
    ] as const
    for (const [eye, a, aSize, b, bSize] of sides) {
      if (a + aSize <= b + 0.001) {
        if (eye >= b) over = false
        if (eye <= a + aSize) under = false
      } else if (b + bSize <= a + 0.001) {
        if (eye >= a) under = false
        if (eye <= b + bSize) over = false
      }
    }
    return over && !under
  }
}

export const DEFINITIONS = `<linearGradient id="fall" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".1"/><stop offset="1" stop-color="#150f0a" stop-opacity=".2"/></linearGradient>`
