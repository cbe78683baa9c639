/*
 * Records in the browser what the phone would report, and leaves the root component and the
 * navigation untouched.
 */
import type { ComponentType } from 'react'

import type { CrashReporterSettings, CrashReporterUser } from './crashReporter'
import { recordSent } from './sent'

export type { CrashReporterSettings, CrashReporterUser }

export function startCrashReporter(settings: CrashReporterSettings): void {
  // Only the environment is recorded; the other settings have no effect here.
  recordSent('crashReporter', 'start', { environment: settings.environment })
}

export const wrapRoot = <Props extends Record<string, unknown>>(Root: ComponentType<Props>): ComponentType<Props> =>
  Root

export function traceNavigation(_container: unknown): void {}

export function reportError(error: unknown, details?: Record<string, unknown>): void {
  // The error is recorded as text, such as "Error: lost", without its stack.
  recordSent('crashReporter', 'reportError', String(error), details)
}

export const setCrashReporterUser = (user: CrashReporterUser | null): void =>
  recordSent('crashReporter', 'setUser', user)

export const leaveBreadcrumb = (category: string, message: string): void =>
  recordSent('crashReporter', 'leaveBreadcrumb', category, message)
