/*
 * Notes the call; nothing vibrates here.
 */
import { recordSent } from './sent'

export const vibrate = (): void => recordSent('phone', 'vibrate')
