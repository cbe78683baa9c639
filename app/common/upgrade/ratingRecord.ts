import { keyValueStore } from '../../platform/keyValueStore'

const KEY = 'APP_VERSION_AND_RATING_INFO'

interface RatingRecord {
  /** The version whose user went to the store or answered the feedback question. */
  rated_app_version?: string
  /** When the user last put off a question for a good rating, in milliseconds since 1970. */
  rating_remind_me_later_timestamp?: number
  /** The version that was given four or five stars. */
  rating?: string
}

export const readRatingRecord = (): RatingRecord => keyValueStore.getObject<RatingRecord>(KEY) ?? {}

/** Keeps what another question has noted in the meantime. */
export const updateRatingRecord = (changes: RatingRecord): void =>
  keyValueStore.set(KEY, { ...readRatingRecord(), ...changes })
