import { followedKinds } from '../../common/followings/followedKinds'
import { CONTENT_MEMBERS, idIn } from '../../common/followings/followingRecords'
import type { Followings } from '../useFollowings'

type Following = Record<string, unknown>

/** The followings of now, with those of before that are gone: all stay where they stood. */
export function keepUnfollowed(before: Followings, now: Followings): Followings {
  const kept = { ...now }
  for (const { list, member } of Object.values(followedKinds)) {
    const [earlier, present] = [before[list], now[list]] as (Following[] | null)[]
    if (!earlier || !present) continue
    const presentById = new Map(present.map((each) => [idIn(each, member), each]))
    const stayed = earlier.map((old) => {
      const contents = CONTENT_MEMBERS.filter((content) => old[content]).map((content) => [content, true])
      // Followed again, it has a new id, which would move it to the top.
      return { ...old, ...presentById.get(idIn(old, member)), id: old.id, ...Object.fromEntries(contents) }
    })
    const earlierIds = new Set(earlier.map((each) => idIn(each, member)))
    const added = present.filter((each) => !earlierIds.has(idIn(each, member)))
    Object.assign(kept, { [list]: [...stayed, ...added] })
  }
  return kept
}
