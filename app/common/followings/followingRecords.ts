/*
 * Finds, adds and changes single records in the lists of followings that `UserContext` holds. The
 * kind of a thing tells which list to look in, which member carries its id and, where it matters,
 * for which content it is followed. Reads take the user's state as an argument, so that hooks can
 * pass their snapshot, while the two writers take the present state and put a new array in place
 * of the old one.
 */
import { UserContext } from '../../core/stores/UserContext'
import { type Followable, kindOf, typeOf } from './Followable'
import { type FollowedKind, followedKinds, type FollowedType, type ItemId } from './followedKinds'

type User = ReturnType<typeof UserContext.getState>
type Following = Record<string, unknown>

/** Of a record with such a member. */
export function idIn(record: object, member: string): ItemId {
  // The id stands bare or in a nested object: `{ building_id: 7 }` gives 7, `{ city_school: { id:
  // 5 } }` gives 5.
  const held = (record as Record<string, ItemId | { id: ItemId }>)[member]!
  return typeof held === 'object' ? held.id : held
}

const contentMember = (content: FollowedKind['content']) => `is_following_for_${content}_content`

/** Those that say for what something is followed. */
export const CONTENT_MEMBERS = (['residential', 'commercial', 'overseas'] as const).map(contentMember)

const listOf = (user: User, thing: Followable) => user[kindOf(thing).list] as Following[] | null

/** The following that a list of the user's data holds, for whatever content. */
export const followingOf = (user: User, thing: Followable) =>
  listOf(user, thing)?.find((each) => String(idIn(each, kindOf(thing).member)) === String(thing.id))

/**
 * Without a content the record alone is enough; otherwise its flag must be exactly true, so a
 * missing flag means not followed.
 */
export function isFollowedAs(type: FollowedType, following: object): boolean {
  const { content } = followedKinds[type]
  return !content || (following as Following)[contentMember(content)] === true
}

export function isHeldAsFollowed(user: User, thing: Followable): boolean {
  const following = followingOf(user, thing)
  return following !== undefined && isFollowedAs(typeOf(thing), following)
}

/** Writes into a loaded list what the service has just accepted. */
export function noteFollowing(thing: Followable, changes: object): void {
  const followings = listOf(UserContext.getState(), thing)
  // Null means not loaded yet; a list begun here with one record would pass for the complete one.
  if (!followings) return
  const { list, member, isNamed, content } = kindOf(thing)
  const held = followingOf(UserContext.getState(), thing)
  // Later spreads win: a held record keeps its own members, then the content flag and the changes
  // go over them.
  const changed = {
    [member]: isNamed ? { id: thing.id, name: thing.name } : thing.id,
    ...held,
    ...(content && { [contentMember(content)]: true }),
    ...changes,
  }
  UserContext.setState({
    [list]: held ? followings.map((each) => (each === held ? changed : each)) : [...followings, changed],
  })
}

/** A place may still be followed for its other content. */
export function noteUnfollowed(thing: Followable): void {
  const { list, content } = kindOf(thing)
  const held = followingOf(UserContext.getState(), thing)
  if (!held) return
  const rest: Following = { ...held, [contentMember(content)]: false }
  // A record flagged residential and commercial stays for the commercial part when the residential
  // one ends; without any flag left it is dropped.
  const isLeft = CONTENT_MEMBERS.some((member) => rest[member])
  UserContext.setState({
    [list]: listOf(UserContext.getState(), thing)!.flatMap((each) => (each !== held ? each : isLeft ? rest : [])),
  })
}
