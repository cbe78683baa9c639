import type { Id } from '../../core/records'
import type { LinkParams } from './Link'

/** For a search. A neighbourhood that a link gives by name leaves it in the whole city. */
export const neighbourhoodIdsOf = ({ neighbourhood_id }: LinkParams): Id[] =>
  /^\d+$/.test(neighbourhood_id ?? '') ? [Number(neighbourhood_id)] : []
