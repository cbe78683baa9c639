/*
 * Fetches the units of one development, sorts them by floor and flat, and offers them with the
 * loading state and a way to retry.
 */
import { useLoader } from '../../common/loading/useLoader'
import { requireList } from '../../core/models/requireMember'
import type { DevelopmentUnit, Id } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { DevelopmentUnits } from '../developmentPage'
import { byFloorAndFlat } from '../rules/units'

/**
 * A reply without units counts as an empty list; one that has them must pass requireList before
 * sorting.
 */
async function fetchDevelopmentUnits(development: Id): Promise<DevelopmentUnit[]> {
  const reply: Reply<{ units?: DevelopmentUnit[] }> = await ajax_with_promise({
    url: serviceAddress(['new_property_developments', development, 'units']),
  })
  return byFloorAndFlat(requireList(reply?.data?.units ?? [], 'fetchDevelopmentUnits error', { data: reply }))
}

/**
 * One shared array, so the list keeps its identity between renders while nothing is loaded.
 */
const NONE: DevelopmentUnit[] = []

/** Loaded once for all sections of a development's page. */
export function useDevelopmentUnits(development: Id): DevelopmentUnits {
  const { data = NONE, isLoading, hasFailed, retry } = useLoader(development, () => fetchDevelopmentUnits(development))
  return { list: data, isLoading, hasFailed, retry }
}
