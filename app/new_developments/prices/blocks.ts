import type { Id, NewPropertyDevelopment } from '../../core/records'

type Estate = Pick<NewPropertyDevelopment, 'id' | 'is_housing_estate_parent' | 'block_buildings'>

/** A development without blocks is its own only one. */
export const firstBlock = ({ id, block_buildings }: Estate): Id => block_buildings?.[0]?.id ?? id

export const blockName = ({ block_buildings }: Estate, block: Id): string =>
  block_buildings?.find(({ id }) => id === block)?.name ?? ''

/** What there is to choose from. */
export const blockChoices = ({ is_housing_estate_parent, block_buildings }: Estate) =>
  is_housing_estate_parent ? (block_buildings ?? []).map(({ id, name }) => ({ id, displayText: name })) : []
