import type { Id } from '../../core/records'
import { followedKinds, type FollowedType, type ItemId } from './followedKinds'
import type { FollowType } from './FollowingsApi'

/** A building or neighbourhood, followed for one kind of content. */
export interface Place {
  type: 'building' | 'neighbourhood'
  id: Id
  name: string
  follow_type: FollowType
}

/** Anything to follow, places too, by the code of its type. */
export type Followable = Place | { type: FollowedType; id: ItemId; name?: string }

export const typeOf = (thing: Followable): FollowedType =>
  'follow_type' in thing
    ? `${thing.type === 'building' ? 'b' : 'n'}${thing.follow_type === 'commercial' ? 'c' : 'r'}`
    : thing.type

export const kindOf = (thing: Followable) => followedKinds[typeOf(thing)]

export const isPlace = (thing: Followable) => kindOf(thing).setOptions !== undefined

/** What is sent about it goes out in turn under this name. */
export const keyOf = (thing: Followable) => `${typeOf(thing)} ${thing.id}`
