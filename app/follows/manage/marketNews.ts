import type { FollowingItemSubscriptionSetting } from '../../common/notifications/FollowingItemSubscriptionSetting'

/** What the service holds of the user's market news: booleans by name. */
export type NotificationSettings = Record<string, boolean>

interface Channels {
  /** The member that holds the state, and what the operations are called after "enable_" or "disable_". */
  email: [field: string, operation: string]
  app?: [field: string, operation: string]
}

const alertOf = (listings: string): Channels => ({
  app: [`subscribed_to_${listings}_app_notifications`, `${listings}_app_notifications`],
  email: [`subscribed_to_${listings}_email_notifications`, `${listings}_email_notifications`],
})

const NEWS = {
  recommended_listings: {
    email: [
      'subscribed_to_user_listing_preference_based_suggested_listing_update_email_notifications',
      'user_listing_preference_based_suggested_listing_update_emails',
    ],
  },
  undervalue_rent_alert: alertOf('undervalued_rental_listings'),
  undervalue_sale_alert: alertOf('undervalued_sale_listings'),
  high_yield_sale_alert: alertOf('high_yield_sale_listings'),
  overseas_property_update: {
    email: ['subscribed_to_overseas_property_updates_email_notifications', 'overseas_property_email_updates'],
  },
  other_direct_marketing_email: {
    email: ['subscribed_to_other_direct_marketing_email_notifications', 'other_direct_marketing_email_updates'],
  },
} satisfies Record<string, Channels>

type NewsId = keyof typeof NEWS

/** The market news that can be turned on and off, with their present state. */
export const marketNews = (settings: NotificationSettings) =>
  (Object.entries(NEWS) as [NewsId, Channels][]).map(([id, { app, email }]) => {
    const stateOf = ([field]: [string, string]) => (settings[field] === true ? 'on' : 'off')
    const operations = (verb: string): [string, string] => [app ? `${verb}_${app[1]}` : '', `${verb}_${email[1]}`]
    return {
      id,
      type: 'mn',
      mobile: app ? stateOf(app) : null,
      email: stateOf(email),
      operation: {
        enable: operations('enable'),
        disable: operations('disable'),
        frequency: { mobile: app?.[0] ?? '-', email: email[0] },
      },
    } satisfies FollowingItemSubscriptionSetting
  })
