import type { ListingSearchFilter, RealEstateDeveloperEntity } from '../../core/records'

/** What a filter record and a saved search have in common; only saved searches hold the members named here. */
export type SearchCriteria = Partial<ListingSearchFilter> & {
  include_serviced_office_only?: boolean
  include_coworking_space_only?: boolean
  real_estate_developer_entities?: Pick<RealEstateDeveloperEntity, 'name'>[] | null
}
