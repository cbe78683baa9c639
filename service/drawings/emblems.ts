/*
 * Builds small flat pictures as SVG markup, looked up by kind in one table. Each entry pairs the
 * size of its drawing area with a draw function that returns bare shapes, without a surrounding
 * svg element, so a caller has to supply one that matches the size. The draw functions join
 * strings from a few shape helpers, and later shapes cover earlier ones. What varies comes from
 * the random source, the colours of the home or the name passed in.
 */
import { BRANDS } from '../data/projects'
import type { Random } from '../data/random'
import type { Home } from './home'

/**
 * Rounds position and size to whole units, which disc and shape do not do; anything that tiles
 * boxes must allow for the rounding. `rest` takes further attributes as ready markup.
 */
const box = (x: number, y: number, width: number, height: number, fill: string, rest = '') =>
  `<rect x="${Math.round(x)}" y="${Math.round(y)}" width="${Math.round(width)}" height="${Math.round(height)}" fill="${fill}" ${rest}/>`
const round = (radius: number) => `rx="${radius}"`
const shape = (points: string, fill: string, rest = '') => `<polygon points="${points}" fill="${fill}" ${rest}/>`
const disc = (x: number, y: number, radius: number, fill: string, rest = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${rest}/>`

/**
 * All entries share this signature, so a caller can draw without knowing the kind. Those that
 * ignore an argument still receive it.
 */
type Emblem = (random: Random, home: Home, name: string) => string

/** Flat drawings that are no photos; each has a size of its own. */
export const EMBLEMS: Record<string, { size: [number, number]; draw: Emblem }> = {
  logo: {
    size: [240, 160],
    draw(_random, _home, name) {
      // A name that is not a number becomes 0 and gives the first word. Indexes from 20 up read
      // BRANDS, so '21' takes its second entry, and the colour wraps round the eight: 21 % 8 = 5.
      // Indexes 5 to 19 have no word and fall back to 'Homes'.
      const index = Number(name) || 0
      const colours = ['#1D3960', '#B3543E', '#2F7D6B', '#2D6FA3', '#C08A2D', '#6B4E88', '#48667A', '#8D5A3B']
      const words = ['Harbourline', 'Maple & Stone', 'Keystone', 'Blue Door', 'Lantern']
      const word = (index >= 20 ? BRANDS[index - 20]?.en : words[index]) ?? 'Homes'
      const colour = colours[index % colours.length]!
      return (
        box(0, 0, 240, 160, '#fff', round(10)) +
        shape('120,22 164,58 164,98 76,98 76,58', colour) +
        box(110, 68, 20, 30, '#fff') +
        `<text x="120" y="134" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${word.length > 11 ? 24 : 30}" fill="${colour}">${word.replace('&', '&amp;')}</text>`
      )
    },
  },
  avatar: {
    size: [200, 200],
    draw(random, home) {
      const skin = random.pick(['#F1CDAE', '#E5B98F', '#D9A679'])
      const hair = random.pick(['#2E2A28', '#4A352A', '#1F2226'])
      return (
        box(0, 0, 200, 200, home.sofa) +
        `<ellipse cx="100" cy="206" rx="72" ry="62" fill="${home.accent}"/>` +
        box(84, 112, 32, 44, skin, round(12)) +
        disc(100, 88, 42, skin) +
        `<path d="M56 92q-4-56 44-56t44 56q-12-30-40-30t-48 30z" fill="${hair}"/>` +
        disc(85, 92, 4, '#333') +
        disc(115, 92, 4, '#333') +
        '<path d="M86 108q14 12 28 0" fill="none" stroke="#9A5B45" stroke-width="4" stroke-linecap="round"/>'
      )
    },
  },
  flag: {
    size: [300, 200],
    draw(_random, _home, code) {
      // Each band is one unit taller than its share, because rounding could otherwise leave a gap.
      // With fourteen bands, the second would cover 14 to 28 while the third starts at 29; the
      // next band paints over the surplus.
      const bands = (colours: string[]) =>
        colours.map((colour, i) => box(0, (i * 200) / colours.length, 300, 200 / colours.length + 1, colour)).join('')
      // Drawn at full size and scaled as a group, so 0.5 fills the upper left quarter, 150 by 100.
      // The wide white strokes must come before the narrower red ones to remain as their borders.
      const cross = (size: number) =>
        `<g transform="scale(${size})">${box(0, 0, 300, 200, '#1F3A7A')}<path d="M0 0 300 200M300 0 0 200" stroke="#fff" stroke-width="36"/><path d="M0 0 300 200M300 0 0 200" stroke="#C8243B" stroke-width="14"/><path d="M150 0V200M0 100H300" stroke="#fff" stroke-width="60"/><path d="M150 0V200M0 100H300" stroke="#C8243B" stroke-width="34"/></g>`
      switch (code) {
        case 'JP':
          return box(0, 0, 300, 200, '#fff') + disc(150, 100, 58, '#C2223A')
        case 'GB':
          return cross(1)
        case 'AU':
          return (
            box(0, 0, 300, 200, '#1F3A7A') +
            cross(0.5) +
            [
              [75, 150, 15],
              [225, 40, 9],
              [195, 90, 9],
              [255, 80, 9],
              [225, 160, 9],
            ]
              .map(([x, y, r]) => disc(x!, y!, r!, '#fff'))
              .join('')
          )
        case 'TH':
          // The middle colour is listed twice, which makes its band double the height of the
          // others.
          return bands(['#B3243A', '#fff', '#2B2F63', '#2B2F63', '#fff', '#B3243A'])
        case 'MY':
          // The blue box is 114 high, the top eight of fourteen stripes (8 × 200 / 14 ≈ 114). The
          // second disc has the colour of that box and cuts the first one down to a crescent.
          return (
            bands(Array.from({ length: 14 }, (_, i) => (i % 2 ? '#fff' : '#C8243B'))) +
            box(0, 0, 150, 114, '#1B2F6B') +
            disc(64, 57, 34, '#F2C230') +
            disc(76, 57, 29, '#1B2F6B') +
            disc(104, 57, 15, '#F2C230')
          )
        default:
          return bands(['#7FA3B8', '#fff', '#7FA3B8'])
      }
    },
  },
  banner: {
    size: [800, 450],
    // The wheels come after the body so that they overlap its lower edge, and the trees stand on
    // 374, where the road strip begins.
    draw(random, home) {
      return (
        box(0, 0, 800, 450, home.accent) +
        disc(660, 120, 210, '#fff', 'opacity=".14"') +
        disc(90, 420, 180, '#fff', 'opacity=".12"') +
        box(0, 374, 800, 76, '#3B454C', 'opacity=".55"') +
        box(250, 190, 270, 172, home.wall, round(10)) +
        box(520, 240, 106, 122, home.sofa, 'rx="14"') +
        box(546, 258, 66, 46, '#D6E8EE', round(6)) +
        box(290, 226, 74, 70, home.wood, round(4)) +
        box(372, 244, 60, 52, '#C99C6A', round(4)) +
        box(322, 300, 132, 10, home.counter) +
        [318, 568].map((x) => disc(x, 366, 32, '#2B3136') + disc(x, 366, 13, '#C9CFD1')).join('') +
        tree(random, 110, 374) +
        tree(random, 720, 374)
      )
    },
  },
  /** Low, as the advertisement above a listing's price. */
  strip: {
    size: [960, 240],
    // Only the three trees use the random source; the rest is fixed. They stand on 196, the top of
    // the ground strip.
    draw: (random) =>
      box(0, 0, 960, 240, '#DCEBF2') +
      disc(780, 40, 150, '#fff', 'opacity=".35"') +
      disc(140, 260, 150, '#fff', 'opacity=".35"') +
      box(0, 196, 960, 44, '#9DB4BF') +
      box(330, 66, 210, 122, '#fff', round(8)) +
      box(548, 104, 84, 84, '#2F6F8F', 'rx="12"') +
      box(570, 118, 50, 34, '#D6E8EE', round(5)) +
      box(360, 108, 62, 58, '#C99C6A', round(4)) +
      box(430, 124, 46, 42, '#E0BC8E', round(4)) +
      [388, 586].map((x) => disc(x, 192, 23, '#2B3136') + disc(x, 192, 9, '#C9CFD1')).join('') +
      tree(random, 210, 196) +
      tree(random, 760, 196) +
      tree(random, 860, 196),
  },
}

/**
 * `ground` is the y of the foot. The smallest crown, radius 22, reaches down to 28 above the
 * ground and so still overlaps the 34 high trunk. As a const it can't be used before the module
 * has run to this line, which is fine for the draw functions above because they read it only when
 * called.
 */
const tree = (random: Random, x: number, ground: number) =>
  box(x - 3, ground - 34, 6, 34, '#7B6350') +
  disc(x, ground - 50, random.integer(22, 32), random.pick(['#7FA37A', '#6B9470', '#93B285']))
