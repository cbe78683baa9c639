import 'leaflet/dist/leaflet.css'
import './style.css'
import { receiveMessages, reportUncaughtErrors } from './appHost'
import { MapPage } from './mapPage'

const element = (id: string) => document.getElementById(id)!

reportUncaughtErrors()
const page = new MapPage({
  map: element('map'),
  count: element('count'),
  notice: element('notice'),
  legend: element('legend'),
})
receiveMessages((message) => page.receive(message))

// A file dropped on the page would replace it.
for (const type of ['dragover', 'drop']) document.addEventListener(type, (event) => event.preventDefault())
