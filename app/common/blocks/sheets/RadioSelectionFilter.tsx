/*
 * Shows a list of radio buttons in a bottom sheet whose open state belongs to the caller. A choice
 * reports the id and then asks the caller to close; a sheet closed in another way reports back
 * through the same setter. Without that the caller's flag would stay true, and setting it to true
 * again would not reopen the sheet, which reacts only to a change.
 */
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { TranslationKey } from '../../../core/i18n'
import { Spacings } from '../../../core/style/Spacings'
import { RadioButtonItem } from '../fields/RadioButtonItem'
import { BottomSheet, SheetScrollView } from './BottomSheet'

type Choice<Id> = { id: Id; displayText: string }

/** Texts of which one is that of an item "all". */
type TextsWithAll<Key = TranslationKey> = Key extends `${infer Texts}.all` ? Texts : never

type Props<Id> = {
  showOverlay: boolean
  setShowOverlay: (isShown: boolean) => void
  /** Leads the list with an item "all", named by these texts. */
  type?: TextsWithAll
  headingText: string
  data?: readonly Choice<Id>[]
  /**
   * Matched by strict equality; when undefined, no button is marked, not even "all".
   */
  selectedItem?: Id
  setSelectedItem: (id: Id) => void
  /** "80%" of the screen, or points. */
  customHeight?: number | string
}

/** A sheet to choose one of a few things in. */
export function RadioSelectionFilter<Id extends string | number>({
  showOverlay,
  setShowOverlay,
  type,
  headingText,
  data = [],
  selectedItem,
  setSelectedItem,
  customHeight = '60%',
}: Props<Id>) {
  const { t } = useLocalizationContext()
  // The caller gets the string 'all' even where its ids are numbers, since the cast only quiets
  // the type. An empty list gets no such item.
  const all = type && data.length > 0 ? [{ id: 'all' as Id, displayText: t(`${type}.all` as TranslationKey) }] : []
  const choose = (id: Id) => {
    setSelectedItem(id)
    setShowOverlay(false)
  }
  return (
    <BottomSheet
      stops={[customHeight]}
      title={headingText}
      isOpen={showOverlay}
      onOpenChange={(isOpen) => !isOpen && setShowOverlay(false)}
    >
      <SheetScrollView role="radiogroup" aria-label={headingText} contentContainerStyle={{ padding: Spacings.L }}>
        {[...all, ...data].map(({ id, displayText }) => (
          <RadioButtonItem
            key={id}
            left_offset={0}
            displayText={displayText}
            isSelected={id === selectedItem}
            onPress={() => choose(id)}
          />
        ))}
      </SheetScrollView>
    </BottomSheet>
  )
}
