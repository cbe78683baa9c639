/*
 * Lays out the map's settings on a bottom sheet: base layer buttons, a heading with a reset, and
 * below them either tiles of categories or the items of one category. Which of the two appears
 * depends on choice.open. The overlay state lives in the choice object and the sheet's open flag
 * with the caller, so the components here only read them and call back. Choosing an item or
 * resetting also closes the sheet.
 */
import { StyleSheet, Text, View } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { RadioButtonItem } from '../../common/blocks/fields/RadioButtonItem'
import { Icon } from '../../common/blocks/pictures/Icon'
import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { BaseLayerButtons } from './BaseLayerButtons'
import type { OverlayCategory } from './overlayCategories'
import type { MapOverlayChoice } from './useMapOverlay'
import type { FireToWebView } from './useMapPage'

type Props = {
  choice: MapOverlayChoice
  fireToWebView: FireToWebView
  showMapOverlay: boolean
  setShowMapOverlay: (isShown: boolean) => void
}

/** Chooses the map's base layer and what is laid over it. */
export function MapOverlay({ choice, fireToWebView, showMapOverlay, setShowMapOverlay }: Props) {
  const { t } = useLocalizationContext()
  const close = () => setShowMapOverlay(false)
  // Concerns the overlay only; the base layer has its own buttons and is not addressed here.
  const reset = () => {
    choice.hide()
    close()
  }
  // The caller's setter is passed on as it is, so a sheet dismissed by hand and one closed by a
  // button end in the same state. With no active category the reset turns grey but can still be
  // pressed, and then closes the sheet.
  return (
    <BottomSheet isOpen={showMapOverlay} onOpenChange={setShowMapOverlay} stops={[440]}>
      <BaseLayerButtons fireToWebView={fireToWebView} />
      <View style={styles.heading}>
        <Text role="heading" style={TextStyles.title}>
          {t('map_overlay.map_overlay')}
        </Text>
        <TextButton
          title={t('commons.reset')}
          onPress={reset}
          style={styles.reset}
          textStyle={!choice.activeCode && styles.resetIdle}
        />
      </View>
      <SheetScrollView contentContainerStyle={styles.body}>
        {choice.open ? (
          <ItemList category={choice.open} choice={choice} onChosen={close} />
        ) : (
          <View style={styles.tiles}>
            {choice.categories.map((category) => (
              <Tile
                key={category.category_code}
                category={category}
                isActive={category.category_code === choice.activeCode}
                onPress={() => {
                  // The result of the tap decides: true closes the sheet, anything falsy leaves it
                  // up, so that the items can take the place of the tiles once choice.open is set.
                  if (choice.tapCategory(category)) close()
                }}
              />
            ))}
          </View>
        )}
      </SheetScrollView>
    </BottomSheet>
  )
}

type TileProps = { category: OverlayCategory; isActive: boolean; onPress: () => void }

function Tile({ category: { category_name, category_icons }, isActive, onPress }: TileProps) {
  // Icon and name share one colour, which has to stand out from the tile's background; both change
  // with isActive.
  const color = isActive ? AppColors.WHITE : AppColors.NAV_BAR_COLOR
  return (
    <Touchable aria-pressed={isActive} onPress={onPress} style={[styles.tile, isActive && styles.tileActive]}>
      <Icon name={isActive ? category_icons.selected : category_icons.unselected} size={28} color={color} />
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.tileText, { color }]}>
        {category_name}
      </Text>
    </Touchable>
  )
}

type ItemListProps = { category: OverlayCategory; choice: MapOverlayChoice; onChosen: () => void }

/**
 * The back row calls closeCategory and leaves the sheet open. Each section is keyed by the code of
 * its first item, so a section must hold at least one item, or reading that code throws. A
 * category without items shows the back row alone.
 */
function ItemList({ category, choice, onChosen }: ItemListProps) {
  return (
    <>
      <Touchable onPress={choice.closeCategory} style={styles.back}>
        <Icon name="chevron-back" size={20} color={AppColors.NAV_BAR_COLOR} />
        <Text style={styles.backText}>{category.category_name}</Text>
      </Touchable>
      {category.items?.map(({ title, items }) => (
        <View key={items[0]!.item_code}>
          {title ? <Text style={styles.sectionTitle}>{title}</Text> : null}
          {items.map((item) => (
            <RadioButtonItem
              key={item.item_code}
              displayText={item.title}
              isSelected={item.item_code === choice.selectedItemCode}
              left_offset={Spacings.L}
              onPress={() => {
                // One tap is final: the item is chosen together with its category, and onChosen,
                // which is the sheet's close, follows without a confirm step.
                choice.chooseItem(item, category)
                onChosen()
              }}
            />
          ))}
        </View>
      ))}
    </>
  )
}

/**
 * Three tiles of 30% leave 10% of the width for two gaps, and a fourth would make 120% and wraps.
 * Tiles grow to 31.5% at most, so one or two in the last row do not stretch across it.
 */
const styles = StyleSheet.create({
  heading: {
    marginTop: Spacings.M,
    paddingLeft: Spacings.L,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  reset: { paddingHorizontal: Spacings.L },
  resetIdle: { color: AppColors.GRAY_FOR_TEXT2 },
  body: { paddingBottom: Spacings.XL },
  tiles: { paddingHorizontal: Spacings.L, flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.M },
  tile: {
    // Three to a row.
    width: '30%',
    flexGrow: 1,
    maxWidth: '31.5%',
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#EEF2F7',
  },
  tileActive: { backgroundColor: AppColors.NAV_BAR_COLOR },
  tileText: { ...TextStyles.caption, paddingHorizontal: Spacings.XS, fontWeight: '600' },
  back: {
    minHeight: Spacings.TOUCH_TARGET,
    paddingHorizontal: Spacings.M,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
  },
  backText: { ...TextStyles.strong, flex: 1, color: AppColors.NAV_BAR_COLOR },
  sectionTitle: { ...TextStyles.caption, paddingTop: Spacings.M, paddingHorizontal: Spacings.L, fontWeight: '600' },
})
