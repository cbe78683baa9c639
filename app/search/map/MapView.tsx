import type { Id } from '../../core/records'

type Props = { setSelectedListingIds: (ids: Id[]) => void; filterBarOffset?: number }

export const MapView = (_props: Props) => null
