/*
 * Keeps user accounts over HTTP: registering, signing in by password or through an outside
 * provider, signing out, and reading or changing the profile and password. The handlers get a user
 * from `accounts` or `signedIn` and change that very object, so there is no separate save step.
 * What a handler returns is its answer, and a thrown Refusal ends the call before anything after
 * it runs; checks therefore stand ahead of changes.
 */
import { signedIn, type Accounts } from '../accounts'
import { Refusal, Reply, type Router } from '../router'

const refuse = (path: string, type: string, message: string) => new Refusal(422, { errors: [{ path, type }], message })

export function addAccountEndpoints(router: Router, accounts: Accounts): void {
  router.on('POST /api/users/registrations', ({ body }) => {
    const email = String(body.user?.email ?? '').trim()
    if (!/^\S+@\S+\.\S+$/.test(email)) throw refuse('email', 'invalid', 'Email is invalid')
    if (accounts.find(email)) throw refuse('email', 'already_exists', 'Email has already been taken')
    const { profile, password } = accounts.register(email)
    return { user: { email: profile.email, password } }
  })
  router.on('POST /api/users/sessions', ({ body }) => {
    const user = accounts.find(body.user?.email)
    if (!user || user.password !== body.user?.password) throw new Refusal(401, { message: 'Wrong email or password' })
    return accounts.signIn(user)
  })
  router.on('POST /api/users/omniauths', ({ body }) => {
    if (!body.provider || !body.uid || !body.credentials?.token)
      throw refuse('uid', 'blank', 'The sign-in is incomplete')
    // The provider is part of the key, so the same uid from two providers stays two identities.
    const identity = `${body.provider} ${body.uid}`
    let user = accounts.findIdentity(identity)
    if (!user) {
      const email = body.info?.email ?? `${body.provider}-${body.uid}@example.com`
      // An identity seen for the first time joins the account that already has its email, and a
      // new account is registered only if there is none. Pushing the identity lets the next
      // sign-in find the user without the email.
      user = accounts.find(email) ?? accounts.register(email)
      user.identities.push(identity)
      // Fills a missing name and leaves one the user already has.
      user.profile.full_name ??= body.info?.name ?? null
    }
    return accounts.signIn(user)
  })
  router.on('GET /wechat/token', () => new Reply({ openid: 'open-1', access_token: 'wechat-token' }))
  router.on(
    'GET /wechat/sns/userinfo',
    () => new Reply({ unionid: 'union-1', openid: 'open-1', nickname: '魏小信', headimgurl: '/pictures/avatar/2.jpg' }),
  )
  router.on('DELETE /api/users/sessions', (call) => {
    signedIn(call)
    accounts.signOut(call.request.headers)
    return {}
  })
  router.on('POST /api/users/passwords', ({ body }) => {
    if (!accounts.find(body.user?.email)) throw refuse('email', 'not_found', 'Email is invalid or not registered')
    return {}
  })
  router.on('GET /api/my/user_profile', (call) => ({ user: signedIn(call).profile }))
  router.on('PATCH /api/my/user_profile/update', (call) => {
    const { profile } = signedIn(call)
    const { contact_name, contact_phone } = call.body.user ?? {}
    // A member left out of the body keeps its old value, while null or an empty text overwrites
    // it.
    if (contact_name !== undefined) profile.full_name = contact_name
    if (contact_phone !== undefined) profile.contact_phone = contact_phone
    return { user: profile }
  })
  router.on('PATCH /api/my/password/update', (call) => {
    const user = signedIn(call)
    if (call.body.old_password !== user.password) throw refuse('old_password', 'invalid', 'The old password is wrong')
    // A missing or null password counts as empty text and is refused; four characters are enough.
    if (String(call.body.new_password ?? '').length < 4)
      throw refuse('new_password', 'too_short', 'The new password is too short')
    user.password = call.body.new_password
    return {}
  })
  router.on('POST /api/mobile/devices/registrations', () => ({}))
}
