/*
 * Draws the tab icons as SVG from path data. drawnAs turns one Drawing into a component that
 * outlines the shape while its tab is not focused and fills it with the tab's colour when it is.
 */
import Svg, { Path } from 'react-native-svg'

interface Drawing {
  /** The shape, drawn as a line or filled. */
  shape: string
  /** Lines inside the shape; they stand out white when it is filled. */
  details?: string
  /** Lines beside the shape, always in the icon's colour. */
  beside?: string
}

const home: Drawing = {
  shape: 'M4 10.6 12 4l8 6.6V19a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19Z',
  details: 'M9.5 20.5v-5.7h5v5.7',
}
const heart: Drawing = {
  shape:
    'M12 20.2C7 16.6 3.5 13.4 3.5 9.4c0-2.8 2.1-4.9 4.7-4.9 1.6 0 3 .8 3.8 2.1.8-1.3 2.2-2.1 3.8-2.1 2.6 0 4.7 2.1 4.7 4.9 0 4-3.5 7.2-8.5 10.8Z',
}
const subscription: Drawing = {
  shape: 'M5 10h14a1.5 1.5 0 0 1 1.5 1.5V19a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 19v-7.5A1.5 1.5 0 0 1 5 10Z',
  details: 'M7.5 13.8h9M7.5 16.8h5.5',
  beside: 'M5.5 6.8h13M8 3.6h8',
}
const inbox: Drawing = {
  shape:
    'M6 4.5h12A2.5 2.5 0 0 1 20.5 7v7.5A2.5 2.5 0 0 1 18 17h-6.2l-4.3 3.5V17H6a2.5 2.5 0 0 1-2.5-2.5V7A2.5 2.5 0 0 1 6 4.5Z',
  details: 'M8 9.2h8M8 12.4h5',
}
const account: Drawing = {
  shape: 'M12 11.5a3.75 3.75 0 1 0 0-7.5 3.75 3.75 0 0 0 0 7.5ZM4.5 20.5c.4-3.7 3.4-6 7.5-6s7.1 2.3 7.5 6Z',
}

interface Props {
  focused: boolean
  color: string
}

/**
 * Called once per icon as the module loads, so each component keeps its identity; calling it
 * during a render would make React mount the icon anew.
 */
const drawnAs = ({ shape, details, beside }: Drawing) =>
  function TabIcon({ focused, color }: Props) {
    const line = {
      fill: 'none',
      stroke: color,
      strokeWidth: 1.6,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    } as const
    // Later paths paint over earlier ones, so the details must follow the shape or its fill would
    // hide them. The fill and stroke given after the spread override those in line.
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24">
        {beside ? <Path d={beside} {...line} /> : null}
        <Path d={shape} {...line} fill={focused ? color : 'none'} />
        {details ? <Path d={details} {...line} stroke={focused ? '#FFFFFF' : color} /> : null}
      </Svg>
    )
  }

export const HomeIcon = drawnAs(home)
export const ShortlistIcon = drawnAs(heart)
export const SubscriptionIcon = drawnAs(subscription)
export const InboxIcon = drawnAs(inbox)
export const AccountIcon = drawnAs(account)
