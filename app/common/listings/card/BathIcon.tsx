import Svg, { Path } from 'react-native-svg'

/** The icon set has no bath; this one is drawn in its manner. */
export const BathIcon = ({ size, color }: { size: number; color: string }) => (
  <Svg width={size} height={size} viewBox="0 0 512 512" fill="none" aria-hidden>
    <Path
      d="M32 272h448M64 272v40a104 104 0 0 0 104 104h176a104 104 0 0 0 104-104v-40M152 416l-16 48M360 416l16 48M96 272V104a56 56 0 0 1 108-20M168 112l64-32"
      stroke={color}
      strokeWidth={32}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
