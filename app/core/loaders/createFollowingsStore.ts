import { requireList } from '../models/requireMember'
import { inSession } from '../session/inSession'
import { fetchUserData, loadUserDataAtStart } from '../session/userData'
import { UserSessionAuthenticationData } from '../session/UserSessionAuthenticationData'
import { readBetweenCalls } from '../web/inTurn'
import { serviceAddress } from '../web/serviceAddress'

interface Settings<Following, ReadName extends string> {
  /** The name under which the store offers its read function. */
  readName: ReadName
  errorPrefix: string
  path: string[]
  member: string
  /** What is followed. A following of something that is gone is left out. */
  thing?: keyof Following
}

/** Reads what the signed-in user follows of one kind: `createFollowingsStore<BuildingFollowing>()({ … })`. */
export const createFollowingsStore =
  <Following>() =>
  <ReadName extends string>({ readName, errorPrefix, path, member, thing }: Settings<Following, ReadName>) => {
    async function read(): Promise<Following[] | undefined> {
      if (!UserSessionAuthenticationData.has_auth_info()) return undefined
      const errorName = `${errorPrefix}.${readName} error`
      const reply = await fetchUserData<Record<string, Following[]>>(serviceAddress(path))
      const followings = requireList(reply?.data?.[member], errorName, { data: reply })
      return thing ? followings.filter((each) => each[thing]) : followings
    }

    let latest: Promise<unknown> | undefined
    /** Gives nothing when a later read brings the newer list. */
    async function readLatest(): Promise<Following[] | undefined> {
      const reading = readBetweenCalls('followings', read)
      latest = reading
      const followings = await reading
      for (let seen: typeof latest = reading; seen !== latest;) {
        seen = latest
        const isReplaced = await seen.then(
          () => true,
          () => false,
        )
        if (isReplaced) return undefined
      }
      return followings
    }
    return {
      ...({ [readName]: read } as Record<ReadName, typeof read>),
      refresh_all_followings_promise: () => inSession(readLatest).catch(() => undefined),
      /** After a failed read the list stays what it was. */
      add_initializer(setFollowings: (followings: Following[]) => void): void {
        loadUserDataAtStart(
          'followings',
          readLatest,
          (followings) => {
            if (followings) setFollowings(followings)
          },
          () => {},
        )
      },
    }
  }
