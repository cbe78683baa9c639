/*
 * Holds the one toast to be shown, in a store that can be set from outside React. `showToast`
 * replaces it, `hideToasts` empties it, and whoever reads `useToast` is drawn anew.
 */
import { create } from 'zustand'

import type { IconName } from '../pictures/Icon'

type ToastKind = 'plain' | 'success' | 'warning' | 'error'
export type ToastOptions = { kind?: ToastKind; icon?: IconName; duration?: number }
type Toast = { id: number; text: string; icon?: IconName; duration: number }

const ICONS: Record<ToastKind, IconName | undefined> = {
  plain: undefined,
  success: 'checkmark-circle',
  warning: 'alert-circle',
  error: 'close-circle',
}

export const useToast = create<{ shown: Toast | null }>()(() => ({ shown: null }))
let lastId = 0

/** Takes the place of whatever toast is on the screen. */
export function showToast(
  text: string,
  { kind = 'plain', icon = ICONS[kind], duration = 1500 }: ToastOptions = {},
): void {
  // A fresh id tells two toasts with the same text apart.
  useToast.setState({ shown: { id: ++lastId, text, icon, duration } })
}

export const hideToasts = (): void => useToast.setState({ shown: null })
