import { BRANDS } from '../data/projects'
import { Random } from '../data/random'

interface Palette {
  wall: string
  shade: string
  floor: string
  wood: string
  fabric: string
  accent: string
}

const PALETTES: Palette[] = [
  { wall: '#F3EEE6', shade: '#E6DDD0', floor: '#D3B48F', wood: '#A97F57', fabric: '#8FA9A3', accent: '#D98C5F' },
  { wall: '#EEF1EE', shade: '#DDE4DF', floor: '#C9A883', wood: '#8A6A4C', fabric: '#C8B8A6', accent: '#5F8575' },
  { wall: '#F1EDF0', shade: '#E2DAE1', floor: '#CDB49C', wood: '#9A7660', fabric: '#8C93B5', accent: '#E0AE6B' },
  { wall: '#E9EFF3', shade: '#D5E0E8', floor: '#DCC4A4', wood: '#B08B63', fabric: '#5F7F9B', accent: '#E8B4A0' },
  { wall: '#F6F1E4', shade: '#EADFC8', floor: '#B98F69', wood: '#7C5B41', fabric: '#D8CBB8', accent: '#7E9B76' },
  { wall: '#F4EFEA', shade: '#E7DCD3', floor: '#CFC3B4', wood: '#94745B', fabric: '#B9766A', accent: '#46667A' },
]
const SKIES = [
  ['#BFDDF0', '#F2F7F8'],
  ['#A9CCE8', '#E9F3F9'],
  ['#F7D9BF', '#DCE6F0'],
  ['#CFE3E8', '#FBF6EA'],
] as const

const box = (x: number, y: number, width: number, height: number, fill: string, rest = '') =>
  `<rect x="${Math.round(x)}" y="${Math.round(y)}" width="${Math.round(width)}" height="${Math.round(height)}" fill="${fill}" ${rest}/>`
const round = (radius: number) => `rx="${radius}"`
const shape = (points: string, fill: string, rest = '') => `<polygon points="${points}" fill="${fill}" ${rest}/>`
const disc = (x: number, y: number, radius: number, fill: string, rest = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${rest}/>`

/** A drawing 800 by 600 that fills whatever size is asked for. */
export function drawPicture(scene: string, name: string, width: number, height: number): string {
  const seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1000003, 7)
  const random = new Random(seed)
  // The last digit tells a listing's pictures apart; they share one style.
  const home = name.length > 3 ? Math.floor(Number(name) / 10) || seed : seed
  const [wide, high] = SIZES[scene] ?? [800, 600]
  const drawing = (SCENES[scene] ?? SCENES.facade!)(random, PALETTES[home % PALETTES.length]!, name)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${scene in SIZES ? Math.round((width * high) / wide) : height}" viewBox="0 0 ${wide} ${high}" preserveAspectRatio="xMidYMid slice">${drawing}</svg>`
}

const SIZES: Record<string, [number, number]> = {
  logo: [240, 160],
  avatar: [200, 200],
  flag: [300, 200],
  banner: [800, 450],
}

type Scene = (random: Random, palette: Palette, name: string) => string

const SCENES: Record<string, Scene> = {
  living(random, palette) {
    const left = random.chance(0.5)
    const sofa = left ? 90 : 300
    return (
      room(random, palette, left ? 430 : 70) +
      rug(palette, sofa + 210) +
      box(sofa, 365, 410, 92, palette.fabric, round(22)) +
      box(sofa + 20, 318, 180, 82, palette.fabric, round(18)) +
      box(sofa + 210, 318, 180, 82, palette.fabric, round(18)) +
      box(sofa + 20, 382, 180, 44, '#fff', 'opacity=".16" rx="12"') +
      box(sofa + 210, 382, 180, 44, '#fff', 'opacity=".16" rx="12"') +
      box(sofa - 18, 356, 44, 100, palette.fabric, round(18)) +
      box(sofa + 384, 356, 44, 100, palette.fabric, round(18)) +
      box(sofa + 46, 344, 58, 54, palette.accent, 'rx="10" transform="rotate(-9 ' + (sofa + 75) + ' 370)"') +
      box(sofa + 320, 344, 54, 52, palette.shade, round(10)) +
      box(sofa + 16, 456, 10, 22, palette.wood) +
      box(sofa + 384, 456, 10, 22, palette.wood) +
      `<ellipse cx="${sofa + 205}" cy="508" rx="108" ry="20" fill="${palette.wood}"/><ellipse cx="${sofa + 205}" cy="503" rx="108" ry="18" fill="#fff" opacity=".22"/>` +
      box(sofa + 130, 515, 8, 46, palette.wood) +
      box(sofa + 274, 515, 8, 46, palette.wood) +
      pictureFrames(random, palette, left ? 130 : 480) +
      lamp(palette, left ? 610 : 210) +
      plant(random, left ? 720 : 60, 480)
    )
  },
  bedroom(random, palette) {
    const bed = random.integer(210, 300)
    return (
      room(random, palette, random.chance(0.5) ? 40 : 560, 200) +
      rug(palette, bed + 190) +
      box(bed - 12, 248, 404, 160, palette.wood, round(16)) +
      box(bed, 338, 380, 130, '#FBFAF7', round(18)) +
      box(bed + 26, 316, 150, 58, '#fff', 'rx="18" stroke="#E4E0D8"') +
      box(bed + 204, 316, 150, 58, '#fff', 'rx="18" stroke="#E4E0D8"') +
      box(bed + 120, 340, 140, 40, palette.accent, round(14)) +
      box(bed, 386, 380, 112, palette.fabric, round(14)) +
      box(bed, 386, 380, 22, '#fff', 'opacity=".35"') +
      box(bed + 12, 496, 12, 20, palette.wood) +
      box(bed + 356, 496, 12, 20, palette.wood) +
      [bed - 96, bed + 404]
        .map(
          (x) =>
            box(x, 396, 78, 78, palette.wood, round(6)) +
            box(x + 8, 408, 62, 3, '#fff', 'opacity=".4"') +
            box(x + 35, 362, 8, 34, '#C9B79A') +
            shape(`${x + 14},366 ${x + 64},366 ${x + 54},326 ${x + 24},326`, '#FFF1CF'),
        )
        .join('') +
      `<ellipse cx="${bed + 190}" cy="150" rx="34" ry="20" fill="#FFF4D8"/>` +
      box(bed + 188, 0, 3, 132, '#8b8378')
    )
  },
  kitchen(random, palette) {
    const counter = random.pick(['#F7F5F1', '#56616A', '#E7DED2'])
    const tall = random.chance(0.5) ? 40 : 640
    const start = tall === 40 ? 170 : 30
    let units = ''
    for (let index = 0; index < 5; index += 1) {
      const x = start + index * 120
      units +=
        box(x + 3, 70, 114, 128, palette.fabric, round(4)) +
        box(x + 52, 182, 16, 4, '#fff', 'opacity=".7"') +
        box(x + 3, 376, 114, 124, palette.fabric, round(4)) +
        box(x + 48, 388, 24, 4, '#fff', 'opacity=".7"')
    }
    const tiles = Array.from(
      { length: 12 },
      (_, i) =>
        box(start + i * 50, 208, 48, 70, i % 3 ? palette.shade : '#fff', 'opacity=".7"') +
        box(start + i * 50, 282, 48, 70, i % 4 ? '#fff' : palette.shade, 'opacity=".7"'),
    ).join('')
    return (
      box(0, 0, 800, 510, palette.wall) +
      floor(palette) +
      tiles +
      units +
      box(start - 6, 352, 612, 22, counter) +
      box(start, 500, 600, 16, '#4b4640', 'opacity=".5"') +
      box(tall, 60, 120, 450, '#DDE1E3', round(8)) +
      box(tall + 4, 250, 112, 3, '#B5BCC0') +
      box(tall + 12, 160, 5, 70, '#9AA3A8') +
      box(tall + 12, 272, 5, 90, '#9AA3A8') +
      box(start + 246, 346, 108, 7, '#22282c', round(3)) +
      box(start + 246, 200, 108, 26, '#9aa2a6') +
      box(start + 243, 378, 114, 104, '#2F363B', round(4)) +
      box(start + 256, 400, 88, 62, '#4A555C', round(4)) +
      `<path d="M${start + 80} 352v-38q0-16 16-16t16 16" fill="none" stroke="#9AA3A8" stroke-width="6"/>` +
      disc(start + 446, 338, 14, '#E58F4C') +
      disc(start + 466, 340, 12, '#D9B44A') +
      disc(start + 484, 338, 14, '#8DAA55') +
      box(start + 430, 342, 70, 11, palette.wood, round(5)) +
      plant(random, start + 555, 352, 0.5)
    )
  },
  bathroom(random, palette) {
    const tile = random.pick(['#E3ECEB', '#EDE8E1', '#DCE5EA'])
    const grid = `<pattern id="t" width="80" height="50" patternUnits="userSpaceOnUse">${box(0, 0, 80, 50, tile)}<path d="M0 0H80M0 0V50" stroke="#fff" stroke-width="3"/></pattern>`
    return (
      `<defs>${grid}</defs>` +
      box(0, 0, 800, 470, 'url(#t)') +
      box(0, 470, 800, 130, '#B9B6AF') +
      box(0, 470, 800, 6, '#fff', 'opacity=".5"') +
      `<circle cx="210" cy="190" r="92" fill="#CFE0E6" stroke="${palette.wood}" stroke-width="9"/><path d="M160 230 250 130" stroke="#fff" stroke-width="10" opacity=".5"/>` +
      box(90, 345, 240, 130, palette.wood, round(8)) +
      box(208, 360, 4, 100, '#fff', 'opacity=".35"') +
      box(78, 326, 264, 24, '#fff', round(6)) +
      `<path d="M150 326q60 50 120 0z" fill="#F6F6F4"/><path d="M210 326v-30h22" fill="none" stroke="#8F989C" stroke-width="7"/>` +
      box(430, 60, 330, 430, '#CFE3EA', 'opacity=".45"') +
      box(430, 60, 6, 430, '#8F989C') +
      `<path d="M590 60v50h60" fill="none" stroke="#8F989C" stroke-width="7"/>` +
      box(620, 106, 70, 9, '#8F989C', round(4)) +
      box(470, 400, 280, 92, '#fff', round(34)) +
      box(470, 400, 280, 16, '#EDEFEF', round(8)) +
      box(372, 240, 40, 110, palette.accent, round(4)) +
      box(366, 234, 52, 6, '#8F989C') +
      plant(random, 110, 326, 0.4)
    )
  },
  office(random, palette) {
    const desks = [40, 300, 560]
      .map(
        (x) =>
          box(x, 392, 210, 14, palette.wood, round(3)) +
          box(x + 10, 406, 6, 96, '#6d7478') +
          box(x + 194, 406, 6, 96, '#6d7478') +
          box(x + 60, 316, 92, 58, '#39434B', round(5)) +
          box(x + 66, 322, 80, 46, random.pick(['#9FC2D6', '#B6D0C2', '#D9CBB4'])) +
          box(x + 102, 374, 8, 18, '#39434B') +
          box(x + 70, 430, 72, 66, palette.fabric, round(16)) +
          box(x + 102, 496, 8, 40, '#555') +
          box(x + 76, 534, 60, 6, '#555', round(3)),
      )
      .join('')
    return (
      box(0, 0, 800, 600, palette.wall) +
      windowView(random, 40, 60, 720, 220, 6) +
      box(0, 470, 800, 130, '#A9AFB0') +
      desks +
      [160, 400, 640].map((x) => box(x - 1, 0, 3, 34, '#777') + box(x - 60, 34, 120, 8, '#FFF7DE', round(4))).join('') +
      plant(random, 770, 500, 0.9)
    )
  },
  meeting(random, palette) {
    const chairs = [170, 290, 410, 530].map((x) => box(x, 330, 84, 90, palette.fabric, round(20))).join('')
    return (
      box(0, 0, 800, 600, palette.wall) +
      windowView(random, 30, 50, 300, 260, 2) +
      box(0, 450, 800, 150, '#B7ADA1') +
      box(400, 80, 320, 180, '#2F383E', round(8)) +
      box(412, 92, 296, 156, '#DCE8EC') +
      box(436, 190, 30, 40, palette.accent) +
      box(486, 160, 30, 70, palette.fabric) +
      box(536, 130, 30, 100, palette.accent) +
      box(586, 110, 30, 120, palette.fabric) +
      chairs +
      `<ellipse cx="390" cy="438" rx="300" ry="44" fill="${palette.wood}"/><ellipse cx="390" cy="430" rx="300" ry="42" fill="#fff" opacity=".22"/>` +
      box(370, 470, 40, 90, palette.wood) +
      plant(random, 740, 500)
    )
  },
  shop(random, palette) {
    const stripes = Array.from({ length: 12 }, (_, i) =>
      shape(
        `${70 + i * 55},150 ${125 + i * 55},150 ${125 + i * 55 + (i - 5) * 4},214 ${70 + i * 55 + (i - 6) * 4},214`,
        i % 2 ? '#fff' : palette.accent,
      ),
    ).join('')
    return (
      box(0, 0, 800, 600, palette.shade) +
      [90, 250, 410, 570].map((x) => box(x, 12, 110, 58, '#9DB6C4', round(3))).join('') +
      box(0, 500, 800, 100, '#9FA3A3') +
      box(50, 84, 700, 66, palette.wood, round(4)) +
      box(300, 104, 200, 26, '#fff', 'opacity=".85" rx="13"') +
      box(70, 210, 400, 290, '#F9F0DC') +
      [250, 320, 390]
        .map(
          (y) =>
            box(90, y, 360, 6, palette.wood) +
            [0, 1, 2, 3, 4, 5]
              .map((i) =>
                box(
                  105 + i * 58,
                  y - 42 + (i % 3) * 8,
                  34,
                  42 - (i % 3) * 8,
                  [palette.fabric, palette.accent, palette.shade][random.integer(0, 2)]!,
                  round(4),
                ),
              )
              .join(''),
        )
        .join('') +
      box(70, 210, 400, 290, '#CFE6EE', 'opacity=".25"') +
      box(520, 210, 190, 290, palette.wood) +
      box(534, 224, 162, 262, '#CDE2E8') +
      disc(550, 360, 6, '#fff') +
      stripes +
      plant(random, 745, 508)
    )
  },
  facade(random, palette) {
    const sky = random.pick(SKIES)
    const tower = (x: number, top: number, width: number, colour: string, near: boolean) => {
      const columns = Math.max(3, Math.round(width / 34))
      const step = width / columns
      let windows = ''
      for (let y = top + 18; y < 520; y += near ? 27 : 22) {
        for (let column = 0; column < columns; column += 1) {
          windows += box(
            x + column * step + step * 0.2,
            y,
            step * 0.6,
            near ? 15 : 10,
            random.chance(0.13) ? '#FFE7AE' : '#5F7F94',
            near ? 'opacity=".85"' : 'opacity=".45"',
          )
        }
        if (near) windows += box(x, y + 18, width, 2.6, '#fff', 'opacity=".45"')
      }
      return (
        box(x, top, width, 600 - top, colour) +
        box(x + width * 0.84, top, width * 0.16, 600 - top, '#000', 'opacity=".07"') +
        box(x + width * 0.3, top - 14, width * 0.3, 14, colour) +
        windows
      )
    }
    const far = Array.from({ length: 7 }, (_, i) =>
      box(i * 122 - 30, random.integer(180, 360), random.integer(70, 116), 420, '#9FB6C4', 'opacity=".45"'),
    ).join('')
    const main = random.integer(230, 330)
    return (
      `<defs><linearGradient id="s" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient></defs>` +
      box(0, 0, 800, 600, 'url(#s)') +
      `<g fill="#fff" opacity=".7"><ellipse cx="${random.integer(80, 300)}" cy="90" rx="90" ry="17"/><ellipse cx="${random.integer(480, 720)}" cy="60" rx="110" ry="15"/></g>` +
      far +
      tower(main - 180, random.integer(170, 260), 150, palette.shade, false) +
      tower(main + 260, random.integer(150, 280), 170, palette.shade, false) +
      tower(
        main,
        random.integer(40, 120),
        230,
        random.pick([palette.wall, palette.fabric, '#E9DCCB', '#D9E0E2']),
        true,
      ) +
      box(0, 545, 800, 55, '#8E9598') +
      box(0, 541, 800, 6, '#CDD0CC') +
      box(main - 10, 500, 250, 45, palette.wood) +
      box(main + 85, 508, 60, 37, '#CDE2E8') +
      Array.from({ length: 8 }, (_, i) =>
        i * 104 + 20 > main - 60 && i * 104 < main + 240 ? '' : tree(random, i * 104 + 20, 545),
      ).join('')
    )
  },
  plan(random, palette) {
    const split = random.integer(330, 460)
    const across = random.integer(260, 330)
    const label = (x: number, y: number, text: string) =>
      `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-size="20" fill="#59646B">${text}</text>`
    const wall = (path: string) =>
      `<path d="${path}" fill="none" stroke="#3D474D" stroke-width="11" stroke-linejoin="round"/>`
    const door = (x: number, y: number) =>
      box(x, y - 7, 62, 14, '#FBFAF6') +
      `<path d="M${x} ${y}v58a58 58 0 0 0 58-58" fill="none" stroke="#A9B2B6" stroke-width="2.5"/>`
    return (
      box(0, 0, 800, 600, '#FBFAF6') +
      box(100, 70, split - 100, 460, palette.wall) +
      box(split, 70, 700 - split, across - 70, palette.shade) +
      box(split, across, 700 - split, 530 - across, '#E8EEF0') +
      wall(`M100 70H700V530H100ZM${split} 70V530M${split} ${across}H700M${split + 130} ${across}V530`) +
      door(split + 30, across) +
      door(split + 150, across) +
      box(200, 524, 110, 12, '#BCD5E0') +
      box(split + 60, 64, 120, 12, '#BCD5E0') +
      box(130, 360, 44, 130, palette.fabric, round(8)) +
      box(220, 400, 70, 50, '#fff', 'stroke="#A9B2B6" rx="6"') +
      box(split + 90, 96, 130, 110, '#fff', 'stroke="#A9B2B6" rx="8"') +
      box(split + 100, 104, 50, 26, palette.fabric, round(6)) +
      box(split + 160, 104, 50, 26, palette.fabric, round(6)) +
      box(120, 86, 40, 150, '#fff', 'stroke="#A9B2B6"') +
      disc(140, 120, 12, '#E3E8EA') +
      `<ellipse cx="${split + 56}" cy="480" rx="18" ry="24" fill="#fff" stroke="#A9B2B6"/>` +
      label((100 + split) / 2, 300, 'Living') +
      label((split + 700) / 2, across - 22, 'Bedroom') +
      label(split + 65, 420, 'Bath') +
      label((split + 830) / 2, 420, 'Study')
    )
  },
  logo(_random, _palette, name) {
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
  avatar(random, palette) {
    const skin = random.pick(['#F1CDAE', '#E5B98F', '#D9A679'])
    const hair = random.pick(['#2E2A28', '#4A352A', '#1F2226'])
    return (
      box(0, 0, 200, 200, palette.fabric) +
      `<ellipse cx="100" cy="206" rx="72" ry="62" fill="${palette.accent}"/>` +
      box(84, 112, 32, 44, skin, round(12)) +
      disc(100, 88, 42, skin) +
      `<path d="M56 92q-4-56 44-56t44 56q-12-30-40-30t-48 30z" fill="${hair}"/>` +
      disc(85, 92, 4, '#333') +
      disc(115, 92, 4, '#333') +
      '<path d="M86 108q14 12 28 0" fill="none" stroke="#9A5B45" stroke-width="4" stroke-linecap="round"/>'
    )
  },
  flag(_random, _palette, code) {
    const bands = (colours: string[]) =>
      colours.map((colour, i) => box(0, (i * 200) / colours.length, 300, 200 / colours.length + 1, colour)).join('')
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
        return bands(['#B3243A', '#fff', '#2B2F63', '#2B2F63', '#fff', '#B3243A'])
      case 'MY':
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
  banner(random, palette) {
    return (
      box(0, 0, 800, 450, palette.accent) +
      disc(660, 120, 210, '#fff', 'opacity=".14"') +
      disc(90, 420, 180, '#fff', 'opacity=".12"') +
      box(0, 374, 800, 76, '#3B454C', 'opacity=".55"') +
      box(250, 190, 270, 172, palette.wall, round(10)) +
      box(520, 240, 106, 122, palette.fabric, 'rx="14"') +
      box(546, 258, 66, 46, '#D6E8EE', round(6)) +
      box(290, 226, 74, 70, palette.wood, round(4)) +
      box(372, 244, 60, 52, '#C99C6A', round(4)) +
      box(322, 300, 132, 10, palette.shade) +
      [318, 568].map((x) => disc(x, 366, 32, '#2B3136') + disc(x, 366, 13, '#C9CFD1')).join('') +
      tree(random, 110, 374) +
      tree(random, 720, 374)
    )
  },
}

function room(random: Random, palette: Palette, windowX: number, windowWidth = 300): string {
  return (
    box(0, 0, 800, 440, palette.wall) +
    box(0, 0, 800, 26, '#fff', 'opacity=".6"') +
    floor(palette, 440) +
    windowView(random, windowX, 70, windowWidth, 220, windowWidth > 250 ? 3 : 2) +
    box(windowX - 34, 56, 46, 330, palette.shade, 'rx="8"') +
    box(windowX + windowWidth - 12, 56, 46, 330, palette.shade, 'rx="8"') +
    box(windowX - 46, 50, windowWidth + 92, 8, palette.wood, round(4))
  )
}

function floor(palette: Palette, top = 500): string {
  const boards = [-300, -180, -60, 60, 180, 300, 420, 540, 660, 780, 900, 1020, 1140]
    .map((x) => `M${400 + (x - 400) * 0.72} ${top}L${x} 600`)
    .join('')
  return (
    box(0, top, 800, 600 - top, palette.floor) +
    `<path d="${boards}" stroke="${palette.wood}" stroke-width="2" opacity=".35"/>` +
    box(0, top - 10, 800, 10, '#fff', 'opacity=".8"')
  )
}

function windowView(random: Random, x: number, y: number, width: number, height: number, panes: number): string {
  const sky = random.pick(SKIES)
  const sea = random.chance(0.4)
  let outside = sea
    ? box(x, y + height * 0.62, width, height * 0.38, '#8FB8C9') +
      `<path d="M${x} ${y + height * 0.63}q${width * 0.2} ${-height * 0.3} ${width * 0.45} ${-height * 0.08}t${width * 0.55} ${height * 0.08}z" fill="#7F9F93"/>`
    : ''
  if (!sea)
    for (let at = 4; at < width - 40; at += 44)
      outside += box(
        x + at,
        y + height * random.between(0.25, 0.7),
        38,
        height,
        random.pick(['#A8BCC7', '#BCCBD2', '#94ABB8']),
      )
  const bars = Array.from({ length: panes + 1 }, (_, i) => box(x + (width * i) / panes - 4, y, 8, height, '#fff')).join(
    '',
  )
  return `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${box(x, y, width, height, sky[0])}${box(x, y + height * 0.4, width, height * 0.6, sky[1], 'opacity=".7"')}${outside}</svg>${bars}${box(x - 4, y - 4, width + 8, 8, '#fff')}${box(x - 8, y + height - 4, width + 16, 12, '#fff')}`
}

const rug = (palette: Palette, x: number) =>
  `<ellipse cx="${x}" cy="530" rx="330" ry="52" fill="${palette.shade}"/><ellipse cx="${x}" cy="530" rx="300" ry="43" fill="none" stroke="#fff" stroke-width="4" opacity=".8"/>`

const lamp = (palette: Palette, x: number) =>
  box(x, 250, 6, 232, palette.wood) +
  `<ellipse cx="${x + 3}" cy="484" rx="30" ry="7" fill="${palette.wood}"/>` +
  shape(`${x - 36},262 ${x + 42},262 ${x + 24},200 ${x - 18},200`, '#FFF0CC')

const pictureFrames = (random: Random, palette: Palette, x: number) =>
  [0, 104]
    .map(
      (offset) =>
        box(x + offset, 150 + offset / 8, 84, 104, '#fff', `stroke="${palette.wood}" stroke-width="5"`) +
        disc(x + offset + 42, 195 + offset / 8, random.integer(14, 26), random.pick([palette.accent, palette.fabric])),
    )
    .join('')

function plant(random: Random, x: number, y: number, scale = 1): string {
  const leaves = Array.from(
    { length: 9 },
    (_, i) =>
      `<ellipse cx="0" cy="-92" rx="13" ry="46" fill="${i % 2 ? '#6E9A70' : '#4F7F5B'}" transform="rotate(${(i - 4) * 21 + random.integer(-5, 5)} 0 -42)"/>`,
  ).join('')
  return `<g transform="translate(${x} ${y}) scale(${scale})">${leaves}<path d="M-28-46H28L20 12H-20z" fill="#D9CFC0"/></g>`
}

const tree = (random: Random, x: number, ground: number) =>
  box(x - 3, ground - 34, 6, 34, '#7B6350') +
  disc(x, ground - 50, random.integer(22, 32), random.pick(['#7FA37A', '#6B9470', '#93B285']))
