/*
 * Shows one tutorial step over the whole app: the shade with its hole, the step's text, its marks,
 * an optional tap area and the skip button. useHole follows the highlighted element and hands its
 * place to Shade. The step's callback runs when its key changes, and presses leave through
 * onMoveOn, onSkip or the step's own click action. Which step comes next is left to the caller.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { TutorialItem } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { Pressable } from '../../common/blocks/buttons/Pressable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { Shade } from './Shade'
import { TapHint } from './TapHint'
import { useHole } from './useHole'

type Props = { step: TutorialItem; onMoveOn: () => void; onSkip: () => void }

export function TutorialStep({ step, onMoveOn, onSkip }: Props) {
  const { t } = useLocalizationContext()
  const { top } = useSafeAreaInsets()
  // The ref must sit on the overlay view, since the hole is looked up against it. Until one is
  // found, hole is null and the shade has no gap.
  const [overlay, hole] = useHole(step.key)

  // By key, as screens make their steps anew while one of them shows.
  const begin = useEffectEvent(() => step.callback?.())
  // Depends on the key alone: a new step object with the same key does not run the callback again,
  // while begin still calls the latest one.
  useEffect(() => {
    // What it returns is not a clean-up.
    begin()
  }, [step.key])

  // A custom click action answers presses on the click area only; a press elsewhere on the touch
  // layer still calls onMoveOn. The layer then gives up its button role, leaving that to the click
  // area.
  const { skip_position: skip = {}, click_icon_location: click, custom_click_action: onClick } = step
  // Later siblings lie on top, so the order matters: the touch layer covers the shade, the click
  // area covers the touch layer, and skip comes last so that neither takes its presses. With
  // collapsable off, Android keeps a native view behind the ref.
  return (
    <View ref={overlay} style={styles.overlay} role="dialog" aria-modal collapsable={false}>
      <Shade hole={hole} />
      <Pressable style={styles.touchLayer} role={onClick ? undefined : 'button'} onPress={onMoveOn}>
        <View style={[styles.text, { width: step.overlay_text_width ?? 200, top: step.overlay_text_offset_y }]}>
          {/* Larger, it would cover what it tells of. */}
          <Text
            maxFontSizeMultiplier={1.2}
            style={[styles.words, !step.forward_icon_disabled && styles.wordsBeforeIcon]}
          >
            {step.text}
          </Text>
          {step.forward_icon_disabled ? null : (
            <Icon name="arrow-forward-circle-outline" size={28} color={AppColors.WHITE} />
          )}
        </View>
      </Pressable>
      {step.paths?.map(({ type, ...place }, index) => (
        <View key={index} style={[type === 'point' ? styles.point : styles.path, place]} />
      ))}
      {click ? (
        <>
          <View style={[styles.tapHint, { right: click.right ?? 0, bottom: click.bottom ?? 0 }]}>
            <TapHint />
          </View>
          <Pressable
            role="button"
            aria-label={step.text}
            onPress={onClick ?? onMoveOn}
            style={{
              position: 'absolute',
              width: click.clickable_area_width ?? 0,
              height: click.clickable_area_height ?? 0,
              right: click.clickable_area_right ?? 0,
              bottom: click.clickable_area_bottom ?? 0,
            }}
          />
        </>
      ) : null}
      <Pressable
        role="button"
        onPress={onSkip}
        style={[styles.skip, { left: skip.left, top: skip.top ?? top, right: skip.right }]}
      >
        <Text style={styles.skipText}>{t('tutorial.skip')}</Text>
        <Icon name="chevron-forward" size={18} color={AppColors.WHITE} style={styles.shadow} />
      </Pressable>
    </View>
  )
}

const shadow = { textShadowColor: AppColors.BLACK, textShadowRadius: 4, textShadowOffset: { width: 0, height: 1 } }

/**
 * Marks and the tap hint ignore pointer events, so a press on them reaches the pressable they
 * overlap.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0 },
  // Gestures would reach the screen below through a view that draws nothing.
  touchLayer: { position: 'absolute', inset: 0, justifyContent: 'center', backgroundColor: '#00000001' },
  text: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  words: {
    flexShrink: 1,
    fontSize: TextSizes.LARGE,
    lineHeight: 24,
    fontWeight: 'bold',
    textAlign: 'center',
    color: AppColors.WHITE,
  },
  wordsBeforeIcon: { marginRight: Spacings.S },
  point: { position: 'absolute', borderWidth: 2, borderColor: AppColors.WHITE, pointerEvents: 'none' },
  path: {
    position: 'absolute',
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: AppColors.WHITE,
    pointerEvents: 'none',
  },
  tapHint: { position: 'absolute', pointerEvents: 'none' },
  skip: {
    position: 'absolute',
    minHeight: Spacings.TOUCH_TARGET,
    paddingHorizontal: Spacings.L,
    flexDirection: 'row',
    alignItems: 'center',
  },
  skipText: { ...shadow, fontSize: TextSizes.BODY, fontWeight: '600', color: AppColors.WHITE },
  shadow,
})
