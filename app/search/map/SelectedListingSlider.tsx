import type { Id } from '../../core/records'

type Props = { selectedListingIds: Id[]; setSelectedListingIds: (ids: Id[]) => void }

export const SelectedListingSlider = (_props: Props) => null
