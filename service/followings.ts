/*
 * Keeps what a user follows, as one array of rows per kind in user.followings. kindOf translates
 * the name of a kind into the member names used for it, or refuses; changeFollowing looks up the
 * row of a target and adds, alters or removes it in place. fillFollowings goes the same way to
 * give a user some rows to begin with.
 */
import type { User } from './accounts'
import { Refusal, type Json } from './router'

interface FollowingKind {
  /** Member of the reply that holds the list. */
  list: string
  /** Member of the request that says what is followed. */
  key: string
  /** The nested record that names it, where there is one. */
  nested?: string
}

/**
 * The names on the left are also the keys of user.followings.
 */
export const FOLLOWING_KINDS: Record<string, FollowingKind> = {
  buildings: { list: 'building_followings', key: 'building_id' },
  neighbourhoods: { list: 'neighbourhood_followings', key: 'neighbourhood_id' },
  countries: { list: 'domivera_country_user_follow_relationships', key: 'country_name_en' },
  schools: { list: 'city_school_user_follow_relationships', key: 'city_school_id', nested: 'city_school' },
  landmarks: { list: 'domivera_landmark_user_follow_relationships', key: 'landmark_id', nested: 'landmark' },
  public_transport_stops: {
    list: 'public_transport_stop_user_follow_relationships',
    key: 'public_transport_stop_id',
    nested: 'public_transport_stop',
  },
  streets: { list: 'domivera_street_user_follow_relationships', key: 'street_id', nested: 'domivera_street' },
  special_categories: { list: 'domivera_special_categories_followings', key: 'special_category_type' },
}

/**
 * Copied into each new row of a building or neighbourhood, so that the type not followed is
 * present as false or null. 'sale_' for commercial, for instance, gives
 * is_following_for_commercial_sale_content.
 */
const NOTHING_FOLLOWED = Object.fromEntries(
  ['residential', 'commercial'].flatMap((type) => [
    ...['', 'rental_', 'sale_', 'rental_transactions_', 'sale_transactions_'].map((content) => [
      `is_following_for_${type}_${content}content`,
      false,
    ]),
    [`${type}_updates_mobile_notification_frequency_identifier`, null],
    [`recent_${type}_updates_email_frequency_identifier`, null],
  ]),
)

const frequencyOf = (value: unknown) => (value === 'off' ? null : value)

/**
 * A missing name gets the same 404 as an unknown one.
 */
export function kindOf(name = ''): FollowingKind {
  const kind = FOLLOWING_KINDS[name]
  if (!kind) throw new Refusal(404)
  return kind
}

interface Change {
  /** The kind, as the addresses name it. */
  name: string
  /**
   * Number or text; the two are compared as text.
   */
  target: unknown
  /** To follow when missing. */
  action?: string
  /**
   * Anything but 'commercial' counts as residential.
   */
  follow_type?: string
  /**
   * Members named as in CONTENTS; others, and values that are not booleans, are ignored.
   */
  follow_options?: Record<string, Json>
  frequency?: string
}

const CONTENTS = ['rental', 'sale', 'rental_transactions', 'sale_transactions']

/** Where a following's frequencies are kept differs from kind to kind. */
export function changeFollowing(user: User, nextId: () => number, change: Change): void {
  const { name, target, action, follow_type, follow_options, frequency } = change
  const rows = (user.followings[name] ??= [])
  const { key } = kindOf(name)
  // Only these two kinds hold a residential and a commercial side in one row.
  const place = name === 'buildings' || name === 'neighbourhoods'
  const type = follow_type === 'commercial' ? 'commercial' : 'residential'
  const content = name === 'countries' ? 'overseas' : 'residential'
  // An id may be stored as a number and arrive as text, so 1016 has to match '1016'.
  let row = rows.find((each) => String(each.target) === String(target))
  const app = place
    ? `${type}_updates_mobile_notification_frequency_identifier`
    : `recent_${content}_updates_mobile_push_notification_frequency_identifier`
  const email = place
    ? `recent_${type}_updates_email_frequency_identifier`
    : `recent_${content}_updates_email_notification_frequency_identifier`
  const follows = (value: boolean) => ({
    [name === 'countries' ? 'is_following_for_overseas_content' : `is_following_for_${type}_content`]: value,
    ...(place && Object.fromEntries(CONTENTS.map((each) => [`is_following_for_${type}_${each}_content`, value]))),
  })

  if (action === undefined) {
    if (!row) {
      row = { id: nextId() + 50000, target, [key]: target }
      // This must come before follows(true), which would otherwise be overwritten with false.
      if (place) Object.assign(row, NOTHING_FOLLOWED)
      rows.push(row)
    }
    // Reached for existing rows as well: following again, or following the other type, adds no
    // second row but sets that type's contents to true and its frequencies back to their defaults.
    Object.assign(row, follows(true), { [app]: 'daily', [email]: name === 'special_categories' ? null : 'daily' })
    return
  }
  if (!row) throw new Refusal(404)
  if (action === 'unfollow') {
    Object.assign(row, follows(false), { [app]: null, [email]: null })
    // A place followed for both types keeps its row when one is given up and loses it with the
    // second. Other kinds have one side, so their row goes at once.
    if (!place || (!row.is_following_for_residential_content && !row.is_following_for_commercial_content))
      rows.splice(rows.indexOf(row), 1)
  } else if (action === 'update_follow_options') {
    // Switching all four off does not remove the row, since the flag for the type as a whole is
    // left alone.
    for (const each of CONTENTS) {
      const value = follow_options?.[each]
      if (typeof value === 'boolean') row[`is_following_for_${type}_${each}_content`] = value
    }
  } else if (action === 'update_app_notifications_subscription') row[app] = frequencyOf(frequency)
  else if (action === 'update_email_notifications_subscription') row[email] = frequencyOf(frequency)
  else throw new Refusal(404)
}

/** What somebody follows who looks for a home on the island and an office in Central. */
export function fillFollowings(user: User, nextId: () => number): void {
  const follow = (name: string, target: unknown, follow_type?: string) =>
    changeFollowing(user, nextId, { name, target, follow_type })
  follow('neighbourhoods', 1016)
  follow('neighbourhoods', 1002)
  follow('neighbourhoods', 1004, 'commercial')
  // The school's id leads back to neighbourhood 1016, followed above: 10161 / 10, rounded down.
  follow('schools', 10161)
  follow('countries', 'Japan')
  follow('special_categories', 'great_deals')
}
