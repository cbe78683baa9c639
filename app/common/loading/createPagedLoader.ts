import type { Id, Pagination } from '../../core/records'

export type Page<Item> = {
  items: Item[]
  /** Without it, or with an empty one, this was the last page. */
  pagination?: Partial<Pagination> | null
}

export type LoadPage<Item> = (page: number) => Promise<Page<Item>>

export type ReportAdded<Item> = (added: Item[]) => void

export type PagedList<Item> = {
  /** What the items answer to. */
  criteria: string | null
  items: Item[]
  pagination: Partial<Pagination> | null
  isLoading: boolean
  hasFailed: boolean
}

const emptyList = { criteria: null, items: [], pagination: null, isLoading: true, hasFailed: false }

/** Gathers the pages of one list; a reply to earlier criteria is dropped when it arrives. */
export function createPagedLoader<Item extends { id: Id | string }>() {
  let list: PagedList<Item> = emptyList
  let loadPage: LoadPage<Item> = async () => ({ items: [] })
  let reportAdded: ReportAdded<Item> | undefined
  let nextPage = 1
  let run = 0
  const listeners = new Set<() => void>()

  function change(changes: Partial<PagedList<Item>>): void {
    list = { ...list, ...changes }
    for (const listener of [...listeners]) listener()
  }

  async function load(page: number): Promise<void> {
    const present = ++run
    nextPage = page
    change({ isLoading: true, hasFailed: false })
    try {
      const { items, pagination } = await loadPage(page)
      if (present !== run) return
      const kept = page === 1 ? [] : list.items
      const ids = new Set(kept.map((one) => one.id))
      const added = items.filter(({ id }) => !ids.has(id) && ids.add(id))
      nextPage = page + 1
      change({ items: [...kept, ...added], pagination: pagination ?? null, isLoading: false })
      reportAdded?.(added)
    } catch {
      if (present === run) change({ isLoading: false, hasFailed: true })
    }
  }

  return {
    getList: () => list,
    subscribe(listener: () => void): () => void {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    /** Starts a new list unless this one already answers to these criteria. */
    start(criteria: string, loadOnePage: LoadPage<Item>, onAdded?: ReportAdded<Item>): void {
      loadPage = loadOnePage
      reportAdded = onAdded
      if (list.criteria === criteria) return
      list = { ...emptyList, criteria }
      void load(1)
    },
    /** Drops a page still on its way; the next start asks for it anew. */
    stop(): void {
      if (!list.isLoading) return
      run++
      list = emptyList
    },
    fetchMore(): void {
      const isAtEnd = nextPage > (list.pagination?.last_page_number ?? 0)
      if (!list.isLoading && !list.hasFailed && !isAtEnd) void load(nextPage)
    },
    /** Asks again for the page that failed. */
    retry(): void {
      if (list.hasFailed) void load(nextPage)
    },
    /** Asks for the first page again; the items stay until it is there. */
    refresh: (): Promise<void> => load(1),
  }
}
