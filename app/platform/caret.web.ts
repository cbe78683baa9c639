import type { TextInput } from 'react-native'

const inputOf = (field: TextInput | null) => field as unknown as HTMLInputElement | null

const digitsIn = (text: string) => text.replace(/\D/g, '').length

export function caretToEnd(field: TextInput | null, _length: number) {
  // A click places the caret right after the focus; a text selected meanwhile stays so, to be typed over.
  requestAnimationFrame(() => {
    const input = inputOf(field)
    if (input && input.selectionStart === input.selectionEnd)
      input.setSelectionRange(input.value.length, input.value.length)
  })
}

/**
 * Called while a typed number is about to be written anew with its separators: the browser would put the caret at the
 * end, so it goes back in front of the digits that followed it.
 */
export function keepCaret(field: TextInput | null) {
  const input = inputOf(field)
  if (!input) return
  const following = digitsIn(input.value.slice(input.selectionStart ?? input.value.length))
  queueMicrotask(() => {
    let place = input.value.length
    // Before a separator, where the next deletion meets a digit.
    while (place > 0 && digitsIn(input.value.slice(place - 1)) <= following) place--
    input.setSelectionRange(place, place)
  })
}
