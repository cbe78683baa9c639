import { arc, pie } from 'd3-shape'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G, Path } from 'react-native-svg'

import { AppColors } from '../../core/style/AppColors'

export interface RingPart {
  value: number
  color: string
}

type Props = {
  /** Clockwise from the top; a grey ring stands for none. */
  parts: readonly RingPart[]
  size: number
  thickness: number
  /** In the middle. */
  children?: ReactNode
}

const shares = pie<RingPart>()
  .value(({ value }) => value)
  .sort(null)

/** How a whole is divided. It says nothing to a screen reader: the figures belong beside it as text. */
export function RingChart({ parts, size, thickness, children }: Props) {
  const radius = size / 2
  const shape = arc<ReturnType<typeof shares>[number]>()
    .innerRadius(radius - thickness)
    .outerRadius(radius)
  return (
    <View aria-hidden style={[styles.ring, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <G x={radius} y={radius}>
          <Circle
            r={radius - thickness / 2}
            strokeWidth={thickness}
            stroke={AppColors.LIGHT_GRAY_SEPARATOR}
            fill="none"
          />
          {shares(parts.filter(({ value }) => value > 0)).map((share) => (
            <Path key={share.index} d={shape(share) ?? undefined} fill={share.data.color} />
          ))}
        </G>
      </Svg>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } })
