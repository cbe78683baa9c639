/*
 * Lays out the small grey facts of a card in one wrapping row: commercial types, area, bedrooms
 * and bathrooms. The texts arrive already formatted, and one that is undefined or empty takes its
 * icon away with it, apart from the area icon when the caller keeps it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextSizes } from '../../../core/style/TextSizes'
import { Icon } from '../../blocks/pictures/Icon'
import { BathIcon } from './BathIcon'
import type { CardTexts } from './cardTexts'

const ICON = { size: 16, color: AppColors.LABEL_GRAY }

/**
 * The text is optional so that the area's icon can stand alone.
 */
const Fact = ({ icon, text }: { icon: ReactNode; text?: string }) => (
  <View style={styles.fact}>
    {icon}
    {text ? <Text style={styles.text}>{text}</Text> : null}
  </View>
)

type Props = Pick<CardTexts, 'commercialTypes' | 'area' | 'bedrooms' | 'bathrooms'> & {
  /** The icon stays where the area isn't known. */
  keepsAreaIcon?: boolean
}

/**
 * Uses ternaries ending in null, not "&&": the types may be an empty string, which React Native
 * refuses as a bare child of a View.
 */
export const RoomFacts = ({ commercialTypes, area, bedrooms, bathrooms, keepsAreaIcon = false }: Props) => (
  <View style={styles.facts}>
    {commercialTypes ? (
      <Text numberOfLines={1} style={[styles.text, styles.types]}>
        {commercialTypes}
      </Text>
    ) : null}
    {area || keepsAreaIcon ? <Fact icon={<Icon name="scan-outline" {...ICON} />} text={area} /> : null}
    {bedrooms ? <Fact icon={<Icon name="bed-outline" {...ICON} />} text={bedrooms} /> : null}
    {bathrooms ? <Fact icon={<BathIcon {...ICON} />} text={bathrooms} /> : null}
  </View>
)

/**
 * The types end in a bar of their own, so their negative margin narrows the column gap that
 * follows it from M to M less XS.
 */
const styles = StyleSheet.create({
  facts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacings.M },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  text: { fontSize: TextSizes.SMALL, lineHeight: 18, color: AppColors.LABEL_GRAY },
  types: { flexShrink: 1, marginRight: -Spacings.XS },
})
