import * as Sentry from '@sentry/react-native'
import type { ComponentType } from 'react'

export type CrashReporterSettings = { dsn?: string; environment: string; ignoredMessages: string[] }
export type CrashReporterUser = { id: string; email?: string; username?: string }

let navigation: ReturnType<typeof Sentry.reactNavigationIntegration> | undefined

/** Once, before anything is drawn. Without `dsn` nothing is ever reported. */
export function startCrashReporter({ dsn, environment, ignoredMessages }: CrashReporterSettings): void {
  if (!dsn) return
  navigation = Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true })
  Sentry.init({
    dsn,
    environment,
    ignoreErrors: ignoredMessages,
    enableCaptureFailedRequests: false,
    enableAppHangTracking: false,
    enableNativeCrashHandling: true,
    integrations: [navigation],
    tracesSampleRate: 0.01,
  })
}

/** Reports errors while drawing, too. */
export function wrapRoot<Props extends Record<string, unknown>>(Root: ComponentType<Props>): ComponentType<Props> {
  return navigation ? Sentry.wrap(Root) : Root
}

export const traceNavigation = (container: unknown): void => navigation?.registerNavigationContainer(container)

export function reportError(error: unknown, details?: Record<string, unknown>): void {
  Sentry.captureException(error, details && { extra: details })
}

export const setCrashReporterUser = (user: CrashReporterUser | null): void => Sentry.setUser(user)

/** Shown with the next report, to tell what came before. */
export const leaveBreadcrumb = (category: string, message: string): void =>
  Sentry.addBreadcrumb({ category, message, level: 'info' })
