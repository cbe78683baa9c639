import { getAnalytics, logEvent, setUserProperty } from '@react-native-firebase/analytics'

type Parameters = Record<string, string | number | boolean>

/** Without the project's Firebase file there is no service; events then go nowhere. */
function quietly(send: (service: ReturnType<typeof getAnalytics>) => void | Promise<void>): void {
  try {
    Promise.resolve(send(getAnalytics())).catch(() => {})
  } catch {}
}

export const AnalyticsInstance = {
  logEvent: (name: string, parameters?: Parameters): void => quietly((service) => logEvent(service, name, parameters)),
  setUserProperty: (name: string, value: string | null): void =>
    quietly((service) => setUserProperty(service, name, value)),
}
