import type { Place } from './followedPlaces'
import { FollowToggle, type FollowToggleLook } from './FollowToggle'
import { useFollowing } from './useFollowing'

export type FollowButtonLook = FollowToggleLook & {
  /** Told what a tap asks for, before it is done. */
  onAsk?: (isFollowing: boolean) => void
}

export function FollowButton({ place, onAsk, ...look }: FollowButtonLook & { place: Place }) {
  const { isFollowed, toggle } = useFollowing(place)
  const press = () => {
    onAsk?.(!isFollowed)
    toggle()
  }
  return <FollowToggle name={place.name} isFollowed={isFollowed} onPress={press} {...look} />
}
