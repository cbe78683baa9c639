export type WeChatAuthorization = { code?: string; state?: string }

// Loaded only with an application id, so that nothing of it runs in an app without one.
const load = () => import('expo-native-wechat')

/** The library says whether a call worked in a member that its types leave out. */
const succeeded = (answer: unknown): boolean => (answer as { success?: boolean } | undefined)?.success === true

export const wechat = {
  register: async (appid: string): Promise<boolean> => {
    if (!appid) return false
    const { registerApp } = await load()
    return succeeded(await registerApp({ appid }))
  },
  isInstalled: async (): Promise<boolean> => {
    const { isWechatInstalled } = await load()
    return succeeded(await isWechatInstalled())
  },
  /** Rejects when the user refuses. `state` comes back with the answer to this request only. */
  authorize: async (scope: string, state: string): Promise<WeChatAuthorization> => {
    const { sendAuthRequest } = await load()
    const { data } = await sendAuthRequest({ scope, state })
    return data
  },
}
