/*
 * Checks how the interface language is chosen, stored and passed on to the date libraries, and how
 * texts are picked and filled. The language is state of the module, so each test begins from
 * English with nothing stored. The tests of the start load the module anew, since it makes its
 * choice while loading.
 */
import dayjs from 'dayjs'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import XDate from 'xdate'

import { keyValueStore } from '../../platform/keyValueStore'
import { getDataLocale, getLocale, isLanguageSelected, isLocaleChinese, setI18nConfig, t } from '.'
import { matchLocale } from './matchLocale'

beforeEach(() => {
  keyValueStore.clearAll()
  // Set without storing, so that no language counts as chosen yet.
  setI18nConfig('en', true)
})

describe('setI18nConfig', () => {
  it.each([
    ['en', 'en', 'en', false],
    ['zh-HK', 'zh-TW', 'zh-tw', true],
    ['zh-TW', 'zh-TW', 'zh-tw', true],
    ['zh-CN', 'zh-CN', 'zh-cn', true],
  ])('sets texts, dates, calendar and the stored choice to %s', (locale, dataLocale, dateLocale, chinese) => {
    expect(setI18nConfig(locale)).toBe(locale)
    expect([getLocale(), getDataLocale(), dayjs.locale(), XDate.defaultLocale, isLocaleChinese()]).toEqual([
      locale,
      dataLocale,
      dateLocale,
      locale,
      chinese,
    ])
    expect(XDate.locales[locale]).toHaveProperty('monthNames.length', 12)
    expect(keyValueStore.getString('I18n.locale')).toBe(locale)
  })

  // The unknown language is refused before anything is changed, so the earlier zh-HK stays in
  // force.
  it('leaves the choice open when asked to, and changes nothing for a language it does not know', () => {
    setI18nConfig('zh-HK', true)
    expect(isLanguageSelected()).toBe(false)
    expect(() => setI18nConfig('fr')).toThrow('Locale: frnot supported')
    expect(getLocale()).toBe('zh-HK')
    expect(isLanguageSelected()).toBe(false)
  })
})

describe('at start', () => {
  const start = async (stored: string | undefined) => {
    // The reset must come first: the store filled here is then the one that the newly loaded
    // module reads.
    vi.resetModules()
    const store = (await import('../../platform/keyValueStore')).keyValueStore
    if (stored) store.set('I18n.locale', stored)
    return import('.')
  }

  it('takes the stored language, else the phone’s without counting it as chosen', async () => {
    const chosen = await start('zh-TW')
    expect([chosen.getLocale(), chosen.isLanguageSelected()]).toEqual(['zh-TW', true])
    const open = await start(undefined)
    expect([open.getLocale(), open.isLanguageSelected()]).toEqual(['en', false])
  })

  // An unsupported stored value is passed over and the phone's languages decide.
  it('starts with a stored language that is no longer spoken', async () => {
    expect((await start('fr')).getLocale()).toBe('en')
  })
})

// The first tag that can be served wins, so French is skipped in favour of a later Chinese. A
// script outweighs the region, as zh-Hans-HK gives zh-CN, and English is the last resort.
it.each([
  [['fr-FR', 'zh-Hant-HK', 'en'], 'zh-HK'],
  [['zh-HK'], 'zh-HK'],
  [['zh-Hant-MO'], 'zh-HK'],
  [['yue-HK'], 'zh-HK'],
  [['zh-Hant'], 'zh-HK'],
  [['zh-Hant-TW'], 'zh-TW'],
  [['zh_TW'], 'zh-TW'],
  [['zh-Hans-HK'], 'zh-CN'],
  [['zh-SG'], 'zh-CN'],
  [['en-GB', 'zh-HK'], 'en'],
  [['fr', 'de-DE'], 'en'],
  [[], 'en'],
])('understands the phone languages %j as %s', (tags, locale) => expect(matchLocale(tags)).toBe(locale))

describe('t', () => {
  // A count may also be an already formatted string, which takes the form for many.
  it.each([
    [0, 'No filters applied'],
    [1, '1 filter applied'],
    [5, '5 filters applied'],
    ['1,234', '1,234 filters applied'],
  ])('chooses the form for the count %s', (count, text) => {
    expect(t('commons.filters_applied', { count })).toBe(text)
  })

  it('takes the form for many where none has its own, and one form by name', () => {
    expect(t('commons.listings_count', { count: 0 })).toBe('0 Listings')
    expect(t('commons.listings_count', { count: 1 })).toBe('1 Listing')
    expect(t('commons.beds_count.zero')).toBe(t('commons.beds_count', { count: 0 }))
  })

  it('fills every placeholder, in the language asked for', () => {
    // The name contains "$&", which a plain string replacement would read as a pattern. Three
    // pieces after the split mean that the name was filled in twice.
    const english = t('follows.you_have_followed', { area_name: 'Mid-Levels $& West', frequency: 'daily' })
    expect(english.split('Mid-Levels $& West')).toHaveLength(3)
    expect(english).not.toContain('%{')
    expect(t('commons.listings_count', { count: 3, locale: 'zh-HK' })).toBe('3個樓盤')
    expect(t('commons.confirm_listing_count', { count: 1, locale: 'zh-HK' })).toBe('顯示1個樓盤')
  })
})
