/*
 * Checks that a list survives a layout event for a row that has already been removed, as can
 * happen when the phone reports sizes late.
 */
import 'expo'

import { expect, it } from '@jest/globals'
import { FlashList } from '@shopify/flash-list'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

const list = (rows: string[]) => <FlashList data={rows} renderItem={({ item }) => <Text>{item}</Text>} />

it('bears the size of a row that went before the phone told it', async () => {
  const { rerender } = render(list(['one', 'two', 'three']))
  await act(() => new Promise<void>((go) => setTimeout(go, 50)))
  // Its handler must be taken while the third row exists; after the next render it can't be found.
  const third = screen.UNSAFE_getAllByProps({ index: 2 }).find(({ props }) => props.onLayout)!
  const { onLayout } = third.props

  rerender(list(['one', 'two']))
  expect(screen.queryByText('three')).toBeNull()
  await act(async () => onLayout({ nativeEvent: { layout: { x: 0, y: 400, width: 390, height: 180 } } }))
})
