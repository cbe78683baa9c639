import Svg, { Line } from 'react-native-svg'

type Props = { color: string; isDashed?: boolean; width?: number }

/** A piece of a chart's line, beside what it stands for. */
export const LineSample = ({ color, isDashed, width = 23 }: Props) => (
  <Svg aria-hidden width={width} height={4}>
    <Line x2={width} y1={2} y2={2} stroke={color} strokeWidth={2.5} strokeDasharray={isDashed ? '4 2.5' : undefined} />
  </Svg>
)
