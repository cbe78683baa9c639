import * as Sentry from '@sentry/react-native'
import { mapValues } from 'es-toolkit'
import type { ComponentType } from 'react'

export type CrashReporterSettings = {
  dsn?: string
  environment: string
  ignoredMessages: string[]
  /** A copy without passwords, tokens and keys, also in the web addresses of its texts. */
  withoutSecrets: (value: unknown) => unknown
}
export type CrashReporterUser = { id: string; email?: string; username?: string }

let navigation: ReturnType<typeof Sentry.reactNavigationIntegration> | undefined

/** Once, before anything is drawn. Without `dsn` nothing is ever reported. */
export function startCrashReporter(settings: CrashReporterSettings): void {
  const { dsn, environment, ignoredMessages } = settings
  if (!dsn) return
  const withoutSecrets = settings.withoutSecrets as <Value>(value: Value) => Value
  const clean = <Data extends object>(data: Data): Data =>
    mapValues(data, (value) => (typeof value === 'string' ? withoutSecrets(value) : value)) as Data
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
    beforeSend: (event) => ({
      ...event,
      message: withoutSecrets(event.message),
      extra: withoutSecrets(event.extra),
      exception: event.exception && { ...event.exception, values: event.exception.values?.map(clean) },
    }),
    // The reporter notes the address of every request by itself.
    beforeBreadcrumb: (breadcrumb) => ({ ...clean(breadcrumb), data: breadcrumb.data && clean(breadcrumb.data) }),
    beforeSendSpan: (span) => ({ ...clean(span), data: clean(span.data) }),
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
