import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = { names: readonly string[]; onPress: (index: number) => void }

/** Short names to tap, side by side in as many lines as they need. */
export const Chips = ({ names, onPress }: Props) => (
  <View style={styles.chips}>
    {names.map((name, index) => (
      <Touchable key={index} hitSlop={Spacings.XS} onPress={() => onPress(index)} style={styles.chip}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Touchable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, paddingHorizontal: Spacings.L },
  chip: {
    maxWidth: '100%',
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    borderRadius: 18,
    backgroundColor: '#EEF2F7',
  },
  name: { ...TextStyles.body, fontSize: 14, lineHeight: 20 },
})
