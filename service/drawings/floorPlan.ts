/*
 * Draws a floor plan of 800 by 600 units as SVG markup from a table of room layouts. The number of
 * bedrooms selects a group of layouts; the random source then picks one, may mirror it, and
 * chooses paper, ink and colouring. The rooms are converted once from table units to drawing
 * units, and furniture, doors, windows and labels are all derived from those converted rectangles.
 * The pieces are gathered as strings and joined at the end in painting order, which matters
 * because doors and windows are made by painting over walls.
 */
import type { Random } from '../data/random'
import type { Home } from './home'
import { shade } from './stage'

/**
 * Used in two units: table units in LAYOUTS, drawing units once floorPlan has scaled them. In
 * both, x and y are the upper left corner. Doors are found by comparing edges, so neighbouring
 * rooms in a layout must meet exactly.
 */
interface Area {
  kind: 'Living' | 'Dining' | 'Kitchen' | 'Bath' | 'Bedroom' | 'Master' | 'Study' | 'Balcony' | 'Hall'
  x: number
  y: number
  w: number
  h: number
}

/** Rooms over a field 100 wide and 70 high; the halls and living rooms lead to the others. */
const LAYOUTS: Area[][][] = [
  [
    [
      { kind: 'Living', x: 0, y: 0, w: 64, h: 70 },
      { kind: 'Kitchen', x: 64, y: 0, w: 36, h: 28 },
      { kind: 'Bath', x: 64, y: 28, w: 36, h: 42 },
    ],
    [
      { kind: 'Living', x: 0, y: 24, w: 100, h: 46 },
      { kind: 'Kitchen', x: 0, y: 0, w: 52, h: 24 },
      { kind: 'Bath', x: 52, y: 0, w: 48, h: 24 },
    ],
  ],
  [
    [
      { kind: 'Living', x: 0, y: 0, w: 52, h: 48 },
      { kind: 'Balcony', x: 0, y: 48, w: 52, h: 14 },
      { kind: 'Bedroom', x: 52, y: 0, w: 48, h: 38 },
      { kind: 'Bath', x: 76, y: 38, w: 24, h: 32 },
      { kind: 'Kitchen', x: 52, y: 38, w: 24, h: 32 },
    ],
    [
      { kind: 'Living', x: 0, y: 22, w: 58, h: 48 },
      { kind: 'Kitchen', x: 0, y: 0, w: 34, h: 22 },
      { kind: 'Bath', x: 34, y: 0, w: 24, h: 22 },
      { kind: 'Bedroom', x: 58, y: 0, w: 42, h: 70 },
    ],
  ],
  [
    [
      { kind: 'Living', x: 0, y: 0, w: 46, h: 46 },
      { kind: 'Kitchen', x: 0, y: 46, w: 30, h: 24 },
      { kind: 'Hall', x: 46, y: 28, w: 54, h: 12 },
      { kind: 'Bedroom', x: 46, y: 0, w: 30, h: 28 },
      { kind: 'Bath', x: 76, y: 0, w: 24, h: 28 },
      { kind: 'Master', x: 46, y: 40, w: 54, h: 30 },
      { kind: 'Balcony', x: 30, y: 46, w: 16, h: 24 },
    ],
    [
      { kind: 'Living', x: 28, y: 0, w: 44, h: 52 },
      { kind: 'Balcony', x: 28, y: 52, w: 44, h: 13 },
      { kind: 'Master', x: 72, y: 0, w: 28, h: 42 },
      { kind: 'Bath', x: 72, y: 42, w: 28, h: 23 },
      { kind: 'Bedroom', x: 0, y: 30, w: 28, h: 35 },
      { kind: 'Kitchen', x: 0, y: 0, w: 28, h: 30 },
    ],
  ],
  [
    [
      { kind: 'Living', x: 0, y: 18, w: 42, h: 52 },
      { kind: 'Kitchen', x: 0, y: 0, w: 42, h: 18 },
      { kind: 'Hall', x: 42, y: 28, w: 58, h: 11 },
      { kind: 'Bedroom', x: 42, y: 0, w: 24, h: 28 },
      { kind: 'Bedroom', x: 66, y: 0, w: 34, h: 28 },
      { kind: 'Bath', x: 42, y: 39, w: 20, h: 31 },
      { kind: 'Master', x: 62, y: 39, w: 38, h: 31 },
    ],
    [
      { kind: 'Living', x: 30, y: 0, w: 40, h: 40 },
      { kind: 'Dining', x: 30, y: 40, w: 40, h: 30 },
      { kind: 'Master', x: 70, y: 0, w: 30, h: 38 },
      { kind: 'Bath', x: 70, y: 38, w: 30, h: 32 },
      { kind: 'Bedroom', x: 0, y: 0, w: 30, h: 25 },
      { kind: 'Bedroom', x: 0, y: 25, w: 30, h: 22 },
      { kind: 'Kitchen', x: 0, y: 47, w: 30, h: 23 },
    ],
  ],
]

/**
 * Takes the bedroom count first and returns the actual drawing function, so a plan can be passed
 * around like any other drawing that needs just a random source and a home.
 */
export const floorPlan =
  (bedrooms: number) =>
  (random: Random, home: Home): string => {
    // Index 0 holds the homes without a separate bedroom; counts above 3 share the last group. The
    // order of the random draws from here on decides the result, so an added or moved draw changes
    // the plan that a given random state yields.
    const layout = random.pick(LAYOUTS[Math.min(bedrooms, 3)]!)
    const [acrossways, upsideDown] = [random.chance(0.5), random.chance(0.4)]
    // The field's 100 units become 610, which leaves 95 free on either side of the 800.
    const scale = 6.1
    // Layouts are 70 or 65 units high, so the real lower edge is needed both to flip a plan and to
    // centre it on y = 300.
    const bottom = Math.max(...layout.map(({ y, h }) => y + h))
    // Mirroring measures from the opposite edge and subtracts the room's own size to get its new
    // upper left corner: a kitchen at x 64, 36 wide, moves to 100 - 64 - 36 = 0, drawn at 95.
    const areas = layout.map((area) => ({
      ...area,
      x: 95 + (acrossways ? 100 - area.x - area.w : area.x) * scale,
      y: 300 + ((upsideDown ? bottom - area.y - area.h : area.y) - bottom / 2) * scale,
      w: area.w * scale,
      h: area.h * scale,
    }))
    const paper = random.pick(['#FFFFFF', '#FBF9F4', '#F4F7F8'])
    const ink = random.pick(['#363D42', '#4A4038', '#2F4557'])
    const coloured = random.chance(0.7)
    const wet = shade(home.tile, 1.3)
    const fills: Record<Area['kind'], string> = {
      Living: shade(home.floor, 1.62),
      Dining: shade(home.floor, 1.62),
      Hall: shade(home.floor, 1.7),
      Study: shade(home.floor, 1.66),
      Bedroom: shade(home.textile, 1.62),
      Master: shade(home.textile, 1.55),
      Kitchen: wet,
      Bath: shade(wet, 0.95),
      Balcony: '#E7ECDF',
    }
    const thin = `fill="${paper}" stroke="${ink}" stroke-opacity=".55" stroke-width="1.6"`
    // `rest` replaces the whole paint style, not just part of it; walls and floors pass their own,
    // with a radius of 0 for square corners.
    const rect = (x: number, y: number, w: number, h: number, rest = thin, round = 3) =>
      `<rect x="${x.toFixed(1)}" y="${y.toFixed(1)}" width="${w.toFixed(1)}" height="${h.toFixed(1)}" rx="${round}" ${rest}/>`

    // Works on converted rooms and measures from their edges in drawing units, so a mirrored plan
    // moves its rooms but does not mirror the furniture inside them.
    const furnish = ({ kind, x, y, w, h }: Area): string => {
      const [right, low] = [x + w, y + h]
      switch (kind) {
        case 'Bedroom':
        case 'Master': {
          // The pillow sizes follow from this: at 88 each is 35 high, covering 18 to 53 and 59 to
          // 94 below the room's top, which leaves 6 at both ends of the bed and 6 between them.
          const wide = kind === 'Master' ? 88 : 66
          return (
            rect(x + 12, y + 12, 92, wide) +
            rect(x + 17, y + 18, 22, wide / 2 - 9) +
            rect(x + 17, y + wide / 2 + 15, 22, wide / 2 - 9) +
            rect(right - 32, y + 12, 22, Math.min(100, h - 30))
          )
        }
        case 'Living':
          return (
            rect(x + 14, low - 118, 38, 100, thin, 9) +
            rect(x + 74, low - 96, 34, 56) +
            rect(x + Math.min(w - 24, 190), low - 108, 12, 84) +
            rect(right - 100, y + 20, 70, 44) +
            [0, 1, 2].map((index) => rect(right - 96 + index * 23, y + 67, 16, 10)).join('')
          )
        case 'Dining':
          return rect(x + w / 2 - 60, y + 22, 120, 54) + [0, 1, 2].map((index) => rect(x + w / 2 - 52 + index * 38, y + 80, 26, 14)).join('') // prettier-ignore
        case 'Kitchen':
          // Fits the narrowest kitchen in the table: 24 units become 146.4, where the rings end 57
          // from the left and the rounded rect starts at about 80.
          return (
            rect(x + 8, y + 8, w - 16, 26) +
            [0, 1].map((index) => `<circle cx="${x + 30 + index * 20}" cy="${y + 21}" r="7" ${thin}/>`).join('') +
            rect(right - 66, y + 12, 34, 17, thin, 6)
          )
        case 'Bath':
          // The tub is capped at 120 but shrinks with the room: a bath 20 units wide is 122 when
          // drawn, so its tub gets 106.
          return (
            rect(x + 8, low - 48, Math.min(w - 16, 120), 40, thin, 14) +
            `<ellipse cx="${right - 28}" cy="${y + 32}" rx="13" ry="17" ${thin}/>` +
            rect(right - 42, y + 8, 28, 10) +
            rect(x + 8, y + 8, 40, 26, thin, 10)
          )
        default:
          return ''
      }
    }

    // Each room opens on its longest side shared with a hall, or else with the living room.
    const doors = areas.flatMap((area) => {
      if (area.kind === 'Living' || area.kind === 'Hall') return []
      const shared = (['Hall', 'Living', 'Dining', 'Kitchen'] as const)
        .flatMap((kind) => areas.filter((other) => other.kind === kind && other !== area))
        .flatMap((other) => {
          // The overlap of both rectangles. For rooms that touch along a wall it is nearly zero in
          // one direction, and its extent in the other is the length of the shared wall.
          const [left, right] = [Math.max(area.x, other.x), Math.min(area.x + area.w, other.x + other.w)]
          const [top, low] = [Math.max(area.y, other.y), Math.min(area.y + area.h, other.y + other.h)]
          // More than 50 is required because the door starts 12 in from the corner and is 36 wide,
          // 48 in all. The tolerance of 1 absorbs rounding errors from scaling.
          if (right - left > 50 && Math.abs(top - low) < 1) return [{ x: left + 12, y: top, flat: true }]
          if (low - top > 50 && Math.abs(right - left) < 1) return [{ x: left, y: top + 12, flat: false }]
          return []
        })[0]
      if (!shared) return []
      const { x, y, flat } = shared
      // Points from the wall into the room that owns the door: -1 when that room lies above or to
      // the left of the wall, otherwise 1.
      const inward = flat ? (area.y < y - 1 ? -1 : 1) : area.x < x - 1 ? -1 : 1
      // At 10 wide the paper-coloured stroke covers the full 8 of a wall, leaving an opening.
      const gap = `stroke="${paper}" stroke-width="10"`
      const leaf = `fill="none" stroke="${ink}" stroke-opacity=".6" stroke-width="1.8"`
      // The leaf is drawn at a right angle to the wall, then a quarter circle runs from its tip to
      // the far end of the opening. The sweep flag has to change with the direction, or the arc
      // would bulge the wrong way.
      return flat
        ? `<path d="M${x} ${y}h36" ${gap}/><path d="M${x} ${y}v${36 * inward}A36 36 0 0 ${inward > 0 ? 0 : 1} ${x + 36} ${y}" ${leaf}/>`
        : `<path d="M${x} ${y}v36" ${gap}/><path d="M${x} ${y}h${36 * inward}A36 36 0 0 ${inward > 0 ? 1 : 0} ${x} ${y + 36}" ${leaf}/>`
    })

    const [left, right] = [Math.min(...areas.map(({ x }) => x)), Math.max(...areas.map(({ x, w }) => x + w))]
    const [top, low] = [Math.min(...areas.map(({ y }) => y)), Math.max(...areas.map(({ y, h }) => y + h))]
    // Gives a room at most one window, on the first outer edge it touches in the order top,
    // bottom, left, right, centred over half of that side. Rooms that touch no outer edge get
    // none.
    const panes = areas.flatMap(({ kind, x, y, w, h }) => {
      if (kind === 'Balcony' || kind === 'Hall') return []
      const pane = (path: string) =>
        `<path d="${path}" stroke="${paper}" stroke-width="9"/><path d="${path}" stroke="#6FA3BF" stroke-width="3.4"/>`
      if (Math.abs(y - top) < 1) return pane(`M${x + w * 0.25} ${y}h${w * 0.5}`)
      if (Math.abs(y + h - low) < 1) return pane(`M${x + w * 0.25} ${y + h}h${w * 0.5}`)
      if (Math.abs(x - left) < 1) return pane(`M${x} ${y + h * 0.25}v${h * 0.5}`)
      return Math.abs(x + w - right) < 1 ? pane(`M${x + w} ${y + h * 0.25}v${h * 0.5}`) : []
    })

    // Counts 24 units to the foot and 2 to the inch, rounding down: a room 64 units wide is 390.4
    // drawn, which is 16 feet with 6.4 left over, so 16'3".
    const feet = (size: number) => `${Math.floor(size / 24)}'${Math.floor((size % 24) / 2)}"`
    const names = areas.map(({ kind, x, y, w, h }) => {
      // Small rooms get a smaller name, without measurements. A kitchen 24 units wide, 146.4
      // drawn, falls just under the limit.
      const small = w < 150 || h < 90
      // Names sit below the middle, at 0.62 of the height, except in balconies and halls, which
      // have no furniture. The paper-coloured outline is painted under the letters and keeps them
      // readable over furniture lines.
      const text = (up: number, size: number, value: string, weight: number) =>
        `<text x="${x + w / 2}" y="${y + h * (kind === 'Balcony' || kind === 'Hall' ? 0.5 : 0.62) + up}" font-size="${size}" font-weight="${weight}" stroke="${paper}" stroke-width="4" paint-order="stroke">${value}</text>`
      return (
        text(small ? 5 : 0, small ? 14 : 18, kind === 'Master' ? 'Master bedroom' : kind, 600) +
        (small || kind === 'Hall' ? '' : text(20, 13, `${feet(w)} × ${feet(h)}`, 400))
      )
    })

    // All floors go down before the first wall, since a later floor would cover half of its
    // neighbour's wall stroke. Windows and doors follow the walls because they erase parts of
    // them, and names come last so that nothing crosses them.
    return (
      `<rect width="800" height="600" fill="${paper}"/>` +
      areas
        .map(
          (area) =>
            rect(area.x, area.y, area.w, area.h, `fill="${coloured ? fills[area.kind] : paper}"`, 0) + furnish(area),
        )
        .join('') + // prettier-ignore
      areas
        .map(({ kind, x, y, w, h }) =>
          rect(x, y, w, h, `fill="none" stroke="${ink}" stroke-width="${kind === 'Balcony' ? 2.5 : 8}"`, 0),
        )
        .join('') + // prettier-ignore
      panes.join('') +
      doors.join('') +
      `<g font-family="sans-serif" text-anchor="middle" fill="${ink}">${names.join('')}</g>` +
      `<g transform="translate(752 52)" fill="${ink}"><circle r="17" fill="none" stroke="${ink}" stroke-width="1.5"/><path d="M0-13 5 9 0 5-5 9z"/></g>`
    )
  }
