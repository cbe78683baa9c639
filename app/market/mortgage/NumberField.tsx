import { type ComponentProps, useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { TextField } from '../../common/blocks/fields/TextField'
import { NumberFormat } from '../../common/format/NumberFormat'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = Pick<ComponentProps<typeof TextField>, 'label' | 'aria-label' | 'style'> & {
  /** The number in force. */
  value: string
  /** Told what stands in the field when the user leaves it. */
  onLeave: (text: string) => void
}

/** Shows what is typed, letter for letter, until the user leaves it. */
function NumberField({
  value,
  onLeave,
  maxLength,
  ...field
}: Props & { maxLength: number } & Pick<ComponentProps<typeof TextField>, 'left' | 'right'>) {
  const [typed, setTyped] = useState<string>()
  return (
    <TextField
      {...field}
      value={typed ?? value}
      onChangeText={setTyped}
      onBlur={() => {
        onLeave(typed ?? value)
        setTyped(undefined)
      }}
      // A phone would cut a longer amount that is already there.
      maxLength={Math.max(maxLength, value.length)}
      keyboardType="numeric"
      returnKeyType="done"
    />
  )
}

export const AmountField = ({ currency, ...field }: Props & { currency: string; maxLength: number }) => (
  <NumberField
    {...field}
    left={<Text style={styles.symbol}>{NumberFormat.number_to_currency_w_symbol('', currency)}</Text>}
  />
)

export const PercentageField = (field: Props) => (
  <NumberField {...field} maxLength={5} right={<Text style={styles.percent}>%</Text>} />
)

const styles = StyleSheet.create({
  symbol: { ...TextStyles.secondary, marginLeft: Spacings.M, marginRight: -Spacings.S },
  percent: { ...TextStyles.secondary, marginRight: Spacings.M },
})
