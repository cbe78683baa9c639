/*
 * Lists what is drawn in a chart, each name followed by samples of its lines or colours.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { LineSample } from './LineSample'

/**
 * `name` is the key of an entry and `color` that of a sample, so names must differ within a legend
 * and colours within an entry.
 */
type Entry = { name: string; samples: { color: string; isDashed?: boolean }[] }

/** What the colours of a chart stand for. */
export const ChartLegend = ({ entries }: { entries: Entry[] }) => (
  <View style={styles.legend}>
    {entries.map(({ name, samples }) => (
      <View key={name} style={styles.entry}>
        <Text style={TextStyles.caption}>{`${name}:`}</Text>
        {samples.map((sample) => (
          <LineSample key={sample.color} {...sample} />
        ))}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  legend: { alignItems: 'center', gap: Spacings.XS, paddingTop: Spacings.S },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
})
