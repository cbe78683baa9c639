import { type DeveloperDocument, timeOf } from '../../core/records'

type Dated = Pick<DeveloperDocument, 'printed_at' | 'custom_sequence_label'>

const printingTime = ({ printed_at }: Dated) => timeOf(printed_at)

/** The newest first, undated ones last; those of one day without a number, then by number as a text, from the highest. */
export const inDocumentOrder = <Document extends Dated>(documents: readonly Document[]): Document[] =>
  [...documents].sort((a, b) => {
    const [labelOfA, labelOfB] = [a.custom_sequence_label, b.custom_sequence_label]
    const byLabel = labelOfA && labelOfB ? labelOfB.localeCompare(labelOfA) : Number(!!labelOfA) - Number(!!labelOfB)
    return printingTime(b) - printingTime(a) || byLabel
  })

/** When the newest was printed; undefined where no date is known. */
export const lastPrinted = (documents: readonly Dated[]): string | undefined =>
  inDocumentOrder(documents).find(({ printed_at }) => printed_at)?.printed_at ?? undefined
