/*
 * Furnishes a room as a shop and returns its SVG markup. One random choice mirrors the layout: the
 * viewer stands near one side wall and turns towards the other, which gets the accent colour and
 * the shelves. Sizes, goods and flooring come from the same generator, so the order of the steps
 * affects the result, and the picture is taken once everything stands.
 */
import type { Random } from '../data/random'
import type { Home } from './home'
import { Room } from './room'
import { shade } from './stage'

/** Inside a shop: goods along the walls, the counter, the street behind the glass. */
export function shop(random: Random, home: Home): string {
  const left = random.chance(0.5)
  const far = left ? 'right' : 'left'
  const [width, depth, height] = [random.between(3.8, 5), random.between(5, 6.4), 3.1]
  const room = new Room({ ...home, outlook: 'city', flooring: random.pick(['tiles', 'planks', 'plain']) }, random, { width, depth, height }, { from: left ? 0.2 : 0.8, turn: left ? 0.3 : -0.3, windows: 'back' }, { [far]: home.accent }) // prettier-ignore
  const { stage } = room
  room.window('back', 0.25, width - 1.5, 0.35, 2.5, 2)
  // Leaves 0.25 m of wall beside the first window: at a width of 4 m they span 0.25 to 2.5 and
  // 2.75 to 3.7.
  room.window('back', width - 1.25, width - 0.3, 0.02, 2.3, 1)
  const x = left ? width - 0.42 : 0.02
  const goods = [home.textile, home.sofa, home.accent, '#E8E0D0', '#4E6470', '#C98A4B']
  for (let z = 1.5; z < depth - 1.2; z += 1.25) {
    stage.shadow(x, z, 0.4, 1.15)
    stage.block(left ? x + 0.38 : x, 0, z, 0.02, 2.1, 1.15, shade(home.wood, 0.8))
    for (const level of [0.1, 0.6, 1.1, 1.6, 2.08]) {
      stage.block(x, level, z, 0.38, 0.03, 1.15, home.wood)
      // The board at 2.08 m closes the unit at the top and carries no goods.
      if (level > 2) continue
      for (let at = z + 0.05; at < z + 1;) {
        const long = random.between(0.1, 0.24)
        stage.block(x + 0.06, level + 0.03, at, 0.26, random.between(0.14, 0.36), long, random.pick(goods), 0.015)
        at += long + random.between(0.02, 0.08)
      }
    }
  }
  const table = width * (left ? 0.32 : 0.4)
  room.table(table, 2.4, 0.9, 1.3, 0.8)
  for (const [dx, dz] of [
    [0.1, 0.1],
    [0.5, 0.2],
    [0.15, 0.7],
    [0.55, 0.85],
  ] as const)
    stage.block(table + dx, 0.8, 2.4 + dz, 0.24, random.between(0.1, 0.3), 0.24, random.pick(goods), 0.03)
  room.cabinet(left ? 0.1 : width - 0.75, 0, depth - 2.4, 0.65, 1, 1.5, home.cabinet, far, 2)
  room.plant(left ? 0.4 : width - 0.4, depth - 0.4, 1.5)
  for (const z of [2.2, 3.4, 4.6]) room.pendant(width / 2, z, 0.8)
  return room.picture()
}
