/**
 * No WeChat library for this version of React Native is kept well enough to ship, so
 * WeChat counts as not installed and its sign-in is not offered.
 */
export const wechat = {
  register: async (_applicationId: string | undefined, _universalLink: string): Promise<boolean> => false,
  isInstalled: async (): Promise<boolean> => false,
  /** The authorization code of the user who agreed. */
  authorize: async (_scope: string): Promise<string> => {
    throw new Error('WeChat sign-in is not available')
  },
}
