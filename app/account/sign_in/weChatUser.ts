import { AppConfig } from '../../core/config/AppConfig'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { toQueryString } from '../../core/web/queryString'
import { randomId } from '../../platform/randomId'
import { wechat } from '../../platform/wechat'

const TIMEOUT_MS = 40_000

interface WeChatUser {
  unionid: string
  openid: string
  nickname?: string
  headimgurl?: string
}

/** The code that stands for the user's consent. */
export async function authorizeWithWeChat(): Promise<string> {
  const state = randomId()
  const answer = await wechat.authorize('snsapi_userinfo', state)
  // Any app on the phone can send such an answer; only WeChat knows what it was asked with.
  if (!answer.code || answer.state !== state) throw new Error('Not the answer to this sign-in')
  return answer.code
}

export async function fetchWeChatUser(code: string): Promise<WeChatUser & { access_token: string }> {
  // The service behind this address knows the app's secret.
  const { openid, access_token } = await ask<{ openid: string; access_token: string }>(
    AppConfig.WECHAT_TOKEN_EXCHANGE_URL,
    { code },
    ['openid', 'access_token'],
  )
  const user = await ask<WeChatUser>(`${AppConfig.WECHAT_URL}/sns/userinfo`, { access_token, openid }, ['unionid'])
  return { ...user, openid, access_token }
}

/** WeChat reports its own errors with a status of success; what is missing then tells. */
async function ask<Answer>(address: string, query: object, needed: (keyof Answer)[]): Promise<Answer> {
  const url = `${address}?${toQueryString(query)}`
  const answer = await ajax_with_promise<Answer>({ url, timeout: TIMEOUT_MS })
  if (!answer || needed.some((name) => !answer[name])) {
    throw new CustomError('weChatUser error', ErrorCodes.UNKNOWN_SERVER_ERROR)
  }
  return answer
}
