import type { Id, ListingContactRequest } from '../../core/records'
import type { ChatType } from './fetchInboxChatsData'
import { findThreads, replaceThreads } from './threadLists'
import { withChannel } from './withChannel'

type Thread = ListingContactRequest

/** What a change makes of a thread; undefined where it deletes it. */
export type Change = (thread: Thread) => Thread | undefined

export const archived =
  (is_archived_by_searcher: boolean): Change =>
  (thread) => ({ ...thread, is_archived_by_searcher })

interface Step {
  change: Change
  isThrough: boolean
}

interface Changing {
  /** The thread as the service has it; missing until a list or a page brings it. */
  told?: Thread
  /** What makes of it the thread that the user sees, in the order it happened. */
  steps: Step[]
}

/** The threads with a change that the service hasn't answered yet. */
const changing = new Map<Id, Changing>()

export const isChanging = (id: Id): boolean => changing.has(id)

const afterSteps = (told: Thread | undefined, steps: Step[]) =>
  steps.reduce((thread, { change }) => thread && change(thread), told)

/** A change goes into what the service has once all before it are through: until then one of them may be taken back. */
function settle(id: Id): void {
  const { told, steps } = changing.get(id)!
  const open = steps.findIndex(({ isThrough }) => !isThrough)
  if (open === -1) changing.delete(id)
  else changing.set(id, { told: afterSteps(told, steps.slice(0, open)), steps: steps.slice(open) })
}

/** Shows some threads changed. Until the change has ended or is taken back, it also holds for every page that is read. */
export function startChange(ids: Id[], change: Change): { end: () => void; takeBack: () => void } {
  const step = { change, isThrough: false }
  for (const id of ids) {
    const { told, steps } = changing.get(id) ?? { told: findThreads([id])[0], steps: [] }
    changing.set(id, { told, steps: [...steps, step] })
  }
  replaceThreads(
    ids,
    findThreads(ids).flatMap((thread) => change(thread) ?? []),
  )
  return {
    end() {
      step.isThrough = true
      ids.forEach(settle)
    },
    /** What else the user has changed stays. */
    takeBack() {
      const threads = ids.flatMap((id) => {
        const { told, steps } = changing.get(id)!
        const others = steps.filter((each) => each !== step)
        changing.set(id, { told, steps: others })
        settle(id)
        const held = findThreads([id])[0]
        const seen = afterSteps(told, others)
        return (held && seen ? withMarksOf(held, seen) : (held ?? seen)) ?? []
      })
      replaceThreads(ids, threads)
    },
  }
}

/** The rest, like the lister's last message, may have changed since. */
function withMarksOf(thread: Thread, { is_archived_by_searcher, searcher_pinned_at, ...marked }: Thread): Thread {
  const { searcher_last_read_at = null, marked_as_unread_by_searcher_at = null } = marked.domivera_chat_channel ?? {}
  const changed = withChannel(thread, { searcher_last_read_at, marked_as_unread_by_searcher_at })
  return { ...changed, is_archived_by_searcher, searcher_pinned_at }
}

/** A thread of a page with what the user has changed; undefined when he has deleted it. */
export function asSeen(thread: Thread): Thread | undefined {
  const { told, steps } = changing.get(thread.id) ?? {}
  if (!steps) return thread
  changing.set(thread.id, { told: { ...told, ...thread }, steps })
  return afterSteps(thread, steps)
}

/** Whether the user has just moved a thread out of a list whose page still brings it. */
export const hasLeft = ({ id, is_archived_by_searcher }: Thread, chatType: ChatType): boolean =>
  isChanging(id) && chatType !== 'search' && Boolean(is_archived_by_searcher) !== (chatType === 'archived')
