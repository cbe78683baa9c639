/*
 * Furnishes a perspective room by turning pieces given in metres into painted boxes and small SVG
 * drawings on a shared stage. Solid pieces are put together from stage blocks, while cushions,
 * plants and lamps are flat drawings scaled for their distance and added with a box that states
 * the space they take. Floor pieces lay their shadow first. Heights count up from the floor and z
 * grows away from the viewer. Colours come from the home, and variation from one random source
 * that all methods advance, so the order of calls affects what later pieces look like.
 */
import type { Random } from '../data/random'
import type { Home } from './home'
import { shade, type Stage } from './stage'

/** Things to stand in a room; x and z are their nearest left corner, sizes in metres. */
export class Furniture {
  /**
   * All three are shared, not owned: pieces add to the stage they are given, and each random draw
   * moves on the source for whoever uses it next.
   */
  constructor(
    readonly stage: Stage,
    readonly home: Home,
    readonly random: Random,
  ) {}

  /** `back` says at which side it leans against something. */
  sofa(x: number, z: number, w: number, d: number, back: 'far' | 'left' | 'right', colour = this.home.sofa): void {
    const { stage } = this
    stage.shadow(x, z, w, d)
    const seat = shade(colour, 1.08)
    // Thickness of the arms and of the back rest, taken out of the total width and depth, so the
    // sofa stays within the w by d it was given.
    const [arm, rest] = [0.16, 0.2]
    const soft = 0.05
    if (back === 'far') {
      stage.block(x, 0.08, z + d - rest, w, 0.72, rest, colour, soft)
      stage.block(x, 0.08, z, arm, 0.5, d - rest, colour, soft)
      stage.block(x + w - arm, 0.08, z, arm, 0.5, d - rest, colour, soft)
      // About one seat per 0.75 m, at least one. With w = 2.1 the arms leave 1.78, which rounds to
      // 2 seats of 0.89 each.
      const seats = Math.max(1, Math.round((w - 2 * arm) / 0.75))
      const each = (w - 2 * arm) / seats
      stage.block(x + arm, 0.08, z, w - 2 * arm, 0.2, d - rest, colour, 0.02)
      for (let index = 0; index < seats; index += 1) {
        // The base ends at 0.08 + 0.2 = 0.28, where the seats begin; they end at 0.43, the height
        // at which the cushions are placed. The 0.02 at either side leaves a visible joint between
        // seats.
        stage.block(x + arm + index * each + 0.02, 0.28, z + 0.01, each - 0.04, 0.15, d - rest - 0.03, seat, soft)
        // Cushions go on the first and last seat only, so a single seat gets just one, the bright
        // one.
        if (index === 0 || index === seats - 1)
          this.cushion(x + arm + index * each + each / 2, 0.43, z + d - rest - 0.16, index === 0)
      }
    } else {
      // Turned sideways, the back runs along the depth. With the back on the left the seats start
      // after it; on the right they start at x and the back takes the last 0.2.
      const [backX, seatX] = back === 'left' ? [x, x + rest] : [x + w - rest, x]
      stage.block(backX, 0.08, z, rest, 0.72, d, colour, soft)
      stage.block(seatX, 0.08, z, w - rest, 0.5, arm, colour, soft)
      stage.block(seatX, 0.08, z + d - arm, w - rest, 0.5, arm, colour, soft)
      stage.block(seatX, 0.08, z + arm, w - rest, 0.2, d - 2 * arm, colour, 0.02)
      const seats = Math.max(1, Math.round((d - 2 * arm) / 0.75))
      const each = (d - 2 * arm) / seats
      for (let index = 0; index < seats; index += 1)
        stage.block(seatX + 0.01, 0.28, z + arm + index * each + 0.02, w - rest - 0.03, 0.15, each - 0.04, seat, soft)
      // Seen from the side there are two cushions whatever the number of seats, the farther one
      // added first.
      this.cushion(back === 'left' ? seatX + 0.18 : seatX + w - rest - 0.18, 0.43, z + d - arm - 0.3, true)
      this.cushion(back === 'left' ? seatX + 0.2 : seatX + w - rest - 0.2, 0.43, z + arm + 0.25, false)
    }
  }

  /**
   * Here x is the middle of the cushion, not its left corner, and y the surface it rests on.
   */
  cushion(x: number, y: number, z: number, bright: boolean): void {
    const size = 0.42 * this.stage.scaleAt([x, y, z])
    const [left, bottom] = this.stage.at([x, y, z])
    const fill = bright ? this.home.textile : shade(this.home.accent, 1.1)
    const turn = this.random.integer(-14, 14)
    // The drawing is centred on its own origin, so it is lifted by half its size to rest on the
    // point. The second, identical outline lays the gradient `fall` over the colour; the finished
    // picture has to define that id.
    this.stage.add(
      { x: x - 0.2, y, z: z - 0.08, w: 0.4, h: 0.4, d: 0.14 },
      `<g transform="translate(${left.toFixed(1)} ${(bottom - size / 2).toFixed(1)}) rotate(${turn}) scale(${(size / 100).toFixed(3)})"><path d="M-44-44Q0-34 44-44 36 0 44 44 0 36-44 44-36 0-44-44z" fill="${fill}"/><path d="M-44-44Q0-34 44-44 36 0 44 44 0 36-44 44-36 0-44-44z" fill="url(#fall)"/></g>`,
    )
  }

  /**
   * `height` is the upper surface of the top. At 0.75 with the default thickness the legs end at
   * 0.71 and the top fills the rest.
   */
  table(x: number, z: number, w: number, d: number, height: number, colour = this.home.wood, thick = 0.04): void {
    const { stage } = this
    stage.shadow(x, z, w, d, 0.7)
    const leg = 0.05
    for (const [lx, lz] of [
      [x + 0.04, z + 0.04],
      [x + w - leg - 0.04, z + 0.04],
      [x + 0.04, z + d - leg - 0.04],
      [x + w - leg - 0.04, z + d - leg - 0.04],
    ] as const)
      // prettier-ignore
      stage.block(lx, 0, lz, leg, height - thick, leg, shade(colour, 0.85))
    stage.block(x, height - thick, z, w, thick, d, colour, 0.01)
  }

  chair(x: number, z: number, back: 'far' | 'near' | 'left' | 'right', colour = this.home.textile): void {
    const { stage } = this
    const size = 0.44
    stage.shadow(x, z, size, size, 0.6)
    const legs = shade(this.home.wood, 0.8)
    for (const [dx, dz] of [
      [0.02, 0.02],
      [size - 0.05, 0.02],
      [0.02, size - 0.05],
      [size - 0.05, size - 0.05],
    ] as const)
      // prettier-ignore
      stage.block(x + dx, 0, z + dz, 0.03, 0.42, 0.03, legs)
    stage.block(x, 0.42, z, size, 0.06, size, colour, 0.03)
    // Picks position and footprint of the back rest from four cases. 'far' lies at the greater z,
    // away from the viewer. The rest starts at 0.48, where the 0.06 thick seat ends.
    const [bx, bz, bw, bd] = {
      far: [x, z + size - 0.05, size, 0.05],
      near: [x, z, size, 0.05],
      left: [x, z, 0.05, size],
      right: [x + size - 0.05, z, 0.05, size],
    }[back] as [number, number, number, number]
    stage.block(bx, 0.48, bz, bw, 0.4, bd, colour, 0.03)
  }

  /** A cabinet with fronts towards the viewer, the left or the right. */
  cabinet(
    x: number,
    y: number,
    z: number,
    w: number,
    h: number,
    d: number,
    colour: string,
    face: 'near' | 'left' | 'right',
    doors: number,
    handles = this.home.metal,
  ): void {
    // prettier-ignore
    const { stage } = this
    // Cabinets that hang on a wall start higher up and cast no floor shadow.
    if (y < 0.1) stage.shadow(x, z, w, d)
    // Seams and handles are appended to this same string and added as one item, so nothing else on
    // the stage can come between a cabinet and its fronts.
    let svg = stage.faces(x, y, z, w, h, d, colour)
    const seam = shade(colour, 0.72)
    for (let index = 0; index < doors; index += 1) {
      const from = index / doors
      const to = (index + 1) / doors
      // Maps a share of the front's length and a share of its height to a point in the room, so
      // the loop below works the same for all three faces.
      const on = (share: number, up: number): [number, number, number] =>
        face === 'near' ? [x + w * share, y + h * up, z] : face === 'right' ? [x + w, y + h * up, z + d * share] : [x, y + h * up, z + d * share] // prettier-ignore
      const visible = face === 'near' ? stage.eye[2] < z : face === 'right' ? stage.eye[0] > x + w : stage.eye[0] < x
      // A front shows only if the eye is on its outer side. That does not depend on the door, so
      // the first test settles it and the cabinet stays a plain box.
      if (!visible) break
      if (index > 0) svg += stage.line(on(from, 0), on(from, 1), seam, 1.3)
      // Handles alternate sides so that doors pair up: with two doors they sit at 0.46 and 0.54 of
      // the width, either side of the seam.
      const grip = index % 2 ? from + 0.08 / doors : to - 0.08 / doors
      // Fronts higher than 0.5 get upright handles, near the bottom when the cabinet hangs above 1
      // m and near the top otherwise. Lower ones get a horizontal bar, as on a drawer.
      svg +=
        h > 0.5
          ? stage.line(on(grip, y > 1 ? 0.08 : 0.62), on(grip, y > 1 ? 0.28 : 0.84), handles, 2.2)
          : stage.line(on(from + 0.35 / doors, 0.78), on(to - 0.35 / doors, 0.78), handles, 2)
    }
    stage.add({ x, y, z, w, h, d }, svg)
  }

  /**
   * x and z mark the centre of the pot. The default height takes a random draw only when none is
   * passed. A y other than 0 means the plant stands on something, so there is no floor shadow.
   */
  plant(x: number, z: number, height = this.random.between(0.9, 1.7), y = 0): void {
    const { stage, random } = this
    const pot = height * 0.3
    if (y === 0) stage.shadow(x - 0.14, z - 0.14, 0.28, 0.28, 0.8)
    const scale = stage.scaleAt([x, y, z])
    const [left, bottom] = stage.at([x, y, z])
    // The drawing is 100 units high whatever the plant's height, so the pot, 0.3 of it, always
    // takes 30.
    const size = (height * scale) / 100
    const greens = ['#4F7F57', '#6B9A66', '#3F6B4C', '#88AE77']
    const tall = random.chance(0.5)
    // The tall form fans 13 leaves from the pot's rim in steps of 13 degrees, from -78 to 78, each
    // slightly off; its longest leaf reaches 30 + 66 = 96. The other form scatters 22 shorter
    // leaves along a stem.
    const leaves = Array.from({ length: tall ? 13 : 22 }, (_, index) => {
      const turn = tall ? (index - 6) * 13 + random.integer(-5, 5) : random.integer(-105, 105)
      const long = random.integer(30, tall ? 66 : 46)
      return `<path d="M0 0Q${tall ? 8 : 15}-${long / 2} 0-${long}Q-${tall ? 8 : 15}-${long / 2} 0 0" fill="${random.pick(greens)}" transform="translate(0 ${tall ? -30 : -36 - random.integer(0, 26)}) rotate(${turn})"/>`
    }).join('')
    const colour = random.pick(['#E9E4DB', '#B9714F', '#5B5F62', '#D9C5A1'])
    stage.add(
      { x: x - 0.2, y, z: z - 0.2, w: 0.4, h: height, d: 0.4 },
      `<g transform="translate(${left.toFixed(1)} ${bottom.toFixed(1)}) scale(${size.toFixed(3)})">${tall ? '' : '<path d="M0-28V-60" stroke="#6b5138" stroke-width="3"/>'}${leaves}<path d="M-14-${(pot / height) * 100}H14L10 0H-10z" fill="${colour}"/><path d="M3-30H14L10 0H3z" fill="#000" fill-opacity=".14"/></g>`,
    )
  }

  floorLamp(x: number, z: number): void {
    const { stage, home } = this
    stage.shadow(x - 0.12, z - 0.12, 0.24, 0.24, 0.6)
    const [left, bottom] = stage.at([x, 0, z])
    // Dividing by 100 makes one unit in the drawing a centimetre: the shade's top at 158 fits the
    // 1.6 m box below. The table lamp and the pendant use the same scale.
    const scale = stage.scaleAt([x, 0, z]) / 100
    // Lamps glow strongly at dusk and faintly at other hours. The gradient `glow` must be defined
    // by the finished picture.
    const glow = home.hour === 'dusk' ? 0.75 : 0.18
    stage.add(
      { x: x - 0.2, y: 0, z: z - 0.2, w: 0.4, h: 1.6, d: 0.4 },
      `<g transform="translate(${left.toFixed(1)} ${bottom.toFixed(1)}) scale(${scale.toFixed(3)})"><circle cy="-140" r="110" fill="url(#glow)" fill-opacity="${glow}"/><path d="M0 0V-130" stroke="${home.metal}" stroke-width="2.6"/><ellipse rx="14" ry="3.5" fill="${home.metal}"/><path d="M-22-122H22L14-158H-14z" fill="#FFF3D6"/></g>`,
    )
  }

  /**
   * y is the surface under the lamp. It casts no shadow of its own, since the piece beneath has
   * one already.
   */
  tableLamp(x: number, y: number, z: number): void {
    const { stage, home } = this
    const [left, bottom] = stage.at([x, y, z])
    const scale = stage.scaleAt([x, y, z]) / 100
    stage.add(
      { x: x - 0.12, y, z: z - 0.12, w: 0.24, h: 0.42, d: 0.24 },
      `<g transform="translate(${left.toFixed(1)} ${bottom.toFixed(1)}) scale(${scale.toFixed(3)})"><circle cy="-30" r="70" fill="url(#glow)" fill-opacity="${home.hour === 'dusk' ? 0.85 : 0.25}"/><path d="M-5 0H5L3-20H-3z" fill="${home.metal}"/><path d="M-14-18H14L9-42H-9z" fill="#FFF1CF"/></g>`,
    )
  }

  /**
   * `drop` is the length of the cable from the ceiling. In a room 2.7 high, a drop of 0.9 hangs
   * the lamp at 1.8, and its box runs from 1.6 up to the ceiling.
   */
  pendant(x: number, z: number, drop: number): void {
    const { stage, home, random } = this
    const from = stage.at([x, home.height, z])
    const [left, top] = stage.at([x, home.height - drop, z])
    const scale = stage.scaleAt([x, home.height - drop, z]) / 100
    const shadeOf = random.pick([home.metal, home.textile, '#F7F2E6', home.wood])
    // These snippets leave their last tag open on purpose: the template below adds the fill and
    // closes it. A new shape must end the same way.
    const shape = random.pick(['<path d="M-22 20Q-20-4 0-6 20-4 22 20z"', '<circle cy="8" r="17"', '<path d="M-8 22V-6H8V22z"', '<path d="M-30 10Q0-12 30 10Q0 18-30 10z"']) // prettier-ignore
    stage.add(
      { x: x - 0.2, y: home.height - drop - 0.2, z: z - 0.2, w: 0.4, h: drop + 0.2, d: 0.4 },
      `<path d="M${from[0].toFixed(1)} ${from[1].toFixed(1)}L${left.toFixed(1)} ${top.toFixed(1)}" stroke="#555" stroke-width="1.4"/><g transform="translate(${left.toFixed(1)} ${top.toFixed(1)}) scale(${scale.toFixed(3)})"><circle cy="14" r="90" fill="url(#glow)" fill-opacity="${home.hour === 'dusk' ? 0.8 : 0.2}"/>${shape} fill="${shadeOf}"/><ellipse cy="21" rx="10" ry="3" fill="#FFF3CF"/></g>`,
    )
  }

  bed(x: number, z: number, w: number, d: number, head: 'far' | 'left' | 'right'): void {
    const { stage, home, random } = this
    stage.shadow(x, z, w, d, 1.2)
    // Board and cover are drawn before the direction is looked at, so both branches use up the
    // same number of random draws.
    const board = random.chance(0.5) ? home.wood : home.sofa
    const [linen, cover] = ['#FBF9F5', random.pick([home.textile, home.sofa, home.accent, '#F1ECE3'])]
    stage.block(x, 0.06, z, w, 0.22, d, shade(board, 0.92), 0.01)
    if (head === 'far') {
      // The headboard stands behind the given depth, so the bed takes 0.08 more than d on that
      // side.
      stage.block(x - 0.04, 0.06, z + d, w + 0.08, 0.98, 0.08, board, 0.03)
      stage.block(x + 0.02, 0.28, z + 0.03, w - 0.04, 0.2, d - 0.03, linen, 0.05)
      // The linen ends at 0.48, so the cover starts just above it at 0.485. It spans 0.62 of the
      // length from the foot, leaving the pillows free, and juts out 0.02 beyond the frame.
      stage.block(x - 0.02, 0.485, z - 0.02, w + 0.04, 0.07, d * 0.62, cover, 0.05)
      const pillow = (w - 0.2) / 2
      // Two pillows share the width: at w = 1.6 each is 0.7, covering 0.07 to 0.77 and 0.83 to
      // 1.53, with 0.07 left at both ends.
      for (const index of [0, 1]) stage.block(x + 0.07 + index * (pillow + 0.06), 0.49, z + d - 0.42, pillow, 0.14, 0.34, '#FFFFFF', 0.07) // prettier-ignore
      stage.block(x - 0.03, 0.56, z + d * 0.18, w + 0.06, 0.03, 0.42, home.accent, 0.03)
    } else {
      const left = head === 'left'
      stage.block(left ? x - 0.08 : x + w, 0.06, z - 0.04, 0.08, 0.98, d + 0.08, board, 0.03)
      stage.block(x + 0.02, 0.28, z + 0.02, w - 0.04, 0.2, d - 0.04, linen, 0.05)
      // Keeps the cover at the foot end: with the head on the left it starts at 0.38 of the width,
      // otherwise just before x.
      stage.block(left ? x + w * 0.38 : x - 0.02, 0.485, z - 0.02, w * 0.62 + 0.02, 0.07, d + 0.04, cover, 0.05)
      const pillow = (d - 0.2) / 2
      for (const index of [0, 1]) stage.block(left ? x + 0.08 : x + w - 0.42, 0.49, z + 0.07 + index * (pillow + 0.06), 0.34, 0.14, pillow, '#FFFFFF', 0.07) // prettier-ignore
    }
  }

  /** Books and things along a shelf. */
  books(x: number, y: number, z: number, w: number, d: number): void {
    const { random, home } = this
    // Moves on by the width of each book, and one in four on average is left out as a gap.
    // Stopping 0.08 before the end leaves room for the widest, 0.06, so none sticks out.
    for (let at = x; at < x + w - 0.08;) {
      const wide = random.between(0.025, 0.06)
      if (random.chance(0.75))
        this.stage.block(at, y, z, wide, random.between(0.16, 0.25), d, random.pick([home.accent, home.textile, home.sofa, '#E8E2D6', '#5B6770', '#B7836A'])) // prettier-ignore
      at += wide + 0.004
    }
  }

  shelf(x: number, z: number, w: number, h: number, colour = this.home.wood): void {
    const { stage } = this
    stage.shadow(x, z, w, 0.3)
    const open = shade(colour, 0.7)
    stage.block(x, 0, z + 0.28, w, h, 0.02, open)
    stage.block(x, 0, z, 0.03, h, 0.28, colour)
    stage.block(x + w - 0.03, 0, z, 0.03, h, 0.28, colour)
    // Boards are about 0.38 apart: a height of 1.9 gives 5 levels, spaced 1.87 / 5 = 0.374. That
    // leaves 0.344 clear, enough for the tallest book at 0.25. h must be at least 0.19, or levels
    // would be 0 and the division below would fail.
    const levels = Math.round(h / 0.38)
    for (let level = 0; level <= levels; level += 1) {
      const y = (h - 0.03) * (level / levels)
      stage.block(x + 0.03, y, z, w - 0.06, 0.03, 0.28, colour)
      // The bottom and top boards stay empty; only those between carry books.
      if (level < levels && level > 0) this.books(x + 0.05, y + 0.03, z + 0.05, w - 0.1, 0.18)
    }
  }
}
