import type { Building } from '../../core/records'
import { FollowButton, type FollowButtonLook } from './FollowButton'
import type { FollowType } from './FollowingsApi'

type Props = FollowButtonLook & { building: Pick<Building, 'id' | 'name'>; follow_type: FollowType }

/** Opens the follow choices where a `FollowSelectionOverlay` lies around it. */
export const FollowingBuilding = ({ building: { id, name }, follow_type, ...look }: Props) => (
  <FollowButton place={{ type: 'building', id, name, follow_type }} {...look} />
)
