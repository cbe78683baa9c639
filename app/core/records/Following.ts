/*
 * Describes what a user follows and how often updates go out by email and to the phone. Places
 * share one base with switches by content type, while schools, landmarks, stops and streets share
 * a smaller residential one. The union at the end has no common tag, so its members are told apart
 * by the key that names their target.
 */
import type { Id } from './Id'

/**
 * Null is a value of its own here, distinct from a field left out; "weekly" fits only the email
 * type.
 */
export type MobileNotificationFrequency = 'daily' | null
export type EmailNotificationFrequency = 'daily' | 'weekly' | null

interface PlaceFollowing {
  /** Missing until the list is read again after a follow. */
  id?: Id
  /**
   * Separate optional switches: the type lets a broad one and its narrower ones disagree.
   */
  is_following_for_residential_content?: boolean
  is_following_for_commercial_content?: boolean
  is_following_for_residential_rental_content?: boolean
  is_following_for_residential_sale_content?: boolean
  is_following_for_residential_rental_transactions_content?: boolean
  is_following_for_residential_sale_transactions_content?: boolean
  is_following_for_commercial_rental_content?: boolean
  is_following_for_commercial_sale_content?: boolean
  is_following_for_commercial_rental_transactions_content?: boolean
  is_following_for_commercial_sale_transactions_content?: boolean
  /**
   * These keys lack the `notification` part that the residential, country and category records
   * have in theirs, so one key cannot serve both shapes.
   */
  recent_residential_updates_email_frequency_identifier?: EmailNotificationFrequency
  recent_commercial_updates_email_frequency_identifier?: EmailNotificationFrequency
  residential_updates_mobile_notification_frequency_identifier?: MobileNotificationFrequency
  commercial_updates_mobile_notification_frequency_identifier?: MobileNotificationFrequency
}

export interface BuildingFollowing extends PlaceFollowing {
  building_id: Id
}

export interface NeighbourhoodFollowing extends PlaceFollowing {
  neighbourhood_id: Id
}

export interface CountryFollowing {
  country_name_en: string
  is_following_for_overseas_content?: boolean
  recent_overseas_updates_email_notification_frequency_identifier?: EmailNotificationFrequency
  recent_overseas_updates_mobile_push_notification_frequency_identifier?: MobileNotificationFrequency
}

interface ResidentialMobileUpdates {
  recent_residential_updates_mobile_push_notification_frequency_identifier?: MobileNotificationFrequency
}

interface ResidentialUpdates extends ResidentialMobileUpdates {
  id: Id
  is_following_for_residential_content?: boolean
  recent_residential_updates_email_notification_frequency_identifier?: EmailNotificationFrequency
}

interface NamedPlace {
  id: Id
  name: string
}

export interface SchoolFollowing extends ResidentialUpdates {
  city_school: NamedPlace
}

export interface LandmarkFollowing extends ResidentialUpdates {
  landmark: NamedPlace
}

export interface PublicTransportStopFollowing extends ResidentialUpdates {
  public_transport_stop: NamedPlace
}

export interface StreetFollowing extends ResidentialUpdates {
  domivera_street: NamedPlace
}

export type SpecialCategoryType =
  'great_deals' | 'luxury_homes' | 'starter_homes' | 'village_houses' | 'home_ownership_scheme'

/**
 * Has neither an `id` nor an email frequency; the category itself tells one from another.
 */
export interface SpecialCategoryFollowing extends ResidentialMobileUpdates {
  special_category_type: SpecialCategoryType
}

/**
 * Narrow before reading: `'city_school' in following` leaves only `SchoolFollowing`. `id` is not
 * on every member, so it cannot be read straight from the union.
 */
export type Following =
  | BuildingFollowing
  | NeighbourhoodFollowing
  | CountryFollowing
  | SchoolFollowing
  | LandmarkFollowing
  | PublicTransportStopFollowing
  | StreetFollowing
  | SpecialCategoryFollowing
