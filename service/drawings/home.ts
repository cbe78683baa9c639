/*
 * Derives the look and room size of a home from its seed, so that pictures made for the same seed
 * agree. A fixed list of colour schemes is parsed once when the module loads; homeOf then picks a
 * scheme, an hour and an outlook and draws the measurements from one seeded source.
 */
import { Random } from '../data/random'
import type { Hour, Outlook } from './backdrop'

/** The look that all pictures of one home share. */
export interface Home {
  wall: string
  /** A wall of another colour, a panel or the bathroom's tiles. */
  accent: string
  floor: string
  flooring: 'planks' | 'tiles' | 'plain'
  wood: string
  sofa: string
  textile: string
  cabinet: string
  counter: string
  metal: string
  tile: string
  /**
   * Also decides how strongly the lamps in Furniture glow.
   */
  hour: Hour
  outlook: Outlook
  width: number
  depth: number
  /**
   * In metres, like width and depth; pendants hang down from it.
   */
  height: number
}

/**
 * The part of a home that comes from the scheme list; the fields left out are drawn separately for
 * each home.
 */
type Look = Omit<Home, 'hour' | 'outlook' | 'width' | 'depth' | 'height'>

/**
 * Expects exactly ten colours, separated by single spaces and without the leading #, in the order
 * of the destructuring. The cast hides a wrong count from the compiler, so a missing word would
 * leave a field undefined.
 */
const look = (colours: string, flooring: Home['flooring']): Look => {
  const [wall, accent, floor, wood, sofa, textile, cabinet, counter, metal, tile] = colours
    .split(' ')
    .map((colour) => `#${colour}`) as [string, string, string, string, string, string, string, string, string, string]
  return { wall, accent, floor, flooring, wood, sofa, textile, cabinet, counter, metal, tile }
}

// Wall, accent, floor, wood, sofa, textile, cabinet, counter, metal, tile.
const LOOKS: Look[] = [
  look('F4F1EB E7E0D4 D9BC94 C79A67 9AA5A6 E3B04B F7F6F3 E9E5DD 3B3F42 E8ECEB', 'planks'),
  look('EFEDE4 7F9580 B98B5E 8C6239 6F8571 E9D8BC 8FA48E F3EFE6 B08D57 DDE6DC', 'planks'),
  look('F6EFE6 C77F5C CFAE88 9B6A45 D9C3A5 B6573A EFE2D2 D8C4AE 4A3A30 EBCDBB', 'tiles'),
  look('ECEEF1 33506E A98259 6E4E35 D7D9DB C98F4A 2F4A66 F0EFEC C0A062 CBD8E2', 'planks'),
  look('D9D5CF B0654A 8E8B86 5B4434 7A4B32 C9B79B 3A3D40 6B6A67 26282A C9C5BE', 'plain'),
  look('F2ECE1 D8CBB5 C9A87B A9814F E9E1D2 8C8A6B D6B68A F5F1EA 5A5146 E6DFD1', 'planks'),
  look('F7F3EA EADFC9 E5DAC6 8A5A34 8C3F34 D8B777 A7713F 5E4A3E A58B5A EFE7D6', 'tiles'),
  look('F8EFEE E3B8B3 D8C2AA C49A78 C98B8B F3DDD3 F4E4E1 FBF8F5 C9A15D F1D5D2', 'planks'),
  look('F3EFE4 D9A33B 9E7144 7A4E2B 3F6B70 D98B2B E8C777 F1EBDD 3A3A38 F0DFAE', 'planks'),
  look('FAFAF9 2C2E31 C9CBCC 3B3B3C 2F3236 ECECEA 26282B F4F4F3 9EA3A6 F0F0EF', 'tiles'),
  look('E6ECE3 5F8F86 C5B59B 9C7C56 C6B8A0 5F8F86 9FC0B5 EFEBE1 8B8F8C B9D6CC', 'tiles'),
  look('F1EEEA CBBFB3 D6D1CB 8E7763 B5A698 6E5F55 CFC6BC F6F4F1 B79A6B DAD4CE', 'plain'),
  look('EAF0F4 8FB3CB DCC9AB BF9A6B 5E86A3 F2E7D0 FFFFFF D9E2E8 8D979D D5E6EF', 'planks'),
  look('EDE7F0 7E6A94 B58F6D 7B5A44 A59BB8 E6C27A DDD5E6 F5F2F7 6D6675 E0D8EA', 'planks'),
  look('F5F2EC 6B7A4B 6F4C33 5A3B26 C9BFA9 A3552F 5F6E45 E8E2D5 2F2D2A DDE0CF', 'planks'),
]
/**
 * Repeated entries act as weights: three of the seven are 'day' and two 'golden', so with an even
 * pick dusk comes up about once in seven homes.
 */
const HOURS: Hour[] = ['day', 'day', 'day', 'hazy', 'golden', 'golden', 'dusk']
const OUTLOOKS: Outlook[] = ['city', 'city', 'sea', 'hills', 'garden']

export function homeOf(seed: number): Home {
  // Spreads neighbouring seeds apart: 3 gives 302 and 4 gives 399. The fields below are drawn in
  // the order written, so moving one or inserting a draw changes the homes of existing seeds, as
  // does changing the length of a list.
  const random = new Random(seed * 97 + 11)
  return {
    ...random.pick(LOOKS),
    hour: random.pick(HOURS),
    outlook: random.pick(OUTLOOKS),
    width: random.between(3.3, 5.2),
    depth: random.between(4.2, 5.8),
    height: random.between(2.5, 2.9),
  }
}
