/*
 * Makes up the flats of each building and their past sales, the same ones for the same buildings,
 * seed and moment. Asking for an estate goes down to its phases and blocks; a building without
 * parts gets its units on first request and keeps them. Queries by place gather sales through the
 * same path and are kept too, sorted, under a key made from the query. A price is the flat's area
 * times the usual price of its building, scaled by floor, by the market level on the day and by a
 * little chance.
 */
import { levelsOf, usualPricePerSqft, type Building, type BuildingKind } from './buildings'
import { TAIPEI } from './geography'
import { roundPrice } from './listings'
import { Random } from './random'

/**
 * A unit and its sales point at each other, so a sold unit can't go through JSON.stringify as it
 * is.
 */
export interface Unit {
  id: number
  building: Building
  floor: string
  flat: string
  /** Missing where the land registry has none. */
  netArea: number | null
  grossArea: number | null
  /** The latest first. */
  sales: Sale[]
}

export interface Sale {
  id: number
  unit: Unit
  price: number
  registeredAt: number
}

export interface Place {
  buildingId?: number | null
  neighbourhoodIds?: number[]
  cityId?: number | null
  commercial?: boolean
}

const DAY = 86400_000
const YEAR = 365.25 * DAY
/** Both cities' clocks are this far ahead of UTC. */
export const CLOCK = 8 * 3600_000
const FIRST_RECORDS = Date.UTC(1997, 0, 2)

/** How often a flat changes hands in a year; kinds that are missing aren't sold one by one. */
const TURNOVER: Partial<Record<BuildingKind, number>> = {
  private: 0.065,
  subsidised: 0.03,
  village: 0.04,
  house: 0.035,
  office: 0.05,
  industrial: 0.06,
  shop: 0.04,
  new: 0.5,
}
const FLAT_SIZES: Partial<Record<BuildingKind, [number, number]>> = {
  private: [270, 980],
  subsidised: [330, 620],
  village: [680, 710],
  house: [1300, 2600],
  office: [380, 2400],
  industrial: [500, 3800],
  shop: [150, 1100],
  new: [210, 900],
}
/** Prices now, a year ago, two years ago and so on, with today's as 1. */
const LEVELS = [
  1, 0.965, 0.98, 1.06, 1.18, 1.27, 1.25, 1.29, 1.24, 1.1, 0.99, 1.02, 0.94, 0.91, 0.82, 0.72, 0.62, 0.52, 0.49, 0.46,
  0.41, 0.39, 0.36, 0.29, 0.28, 0.32, 0.37, 0.41, 0.48, 0.7, 0.66,
]

export const isCommercial = ({ kind }: Building): boolean =>
  kind === 'office' || kind === 'industrial' || kind === 'shop'

/** Every flat and what was paid for it, made for a building when it is first asked about. */
export class Sales {
  private readonly units = new Map<Building, Unit[]>()
  private readonly places = new Map<string, Sale[]>()

  constructor(
    private readonly buildings: Building[],
    private readonly seed: number,
    private readonly now: number,
  ) {}

  unitsOf(building: Building): Unit[] {
    // Only buildings without phases or blocks have units of their own. For those the kept array
    // itself is returned, so callers must not change it.
    if (building.blocks.length + building.phases.length > 0)
      return [...building.phases, ...building.blocks].flatMap((below) => this.unitsOf(below))
    let units = this.units.get(building)
    if (!units) this.units.set(building, (units = this.makeUnits(building)))
    return units
  }

  /** The latest first. Without a building only homes count, or else only business premises. */
  of({ buildingId, neighbourhoodIds, cityId, commercial = false }: Place): Sale[] {
    // JSON.stringify writes undefined in an array as null, so a missing buildingId and a null one
    // share a key. The same neighbourhoods in another order are worked out and kept again.
    const key = JSON.stringify([buildingId, neighbourhoodIds, cityId, commercial])
    let sales = this.places.get(key)
    if (!sales) {
      // Buildings with parts are left out, because unitsOf would go down into them and count the
      // sales of their parts twice. With a buildingId, commercial plays no role.
      sales = this.buildings
        .filter(
          (building) =>
            building.blocks.length + building.phases.length === 0 &&
            (buildingId
              ? levelsOf(building).includes(buildingId)
              : isCommercial(building) === commercial &&
                (neighbourhoodIds ? neighbourhoodIds.includes(building.neighbourhood.id) : building.cityId === cityId)),
        )
        .flatMap((building) => this.unitsOf(building))
        .flatMap((unit) => unit.sales)
        .sort((a, b) => b.registeredAt - a.registeredAt || b.id - a.id)
      this.places.set(key, sales)
    }
    // This is the kept array, so sorting or cutting it in place would change later answers.
    return sales
  }

  /**
   * Each building has its own generator, so its units don't depend on which building is asked for
   * first. Within a building, one more draw changes everything after it.
   */
  private makeUnits(building: Building): Unit[] {
    const sizes = FLAT_SIZES[building.kind]
    // TURNOVER has the same kinds as FLAT_SIZES, so datesOf, reached only past this check, finds a
    // rate.
    if (!sizes) return []
    const random = new Random(building.id * 31 + this.seed)
    // Six is the limit, as 'ABCDEF' below has no more letters.
    const flats =
      building.kind === 'house' || building.kind === 'village' ? 1 : random.integer(building.estate ? 4 : 2, 6)
    const byNumber = !building.estate && random.chance(0.4)
    const [least, most] = sizes
    const scale = building.cityId === TAIPEI && !isCommercial(building) ? 1.45 : 1
    // Flats above one another have one layout.
    const columns = Array.from({ length: flats }, (_, index) => ({
      flat: byNumber ? String(index + 1) : 'ABCDEF'[index]!,
      area: Math.round((least + (most - least) * random.next() ** 1.6) * scale),
    }))
    const perSqft = usualPricePerSqft(building)
    const units: Unit[] = []
    // From the top down, so the lowest unit ids are on the highest floor.
    for (let floor = building.floors; floor > 0; floor -= 1) {
      for (const { flat, area } of columns) {
        const known = !random.chance(0.05)
        const unit: Unit = {
          id: building.id * 1000 + units.length,
          building,
          floor: floorName(building, floor),
          flat,
          netArea: known ? area : null,
          grossArea: known ? Math.round(area / 0.78) : null,
          sales: [],
        }
        // Uses the area even where the unit shows none. In a building of 20 floors, floor 10 gives
        // 0.93 + 0.07 = 1 and the top floor 1.07.
        const worth = area * perSqft * (0.93 + (0.14 * floor) / building.floors)
        // Dates come latest first, so counting down gives later sales higher ids: three sales of
        // unit 5000 get 100003, 100002 and 100001. A unit has at most 16 sales, which fit into its
        // 20 ids.
        unit.sales = this.datesOf(building, random).map((registeredAt, index, { length }) => ({
          id: unit.id * 20 + length - index,
          unit,
          price: roundPrice(worth * this.levelAt(registeredAt) * random.between(0.95, 1.05)),
          registeredAt,
        }))
        units.push(unit)
      }
    }
    return units
  }

  /** The latest first; all but new flats begin with the sale by the developer. */
  private datesOf({ kind, builtYear, sale }: Building, random: Random): number[] {
    if (sale && !sale.hasBegun) return []
    const turnover = TURNOVER[kind]!
    const isNew = kind === 'new'
    const first = isNew
      ? this.now - YEAR * 0.9
      : Math.max(FIRST_RECORDS, Date.UTC(builtYear, 0, 1) + random.next() * YEAR)
    const dates: number[] = []
    // A random wait that averages 1 / turnover years. At 0.065, a draw of 0.5 gives 0.693 / 0.065,
    // about 10.7 years. As next() stays below 1, the logarithm is finite.
    const gap = () => (-Math.log(1 - random.next()) / turnover) * YEAR
    // Walks back from now, with half a year on top of each further gap, and stops at the first
    // possible sale or at 15 dates.
    for (let date = this.now - gap(); date > first && dates.length < 15; date -= gap() + YEAR / 2) {
      dates.push(workday(date))
      if (isNew) return dates
    }
    // In a sold-out project, a new flat that got no sale above is sold in the first 0.8 of a year,
    // which ends 0.1 of a year before now.
    if (sale?.isSoldOut) return [workday(first + random.next() * YEAR * 0.8)]
    // The developer's sale is added only for buildings from 1997 on, and only if more than half a
    // year lies between it and the next sale.
    if (!isNew && builtYear >= 1997 && first < this.now && (dates.at(-1) ?? this.now) - first > YEAR / 2)
      dates.push(workday(first))
    return dates
  }

  /**
   * Blends the levels of the two nearest years: 2.5 years ago gives half of 0.98 and half of 1.06,
   * so 1.02. A future time counts as now, and one beyond the table gets its last level.
   */
  private levelAt(time: number): number {
    const years = Math.max(0, (this.now - time) / YEAR)
    const index = Math.min(Math.floor(years), LEVELS.length - 2)
    const rest = Math.min(1, years - index)
    return LEVELS[index]! * (1 - rest) + LEVELS[index + 1]! * rest
  }
}

function floorName({ kind }: Building, floor: number): string {
  // There are three names, so houses of these kinds can have three floors at most.
  if (kind === 'village' || kind === 'house') return ['G', '1', '2'][floor - 1]!
  return kind === 'new' && floor === 1 ? 'G' : String(floor)
}

/** The registry is closed at weekends and enters a sale in the morning. */
function workday(time: number): number {
  const day = Math.floor((time + CLOCK) / DAY)
  // Day 0, 1 January 1970, was a Thursday, so adding 4 makes Sunday 0 and Saturday 6. Both are
  // moved back to the Friday.
  const weekday = (day + 4) % 7
  return (day - (weekday === 0 ? 2 : weekday === 6 ? 1 : 0)) * DAY - CLOCK + 2 * 3600_000
}
