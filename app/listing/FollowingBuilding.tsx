/*
 * Turns a building into the place that FollowButton expects, tagged 'building', and hands the
 * remaining props on as the button's look.
 */
import { FollowButton, type FollowButtonLook } from '../common/followings/FollowButton'
import type { FollowType } from '../common/followings/FollowingsApi'
import type { Building } from '../core/records'

/**
 * Only the id and name are needed, so partial records do.
 */
type Props = FollowButtonLook & { building: Pick<Building, 'id' | 'name'>; follow_type: FollowType }

/** Opens the follow choices where a `FollowSelectionOverlay` lies around it. */
export const FollowingBuilding = ({ building: { id, name }, follow_type, ...look }: Props) => (
  <FollowButton place={{ type: 'building', id, name, follow_type }} {...look} />
)
