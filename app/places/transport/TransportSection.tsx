/*
 * Draws one kind of transport under a heading with its sign. Trains and trams are listed by
 * station, the nearest first, each with its distance and routes; all others are grouped by
 * company, with their lines as small boxes. Sorting and grouping are left to the functions of
 * nearbyTransport, and this code only lays out what they return.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { PublicTransportStop } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { distanceText, isLongName, nearestFirst, routesByCompany, type TransportGroup } from './nearbyTransport'
import { TransportEmblem } from './TransportEmblem'

/**
 * The fields of a group are props of their own, so the screen can spread a group straight into the
 * section.
 */
type Props = TransportGroup & { isInTaipei: boolean }

/** One kind of transport: railways by their stations, all else by its lines. */
export function TransportSection({ type, stops, isInTaipei }: Props) {
  const { t } = useLocalizationContext()
  // Decides which of the two layouts is used. In the second, names can serve as keys because
  // routesByCompany gives each line once within a company, and the empty key is free for the one
  // group that has no company.
  const hasStations = type === 'train' || type === 'tram'
  return (
    <View>
      <View style={styles.header}>
        <TransportEmblem type={type} isInTaipei={isInTaipei} size={24} />
        <Text role="heading" aria-level={2} style={TextStyles.title}>
          {t(`buildings.public_transport.types.${type}`)}
        </Text>
      </View>
      <View style={styles.content}>
        {hasStations
          ? nearestFirst(stops).map((stop) => (
              <Station key={stop.id} stop={stop} isRailway={type === 'train'} isInTaipei={isInTaipei} />
            ))
          : routesByCompany(stops).map(({ company, names }) => (
              <View key={company ?? ''} style={styles.part}>
                {company ? <Text style={TextStyles.strong}>{company}</Text> : null}
                <View style={styles.chips}>
                  {names.map((name) => (
                    <View key={name} style={[styles.line, isLongName(name) ? styles.wholeRow : styles.halfRow]}>
                      <Text style={styles.name}>{name}</Text>
                    </View>
                  ))}
                </View>
              </View>
            ))}
      </View>
    </View>
  )
}

/**
 * isRailway is true for trains only; trams are stations too, but their routes go without a sign.
 */
type StationProps = { stop: PublicTransportStop; isRailway: boolean; isInTaipei: boolean }

/**
 * Each route gets a box of its own with the border in the route's colour. The name is cut after
 * one line, so a long one doesn't make the box higher.
 */
function Station({ stop, isRailway, isInTaipei }: StationProps) {
  // Distance and routes may both be missing. The distance is compared with null rather than tested
  // for truth, so that a stop 0 km away still shows it.
  const { name, distance_to_building_in_km: distance, public_transport_routes: routes } = stop
  return (
    <View style={styles.part}>
      <Text style={TextStyles.strong}>
        {name}
        {distance == null ? null : <Text style={styles.distance}> ({distanceText(distance)})</Text>}
      </Text>
      {routes?.map((route) => (
        <View key={route.id} style={[styles.line, { borderColor: route.hex_color_code }]}>
          {isRailway ? <TransportEmblem type="train" isInTaipei={isInTaipei} size={18} /> : null}
          <Text numberOfLines={1} style={styles.name}>
            {route.name}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * Two half rows take 97% of the width, and space-between turns the other 3% into the gap between
 * them. That is why the chips set only a gap between rows: one between columns as well could push
 * the second box onto the next line. In line, the border colour is the default that a station's
 * routes replace with their own.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT,
  },
  content: { gap: Spacings.XL, padding: Spacings.L, paddingBottom: Spacings.XL },
  part: { gap: Spacings.S },
  distance: { fontWeight: '400', color: AppColors.LABEL_GRAY },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Spacings.S },
  line: {
    minHeight: 32,
    paddingVertical: Spacings.XS,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderRadius: Spacings.CORNER_SMALL,
    borderColor: AppColors.GRAY_FOR_BORDER,
  },
  wholeRow: { width: '100%', justifyContent: 'center' },
  halfRow: { width: '48.5%', justifyContent: 'center' },
  name: { ...TextStyles.body, flexShrink: 1 },
})
