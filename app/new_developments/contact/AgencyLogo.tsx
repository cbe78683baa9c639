import { Image } from 'expo-image'
import { useState } from 'react'

import { type AgencyKey, IndividualAgencies } from './IndividualAgencies'

const HEIGHT = 28

/** As wide as the picture asks for. */
export function AgencyLogo({ agency }: { agency: AgencyKey }) {
  const [ratio, setRatio] = useState(0)
  return (
    <Image
      source={IndividualAgencies[agency].logo}
      contentFit="contain"
      onLoad={({ source }) => setRatio(source.width / source.height)}
      style={{ height: HEIGHT, width: HEIGHT * ratio }}
      alt=""
    />
  )
}
