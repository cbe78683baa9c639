/*
 * Checks sorting of flat labels, query texts, e-mail addresses and script detection with fixed
 * examples. The functions are taken off StringUtils and called bare, so they must keep working
 * without their object.
 */
import { expect, it } from 'vitest'
import { StringUtils } from './StringUtils'

const {
  customAlphanumericSort,
  isASCII,
  isChineseInput,
  jsonArrayToUrl,
  simpleArrayToQueryParam,
  containsAsString,
  validateEmail,
} = StringUtils

it('orders flat labels by number, then letters, and labels without a number last', () => {
  const sorted = ['1', '1A', '2', '2B', '3', '3A', '3B', '10', '', 'A', 'B']
  // Reversed first, so that the sort has to move the labels. The empty label fits the pattern and
  // comes before "A".
  expect([...sorted].reverse().sort(customAlphanumericSort)).toEqual(sorted)
  expect(customAlphanumericSort('A', 'A')).toBe(0)
  expect(customAlphanumericSort('G/F', '1')).toBeGreaterThan(0)
})

it('writes records and lists as query text', () => {
  const filter = {
    city_id: 1,
    location: { lat: 22.3, near: null },
    none: 0,
    all: true,
    off: false,
    name: '中 &',
    ids: [1, 2],
  }
  // 0 is written, while null and false leave no trace. A list becomes one value with encoded
  // commas, and each pair ends in "&", the last one too.
  expect(jsonArrayToUrl(filter, 'filter')).toBe(
    'filter[city_id]=1&filter[location][lat]=22.3&filter[none]=0&filter[all]=true&filter[name]=%E4%B8%AD%20%26&filter[ids]=1%2C2&',
  )
  expect(simpleArrayToQueryParam('ids', [1, 2])).toBe('ids[]=1&ids[]=2')
  expect(simpleArrayToQueryParam('names', ['a&b'])).toBe('names[]=a%26b')
  expect(simpleArrayToQueryParam('ids', [])).toBe('')
})

it.each([
  ['mei.ling@domivera.example', true],
  ['"mei ling"@domivera.example', true],
  ['mei@[10.0.0.1]', true],
  ['mei..ling@domivera.example', false],
  ['mei@domivera', false],
  ['mei@domivera.e', false],
  ['mei ling@domivera.example', false],
  ['@domivera.example', false],
])('takes %s for an e-mail address: %s', (text, valid) => expect(validateEmail(text)).toBe(valid))

it('tells Chinese and ASCII texts', () => {
  expect([isChineseInput('九龍塘線'), isChineseInput('102X'), isChineseInput(102)]).toEqual([true, false, false])
  // The empty text counts as ASCII, but a number does not, whereas isChineseInput turns its input
  // into text first.
  expect([isASCII(''), isASCII('102X'), isASCII('Café'), isASCII(102)]).toEqual([true, true, false, false])
  expect([containsAsString([5], '5'), containsAsString([5], 6)]).toEqual([true, false])
})
