import { useLayoutEffect, useRef } from 'react'
import { Text, type TextProps } from 'react-native'

import { leastTextSize } from './leastTextSize'

const STEP = 0.05

/** A missing half pixel already cuts a text, so whole ones (`scrollWidth`) don't tell. */
function isCut(element: HTMLElement): boolean {
  const range = document.createRange()
  range.selectNodeContents(element)
  const { paddingLeft, paddingRight } = getComputedStyle(element)
  const borders = element.offsetWidth - element.clientWidth
  const room = element.getBoundingClientRect().width - borders - parseFloat(paddingLeft) - parseFloat(paddingRight)
  if (range.getBoundingClientRect().width > room + 0.05) return true
  return element.scrollHeight > element.clientHeight * 1.25
}

function fit(element: HTMLElement, leastSize: number) {
  element.style.fontSize = ''
  if (!isCut(element)) return
  const size = parseFloat(getComputedStyle(element).fontSize)
  for (let scale = 1 - STEP; size * scale > leastSize - 0.01; scale -= STEP) {
    element.style.fontSize = `${size * scale}px`
    if (!isCut(element)) return
  }
}

/** Browsers don't shrink a text to its room by themselves. */
export function FittingText({ adjustsFontSizeToFit: _, minimumFontScale, ...props }: TextProps) {
  const text = useRef<Text>(null)
  const leastSize = leastTextSize({ ...props, minimumFontScale })
  // After every drawing: a bold text is wider than the same one before.
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement
    const room = new ResizeObserver(() => fit(element, leastSize))
    room.observe(element.parentElement ?? element)
    // An icon beside it takes its room only when its font has come.
    let fittedWidth: number | undefined
    let frame = 0
    const own = new ResizeObserver(() => {
      if (element.offsetWidth === fittedWidth) return
      frame = requestAnimationFrame(() => {
        fit(element, leastSize)
        fittedWidth = element.offsetWidth
      })
    })
    own.observe(element)
    return () => {
      room.disconnect()
      own.disconnect()
      cancelAnimationFrame(frame)
    }
  })
  return <Text ref={text} numberOfLines={1} {...props} />
}
