import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { CardLabels } from './CardLabels'
import type { Label } from './cardTexts'

/** The 16:9 frame at the top of a card; higher pictures are cut at top and bottom. */
export const CardPicture = ({ labels, children }: { labels: Label[]; children: ReactNode }) => (
  <View style={styles.frame}>
    {children}
    <CardLabels labels={labels} />
  </View>
)

const styles = StyleSheet.create({
  frame: { aspectRatio: 16 / 9, justifyContent: 'center', overflow: 'hidden', borderRadius: Spacings.CORNER_LARGE },
})
