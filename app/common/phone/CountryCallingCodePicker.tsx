/*
 * Shows a searchable list of countries over the form and reports the one picked. The search text
 * is the picker's own state, while the choice is written to the key-value store and also handed to
 * closeCallback. Closing by the bar or by going back calls closeCallback without a country, which
 * leaves the stored choice alone. The form has to remove the picker when it is called.
 */
import { FlashList } from '@shopify/flash-list'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useStored } from '../../platform/keyValueStore'
import { Touchable } from '../blocks/buttons/Touchable'
import { SearchField } from '../blocks/fields/SearchField'
import { Icon } from '../blocks/pictures/Icon'
import { TopBar } from '../blocks/screen/TopBar'
import { EmptyState } from '../blocks/states/EmptyState'
import { callingCountriesMatching } from './callingCountriesMatching'
import { CALLING_COUNTRY_KEY, CountryCallingCodeHelpers } from './CountryCallingCodeHelpers'
import type { CountryCallingCode } from './CountryCallingCodes'

type Props = {
  /** Hides the picker again; told the country when one was picked. */
  closeCallback: (iso2?: string) => void
  /** The country to mark, where a form shows another than the user's last choice. */
  selected?: string
}

/** Covers the form that draws it. */
export function CountryCallingCodePicker({ closeCallback, selected }: Props) {
  const { t, locale } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const [search, setSearch] = useState('')
  const stored = useStored<string>(CALLING_COUNTRY_KEY, 'string')
  // The form's country goes before the stored one, and the default serves when there is neither.
  const marked = selected ?? stored ?? CountryCallingCodeHelpers.default_country_code
  useBackHandler(() => closeCallback())

  // Picking does two things: it stores the country as the user's choice for later, and it tells
  // this form through the callback.
  const pick = (iso2: string) => {
    CountryCallingCodeHelpers.setCountryCodeIdentifier(iso2)
    closeCallback(iso2)
  }

  // Without a search the common countries appear twice in the data, so the key needs the index:
  // the iso2 code alone would repeat. The extra data makes the list draw its rows again when the
  // mark or the language changes while the data stays the same. Taps are handled with the keyboard
  // open, so a found country can be picked with a single tap.
  return (
    <View style={styles.screen}>
      <TopBar
        title={t('singular_detail_pages.forms.country_calling_code_selection.country_or_region')}
        onBack={() => closeCallback()}
      />
      <SearchField placeholder={t('commons.search')} value={search} onChangeText={setSearch} style={styles.search} />
      <FlashList
        data={callingCountriesMatching(search)}
        keyExtractor={({ iso2 }, index) => `${index}_${iso2}`}
        extraData={`${marked} ${locale}`}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<EmptyState title={t('commons.no_results')} />}
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item }) => (
          <CountryRow country={item} name={item.localNames[locale]} isMarked={item.iso2 === marked} onPick={pick} />
        )}
      />
    </View>
  )
}

type RowProps = { country: CountryCallingCode; name: string; isMarked: boolean; onPick: (iso2: string) => void }

/**
 * Acts as a radio button, so a screen reader hears which country is chosen, not just sees a
 * checkmark drawn. A marked common country carries the mark in both of its rows.
 */
const CountryRow = ({ country: { iso2, dialCode }, name, isMarked, onPick }: RowProps) => (
  <Touchable role="radio" aria-checked={isMarked} onPress={() => onPick(iso2)} style={styles.row}>
    <Text style={[styles.name, isMarked && styles.marked]}>{`${name} +${dialCode}`}</Text>
    {isMarked ? <Icon name="checkmark" color={AppColors.CALL_TO_ACTION} /> : null}
  </Touchable>
)

/**
 * The screen lies absolutely over its parent, so it covers no more than the view that draws it.
 * The name takes the free width, which keeps the checkmark at the end of the row.
 */
const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: AppColors.WHITE },
  search: { margin: Spacings.L, marginBottom: Spacings.S },
  row: {
    minHeight: 48,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
  },
  name: { ...TextStyles.body, flex: 1 },
  marked: { fontWeight: '700', color: AppColors.CALL_TO_ACTION },
})
