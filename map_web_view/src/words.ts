/*
 * Holds the fixed labels of the map web view, keyed by locale; the Record type makes a missing
 * locale or label a compile error.
 */
import type { Locale } from './messages'

interface Words {
  rental: string
  sale: string
  listings: string
  school: string
  schoolNet: string
  tragicEvent: string
  noData: string
}

/**
 * zh-HK uses this object itself and zh-TW a copy with two labels replaced, so a change here
 * reaches both.
 */
const TRADITIONAL: Words = {
  rental: '出租',
  sale: '出售',
  listings: '樓盤',
  school: '學校',
  schoolNet: '校網',
  tragicEvent: '凶宅',
  noData: '沒有資料',
}

/** Words the app doesn't hand over with its texts. */
export const WORDS: Record<Locale, Words> = {
  en: {
    rental: 'Rental',
    sale: 'Sale',
    listings: 'listings',
    school: 'School',
    schoolNet: 'School net',
    tragicEvent: 'Tragic event',
    noData: 'No data',
  },
  'zh-HK': TRADITIONAL,
  'zh-TW': { ...TRADITIONAL, listings: '房屋', schoolNet: '學區' },
  'zh-CN': {
    rental: '出租',
    sale: '出售',
    listings: '楼盘',
    school: '学校',
    schoolNet: '校网',
    tragicEvent: '凶宅',
    noData: '没有资料',
  },
}
