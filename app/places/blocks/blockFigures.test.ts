/*
 * Checks the price texts of a block in three languages, with one price, a range, a missing end and
 * a rent.
 */
import { expect, it } from 'vitest'

import { blockFigures } from './blockFigures'

/**
 * Lowest and highest price are equal, which should give one figure and not a range.
 */
const block = { id: 1, name: 'Tower 1', minimum_sale_listing_price: 6.5e6, maximum_sale_listing_price: 6.5e6 }

it.each([
  ['en', block, { sale: '6.5M', rent: '-', pricePerArea: '-' }],
  ['zh-HK', block, { sale: '650萬' }],
  ['zh-CN', block, { sale: '650万' }],
  ['en', { ...block, maximum_sale_listing_price: 8e6 }, { sale: '6.5M -\n8M' }],
  ['en', { ...block, maximum_sale_listing_price: null }, { sale: '-' }],
  ['en', { ...block, minimum_rental_listing_price: 17500, maximum_rental_listing_price: 17500 }, { rent: '17,500' }],
] as const)('tells a block’s prices in %s', (locale, building, figures) => {
  // toMatchObject compares only the figures named in the row.
  expect(blockFigures(building, { currency_code: 'HKD' }, { locale, currency: 'HKD', unit: 'sqm' })).toMatchObject(
    figures,
  )
})
