/*
 * Tells whether and how the phone is connected, on request or on each change. NetInfo's null, for
 * not known yet, counts as not connected.
 */
import NetInfo from '@react-native-community/netinfo'

export const network = {
  isConnected: async (): Promise<boolean> => (await NetInfo.fetch()).isConnected === true,

  /** "wifi", "cellular", "none", "unknown" … */
  connectionType: async (): Promise<string> => (await NetInfo.fetch()).type,

  onChange: (listener: (connected: boolean, type: string) => void): (() => void) =>
    NetInfo.addEventListener(({ isConnected, type }) => listener(isConnected === true, type)),
}
