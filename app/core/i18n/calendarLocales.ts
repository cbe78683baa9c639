// The calendar picker takes its texts from here; the picker itself is loaded only by the screens that show it.
import XDate from 'xdate'

import { CalendarLocaleEn, CalendarLocaleZh } from '../../translations'
import type { InterfaceLocale } from '../records'

Object.assign(XDate.locales, {
  en: CalendarLocaleEn,
  'zh-HK': CalendarLocaleZh,
  'zh-TW': CalendarLocaleZh,
  'zh-CN': CalendarLocaleZh,
})

export const setCalendarLocale = (locale: InterfaceLocale) => {
  XDate.defaultLocale = locale
}
