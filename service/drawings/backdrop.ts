/*
 * Draws the view outside as SVG elements, painted from back to front: sky, ground haze and clouds,
 * then hills, water, towers or trees depending on the outlook, and a thin veil over the horizon.
 * The hour sets the colours and the generator the shapes, so the order of draws is part of the
 * picture. Everything is laid out for a width of 800 and reaches down to about 700. The caller has
 * to supply the svg element around it.
 */
import type { Random } from '../data/random'
import { shade } from './stage'

export type Hour = 'day' | 'hazy' | 'golden' | 'dusk'
export type Outlook = 'sea' | 'city' | 'hills' | 'garden'

export const SKIES: Record<
  Hour,
  { top: string; low: string; haze: string; water: string; green: string; tower: string[] }
> = {
  day: {
    top: '#7FB4DD',
    low: '#E4F0F6',
    haze: '#C3D7E2',
    water: '#6FA3BC',
    green: '#6E8F63',
    tower: ['#D8D3C8', '#C2CBD0', '#E3D9C9', '#B7C3C9', '#CDBFAE'],
  },
  hazy: {
    top: '#C4D0D8',
    low: '#EEF1F0',
    haze: '#D7DDDF',
    water: '#98AEB8',
    green: '#829580',
    tower: ['#CFCDC7', '#BFC5C8', '#D9D3C9', '#B4BBBF'],
  },
  golden: {
    top: '#86AEDB',
    low: '#FCDDB4',
    haze: '#EBCDB0',
    water: '#C79F85',
    green: '#7C8557',
    tower: ['#D9B48F', '#C39C82', '#E2C39D', '#AD8F80'],
  },
  dusk: {
    top: '#2B3B66',
    low: '#E09A78',
    haze: '#7D6C86',
    water: '#4A5578',
    green: '#33463F',
    tower: ['#3C4463', '#4B4F6B', '#343A55', '#57546B'],
  },
}

/** What lies outside, over the whole picture, with the far edge of the sea or town at the horizon. */
export function drawBackdrop(random: Random, outlook: Outlook, hour: Hour, horizon: number): string {
  const sky = SKIES[hour]
  const lit = hour === 'dusk'
  // Rounds to whole units, so a wave 1.2 high is drawn as 1.
  const part = (x: number, y: number, width: number, height: number, fill: string, rest = '') =>
    `<rect x="${x.toFixed(0)}" y="${y.toFixed(0)}" width="${width.toFixed(0)}" height="${height.toFixed(0)}" fill="${fill}" ${rest}/>`
  // The fills below refer to these ids by name. Two backdrops in one document would share them,
  // and with them the colours of one hour.
  let svg =
    `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${sky.top}"/><stop offset="1" stop-color="${sky.low}"/></linearGradient>` +
    `<pattern id="panes" width="11" height="14" patternUnits="userSpaceOnUse"><rect x="2" y="3" width="6" height="7" fill="${lit ? '#FFD98C' : '#4E6A7C'}" fill-opacity="${lit ? 0.75 : 0.5}"/></pattern>` +
    `<pattern id="bands" width="40" height="12" patternUnits="userSpaceOnUse"><rect y="3" width="40" height="6" fill="${lit ? '#FFE2A6' : '#5F7F92'}" fill-opacity="${lit ? 0.45 : 0.5}"/></pattern></defs>` +
    part(0, -40, 800, horizon + 44, 'url(#sky)') +
    part(0, horizon, 800, 700 - horizon, sky.haze)
  // The count is drawn at dusk too, although no cloud follows then.
  for (let cloud = random.integer(1, 4); cloud > 0 && !lit; cloud -= 1) {
    const [x, y] = [random.between(0, 800), random.between(10, horizon * 0.7)]
    svg += `<g fill="#fff" fill-opacity="${random.between(0.3, 0.6).toFixed(2)}"><ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${random.integer(60, 130)}" ry="${random.integer(7, 15)}"/><ellipse cx="${(x + 30).toFixed(0)}" cy="${(y - 9).toFixed(0)}" rx="${random.integer(30, 60)}" ry="${random.integer(8, 15)}"/></g>`
  }

  // Adds three sine waves weighted 1, 1/2 and 1/4. They reach 1.75 either way, so starting from
  // 1.9 keeps the rise between 0.15 and 3.65: the crest stays above the base and peaks at about
  // 1.14 times the height.
  const ridge = (height: number, base: number, fill: string) => {
    const waves = [170, 83, 37].map((length) => ({
      length: length * random.between(0.8, 1.3),
      shift: random.between(0, 6),
    }))
    let path = `M-10 ${base + 4}`
    // Starts and ends outside the 800 wide picture, so that the slanting ends of the outline don't
    // show.
    for (let x = -10; x <= 810; x += 12) {
      const rise = waves.reduce((sum, { length, shift }, index) => sum + Math.sin(x / length + shift) / 2 ** index, 1.9)
      path += `L${x} ${(base - (height * rise) / 3.2).toFixed(1)}`
    }
    return `<path d="${path}V${base + 4}z" fill="${fill}"/>`
  }
  // low and high measure roofs upwards from the horizon, so negative ones lie below it: -190 and
  // -60 give near towers whose roofs start 60 to 190 under it. haze is the opacity of the walls,
  // and 0 means solid, as no attribute is written then.
  const towers = (count: number, low: number, high: number, width: number, base: number, haze: number) => {
    let row = ''
    for (let index = 0; index < count; index += 1) {
      const across = random.between(0.6, 1.2) * width
      const x = (index / count) * 840 - 30 + random.between(-14, 14)
      const top = horizon - random.between(low, high)
      const colour = random.pick(sky.tower)
      // Three layers make a tower: the wall, a dark strip over the right 28% as its shaded side,
      // and windows that begin 5 below the roof.
      row +=
        part(x, top, across, base - top, colour, haze ? `fill-opacity="${haze}"` : '') +
        part(x + across * 0.72, top, across * 0.28, base - top, '#17202b', 'fill-opacity=".13"') +
        part(
          x,
          top + 5,
          across,
          base - top,
          random.chance(0.6) ? 'url(#panes)' : 'url(#bands)',
          haze ? 'fill-opacity=".45"' : '',
        )
    }
    return row
  }

  if (outlook === 'sea') {
    svg += ridge(random.between(30, 75), horizon + 1, shade(sky.green, lit ? 0.9 : 1.25))
    if (random.chance(0.6)) svg += towers(14, 8, 40, 34, horizon + 2, 0.7)
    svg += `<defs><linearGradient id="water" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${shade(sky.water, 1.3)}"/><stop offset="1" stop-color="${shade(sky.water, 0.8)}"/></linearGradient></defs>`
    // Must follow the ridge and the far towers, whose feet it covers.
    svg += part(0, horizon, 800, 700 - horizon, 'url(#water)')
    for (let wave = 0; wave < 34; wave += 1) {
      // The power crowds waves towards the horizon, and lower ones are larger: 180 down, a wave is
      // 114 long and 3 high, against 24 and 1 at the top. The horizon has to lie above 600.
      const down = random.next() ** 1.7 * (600 - horizon)
      svg += part(
        random.between(-20, 800),
        horizon + 3 + down,
        24 + down * 0.5,
        1.2 + down / 90,
        '#FFFFFF',
        'fill-opacity=".2"',
      )
    }
    for (let boat = random.integer(1, 3); boat > 0; boat -= 1) {
      const [x, y] = [random.integer(40, 740), horizon + random.integer(10, 60)]
      svg += `<path d="M${x} ${y}h34l-6 8h-22z" fill="#F5F3EE"/><path d="M${x + 9} ${y}v-7h13v7z" fill="#D9DEE0"/>`
    }
    if (random.chance(0.4)) svg += towers(5, -110, -50, 120, 700, 0)
  } else if (outlook === 'city') {
    if (random.chance(0.5)) svg += ridge(90, horizon + 2, shade(sky.green, lit ? 0.9 : 1.3))
    // Far to near: the first row is partly see-through, and the later ones are wider, solid and
    // lower, so they cover its feet.
    svg += towers(17, 20, 120, 46, 700, 0.6) + towers(10, -40, 90, 70, 700, 0) + towers(5, -190, -60, 130, 700, 0)
  } else if (outlook === 'hills') {
    svg += ridge(170, horizon + 10, shade(sky.green, 1.32)) + ridge(110, horizon + 50, shade(sky.green, 1.12))
    svg += part(0, horizon + 48, 800, 600, sky.green)
    // Drawn before the trees, which then hide parts of the walls.
    svg += towers(8, -70, 10, 44, 700, 0.9)
    for (let tree = 0; tree < 42; tree += 1)
      svg += `<circle cx="${random.integer(-10, 810)}" cy="${horizon + 90 + random.integer(0, 180)}" r="${random.integer(14, 34)}" fill="${shade(sky.green, random.between(0.72, 1.08))}"/>`
  } else {
    svg += towers(9, 10, 130, 74, 700, 0.5)
    // Each row lies 62 lower and is painted over the one before, so nearer crowns overlap those
    // behind.
    for (let row = 0; row < 4; row += 1)
      for (let x = -20; x < 830; x += 46)
        svg += `<circle cx="${x + random.integer(-14, 14)}" cy="${horizon - 46 + row * 62 + random.integer(-20, 20)}" r="${random.integer(30, 50)}" fill="${shade(sky.green, random.between(0.74, 1.22))}"/>`
  }
  // Comes last so that it softens everything from 60 above the horizon to 30 below it.
  return svg + part(0, horizon - 60, 800, 90, sky.haze, 'fill-opacity=".18"')
}
