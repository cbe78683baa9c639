import type { TextInput } from 'react-native'

export function caretToEnd(field: TextInput | null, length: number) {
  requestAnimationFrame(() => field?.setSelection(length, length))
}

/** The phone keeps the caret's place by itself when a field's text is written anew. */
export function keepCaret(_field: TextInput | null) {}
