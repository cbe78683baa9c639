/*
 * Turns a neighbourhood into the place that FollowButton expects, tagged 'neighbourhood', and
 * hands the remaining props on as the button's look.
 */
import { FollowButton, type FollowButtonLook } from '../common/followings/FollowButton'
import type { FollowType } from '../common/followings/FollowingsApi'
import type { Neighbourhood } from '../core/records'

/**
 * Only the id and name are needed, so partial records do.
 */
type Props = FollowButtonLook & { neighbourhood: Pick<Neighbourhood, 'id' | 'name'>; follow_type: FollowType }

/** Opens the follow choices where a `FollowSelectionOverlay` lies around it. */
export const FollowingNeighbourhood = ({ neighbourhood: { id, name }, follow_type, ...look }: Props) => (
  <FollowButton place={{ type: 'neighbourhood', id, name, follow_type }} {...look} />
)
