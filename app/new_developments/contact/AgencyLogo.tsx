import { Asset } from 'expo-asset'
import { Image } from 'expo-image'

import { type AgencyKey, IndividualAgencies } from './IndividualAgencies'

const HEIGHT = 28

/** As wide as the picture asks for. */
export function AgencyLogo({ agency }: { agency: AgencyKey }) {
  const { logo } = IndividualAgencies[agency]
  // Known without loading it: Android loads no picture into a view without a width.
  const { width, height } = Asset.fromModule(logo)
  return (
    <Image source={logo} contentFit="contain" style={{ height: HEIGHT, width: (HEIGHT * width!) / height! }} alt="" />
  )
}
