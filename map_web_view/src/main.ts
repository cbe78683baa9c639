/*
 * Sets up error reporting, builds the page and hands it the app's messages. A 'showRegion' message
 * goes to the small map, the others to the full page; both are given the same map element.
 */
import 'leaflet/dist/leaflet.css'
import { receiveMessages, reportUncaughtErrors } from './appHost'
import { MapPage } from './mapPage'
import { SmallMap } from './smallMap'
import './style.css'

const element = (id: string) => document.getElementById(id)!

reportUncaughtErrors()
const page = new MapPage({
  map: element('map'),
  count: element('count'),
  notice: element('notice'),
  legend: element('legend'),
})
const smallMap = new SmallMap(element('map'))
receiveMessages((message) => {
  if (message.eventType === 'showRegion') smallMap.show(message)
  else page.receive(message)
})

// A file dropped on the page would replace it.
for (const type of ['dragover', 'drop']) document.addEventListener(type, (event) => event.preventDefault())
