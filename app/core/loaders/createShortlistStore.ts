import { requireRecord } from '../models/requireMember'
import type { Id } from '../records'
import { AuthenticationUtils } from '../session/AuthenticationUtils'
import { fetchUserData, loadUserDataAtStart } from '../session/userData'
import { readBetweenCalls } from '../web/inTurn'
import { serviceAddress } from '../web/serviceAddress'

type ReplyData = Record<string, unknown>
type SetIds = (ids: Id[]) => void

/** How a store finds its ids in a reply, and hands them to the setters of the shared state. */
interface Shape<Result extends object, Setters extends SetIds[]> {
  /** Nothing when the reply doesn't have the expected form. */
  read(data: ReplyData): Result | undefined
  handOver(result: Result, ...setters: Setters): void
}

export function currentAndExpired<Current extends string, Expired extends string>(
  current: Current,
  expired: Expired,
): Shape<Record<Current | Expired, Id[]>, [setCurrent: SetIds, setExpired: SetIds]> {
  return {
    read(data) {
      const result = { [current]: data[current], [expired]: data[expired] ?? [] }
      return Object.values(result).every(Array.isArray) ? (result as Record<Current | Expired, Id[]>) : undefined
    },
    handOver(result, setCurrent, setExpired) {
      setCurrent(result[current])
      setExpired(result[expired])
    },
  }
}

export function currentOnly(member: string): Shape<Id[], [setCurrent: SetIds]> {
  return {
    read: (data) => (Array.isArray(data[member]) ? data[member] : undefined),
    handOver: (ids, setCurrent) => setCurrent(ids),
  }
}

interface Settings<Result extends object, Setters extends SetIds[]> {
  name: string
  path: string[]
  query?: object
  shape: Shape<Result, Setters>
  /** A failure at start-up then ends the registry's wait for all stores. */
  passesFailureOn?: boolean
  reportsWholeReply?: boolean
}

/** Reads which things of one kind the signed-in user has shortlisted. */
export function createShortlistStore<Result extends object, Setters extends SetIds[]>({
  name,
  path,
  query,
  shape,
  passesFailureOn = false,
  reportsWholeReply = false,
}: Settings<Result, Setters>) {
  const fetchIds = () => readBetweenCalls('shortlists', readIds)

  async function readIds(): Promise<Result> {
    const errorName = `${name}.fetch_all_ids_from_server_promise error`
    const reply = await fetchUserData<ReplyData>(serviceAddress(path, query))
    const data = reportsWholeReply ? reply : reply?.data
    return requireRecord(shape.read(reply?.data ?? {}), errorName, { data: data ?? null })
  }

  return {
    fetch_all_ids_from_server_promise: fetchIds,
    refresh_all_ids_promise: fetchIds,
    add_initializer(...setters: Setters): void {
      const handOver = (result: Result) => shape.handOver(result, ...setters)
      loadUserDataAtStart('shortlists', fetchIds, handOver, passesFailureOn ? undefined : () => {})
    },
  }
}

/** Adds one id to a shortlist, or takes it out. */
export function shortlistChanges(path: string[], idKey: string) {
  const change = (action: 'create' | 'destroy', method: 'POST' | 'DELETE') => async (id: Id) => {
    const url = serviceAddress([...path, action], { [idKey]: id })
    return AuthenticationUtils.ajax_with_auth_promise({ url, method })
  }
  return { shortlist: change('create', 'POST'), unshortlist: change('destroy', 'DELETE') }
}
