import { ColumnCells } from './ColumnCells'
import { ColumnFigure } from './ColumnFigure'
import type { ColumnRow } from './figureColumns'

/** A row of a table. */
export const ColumnFigures = ({ row }: { row: ColumnRow }) => (
  <ColumnCells columns={row.columns} cellOf={(column) => <ColumnFigure row={row} column={column} />} />
)
