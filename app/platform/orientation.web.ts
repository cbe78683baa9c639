/*
 * Passes each wish to `recordSent`; the screen itself is left alone.
 */
import { recordSent } from './sent'

export const lockPortrait = (): void => recordSent('orientation', 'lockPortrait')

export const unlockOrientation = (): void => recordSent('orientation', 'unlockOrientation')
