/*
 * Draws the top row of the search screen: a back button, a middle part and, where the section has
 * a map, a button that switches between list and map. Listing sections have a box in the middle
 * that leads to the search screen with the real field; the others have a plain title. The row
 * keeps no state and reports taps to its caller.
 */
import { StyleSheet, View } from 'react-native'

import { IconButton } from '../common/blocks/buttons/IconButton'
import { Touchable } from '../common/blocks/buttons/Touchable'
import { Icon } from '../common/blocks/pictures/Icon'
import { FittingText } from '../common/blocks/texts/FittingText'
import { hasMap, isListingSection } from '../common/criteria/searchSections'
import { HighlightTarget } from '../common/tutorial/HighlightTarget'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { SearchSectionCode } from '../core/records'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextStyles } from '../core/style/TextStyles'
import type { TranslationKey } from '../translations'

/**
 * Only sections without the search box need a title here. One that has neither box nor entry falls
 * back to 'commons.search'.
 */
const titles: { [Section in SearchSectionCode]?: TranslationKey } = {
  sa: 'launchpad.serviced_apartments',
  cls: 'launchpad.coliving_spaces',
  so: 'launchpad.serviced_offices',
  cws: 'launchpad.coworking_spaces',
}

type Props = {
  section: SearchSectionCode
  isMapShown: boolean
  /**
   * Need not leave the screen: the search screen first closes a selection or an open menu.
   */
  onBack: () => void
  onTurn: () => void
}

/**
 * The switch shows where a tap leads, not what is on screen: a list icon while the map is shown.
 * Without a map, an empty view as wide as a touch target takes its place, so the title doesn't
 * shift towards the right edge.
 */
export function SearchHeader({ section, isMapShown, onBack, onTurn }: Props) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.header}>
      <IconButton icon="chevron-back" size={26} label={t('commons.back')} onPress={onBack} />
      {isListingSection(section) ? (
        <SearchBox text={t('universal_search.hint_text')} />
      ) : (
        <View style={styles.middle}>
          <FittingText role="heading" aria-level={1} style={TextStyles.title}>
            {t(titles[section] ?? 'commons.search')}
          </FittingText>
        </View>
      )}
      {hasMap(section) ? (
        <HighlightTarget id="search_filter_1">
          <IconButton
            icon={isMapShown ? 'list' : 'map-outline'}
            size={24}
            color={AppColors.NAV_BAR_COLOR}
            label={t(isMapShown ? 'home_pages.list_view' : 'home_pages.map_view')}
            onPress={onTurn}
          />
        </HighlightTarget>
      ) : (
        <View style={styles.noToggle} />
      )}
    </View>
  )
}

/** Looks like a field, and leads to the screen that has one. */
const SearchBox = ({ text }: { text: string }) => (
  <Touchable onPress={() => NavigationHelpers.navigate('SearchView')} style={styles.box}>
    <Icon name="search" size={18} color={AppColors.LABEL_GRAY} />
    <FittingText style={styles.hint}>{text}</FittingText>
  </Touchable>
)

/**
 * The box is 36 high in a row of 48, which leaves 6 above and below it.
 */
const styles = StyleSheet.create({
  header: { height: 48, paddingHorizontal: Spacings.XS, flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1, alignItems: 'center' },
  noToggle: { width: Spacings.TOUCH_TARGET },
  box: {
    flex: 1,
    height: 36,
    paddingHorizontal: Spacings.M,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND,
  },
  hint: { ...TextStyles.secondary, flexShrink: 1 },
})
