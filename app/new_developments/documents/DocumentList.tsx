/*
 * Shows a developer's documents a few at a time, with a button for more. It takes care of order,
 * count and the empty case, while the caller draws each row through the `children` function.
 */
import { Fragment, type ReactNode, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { DeveloperDocument } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { inDocumentOrder } from './documentOrder'

/**
 * Generic so that the caller's row function gets its own document type back in full. The list
 * itself needs no `file_name`.
 */
type Props<Document> = {
  documents: readonly Document[] | null | undefined
  /** How many rows show at first, and how many more each time the user asks. */
  step: number
  children: (document: Document, index: number) => ReactNode
}

/** A developer's documents, the newest first. */
export function DocumentList<Document extends Omit<DeveloperDocument, 'file_name'>>({
  documents,
  step,
  children: renderRow,
}: Props<Document>) {
  const { t } = useLocalizationContext()
  // `step` sets the starting count on the first render only; a later change affects just the size
  // of the next addition.
  const [shownCount, setShownCount] = useState(step)
  // A list that is null, missing or empty shows the same notice.
  if (!documents?.length)
    return (
      <View style={styles.empty}>
        <Text style={TextStyles.secondary}>{t('commons.coming_soon')}</Text>
      </View>
    )
  // With a step of 5 and 12 documents, 5 rows show, then 10; the next press sets the count to 15,
  // `slice` gives all 12 and the button goes. Sorting comes before cutting, so the first rows are
  // the newest of the whole list.
  return (
    <>
      {inDocumentOrder(documents)
        .slice(0, shownCount)
        .map((document, index) => (
          <Fragment key={index}>{renderRow(document, index)}</Fragment>
        ))}
      {shownCount < documents.length ? (
        <Button
          kind="outlined"
          title={t('transactions.buttons.show_more')}
          onPress={() => setShownCount(shownCount + step)}
          style={styles.more}
        />
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  empty: { height: 170, alignItems: 'center', justifyContent: 'center' },
  more: { marginTop: Spacings.L },
})
