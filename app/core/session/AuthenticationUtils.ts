import { fetch_user_profile } from './fetch_user_profile'
import { register_device } from './register_device'
import { ajax_with_auth_promise, ajax_with_optional_auth_promise } from './sessionCalls'
import { sign_in } from './sign_in'
import { sign_out } from './sign_out'
import { sign_up } from './sign_up'
import { connect_with_apple, connect_with_facebook, connect_with_google, connect_with_wechat } from './socialConnects'

/** The one object through which the app signs users up, in and out, and sends the calls that need a session. */
export const AuthenticationUtils = {
  sign_up,
  sign_in,
  connect_with_google,
  connect_with_facebook,
  connect_with_apple,
  connect_with_wechat,
  sign_out,
  register_device,
  fetch_user_profile,
  ajax_with_auth_promise,
  ajax_with_optional_auth_promise,
}
