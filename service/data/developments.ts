/*
 * Turns buildings of kind 'new' into developments with layouts, towers, prices and the sale state
 * of each flat. Flats are grouped by their letter into layouts, the letters are split into towers,
 * and then each flat is joined to its layout, which fills the layout's list of units. Prices and
 * release dates follow from the building's sale and from the time passed in, and the ids are
 * computed from the building's id.
 */
import { DEVELOPERS, usualPricePerSqft, type Building } from './buildings'
import { roundPrice } from './listings'
import { nameOf, type Name } from './names'
import { Random } from './random'
import type { Sales, Unit } from './sales'

const DAY = 86400_000

export type SaleStatus = 'for_sale' | 'sold' | 'not_for_sale_yet'

/** A flat in its sale by the developer; its building is the whole development. */
export interface DevelopmentUnit {
  unit: Unit
  tower?: Tower
  status: SaleStatus
  /**
   * Null for a flat not yet released, for a sale without prices and for a tender.
   */
  listedPrice: number | null
  soldAt: number | null
  releasedAt: number | null
  plans: number[]
}

export interface Tower {
  id: number
  name: Name
  flats: string[]
}

/** Flats that lie above one another and share a plan. */
export interface Layout {
  id: number
  flat: string
  tower?: Tower
  bedrooms: number
  area: number
  units: DevelopmentUnit[]
}

export interface Development {
  building: Building
  towers: Tower[]
  units: DevelopmentUnit[]
  layouts: Layout[]
  /** Saleable. */
  areas: [number, number]
  /** Nothing before the first price list, and for a sale by tender. */
  prices: [number, number] | null
  /** When the building is, or will be, complete. */
  ready: string
  /** For whatever else is made up about it. */
  seed: number
}

export function makeDevelopments(buildings: Building[], sales: Sales, now: number): Development[] {
  return buildings
    .filter((building) => building.kind === 'new')
    .map((building) => makeDevelopment(building, sales.unitsOf(building), now))
}

function makeDevelopment(building: Building, flats: Unit[], now: number): Development {
  // A building of kind 'new' must carry a sale, or this destructuring throws.
  const { timeline, released, isBuilt, hasPrices } = building.sale!
  const random = new Random(building.id)
  // Sorted because a letter's position becomes part of its layout's id and decides its tower.
  const letters = [...new Set(flats.map(({ flat }) => flat))].sort()
  const towers = letters.length < 4 ? [] : towersOf(building, letters)
  const perSqft = usualPricePerSqft(building) * 1.12
  // With 30 floors and a share of 0.4, floors 1 to 12 are released.
  const topReleased = Math.round(building.floors * released)

  const layouts = letters.map((flat, index): Layout => {
    // Takes the first flat of this letter with a known area, and 400 if none has one.
    const area = flats.find((unit) => unit.flat === flat && unit.netArea)?.netArea ?? 400
    return {
      id: building.id * 100 + index,
      flat,
      tower: towers.find((tower) => tower.flats.includes(flat)),
      bedrooms: area < 290 ? 0 : area < 430 ? 1 : area < 660 ? 2 : 3,
      area,
      units: [],
    }
  })
  const units = flats.map((unit): DevelopmentUnit => {
    const layout = layouts.find(({ flat }) => flat === unit.flat)!
    // A floor that isn't a number, or is 0, counts as the first.
    const level = Number(unit.floor) || 1
    const sale = unit.sales[0]
    // A flat already sold counts as released even above the released floors.
    const isReleased = Boolean(sale) || level <= topReleased
    // The price factor climbs with the floor: of 30 floors, the 15th gives 1.00 and the top 1.06.
    // Plan ids share one range per building: layouts from 0, tower plans from 20, top floors from
    // 40. More than 20 letters would make the first two overlap.
    const made: DevelopmentUnit = {
      unit,
      tower: layout.tower,
      status: sale ? 'sold' : isReleased && building.sale!.hasBegun ? 'for_sale' : 'not_for_sale_yet',
      listedPrice:
        hasPrices && timeline !== 'tender' && isReleased
          ? roundPrice(layout.area * perSqft * (0.94 + (0.12 * level) / building.floors))
          : null,
      soldAt: sale?.registeredAt ?? null,
      releasedAt: isReleased && hasPrices ? (sale?.registeredAt ?? now) - 21 * DAY : null,
      plans: [
        layout.id,
        building.id * 100 + 20 + (layout.tower ? towers.indexOf(layout.tower) : 0),
        ...(level === building.floors ? [building.id * 100 + 40 + layouts.indexOf(layout)] : []),
      ],
    }
    layout.units.push(made)
    return made
  })

  const areas = layouts.map(({ area }) => area)
  const listed = units.map(({ listedPrice }) => listedPrice).filter((price) => price !== null)
  // Finished buildings get a date in the past, the others one ahead.
  const days = isBuilt ? -random.integer(60, 300) : random.integer(150, 1000)
  return {
    building,
    towers,
    units,
    layouts,
    areas: [Math.min(...areas), Math.max(...areas)],
    prices: listed.length > 0 ? [Math.min(...listed), Math.max(...listed)] : null,
    ready: new Date(now + days * DAY).toISOString(),
    seed: building.id,
  }
}

/**
 * With an odd number of letters the first tower gets the extra one: five split into three and two.
 */
function towersOf({ id }: Building, flats: string[]): Tower[] {
  const half = Math.ceil(flats.length / 2)
  return [flats.slice(0, half), flats.slice(half)].map((own, index) => ({
    id: id * 10 + index + 1,
    name: nameOf(`Tower ${index + 1}|第${index + 1}座`),
    flats: own,
  }))
}

/**
 * Developer ids count from 1, the array from 0.
 */
export const developerOf = (building: Building): Name => DEVELOPERS[building.developerId - 1]!
