/*
 * Lets the user set a number of stars by touch or through a screen reader. The row keeps no state:
 * it shows the given number, reports each change through onChange and the final choice through
 * onGiven.
 */
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'

import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

const MOST = 5
/**
 * Also the divisor that turns a touch into a number, so the stars must be laid out at exactly this
 * width.
 */
const WIDTH = 48

interface Props {
  label: string
  given: number
  onChange: (stars: number) => void
  /** The finger has left the row. */
  onGiven: (stars: number) => void
}

const within = (stars: number) => Math.min(MOST, Math.max(1, stars))

/** Tapped, or drawn over with a finger. */
export function Stars({ label, given, onChange, onGiven }: Props) {
  const follow = (event: GestureResponderEvent) => {
    // A touch at 100 gives 100 / 48 = 2.08, so three stars. At 0 it is raised to one, and beyond
    // the right edge it stays at five.
    const stars = within(Math.ceil(event.nativeEvent.locationX / WIDTH))
    onChange(stars)
    // Returned for the release, where the new state has not come back as a prop yet.
    return stars
  }
  return (
    <View
      style={styles.row}
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={1}
      aria-valuemax={MOST}
      aria-valuenow={given}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) => {
        // A screen reader has no finger to lift, so activating confirms the number shown.
        if (actionName === 'activate') onGiven(given)
        else onChange(within(given + (actionName === 'increment' ? 1 : -1)))
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={(event) => onGiven(follow(event))}
    >
      {Array.from({ length: MOST }, (_, index) => (
        <View key={index} style={styles.star}>
          <Icon name={index < given ? 'star' : 'star-outline'} size={36} color={AppColors.NOTIFICATION_ORANGE} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', height: Spacings.TOUCH_TARGET },
  // Touches are placed within the row, not within a star.
  star: { width: WIDTH, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
