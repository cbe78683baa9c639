/*
 * Notes the start of a recording instead of making one.
 */
import { recordSent } from './sent'

export function startSessionRecording(projectId: string | undefined): void {
  if (projectId) recordSent('sessionRecording', 'start', projectId)
}
