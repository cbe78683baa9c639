/*
 * Checks that a new locale replaces the whole localization, including t, while setting the present
 * one again leaves it untouched.
 */
import { expect, it } from 'vitest'

import { LocalizationContext } from './LocalizationContext'

it('changes only with the locale, and translates into it', () => {
  const { setLocale } = LocalizationContext.getState()
  setLocale('zh-HK')
  const context = LocalizationContext.getState()
  expect(context.dataLocale).toBe('zh-TW')
  expect(context.t('commons.session_expired')).toBe(context.t('commons.session_expired', { locale: 'zh-HK' }))
  expect(context.t('commons.session_expired', { locale: 'en' })).not.toBe(context.t('commons.session_expired'))
  // The state object itself must be the same, or everything that reads it whole would redraw.
  setLocale('zh-HK')
  expect(LocalizationContext.getState()).toBe(context)
  setLocale('en')
  expect(LocalizationContext.getState().t).not.toBe(context.t)
})
