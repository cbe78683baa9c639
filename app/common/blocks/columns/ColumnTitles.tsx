import { Text } from 'react-native'

import { TextStyles } from '../../../core/style/TextStyles'
import { ColumnCells } from './ColumnCells'
import type { Columns } from './figureColumns'

/** Heads the rows of a table. */
export const ColumnTitles = ({ columns }: { columns: Columns }) => (
  <ColumnCells
    columns={columns}
    cellOf={(column) => {
      const { text, isRight } = columns.titles[column]!
      return (
        <Text
          // A hyphen at a line's end isn't read out.
          aria-label={text.replaceAll('-\n', '').replaceAll('\n', ' ')}
          style={[TextStyles.note, isRight && { textAlign: 'right' }]}
        >
          {text}
        </Text>
      )
    }}
  />
)
