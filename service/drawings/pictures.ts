/*
 * Turns a scene and a picture name into a complete SVG document. The scene is looked up among the
 * emblems first, then among the photo drawings, with flats as the fallback. The name supplies both
 * the random seed and the home.
 */
import { Random } from '../data/random'
import { EMBLEMS } from './emblems'
import { floorPlan } from './floorPlan'
import { homeOf, type Home } from './home'
import { bathroom, bedroom, kitchen, living, lobby, meeting, office, view } from './interiors'
import { cottage, factory, flats, offices, street } from './outdoors'
import { shop } from './shops'

const PHOTOS: Record<string, (random: Random, home: Home) => string> = {
  living,
  bedroom,
  kitchen,
  bathroom,
  view,
  lobby,
  office,
  meeting,
  shop,
  street,
  cottage,
  offices,
  factory,
  facade: flats,
  plan: floorPlan(2),
  'plan-0': floorPlan(0),
  'plan-1': floorPlan(1),
  'plan-2': floorPlan(2),
  'plan-3': floorPlan(3),
}

/** Fills the size asked for; a name's last digit tells the pictures of one home apart, which share their look. */
export function drawPicture(scene: string, name: string, width: number, height: number): string {
  const seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1000003, 7)
  // Names 120 to 129 share home 12; a name from 0 to 9, or one that is no number, gives 0 or NaN
  // and uses the seed instead.
  const home = homeOf(Math.floor(Number(name) / 10) || seed)
  const emblem = EMBLEMS[scene]
  const [wide, high] = emblem?.size ?? [800, 600]
  const drawing = emblem ? emblem.draw(new Random(seed), home, name) : (PHOTOS[scene] ?? flats)(new Random(seed), home)
  // An emblem keeps its own proportions, so only the width asked for counts there.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${emblem ? Math.round((width * high) / wide) : height}" viewBox="0 0 ${wide} ${high}" preserveAspectRatio="xMidYMid slice">${drawing}</svg>`
}
