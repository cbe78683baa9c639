import { uniqBy } from 'es-toolkit'
import { version } from '../../package.json'
import { inLocale } from '../data/names'
import type { World } from '../data/world'
import { type Call, Document, Refusal, Reply, type Router } from '../router'

const SECTIONS = ['residential_for_rent', 'residential_for_sale', 'commercial_for_rent', 'commercial_for_sale']
const LEVELS = ['city', 'neighbourhood', 'building']

/** Advertisements, versions and what the app otherwise asks of the outside world. */
export function addSurroundings(router: Router, world: World): void {
  router.on('GET /api/minimum_supported_version', () => new Reply({ android_version: '7.0.0', data: {} }))
  router.on('GET /api/advertisements', ({ locale }) => {
    const english = locale === 'en'
    const text =
      locale === 'zh-CN' ? ['搬家，轻松一点', '专业团队，一口价服务'] : ['搬屋，輕鬆一點', '專業團隊，一口價服務']
    return {
      advertisements: [
        ...LEVELS.flatMap((level) =>
          SECTIONS.map((section, index) => ({
            ad_type: `searcher_app_${level}_level_${section}_listing_search_page`,
            ad_position: 'searcher_app_mobile_list_view_wide_mode',
            link_url: `/web/offers/${section}`,
            image_url: `/pictures/banner/${index + 1}.jpg`,
            image_file_name: `banner-${index + 1}.jpg`,
            title: english ? 'Moving made light' : text[0],
            subtitle: english ? 'One team, one fixed price' : text[1],
          })),
        ),
        {
          ad_type: 'image_banner_with_link',
          ad_position: 'full_listing_screen',
          link_url: '/web/offers/mortgage',
          image_url: '/pictures/strip/1.jpg',
          image_file_name: 'strip-1.jpg',
          probability_percent: 100,
        },
      ],
    }
  })

  // People see to it; the user is told that it takes days.
  router.on('POST /hooks/account_deletion', ({ body }) => {
    if (!body.user_id) throw new Refusal(422, { message: 'Whose account?' })
    return {}
  })

  router.on(
    'GET /geo/json',
    () => new Reply({ countryCode: 'HK', city: 'Hong Kong', isp: 'Local Development Network' }),
  )
  router.on(
    'GET /geo/vt',
    () => new Document('image/svg+xml', '<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32"/>'),
  )
  const stops = uniqBy(
    world.lines.flatMap((line) => line.stops),
    ({ id }) => id,
  )
  router.on('GET /maps/api/place/autocomplete/json', ({ query, locale }) => {
    const wanted = String(query.input ?? '').toLowerCase()
    const found = stops
      .filter(({ name }) => `${name.en} Station ${name.zh}站`.toLowerCase().includes(wanted))
      .slice(0, 5)
    const station = locale === 'en' ? ' Station' : '站'
    return new Reply({
      predictions: found.map(({ id, name }) => ({
        place_id: `stop-${id}`,
        description: inLocale(name, locale) + station,
      })),
    })
  })
  router.on('GET /maps/api/place/details/json', ({ query }) => {
    const stop = stops.find(({ id }) => `stop-${id}` === query.placeid)
    if (!stop) return new Reply({ status: 'INVALID_REQUEST' })
    const [lat, lng] = stop.position
    return new Reply({ result: { geometry: { location: { lat, lng } } } })
  })
  router.on('GET /store/lookup', () => new Reply({ resultCount: 1, results: [{ version: version }] }))
  router.on(
    'GET /rates/daily/hkd.json',
    () =>
      new Reply(
        Object.fromEntries(
          Object.entries({
            CNY: 0.9187,
            USD: 0.1276,
            AUD: 0.1962,
            CAD: 0.1771,
            CHF: 0.1029,
            EUR: 0.1118,
            GBP: 0.0959,
            JPY: 19.21,
            MYR: 0.5411,
            SGD: 0.1649,
            THB: 4.152,
            TWD: 3.824,
          }).map(([code, rate]) => [code.toLowerCase(), { code, rate }]),
        ),
      ),
  )

  // Its rooms side by side, to be dragged along; addresses in pages need no host.
  router.on('GET /web/panorama/*', ({ params: [id] }) => {
    const rooms = ['living', 'kitchen', 'bedroom', 'view'].map(
      (scene, index) => `<img src="/pictures/${scene}/${(Number(id) || 1) * 10 + index}.jpg?w=1200&h=900" alt="">`,
    )
    return new Document(
      'text/html',
      `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>360°</title>
<style>body{margin:0;height:100vh;display:flex;overflow-x:auto;background:#222}img{height:100%;flex:none}</style>${rooms.join('')}`,
    )
  })

  // A slow walk past the rooms, which takes a video player's commands.
  router.on('GET /web/video/*', ({ params: [id = ''] }) => {
    const first = (Number(id.replace(/\D/g, '')) || 1) * 10
    const rooms = ['living', 'kitchen', 'bedroom'].map(
      (scene, index) => `<img src="/pictures/${scene}/${first + index}.jpg" alt="">`,
    )
    return new Document(
      'text/html',
      `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Video</title>
<style>body{margin:0;height:100vh;overflow:hidden;background:#000}div{display:flex;height:100%;width:max-content;animation:walk 24s linear infinite alternate}
img{width:100vw;height:100%;object-fit:cover}@keyframes walk{to{transform:translateX(-200vw)}}</style><div>${rooms.join('')}</div>
<script>addEventListener('message',({data})=>{const{func}=JSON.parse(data);document.querySelector('div').style.animationPlayState=func==='pauseVideo'?'paused':'running'})</script>`,
    )
  })

  const showPage = ({ params: [path = ''], locale }: Call) => {
    const last = path.split('/').filter(Boolean).pop() ?? 'Domivera'
    const title = last
      .replace(/[-_]/g, ' ')
      .replace(/^./, (letter) => letter.toUpperCase())
      .replace(/[<>&"]/g, '')
    return new Document(
      'text/html',
      `<!doctype html><html lang="${locale}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>body{font:16px/1.6 system-ui,sans-serif;margin:0 auto;max-width:640px;padding:24px;color:#333}h1{color:#1D3960;font-size:24px}</style>
<h1>${title}</h1><p>This page belongs to the sample service that runs beside the app during development. The real one is on the product's web site.</p></html>`,
    )
  }
  router.on('GET /web', showPage)
  router.on('GET /web/**', showPage)
}
