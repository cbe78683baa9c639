import { commons } from './texts/commons'
import { chat } from './texts/chat'
import { concierge } from './texts/concierge'
import { universal_search } from './texts/universal_search'
import { errors } from './texts/errors'
import { functional_popups } from './texts/functional_popups'
import { flashes } from './texts/flashes'
import { buildings } from './texts/buildings'
import { filters } from './texts/filters'
import { shortlists } from './texts/shortlists'
import { overseas_properties } from './texts/overseas_properties'
import { change_language } from './texts/change_language'
import { change_unit } from './texts/change_unit'
import { launchpad } from './texts/launchpad'
import { login } from './texts/login'
import { home_pages } from './texts/home_pages'
import { maps } from './texts/maps'
import { list_views } from './texts/list_views'
import { quit } from './texts/quit'
import { shortlist } from './texts/shortlist'
import { blog_news } from './texts/blog_news'
import { more } from './texts/more'
import { deep_linking } from './texts/deep_linking'
import { mobile_on_boarding } from './texts/mobile_on_boarding'
import { ar } from './texts/ar'
import { map_overlay } from './texts/map_overlay'
import { tutorials } from './texts/tutorials'
import { mortgage_calculator } from './texts/mortgage_calculator'
import { tutorial } from './texts/tutorial'

export const sections = {
  commons,
  chat,
  concierge,
  universal_search,
  errors,
  functional_popups,
  flashes,
  buildings,
  filters,
  shortlists,
  overseas_properties,
  change_language,
  change_unit,
  launchpad,
  login,
  home_pages,
  maps,
  list_views,
  quit,
  shortlist,
  blog_news,
  more,
  deep_linking,
  mobile_on_boarding,
  ar,
  map_overlay,
  tutorials,
  mortgage_calculator,
  tutorial,
}
