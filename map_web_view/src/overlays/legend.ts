/*
 * Builds the legend card and the keys and slider that go into it. An overlay calls open() when it
 * starts loading, then fill() with its parts or fail(). After that, taps on the map change the
 * detail line through showDetail(), and close() empties the card.
 */
import type { Locale } from '../messages'
import { number } from '../numbers'
import type { IncomeSteps, Scale } from './ranges'

interface LegendKey {
  colour: string
  shape: 'dot' | 'area'
  text: string
}

/** The card at the foot of the map that explains the overlay and names what was tapped. */
export class Legend {
  /**
   * One element for the legend's whole life: open() takes it off the card and fill() puts it back
   * as the last part.
   */
  private readonly detail = element('p', 'detail')

  constructor(private readonly card: HTMLElement) {
    // Lets screen readers announce what was tapped.
    this.detail.setAttribute('role', 'status')
  }

  open(title: string | undefined): void {
    const heading = element('h2', 'title', title)
    heading.hidden = !title
    // Clears what was tapped on the former overlay.
    this.detail.textContent = ''
    this.card.replaceChildren(heading)
    this.card.classList.add('loading')
    this.card.hidden = false
  }

  fill(...parts: HTMLElement[]): void {
    this.card.classList.remove('loading')
    this.card.append(...parts, this.detail)
  }

  showDetail(title: string, text: string): void {
    this.detail.replaceChildren(element('strong', '', title), element('span', '', text))
  }

  /** After a failure only the title stays. */
  fail(): void {
    this.card.classList.remove('loading')
    // Without a title no text is left, so the empty card is hidden.
    this.card.hidden = !this.card.textContent
  }

  close(): void {
    this.card.hidden = true
    this.card.replaceChildren()
  }
}

/**
 * With "to" and the unit "%", a range from 20 to 30 reads "20 to 30%", and an open one from 40
 * reads "40%+".
 */
export function rangeKeys({ ranges, decimals }: Scale, to: string, locale: Locale, unit = ''): HTMLElement {
  const text = (value: number) => number(value, locale, decimals)
  return keyList(
    ranges.map((range) => ({
      colour: range.colour,
      shape: 'area',
      text:
        range.to === Infinity ? `${text(range.from)}${unit}+` : `${text(range.from)} ${to} ${text(range.to)}${unit}`,
    })),
  )
}

export function keyList(keys: LegendKey[]): HTMLElement {
  const list = element('ul', 'keys')
  for (const { colour, shape, text } of keys) {
    const swatch = element('i', shape)
    swatch.style.backgroundColor = colour
    const item = element('li', '')
    item.append(swatch, element('span', '', text))
    list.append(item)
  }
  return list
}

export function incomeSlider(
  label: string,
  { min, max, step, start }: IncomeSteps,
  amount: (value: number) => string,
  onChange: (income: number) => void,
): HTMLElement {
  const input = element('input', '')
  // The order matters: a range input clamps its value to the limits in force, so a start of 30000
  // set before max would be cut to the default 100.
  Object.assign(input, { type: 'range', min: String(min), max: String(max), step: String(step), value: String(start) })
  const shown = element('output', '', amount(start))
  const row = element('label', 'income')
  row.append(element('span', '', label), shown, input)
  // Screen readers then speak the formatted amount instead of the bare number.
  input.setAttribute('aria-valuetext', amount(start))
  input.addEventListener('input', () => {
    shown.textContent = amount(input.valueAsNumber)
    input.setAttribute('aria-valuetext', amount(input.valueAsNumber))
    onChange(input.valueAsNumber)
  })
  return row
}

function element<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  className: string,
  text = '',
): HTMLElementTagNameMap[K] {
  const created = document.createElement(tag)
  if (className) created.className = className
  // Set as text, so markup in a name from a reply would show as plain characters.
  created.textContent = text
  return created
}
