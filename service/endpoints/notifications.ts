import { signedIn, type User } from '../accounts'
import { Refusal, type Json, type Router } from '../router'

/** The state of each kind of market news, by the name that its operations carry after "enable_" or "disable_". */
const FIELDS: Record<string, string> = {
  user_listing_preference_based_suggested_listing_update_emails:
    'subscribed_to_user_listing_preference_based_suggested_listing_update_email_notifications',
  overseas_property_email_updates: 'subscribed_to_overseas_property_updates_email_notifications',
  other_direct_marketing_email_updates: 'subscribed_to_other_direct_marketing_email_notifications',
  ...Object.fromEntries(
    ['undervalued_rental', 'undervalued_sale', 'high_yield_sale']
      .flatMap((kind) => [`${kind}_listings_app_notifications`, `${kind}_listings_email_notifications`])
      .map((name) => [name, `subscribed_to_${name}`]),
  ),
}

/** Everybody is told of everything until he says otherwise. */
const settingsOf = (user: User) => ({
  ...Object.fromEntries(Object.values(FIELDS).map((field) => [field, true])),
  ...user.notifications,
})

export function addNotificationEndpoints(router: Router): void {
  router.on('GET /api/my/notifications', (call) => settingsOf(signedIn(call)))

  router.on('PATCH /api/my/notifications/batch_operations', (call) => {
    const user = signedIn(call)
    for (const operation of call.body.batch_operations as string[]) {
      const [, verb, name] = /^(enable|disable)_(.*)$/.exec(operation) ?? []
      const field = name && FIELDS[name]
      if (!field) throw new Refusal(422, { message: `No operation ${operation}` })
      user.notifications[field] = verb === 'enable'
    }
    return {}
  })

  const turnOff = (isOfChannel: (member: string) => boolean) => (call: Parameters<typeof signedIn>[0]) => {
    const user = signedIn(call)
    for (const field of Object.values(FIELDS).filter(isOfChannel)) user.notifications[field] = false
    const records: Record<string, Json>[] = [...Object.values(user.followings).flat(), ...user.searches]
    for (const record of records)
      for (const member of Object.keys(record))
        if (member.endsWith('_frequency_identifier') && isOfChannel(member)) record[member] = null
    return {}
  }
  const isEmail = (member: string) => member.includes('email')
  router.on('PATCH /api/my/notifications/disable_all_email_notifications', turnOff(isEmail))
  router.on(
    'PATCH /api/my/notifications/disable_all_app_notifications',
    turnOff((member) => !isEmail(member)),
  )
}
