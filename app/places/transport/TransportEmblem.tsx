/*
 * Picks the sign for a kind of transport: an icon for buses, minibuses and ferries, a picture for
 * trams and railways. The pictures are hidden from screen readers, so the name has to stand beside
 * them as text.
 */
import { Image } from 'expo-image'

import { Icon } from '../../common/blocks/pictures/Icon'
import { AppColors } from '../../core/style/AppColors'
import type { TransportGroup } from './nearbyTransport'

type Props = { type: TransportGroup['type']; isInTaipei: boolean; size: number }

/** The sign by which people know a kind of transport in their city. */
export function TransportEmblem({ type, isInTaipei, size }: Props) {
  if (type === 'bus' || type === 'minibus') return <Icon name="bus" size={size} color={AppColors.NAV_BAR_COLOR} />
  if (type === 'ferry') return <Icon name="boat" size={size} color={AppColors.NAV_BAR_COLOR} />
  // The paths are written out in full because the bundler has to find each picture at build time.
  const railway = isInTaipei
    ? require('../../assets/images/taipei_mrt.svg')
    : require('../../assets/images/hong_kong_mtr.svg')
  // Trams have one sign whatever the city; only the railway's depends on it.
  const source = type === 'tram' ? require('../../assets/images/hong_kong_tramways.svg') : railway
  return <Image aria-hidden source={source} style={{ width: size, height: size }} />
}
