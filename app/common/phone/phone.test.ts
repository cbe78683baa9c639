/*
 * Checks the calling codes, the number that is sent, the links made from a number and the search
 * for countries. The country list is compared with the phone library's own data, so it can't drift
 * from it unnoticed. The other tests mostly pair an input with its exact result and serve as
 * examples of the rules.
 */
import { getCountries, getCountryCallingCode, Metadata, type CountryCode } from 'libphonenumber-js'
import { beforeEach, describe, expect, it } from 'vitest'

import { keyValueStore } from '../../platform/keyValueStore'
import { callingCountriesMatching } from './callingCountriesMatching'
import { CountryCallingCodeHelpers } from './CountryCallingCodeHelpers'
import { dialLink, smsLink, whatsAppLink } from './phoneLinks'
import { isPhoneNumberValid, phoneNumberToSend } from './phoneNumberToSend'

const {
  allCountryCodes,
  getCountryCallingCodeDataFromPhoneNumber,
  getCountryCode,
  getCountryCodeIdentifier,
  setCountryCodeIdentifier,
  setCountryCodeIdentifierFromPhoneNumber,
  setCountryCodeIdentifierIfNotAlreadySet,
} = CountryCallingCodeHelpers

// The chosen country is kept in the store, so one test's choice would otherwise decide the next
// one's result.
beforeEach(() => keyValueStore.clearAll())

it('lists every country with the code that the phone library knows', () => {
  const listed = Object.fromEntries(allCountryCodes.map(({ iso2, dialCode }) => [iso2.toUpperCase(), dialCode]))
  // Comparing whole objects catches a missing or surplus country as well as a wrong code.
  expect(listed).toEqual(Object.fromEntries(getCountries().map((code) => [code, getCountryCallingCode(code)])))
})

it('takes a shared code for its main country', () => {
  const metadata = new Metadata() as Metadata & { getCountryCodesForCallingCode(code: string): CountryCode[] }
  for (const dialCode of new Set(allCountryCodes.map((entry) => entry.dialCode))) {
    // The library puts the main country of a shared code first, which is what the helper's own
    // table has to agree with.
    const main = metadata.getCountryCodesForCallingCode(dialCode)[0]!.toLowerCase()
    expect(getCountryCallingCodeDataFromPhoneNumber(`+${dialCode}`)[0]?.iso2).toBe(main)
  }
})

// The body keeps the spaces after a known code. A number under '+1' counts as 'us' whatever its
// area, and without a plus sign no country is assumed.
it.each([
  ['+85291234567', 'hk', '91234567'],
  ['+852 9123 4567', 'hk', ' 9123 4567'],
  ['+16045550123', 'us', '6045550123'],
  ['+447700900123', 'gb', '7700900123'],
  ['91234567', undefined, '91234567'],
  ['+999 12-34', undefined, '9991234'],
  [null, undefined, ''],
])('splits %s', (phone, iso2, rest) => {
  const [entry, body] = getCountryCallingCodeDataFromPhoneNumber(phone)
  expect([entry?.iso2, body]).toEqual([iso2, rest])
})

describe('the chosen country', () => {
  it('is the stored one, else the city’s, else Hong Kong', () => {
    expect([getCountryCode(null), getCountryCode({ country_code: 'TW' })]).toEqual(['852', '886'])
    setCountryCodeIdentifierIfNotAlreadySet('jp')
    // Changes nothing, since 'jp' is already stored; the plain setter below does replace it.
    setCountryCodeIdentifierIfNotAlreadySet('gb')
    expect(getCountryCode({ country_code: 'TW' })).toBe('81')
    setCountryCodeIdentifier('gb')
    expect(getCountryCode({ country_code: 'TW' })).toBe('44')
  })

  it('can come from a number inside a text', () => {
    setCountryCodeIdentifierFromPhoneNumber('Tel. 1234')
    // A number without a plus sign names no country, so nothing may be written to the store.
    expect(keyValueStore.getAllKeys()).toEqual([])
    setCountryCodeIdentifierFromPhoneNumber('Tel. +886 2 1234 5678')
    expect(getCountryCodeIdentifier()).toBe('tw')
  })
})

// A typed plus sign overrules the country beside the field, as with '+44' beside 'hk'. The leading
// 0 of the Taiwanese number is dropped before '+886' is added. A number that isn't valid is still
// put together, and only the second function tells that it is wrong.
it.each([
  ['9123 4567', 'hk', '+85291234567', true],
  ['0912 345 678', 'tw', '+886912345678', true],
  ['+44 7400 123456', 'hk', '+447400123456', true],
  ['123', 'hk', '+852123', false],
  ['91234567', 'tw', '+88691234567', false],
  ['', 'hk', '', false],
])('sends %s typed beside %s as %s', (typed, iso2, number, valid) => {
  expect(phoneNumberToSend(typed, iso2)).toBe(number)
  expect(isPhoneNumberValid(typed, iso2)).toBe(valid)
})

// The third column is what follows the line when dialling: a comma and the extension. Short digits
// after a comma count as an extension, but a second full number after a comma, slash or plus sign
// is left out. Full-width digits and brackets are read like plain ones.
it.each([
  ['6123 4567', '6123 4567', ''],
  [' +852 6123-4567', '+852 61234567', ''],
  ['+852 6123 4567?text=x', '+852 6123 4567', ''],
  ['2123 4567,12', '2123 4567', ',12'],
  ['+852 2123 4567;ext=9', '+852 2123 4567', ',9'],
  ['2123 4567 Ext. 308', '2123 4567', ',308'],
  ['2123 4567 轉 12 陳小姐', '2123 4567', ',12'],
  ['2123 4567, 9123 4567', '2123 4567', ''],
  ['+852 2123 4567 / 9123 4567', '+852 2123 4567', ''],
  ['Tel: (852) 2123–4567', '852 21234567', ''],
  ['電話：２１２３　４５６７（內線１２）', '2123 4567', ',12'],
  ['+852 2123 4567 +852 9123 4567', '+852 2123 4567', ''],
  ['+49 30/1234567', '+49 30 1234567', ''],
])('dials %s as one line with its extension, and writes to the line alone', (phone, line, extension) => {
  // Messages go to the number without spaces or extension, and the WhatsApp link drops the plus
  // sign too.
  const number = line.replaceAll(' ', '')
  expect(dialLink(phone)).toBe(`tel:${line}${extension}`)
  expect(smsLink(phone, 'a & b')).toBe(`sms:${number}?&body=a%20%26%20b`)
  expect(whatsAppLink(phone)).toBe(`https://wa.me/${number.replace('+', '')}`)
})

it('finds countries by name in any language or by code', () => {
  const found = (search: string) => callingCountriesMatching(search).map(({ iso2 }) => iso2)
  // A blank search gives the seven common countries and then the full list, which starts with
  // 'af'.
  expect(found(' ').slice(0, 8)).toEqual(['hk', 'tw', 'cn', 'mo', 'jp', 'us', 'gb', 'af'])
  // A lone plus sign leaves no code to compare and occurs in no name, so it finds nothing instead
  // of everything.
  expect([found('+852'), found('香港'), found('hong'), found('台湾'), found('+')]).toEqual([
    ['hk'],
    ['hk'],
    ['hk'],
    ['tw'],
    [],
  ])
})
