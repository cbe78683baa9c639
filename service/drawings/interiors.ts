/*
 * Draws single rooms, and the outlook from a balcony, as picture strings. A scene settles its size
 * and viewpoint, most of them by way of sideOf, builds a Room with these, places furniture and
 * fittings in it and returns room.picture(). Positions run in x from the left wall, in height from
 * the floor and in z from the front towards the back wall. Solid things go through the room's
 * methods or the stage, while flat markings are made as markup and handed to room.put. Choices
 * come from the one random passed in, so an added or moved draw shifts the ones after it.
 */
import type { Random } from '../data/random'
import type { Home } from './home'
import { Room, type Wall } from './room'
import { shade, type Point3 } from './stage'

type Scene = (random: Random, home: Home) => string

/**
 * The two sides mirror each other: 0.16 and 0.84 lie equally far from the middle, and the turn
 * changes sign with them. Some scenes scale these values to bring the viewer nearer the middle or
 * to look more squarely ahead.
 */
const sideOf = (random: Random) => {
  const left = random.chance(0.5)
  // Standing at one side, looking towards the other.
  return { near: (left ? 'left' : 'right') as 'left' | 'right', from: left ? 0.16 : 0.84, turn: left ? 0.36 : -0.36 }
}

export const living: Scene = (random, home) => {
  const { near, from, turn } = sideOf(random)
  // This far holds 'left' or 'right', the wall opposite near. It is not the literal 'far' passed
  // to sofas, chairs and beds, which stands for the back of the room.
  const far = near === 'left' ? 'right' : 'left'
  const { width, depth, height } = home
  const plan = random.pick(['window ahead', 'window ahead', 'sofa ahead', 'window beside'])
  // The window goes on the back wall or the far one, which leaves the near wall free for the
  // cabinet and the air conditioner. The accent colour below takes whichever of back and far has
  // no window.
  const windows: Wall = plan === 'window ahead' ? 'back' : far
  const accentWall = random.chance(0.45) ? { [plan === 'window ahead' ? far : 'back']: home.accent } : {}
  // The home is passed twice, first for its colours and then for its width, depth and height. The
  // other scenes pass a size of their own as the third argument.
  const room = new Room(home, random, home, { from, turn: turn * random.between(0.6, 1), windows }, accentWall)
  const { stage } = room
  // Layouts are written as if the viewer stood at the left, and this flips them for the right. The
  // item's own width is needed because x is its left edge: in a room 4 wide, a sofa 0.9 wide at
  // 3.05 moves to 4 - 3.05 - 0.9 = 0.05, keeping the same gap to the far wall.
  const mirrored = (x: number, w: number) => (near === 'left' ? x : width - x - w)

  if (plan === 'window ahead') {
    const full = random.chance(0.4)
    const [start, end] = [width * 0.14, width * random.between(0.78, 0.88)]
    room.window('back', start, end, full ? 0.08 : random.between(0.5, 0.9), height - 0.3, random.integer(2, 4))
    if (random.chance(0.7)) room.curtains('back', start, end, random.pick([home.textile, '#F4F0E8', home.accent]))
    // The sofa stands lengthwise along the far wall with 0.7 left behind it. Up to a depth of 4.7
    // it shrinks with the room and starts at z 1.7: a depth of 4 gives a length of 1.6. Beyond
    // that it stays 2.3 long and moves back. The depth must exceed 2.4, or the length is no longer
    // positive.
    const sofaLong = Math.min(2.3, depth - 2.4)
    const sofaZ = depth - 0.7 - sofaLong
    const sofaX = mirrored(width - 0.95, 0.9)
    room.rug(mirrored(width - 2.7, 1.9), sofaZ - 0.1, 1.9, sofaLong + 0.2)
    room.sofa(sofaX, sofaZ, 0.9, sofaLong, far)
    room.table(mirrored(width - 1.95, 0.6), sofaZ + sofaLong / 2 - 0.45, 0.6, 0.9, 0.36)
    room.art(far, sofaZ + sofaLong / 2, 1.55, random.between(0.9, 1.4), random.between(0.6, 0.8))
    const unitX = mirrored(0.02, 0.38)
    // A cabinet is given the side its doors face, so this one at the near wall gets far. Sofas,
    // chairs and beds are given the side their back or head is at, so the sofa at the far wall
    // gets far as well.
    room.cabinet(unitX, 0.12, depth - 2.6, 0.38, 0.36, 1.7, random.pick([home.wood, home.cabinet]), far, 3)
    // The two x values are mirrored(0.08, 0.05) written out. The screen is centred on the cabinet,
    // since both have their middle at depth - 1.75.
    stage.block(near === 'left' ? 0.08 : width - 0.13, 0.6, depth - 2.35, 0.05, 0.68, 1.2, '#1E2225')
    // A plant is placed by its centre, not its left edge, so half of the 0.3 is added back after
    // mirroring. Either way it stands 0.3 from the near wall.
    room.plant(mirrored(0.15, 0.3) + 0.15, depth - 0.35)
    if (random.chance(0.6)) room.floorLamp(mirrored(width - 0.4, 0.1), depth - 0.4)
    // At a width of 4.2 the chair spans 1.43 to 2.13, just clear of the coffee table, which starts
    // at 2.25. A narrower room would push the two together.
    if (width > 4.2) {
      const chairX = mirrored(width * 0.34, 0.7)
      room.sofa(chairX, depth - 1.2, 0.8, 0.75, 'far', random.pick([home.textile, home.accent]))
    }
  } else {
    const sofaWide = random.between(1.9, 2.4)
    // Of the space left beside the sofa, 45% goes on the near side, so it stands slightly off
    // centre. With a width of 4 and a sofa of 2, it starts at 0.9, or at 1.1 when mirrored.
    const sofaX = mirrored((width - sofaWide) * 0.45, sofaWide)
    if (plan === 'window beside') {
      room.window(far, depth * 0.28, depth * 0.82, random.chance(0.5) ? 0.1 : 0.7, height - 0.35, 3)
      room.curtains(far, depth * 0.28, depth * 0.82, random.pick(['#F6F3EC', home.textile]))
    } else room.window(far, depth * 0.4, depth * 0.75, 0.85, height - 0.45, 2)
    room.rug(sofaX - 0.2, depth - 2.6, sofaWide + 0.4, 1.9)
    room.sofa(sofaX, depth - 0.98, sofaWide, 0.92, 'far')
    room.table(sofaX + sofaWide / 2 - 0.5, depth - 2, 1, 0.55, 0.36)
    // Either one wide picture or three small ones, centred over the sofa. The small ones are 0.48
    // wide and 0.62 apart, which leaves gaps of 0.14.
    if (random.chance(0.5)) room.art('back', sofaX + sofaWide / 2, 1.6, 1.3, 0.75)
    else for (const step of [-0.62, 0, 0.62]) room.art('back', sofaX + sofaWide / 2 + step, 1.6, 0.48, 0.62)
    room.floorLamp(sofaX + (near === 'left' ? sofaWide + 0.3 : -0.3), depth - 0.35)
    // The lamp takes the sofa's far end and the plant its near end. The limit of 0.3 keeps the
    // plant off the wall when the sofa leaves little room there.
    room.plant(
      near === 'left' ? Math.max(0.3, sofaX - 0.35) : Math.min(width - 0.3, sofaX + sofaWide + 0.35),
      depth - 0.4,
    )
    if (random.chance(0.5)) room.sofa(mirrored(width - 0.95, 0.8), depth - 2.5, 0.8, 0.8, far, home.textile)
  }
  // Where there is room for it, the dining table stands in front.
  if (depth > 5 && random.chance(0.5)) {
    const x = mirrored(width - 1.75, 1.2)
    room.table(x, 1.6, 1.2, 0.75, 0.74)
    for (const step of [0.12, 0.66]) room.chair(x + step, 2.25, 'far', random.pick([home.wood, home.textile]))
    room.pendant(x + 0.6, 1.95, 0.9)
    // The last argument is the height the plant stands at, here the table top at 0.74.
    room.plant(x + 0.6, 1.95, 0.35, 0.74)
  }
  if (random.chance(0.6)) room.airConditioner(near, depth - 2)
  if (random.chance(0.5)) room.downlights()
  return room.picture()
}

export const bedroom: Scene = (random, home) => {
  const { near, from, turn } = sideOf(random)
  const far = near === 'left' ? 'right' : 'left'
  // The bedroom is a part of the home's size. The floor of 2.9 keeps space for the bed and its
  // side tables: a home 3.5 wide at 0.8 would give 2.8, so 2.9 is used.
  const width = Math.max(2.9, home.width * random.between(0.72, 0.95))
  const depth = home.depth * random.between(0.72, 0.85)
  const { height } = home
  const headAhead = random.chance(0.55)
  const windows: Wall = headAhead ? far : 'back'
  // As in the living room, the accent goes on the wall without the window: the back wall when the
  // bed's head is there, otherwise the far one.
  const room = new Room(home, random, { width, depth, height }, { from, turn: turn * 0.85, zoom: 500, windows }, random.chance(0.6) ? { [headAhead ? 'back' : far]: home.accent } : {}) // prettier-ignore
  const mirrored = (x: number, w: number) => (near === 'left' ? x : width - x - w)
  const bedWide = width > 3.4 ? 1.6 : 1.3
  if (headAhead) {
    room.window(far, depth * 0.35, depth * 0.8, 0.75, height - 0.4, 2)
    room.curtains(far, depth * 0.35, depth * 0.8, random.pick(['#F4F0E8', home.textile, home.sofa]))
    const x = mirrored((width - bedWide) * 0.56, bedWide)
    room.rug(x - 0.35, depth - 2.3, bedWide + 0.7, 1.5)
    room.bed(x, depth - 2.06, bedWide, 1.96, 'far')
    // Each table is 0.42 wide and stands 0.1 from the bed; one that would reach a wall is left
    // out. In a room 2.9 wide the bed of 1.3 starts at about 0.9, so the tables span 0.38 to 0.8
    // and 2.3 to 2.72. The lamps stand at 0.5, which is the tables' 0.1 plus 0.4.
    for (const side of [x - 0.52, x + bedWide + 0.1]) {
      if (side < 0.03 || side + 0.42 > width) continue
      room.cabinet(side, 0.1, depth - 0.42, 0.42, 0.4, 0.38, home.wood, 'near', 1)
      room.tableLamp(side + 0.21, 0.5, depth - 0.22)
    }
    if (random.chance(0.6)) room.art('back', x + bedWide / 2, 1.7, 0.95, 0.55)
    else for (const step of [-0.35, 0.35]) room.art('back', x + bedWide / 2 + step, 1.65, 0.5, 0.6)
  } else {
    const [start, end] = [width * 0.2, width * 0.8]
    room.window('back', start, end, random.chance(0.4) ? 0.4 : 0.8, height - 0.35, 3)
    room.curtains('back', start, end, random.pick(['#F4F0E8', home.textile, home.accent]))
    const z = depth - 0.55 - bedWide
    room.rug(mirrored(width - 2.4, 1.6), z - 0.3, 1.6, bedWide + 0.5)
    // With its head at the far wall the bed lies crosswise, so its length of 1.94 runs in x and
    // bedWide in z. That is why z was worked out from bedWide, with 0.55 left behind the bed.
    room.bed(mirrored(width - 2.05, 1.94), z, 1.94, bedWide, far)
    room.cabinet(mirrored(width - 0.45, 0.42), 0.1, z - 0.5, 0.42, 0.4, 0.4, home.wood, 'near', 1)
    room.tableLamp(mirrored(width - 0.45, 0.42) + 0.21, 0.5, z - 0.3)
    room.art(far, z + bedWide / 2, 1.65, 1.1, 0.6)
  }
  const wardrobe = random.chance(0.65)
  if (wardrobe)
    room.cabinet(mirrored(0.01, 0.58), 0, depth - 1.35, 0.58, 2.2, 1.3, random.pick([home.cabinet, home.wood, '#F5F3EE']), far, 3) // prettier-ignore
  else {
    // The desk takes the wardrobe's place at the near wall. The chair starts at 0.6, just past the
    // desk's edge at 0.58, with its back to the far side, and the lamp stands on the desk top at
    // 0.74.
    room.table(mirrored(0.03, 0.55), depth - 2.1, 0.55, 1.05, 0.74)
    room.chair(mirrored(0.6, 0.44), depth - 1.8, far)
    room.tableLamp(mirrored(0.03, 0.55) + 0.25, 0.74, depth - 1.3)
  }
  if (random.chance(0.6)) room.pendant(width / 2, depth * 0.55, random.between(0.35, 0.6))
  if (random.chance(0.5)) room.airConditioner(near, 1.3)
  return room.picture()
}

export const kitchen: Scene = (random, home) => {
  const { near, from, turn } = sideOf(random)
  const far = near === 'left' ? 'right' : 'left'
  const { height } = home
  // Only a wide home gets an island, and the kitchen is then exactly 4 wide, whatever the home
  // measures. The depth is drawn afresh in both cases.
  const island = home.width > 4.4
  const width = island ? 4 : random.between(2.1, 3)
  const depth = random.between(3.4, 4.2)
  // Without an island the room is narrow, so the viewer is moved halfway to the middle, from 0.16
  // to 0.33, and turned by about a third as much. Homes with planks get a tiled floor in a shade
  // of their counter instead.
  const room = new Room({ ...home, flooring: 'tiles', floor: home.flooring === 'planks' ? shade(home.counter, 0.9) : home.floor }, random, { width, depth, height }, { from: island ? from : 0.5 + (from - 0.5) * 0.5, turn: turn * (island ? 0.8 : 0.35), zoom: 500, windows: 'back' }) // prettier-ignore
  const { stage } = room
  const mirrored = (x: number, w: number) => (near === 'left' ? x : width - x - w)
  const upper = random.chance(0.5) ? home.cabinet : '#FAF9F6'

  // Tiles between the worktop and the cupboards above.
  const splash = (wall: Wall, start: number, end: number) => {
    room.put(room.panel(wall, start, end, 0.9, 1.45, shade(home.tile, 0.97)))
    for (let at = start; at < end; at += 0.15)
      room.put(stage.line(room.on(wall, at, 0.9), room.on(wall, at, 1.45), shade(home.tile, 0.82), 0.9, 0.8))
    for (let up = 0.98; up < 1.45; up += 0.08)
      room.put(stage.line(room.on(wall, start, up), room.on(wall, end, up), shade(home.tile, 0.82), 0.9, 0.8))
  }
  splash(far, 0.9, depth)
  // The tiles are put before the window, which shares the strip between 1.05 and 1.45 with them.
  splash('back', 0, width)
  room.window('back', width * 0.28, width * 0.72, 1.05, 2, 2)

  const side = mirrored(width - 0.6, 0.6)
  // The worktop is 0.62 deep over units of 0.6, so it overhangs by 0.02. Units of 0.86 plus a slab
  // of 0.04 give the height of 0.9 that everything standing on it uses. It starts at z 1.58, where
  // the fridge ends.
  const topX = mirrored(width - 0.62, 0.62)
  room.cabinet(side, 0, 1.6, 0.6, 0.86, depth - 1.6, home.cabinet, near, 4)
  stage.block(topX, 0.86, 1.58, 0.62, 0.04, depth - 1.58, home.counter)
  // The run along the back stops where the side run begins, so the two meet in the corner without
  // overlapping. The slab below follows the same rule with 0.62.
  room.cabinet(mirrored(0.01, width - 0.61), 0, depth - 0.6, width - 0.61, 0.86, 0.6, home.cabinet, 'near', 3)
  stage.block(mirrored(0, width - 0.62), 0.86, depth - 0.62, width - 0.62, 0.04, 0.62, home.counter)
  // Cupboards above, the hood between them.
  const above = mirrored(width - 0.34, 0.34)
  room.cabinet(above, 1.45, 1.6, 0.34, 0.75, 0.7, upper, near, 2)
  // The first cupboard ends at z 2.3 and this one starts at 2.95. Hood, duct and hob all fit in
  // that gap, so changing one of these z values means changing the others.
  room.cabinet(above, 1.45, 2.95, 0.34, 0.75, depth - 2.95, upper, near, 2)
  stage.block(mirrored(width - 0.42, 0.42), 1.5, 2.32, 0.42, 0.1, 0.62, '#C9CDCF')
  stage.block(mirrored(width - 0.3, 0.3), 1.6, 2.48, 0.3, 0.6, 0.3, '#C2C7C9')
  stage.block(mirrored(width - 0.55, 0.48), 0.9, 2.35, 0.48, 0.012, 0.58, '#1F2326')
  // The pot stands at 0.912, the worktop's 0.9 plus the hob's thickness of 0.012.
  if (random.chance(0.7)) stage.block(mirrored(width - 0.42, 0.22), 0.912, 2.45, 0.22, 0.14, 0.22, random.pick(['#B9473B', '#3C5A6B', '#D8D9D8', '#E2B04A']), 0.03) // prettier-ignore
  // Fridge at the near end.
  const fridge = random.pick(['#DDE0E1', '#F5F5F3', '#43484C'])
  stage.shadow(mirrored(width - 0.66, 0.66), 0.9, 0.66, 0.68)
  room.cabinet(mirrored(width - 0.66, 0.66), 0.02, 0.9, 0.66, 1.78, 0.68, fridge, near, 1)
  // Sink, tap and what stands about.
  const tap = stage.at([width / 2, 0.9, depth - 0.2])
  // Dividing by 100 lets the tap's path be written in hundredths: its height of 34 becomes 0.34 in
  // the room, which fits the box of 0.35 given with it.
  const scale = stage.scaleAt([width / 2, 0.9, depth - 0.2]) / 100
  stage.add({ x: width / 2 - 0.1, y: 0.9, z: depth - 0.25, w: 0.2, h: 0.35, d: 0.1 }, `<path transform="translate(${tap[0].toFixed(1)} ${tap[1].toFixed(1)}) scale(${scale.toFixed(3)})" d="M0 0V-26Q0-34 9-34T18-24" fill="none" stroke="${home.metal === '#26282A' ? '#333' : '#AEB4B7'}" stroke-width="4"/>`) // prettier-ignore
  room.plant(mirrored(0.75, 0.1), depth - 0.25, 0.32, 0.9)
  stage.block(
    mirrored(width - 0.5, 0.16),
    0.9,
    depth - 0.95,
    0.16,
    0.24,
    0.24,
    random.pick(['#D9DCDC', home.textile, '#333739']),
    0.02,
  )
  if (island) {
    // With an island the width is 4, so it spans 1.2 to 2, or 2 to 2.8 when mirrored. Its top lies
    // at 0.91, a little above the other worktops, and the bowl is placed at that height.
    const x = mirrored(width * 0.3, 0.8)
    room.cabinet(x, 0, 1.9, 0.8, 0.86, 1.2, home.wood, near === 'left' ? 'left' : 'right', 2)
    stage.block(x - 0.04, 0.86, 1.85, 0.88, 0.05, 1.3, home.counter)
    room.pendant(x + 0.4, 2.2, 0.85)
    room.pendant(x + 0.4, 2.8, 0.85)
    stage.block(x + 0.25, 0.91, 2.3, 0.3, 0.08, 0.3, home.textile, 0.04)
  } else room.downlights()
  return room.picture()
}

export const bathroom: Scene = (random, home) => {
  const { near, from, turn } = sideOf(random)
  const far = near === 'left' ? 'right' : 'left'
  const width = random.between(1.9, 2.4)
  const depth = random.between(3.3, 3.7)
  const height = 2.45
  const tile = random.pick([home.tile, '#E9E7E2', shade(home.accent, 1.3)])
  // Giving a colour for all three walls replaces the home's wall colour throughout. The viewpoint
  // is drawn in towards the middle here too, from 0.16 to about 0.26.
  const room = new Room({ ...home, flooring: 'tiles', floor: shade(random.pick([home.tile, home.counter]), 0.86) }, random, { width, depth, height }, { from: 0.5 + (from - 0.5) * 0.7, turn: turn * 0.45, zoom: 470, windows: 'back' }, { back: tile, left: tile, right: tile }) // prettier-ignore
  const { stage } = room
  const mirrored = (x: number, w: number) => (near === 'left' ? x : width - x - w)
  const joint = shade(tile, 0.86)
  // Height and length of one tile. The loops below step by them from the floor and from each
  // wall's start, so tiles at the end of a wall are cut off: with a length of 0.6 and a back wall
  // of 2.1, the last is 0.3 wide.
  const [high, long] = random.pick([
    [0.3, 0.6],
    [0.1, 0.2],
    [0.6, 0.6],
  ])
  for (const wall of ['left', 'right', 'back'] as const) {
    const end = wall === 'back' ? width : depth
    for (let up = high; up < height; up += high) room.put(stage.line(room.on(wall, wall === 'back' ? 0 : -0.5, up), room.on(wall, end, up), joint, 1, 0.8)) // prettier-ignore
    for (let at = 0; at < end; at += long) room.put(stage.line(room.on(wall, at, 0), room.on(wall, at, height), joint, 1, 0.8)) // prettier-ignore
  }
  if (random.chance(0.6)) room.window('back', width * 0.32, width * 0.68, 1.45, 2.1, 1)
  // Basin and mirror on the far side.
  const unit = random.pick([home.wood, home.cabinet, '#FFFFFF'])
  const x = mirrored(width - 0.5, 0.5)
  room.cabinet(x, 0.34, 1.45, 0.5, 0.46, 0.95, unit, near, 2)
  // The heights stack up: the unit ends at 0.34 + 0.46 = 0.8 and the slab at 0.84, where the basin
  // and later the plant stand. Raising the unit means raising all of these.
  stage.block(mirrored(width - 0.52, 0.52), 0.8, 1.43, 0.52, 0.04, 0.99, home.counter)
  stage.block(mirrored(width - 0.45, 0.38), 0.84, 1.68, 0.38, 0.11, 0.5, '#FFFFFF', 0.05)
  const round = random.chance(0.4)
  if (round) {
    const [cx, cy] = stage.at(room.on(far, 1.92, 1.55))
    // The scale at the mirror's centre turns its radius of 0.34 into pixels. An ellipse is drawn
    // directly on the picture, so the foreshortening of the side wall is imitated by narrowing it
    // to 0.62.
    const radius = 0.34 * stage.scaleAt(room.on(far, 1.92, 1.55))
    room.put(`<ellipse cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" rx="${(radius * 0.62).toFixed(1)}" ry="${radius.toFixed(1)}" fill="#C9D9DE" stroke="${home.metal}" stroke-width="4"/>`) // prettier-ignore
  } else {
    // The metal panel goes first and the glass, smaller by 0.02 on each edge, covers it except for
    // a thin frame.
    room.put(room.panel(far, 1.48, 2.38, 1.1, 1.95, home.metal, '', 0.02) + room.panel(far, 1.5, 2.36, 1.12, 1.93, '#C6D6DB', '', 0.02)) // prettier-ignore
    room.put(room.panel(far, 1.7, 1.9, 1.12, 1.93, '#FFFFFF', 'fill-opacity=".35"', 0.02))
  }
  // Toilet at the near side, shower or bath at the end.
  const seat = mirrored(0.2, 0.38)
  stage.shadow(seat, 1.8, 0.5, 0.4)
  stage.block(mirrored(0.02, 0.2), 0.1, 1.82, 0.2, 0.72, 0.4, '#FAFAF8', 0.04)
  const middle = mirrored(0.45, 0)
  // A level ellipse of 20 corners at the given height, a quarter longer across the room than along
  // it.
  const ring = (up: number, radius: number, fill: string) => {
    const points = Array.from({ length: 20 }, (_, index): Point3 => {
      const angle = (index / 20) * 2 * Math.PI
      return [middle + Math.cos(angle) * radius * 1.25, up, 2.02 + Math.sin(angle) * radius]
    })
    return stage.flat(points, fill)
  }
  // Thirteen rings form the bowl, rising from 0.03 to 0.39 while the radius grows from 0.12 to
  // 0.192 and the colour gets lighter. They must be joined from the bottom up, since later shapes
  // in the markup cover earlier ones; the rim and the opening come last.
  const bowl = Array.from({ length: 13 }, (_, step) =>
    ring(0.03 + step * 0.03, 0.12 + step * 0.006, shade('#F7F7F5', 0.8 + step * 0.012)),
  )
  stage.add(
    { x: middle - 0.23, y: 0, z: 1.84, w: 0.46, h: 0.42, d: 0.36 },
    bowl.join('') + ring(0.42, 0.2, '#FFFFFF') + ring(0.425, 0.17, '#EEF0F0'),
  )
  if (random.chance(0.45)) {
    stage.shadow(0.02, depth - 0.75, width - 0.04, 0.73)
    stage.block(0.02, 0, depth - 0.75, width - 0.04, 0.54, 0.73, '#FCFCFB', 0.04)
    // The water lies at 0.55, just above the tub's top at 0.54, with a box of its own that starts
    // where the tub ends.
    stage.add({ x: 0.1, y: 0.54, z: depth - 0.68, w: width - 0.2, h: 0.01, d: 0.6 }, stage.flat([[0.12, 0.55, depth - 0.66], [width - 0.12, 0.55, depth - 0.66], [width - 0.12, 0.55, depth - 0.1], [0.12, 0.55, depth - 0.1]], '#DCE9EC')) // prettier-ignore
  } else {
    const glass = depth - 0.85
    stage.add(
      { x: 0, y: 0, z: glass, w: width, h: 2.05, d: 0.02 },
      stage.flat([[0, 0, glass], [width, 0, glass], [width, 2.05, glass], [0, 2.05, glass]], '#D5E8EC', `fill-opacity=".3" stroke="${home.metal}" stroke-width="4"`) + // prettier-ignore
        stage.flat(
          [
            [width * 0.2, 0, glass],
            [width * 0.3, 0, glass],
            [width * 0.55, 2.05, glass],
            [width * 0.4, 2.05, glass],
          ],
          '#FFFFFF',
          'fill-opacity=".25"',
        ) + // prettier-ignore
        stage.line([width * 0.55, 0, glass], [width * 0.55, 2.05, glass], home.metal, 3),
    )
    const [sx, sy] = stage.at([mirrored(width - 0.3, 0), 2, depth - 0.1])
    // From here the offsets are pixels, not room measures: the pipe hangs 130 down and the arm
    // reaches 34 towards the near side, whatever the distance.
    stage.add({ x: 0.1, y: 1, z: depth - 0.2, w: 0.1, h: 1, d: 0.1 }, `<path d="M${sx.toFixed(0)} ${(sy + 130).toFixed(0)}V${sy.toFixed(0)}h${near === 'left' ? -34 : 34}" fill="none" stroke="${home.metal}" stroke-width="4"/><ellipse cx="${(sx + (near === 'left' ? -36 : 36)).toFixed(0)}" cy="${(sy + 5).toFixed(0)}" rx="15" ry="4" fill="${home.metal}"/>`) // prettier-ignore
  }
  room.plant(mirrored(width - 0.25, 0), 1.55, 0.3, 0.84)
  // The second towel lies 0.14 below the first, which leaves 0.04 between them.
  for (const [index, colour] of [home.textile, home.accent].entries())
    stage.block(mirrored(width - 0.4, 0.3), 0.36 - 0.14 * index, 2.46, 0.3, 0.1, 0.3, colour, 0.03)
  room.downlights()
  return room.picture()
}

/** Out of a window or from the balcony. */
export const view: Scene = (random, home) => {
  const width = 3.4
  const room = new Room({ ...home, floor: '#B9B2A6', flooring: 'tiles' }, random, { width, depth: 1.9, height: 2.7 }, { from: random.between(0.35, 0.65), turn: random.between(-0.12, 0.12), zoom: 400, windows: 'back' }) // prettier-ignore
  const { stage } = room
  room.window('back', 0.02, width - 0.02, 0.02, 2.6, 1)
  const rail = random.pick(['#4B5257', '#E9EAE8', home.wood])
  // The step is drawn anew after each post, so close bars of 0.12 and wide gaps of 0.6 mix in one
  // railing. The width of 3.4 takes between 6 and 29 posts.
  for (let x = 0; x <= width; x += random.chance(0.5) ? 0.12 : 0.6)
    stage.add({ x, y: 0, z: 1.78, w: 0.02, h: 1, d: 0.02 }, stage.line([x, 0, 1.78], [x, 1, 1.78], rail, 3))
  stage.block(0, 1, 1.74, width, 0.05, 0.08, rail)
  if (random.chance(0.7)) room.chair(random.chance(0.5) ? 0.3 : 2.5, 1.15, 'left')
  room.plant(random.chance(0.5) ? 0.35 : width - 0.4, 1.5, random.between(0.7, 1.3))
  return room.picture()
}

export const lobby: Scene = (random, home) => {
  const { near, from, turn } = sideOf(random)
  const far = near === 'left' ? 'right' : 'left'
  const [width, depth, height] = [5.6, 6.4, 3.4]
  const stone = random.pick(['#E8DFD2', '#D8D3CC', '#EFE9DF', '#C9BDAE', '#DCE0E0'])
  const metal = random.pick(['#B79355', '#8D9497', '#3D4144'])
  const panel = random.pick([home.wood, home.accent, '#6A4B35'])
  // Dusk is swapped for golden light, so the lobby is not drawn at dusk; the office and the
  // meeting room replace it in the same way with hours of their own.
  const room = new Room({ ...home, hour: home.hour === 'dusk' ? 'golden' : home.hour, flooring: 'tiles', floor: shade(stone, 0.95) }, random, { width, depth, height }, { from, turn: turn * 0.7, windows: near }, { back: stone, left: stone, right: stone }) // prettier-ignore
  const { stage } = room
  for (let up = 0.85; up < height; up += 0.85) room.put(stage.line(room.on('back', 0, up), room.on('back', width, up), shade(stone, 0.8), 1.2)) // prettier-ignore
  for (const at of [0.9, 2.3, 3.7]) {
    // Lifts with their doors and buttons.
    room.put(room.panel('back', at, at + 1.1, 0, 2.3, metal) + room.panel('back', at + 0.07, at + 1.03, 0, 2.22, shade('#C9CDCE', 0.95)) + room.panel('back', at + 0.07, at + 1.03, 0, 2.22, 'url(#fall)')) // prettier-ignore
    room.put(stage.line(room.on('back', at + 0.55, 0), room.on('back', at + 0.55, 2.22), '#7d8486', 2))
    // Each lift is 1.1 wide and the next starts 1.4 further on, so the buttons at 1.18 to 1.24
    // fall into the gap of 0.3 between two frames.
    room.put(room.panel('back', at + 1.18, at + 1.24, 1.1, 1.3, '#22282b') + room.panel('back', at + 0.4, at + 0.7, 2.4, 2.5, '#FFC46B')) // prettier-ignore
  }
  room.put(room.panel(far, 2.2, 5.6, 0.3, height - 0.3, panel) + room.panel(far, 2.2, 5.6, 0.3, height - 0.3, 'url(#fall)')) // prettier-ignore
  room.art(far, 3.9, 1.9, 1.9, 1.1)
  // These are mirrored positions written out for a desk 0.7 wide: 0.4 stays free behind it on
  // either side. Its top overhangs by 0.06 all round and ends at 1.11, where the plant stands.
  const desk = near === 'left' ? width - 1.1 : 0.4
  room.cabinet(desk, 0, 2.9, 0.7, 1.05, 1.9, shade(panel, 0.9), near, 2)
  stage.block(desk - 0.06, 1.05, 2.84, 0.82, 0.06, 2.02, shade(stone, 1.2))
  room.plant(desk + 0.35, 3.2, 0.5, 1.11)
  room.plant(near === 'left' ? 0.5 : width - 0.5, depth - 0.5, 1.9)
  room.sofa(near === 'left' ? 0.25 : width - 1.1, 3.1, 0.85, 1.7, near, home.sofa)
  for (const z of [2.6, 4.1]) room.pendant(width / 2, z, 0.9)
  room.downlights()
  return room.picture()
}

export const office: Scene = (random, home) => {
  const { near, from, turn } = sideOf(random)
  const far = near === 'left' ? 'right' : 'left'
  const [width, depth, height] = [6.6, 7.2, 2.9]
  const room = new Room({ ...home, hour: home.hour === 'dusk' ? 'day' : home.hour, flooring: random.chance(0.5) ? 'plain' : home.flooring, floor: random.pick(['#8F9698', '#A9A39A', home.floor, '#76808A']) }, random, { width, depth, height }, { from, turn: turn * 0.8, windows: 'back' }, { [far]: home.accent }) // prettier-ignore
  const { stage } = room
  room.window('back', 0.3, width - 0.3, 0.5, height - 0.2, 6)
  const top = random.pick(['#F7F6F2', home.wood])
  for (const z of [2.1, 3.9, 5.5]) {
    // Desks are 1.4 wide and 1.5 apart, so each row spans 1.1 to 5.5 with gaps of 0.1. The
    // positions suit the fixed width of 6.6 and do not follow it.
    for (const x of [1.1, 2.6, 4.1]) {
      room.table(x, z, 1.4, 0.75, 0.74, top)
      stage.block(x + 0.42, 0.86, z + 0.5, 0.58, 0.36, 0.03, '#23282B')
      // The stand rises from the desk top at 0.74 into the screen, which starts at 0.86. Both are
      // centred on x + 0.71.
      stage.block(x + 0.66, 0.74, z + 0.5, 0.1, 0.13, 0.04, '#23282B')
      room.chair(x + 0.48, z - 0.5, 'near', random.pick([home.textile, '#3A4247', home.sofa]))
      if (random.chance(0.4)) room.plant(x + 0.15, z + 0.4, 0.32, 0.74)
    }
  }
  room.plant(near === 'left' ? 0.45 : width - 0.45, depth - 0.5, 1.6)
  room.art(far, 4, 1.6, 1.6, 0.8)
  for (const z of [2.4, 4.2, 5.9]) room.put(stage.flat([[1.2, height - 0.02, z], [5.4, height - 0.02, z], [5.4, height - 0.02, z + 0.16], [1.2, height - 0.02, z + 0.16]], '#FFFDF2')) // prettier-ignore
  return room.picture()
}

export const meeting: Scene = (random, home) => {
  const { near, from, turn } = sideOf(random)
  const far = near === 'left' ? 'right' : 'left'
  const [width, depth, height] = [4.4, 5.4, 2.8]
  const room = new Room({ ...home, hour: home.hour === 'dusk' ? 'hazy' : home.hour }, random, { width, depth, height }, { from, turn: turn * 0.75, windows: far }, { back: random.chance(0.6) ? home.accent : home.wall }) // prettier-ignore
  const { stage } = room
  room.window(far, 1.2, depth - 0.4, 0.3, height - 0.25, 4)
  stage.block(width / 2 - 0.85, 1.05, depth - 0.08, 1.7, 0.96, 0.05, '#1D2225')
  room.put('')
  room.table(width / 2 - 0.6, 2, 1.2, 2.6, 0.74, random.pick([home.wood, '#F3F1EC']))
  const colour = random.pick([home.textile, home.sofa, '#41494E'])
  for (const z of [2.15, 2.9, 3.65]) {
    // Chairs are placed by their left edge, hence the uneven offsets. The table spans 1.6 to 2.8,
    // and chairs about 0.44 wide at 1.05 and 2.9 leave roughly 0.1 on each side.
    room.chair(width / 2 - 1.15, z, 'left', colour)
    room.chair(width / 2 + 0.7, z, 'right', colour)
  }
  for (const z of [2.6, 3.9]) room.pendant(width / 2, z, 0.75)
  room.plant(near === 'left' ? 0.4 : width - 0.4, depth - 0.45, 1.5)
  return room.picture()
}
