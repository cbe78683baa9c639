/*
 * Loads one overlay's data, draws it as areas or spots, and fills the legend to match. load()
 * fetches the values and the boundaries together, and draw() picks the drawing by overlay code.
 * Whatever is drawn goes into one layer group, so that a failure or remove() can clear it in one
 * step. Taps go through select(), which moves the highlight, and then put the name and value into
 * the legend. An overlay that has been removed cannot be loaded again.
 */
import * as L from 'leaflet'
import type { ShowOverlayMessage } from '../messages'
import { number } from '../numbers'
import type { WebService } from '../webService'
import { WORDS } from '../words'
import { incomeSlider, keyList, type Legend, rangeKeys } from './legend'
import { colourOf, incomeStepsFor, scaleOf, SHARE_OF_INCOME_SCALE, type Scale } from './ranges'
import { type Area, areasIn, type Spot, spotsIn, valuesIn } from './replies'

const NET_COLOUR = '#257cd4'
const SPOT_COLOURS = { schools: '#f6a623', haunted: '#7b3fa0' }
const AREA_STYLE: L.PathOptions = { color: '#ffffff', weight: 1, fillOpacity: 0.62 }

/** One data overlay on the map, with its legend. */
export class Overlay {
  private readonly layer: L.FeatureGroup
  private readonly abort = new AbortController()
  private isDrawn = false
  private isLoading = false
  /**
   * Takes the highlight off the path tapped last; does nothing before the first tap.
   */
  private deselect = () => {}

  constructor(
    map: L.Map,
    private readonly service: WebService,
    private readonly legend: Legend,
    private readonly message: ShowOverlayMessage,
    private readonly onFailure: (error: unknown) => void,
  ) {
    this.layer = L.featureGroup().addTo(map)
  }

  /** Also tries again after a failure; does nothing once the overlay is there. */
  async load(): Promise<void> {
    if (this.isDrawn || this.isLoading) return
    this.isLoading = true
    this.legend.open(this.message.title)
    const { url, url_boundary, data } = this.message
    const { signal } = this.abort
    try {
      const [reply, boundaries] = await Promise.all([
        this.service.request(url, { signal, body: data }),
        url_boundary ? this.service.request(url_boundary, { signal }) : null,
      ])
      // By now the legend may belong to the next overlay, so a removed one must not touch it, here
      // or after an error.
      if (signal.aborted) return
      this.draw(reply, areasIn(boundaries ?? {}))
      // Set only after drawing, so an error in draw() can be retried like a failed request.
      this.isDrawn = true
    } catch (error) {
      if (signal.aborted) return
      // Drawing may have stopped halfway; a retry would put a second set of shapes over the first.
      this.layer.clearLayers()
      this.legend.fail()
      this.onFailure(error)
    } finally {
      this.isLoading = false
    }
  }

  remove(): void {
    this.abort.abort()
    this.layer.remove()
    this.legend.close()
  }

  private draw(reply: unknown, areas: Area[]): void {
    switch (this.message.overlay_code) {
      case 'schools':
        return this.drawSchools(areas, spotsIn(reply))
      case 'haunted':
        return this.drawTragicEvents(spotsIn(reply))
      case 'affordability_income':
        return this.drawShareOfIncome(areas, valuesIn(reply))
      default:
        return this.drawValues(areas, valuesIn(reply))
    }
  }

  private drawValues(areas: Area[], values: Map<number, number>): void {
    // Only values of areas on the map shape the scale. For areas 1, 2 and 3 and values for 1, 3
    // and 9, those of 1 and 3 count: area 2 adds nothing, and 9 is not drawn.
    const scale = scaleOf(areas.flatMap(({ id }) => values.get(id) ?? []))
    this.drawAreas(
      areas,
      (id) => values.get(id),
      () => scale,
    )
    this.legend.fill(rangeKeys(scale, this.to, this.service.locale))
  }

  private drawShareOfIncome(areas: Area[], rents: Map<number, number>): void {
    const { set_income = '', currency_code = '' } = this.message.legend_items ?? {}
    const { locale } = this.service
    const steps = incomeStepsFor([...rents.values()])
    let income = steps.start
    // Reads the income at the time of the call, so after the slider moves it is enough to colour
    // again. A rent of 15000 is 25% of an income of 60000, and 30% of 50000.
    const shareOf = (id: number) => {
      const rent = rents.get(id)
      return rent === undefined ? undefined : (rent / income) * 100
    }
    const recolour = this.drawAreas(areas, shareOf, () => SHARE_OF_INCOME_SCALE, '%')
    const amount = (value: number) => `${currency_code}${number(value, locale)}`
    const slider = incomeSlider(set_income, steps, amount, (value) => {
      income = value
      recolour()
    })
    this.legend.fill(slider, rangeKeys(SHARE_OF_INCOME_SCALE, this.to, locale, '%'))
  }

  /** Returns a function that colours the areas anew when their values changed. */
  private drawAreas(
    areas: Area[],
    valueOf: (id: number) => number | undefined,
    scale: () => Scale,
    unit = '',
  ): () => void {
    const { locale } = this.service
    // Writes the detail line of the area tapped last. colour() calls it too, so the figure follows
    // the slider without another tap.
    let shownDetail = () => {}
    const shapes = areas.map((area) => {
      const shape = this.addArea(area, AREA_STYLE, () => {
        shownDetail = () => {
          const value = valueOf(area.id)
          // Percentages are whole. Other values get at least one decimal, which shortened() drops
          // if it is zero: 12.5 stays "12.5", and 12 becomes "12".
          const decimals = unit ? 0 : Math.max(scale().decimals, 1)
          const text = value === undefined ? WORDS[locale].noData : shortened(number(value, locale, decimals)) + unit
          this.legend.showDetail(area.name, text)
        }
        shownDetail()
      })
      return { id: area.id, shape }
    })
    const colour = () => {
      for (const { id, shape } of shapes) shape.setStyle({ fillColor: colourOf(valueOf(id), scale()) })
      shownDetail()
    }
    colour()
    return colour
  }

  private drawSchools(nets: Area[], schools: Spot[]): void {
    const words = WORDS[this.service.locale]
    const style = { color: NET_COLOUR, weight: 1.5, fillColor: NET_COLOUR, fillOpacity: 0.08 }
    // Nets are added before the schools, so the dots lie on top and get the taps.
    for (const net of nets) this.addArea(net, style, () => this.legend.showDetail(net.name, words.schoolNet))
    this.addSpots(schools, SPOT_COLOURS.schools)
    this.legend.fill(
      keyList([
        { colour: SPOT_COLOURS.schools, shape: 'dot', text: words.school },
        { colour: NET_COLOUR, shape: 'area', text: words.schoolNet },
      ]),
    )
  }

  private drawTragicEvents(events: Spot[]): void {
    this.addSpots(events, SPOT_COLOURS.haunted)
    const text = WORDS[this.service.locale].tragicEvent
    this.legend.fill(keyList([{ colour: SPOT_COLOURS.haunted, shape: 'dot', text }]))
  }

  private addArea({ geometry }: Area, style: L.PathOptions, onTap: () => void): L.GeoJSON {
    const shape = L.geoJSON(geometry, { style })
    shape.on('click', ({ propagatedFrom }: L.LeafletMouseEvent) => {
      // The click is heard on the whole shape; propagatedFrom is the path inside it that was
      // tapped, the one to highlight.
      this.select(propagatedFrom as L.Path)
      onTap()
    })
    return shape.addTo(this.layer)
  }

  private addSpots(spots: Spot[], colour: string): void {
    for (const { latitude, longitude, title, details } of spots) {
      const style = { radius: 6, color: '#ffffff', weight: 1.5, fillColor: colour, fillOpacity: 1 }
      const spot = L.circleMarker([latitude, longitude], style).addTo(this.layer)
      spot.on('click', () => {
        this.select(spot)
        this.legend.showDetail(title, details)
      })
    }
  }

  private select(path: L.Path): void {
    // Must come before the style is read. If the same path is tapped twice, the highlight would
    // otherwise be saved as its normal look.
    this.deselect()
    const { color, weight } = path.options
    // Leaves the fill out, so a colour changed by the slider in the meantime is kept.
    this.deselect = () => path.setStyle({ color, weight })
    path.setStyle({ color: '#001d48', weight: 3 })
    // School nets stay below the schools, which would no longer get the taps.
    if (this.message.overlay_code !== 'schools') path.bringToFront()
  }

  private get to(): string {
    // A dash joins the two ends of a range when the app sends no word for it.
    return this.message.legend_items?.to ?? '–'
  }
}

/** "12.0" reads better as "12". */
const shortened = (text: string) => text.replace(/[.]0+$/, '')
