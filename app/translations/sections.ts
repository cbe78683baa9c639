/*
 * Gathers the text tables into one object, so that a caller can reach every section through a
 * single import. Each table maps a full dotted key to a row of translations, with the language
 * chosen by position: English, Hong Kong, Simplified, then Taiwan. A row may stop after three
 * entries, which means Taiwan shares the Hong Kong text. The tables are plain data; markers such
 * as %{project} or [[site_name]] are still unfilled in the rows handed out here.
 */
import { ar } from './texts/ar'
import { blog_news } from './texts/blog_news'
import { brochure_request } from './texts/brochure_request'
import { buildings } from './texts/buildings'
import { change_language } from './texts/change_language'
import { change_unit } from './texts/change_unit'
import { chat } from './texts/chat'
import { commons } from './texts/commons'
import { concierge } from './texts/concierge'
import { deep_linking } from './texts/deep_linking'
import { edit_contact_details } from './texts/edit_contact_details'
import { edit_password } from './texts/edit_password'
import { errors } from './texts/errors'
import { filters } from './texts/filters'
import { flashes } from './texts/flashes'
import { follows } from './texts/follows'
import { functional_popups } from './texts/functional_popups'
import { home_pages } from './texts/home_pages'
import { inbox } from './texts/inbox'
import { individual_agency_section } from './texts/individual_agency_section'
import { launchpad } from './texts/launchpad'
import { list_views } from './texts/list_views'
import { listing_contact_request } from './texts/listing_contact_request'
import { login } from './texts/login'
import { map_overlay } from './texts/map_overlay'
import { maps } from './texts/maps'
import { mobile_on_boarding } from './texts/mobile_on_boarding'
import { more } from './texts/more'
import { mortgage_calculator } from './texts/mortgage_calculator'
import { my_enquiries } from './texts/my_enquiries'
import { my_news_feeds } from './texts/my_news_feeds'
import { my_notifications } from './texts/my_notifications'
import { my_saved_search } from './texts/my_saved_search'
import { neighbourhoods } from './texts/neighbourhoods'
import { new_development } from './texts/new_development'
import { overseas_properties } from './texts/overseas_properties'
import { photos } from './texts/photos'
import { quit } from './texts/quit'
import { report_listing } from './texts/report_listing'
import { shortlist } from './texts/shortlist'
import { shortlists } from './texts/shortlists'
import { singular_detail_pages } from './texts/singular_detail_pages'
import { transactions } from './texts/transactions'
import { tutorial } from './texts/tutorial'
import { tutorials } from './texts/tutorials'
import { universal_search } from './texts/universal_search'

/**
 * The shorthand entries make each import name the section key, so renaming an import renames the
 * section for callers. Row keys repeat that name: the quit text is
 * sections.quit['quit.press_back_again'], not sections.quit.press_back_again. Keep shortlist apart
 * from shortlists, and tutorial from tutorials, since they hold different rows under different
 * prefixes. A row can also hold null, as the English entry of
 * 'errors.conflicting_resource_already_exists' does.
 */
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
  brochure_request,
  listing_contact_request,
  singular_detail_pages,
  report_listing,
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
  my_notifications,
  my_saved_search,
  my_enquiries,
  inbox,
  edit_contact_details,
  edit_password,
  my_news_feeds,
  follows,
  transactions,
  neighbourhoods,
  deep_linking,
  mobile_on_boarding,
  ar,
  map_overlay,
  tutorials,
  mortgage_calculator,
  individual_agency_section,
  photos,
  tutorial,
  new_development,
}
