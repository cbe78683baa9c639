/*
 * Shows two joined buttons that switch the map's base layer. The choice is kept in the key-value
 * store rather than in component state: a press tells the page and writes the store, and the value
 * read back through useStored marks the current button.
 */
import { StyleSheet, Text, View } from 'react-native'

import type { BaseLayer } from '../../../map_web_view/src/messages'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import { type FireToWebView, LAST_LAYER } from './useMapPage'

/**
 * The first of each pair is sent to the page, stored and used as the key; the second is the key of
 * its text.
 */
const layers = [
  ['road_view', 'maps.road_view'],
  ['satellite_view', 'maps.satellite_view'],
] as const

export function BaseLayerButtons({ fireToWebView }: { fireToWebView: FireToWebView }) {
  const { t } = useLocalizationContext()
  // Until something has been stored, the road view counts as chosen.
  const current = useStored<string>(LAST_LAYER, 'string') ?? 'road_view'
  // Both steps are needed: the message changes the map, and the stored value is what marks the
  // pressed button.
  const choose = (target: BaseLayer) => {
    fireToWebView({ eventType: 'switchBaseLayer', target })
    keyValueStore.set(LAST_LAYER, target)
  }
  return (
    <>
      <Text role="heading" style={styles.title}>
        {t('maps.map_type')}
      </Text>
      <View style={styles.row}>
        {layers.map(([layer, text]) => (
          <Touchable
            key={layer}
            aria-pressed={layer === current}
            onPress={() => choose(layer)}
            style={[styles.button, layer === current && styles.current]}
          >
            <Text style={[styles.label, layer === current && styles.currentLabel]}>{t(text)}</Text>
          </Touchable>
        ))}
      </View>
    </>
  )
}

/**
 * The row clips its content, so the filled button follows the rounded corners.
 */
const styles = StyleSheet.create({
  title: { ...TextStyles.title, paddingHorizontal: Spacings.L, paddingVertical: Spacings.S },
  row: {
    height: Spacings.TOUCH_TARGET,
    marginHorizontal: Spacings.L,
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: AppColors.NAV_BAR_COLOR,
    borderRadius: Spacings.CORNER,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  current: { backgroundColor: AppColors.NAV_BAR_COLOR },
  label: { ...TextStyles.strong, color: AppColors.NAV_BAR_COLOR },
  currentLabel: { color: AppColors.WHITE },
})
