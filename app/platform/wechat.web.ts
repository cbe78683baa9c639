/*
 * Answers for WeChat in a browser, handing `answerOf` a sample for each question.
 */
import { answerOf } from './answerOf'
import type { wechat as Phone, WeChatAuthorization } from './wechat'

export type { WeChatAuthorization }

export const wechat: typeof Phone = {
  register: async () => true,
  isInstalled: () => answerOf('wechat.isInstalled', true),
  // The sample carries the caller's own `state`, as a real answer does.
  authorize: (_scope, state) => answerOf('wechat.authorize', { code: 'sample', state }),
}
