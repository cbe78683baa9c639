/*
 * Puts a saved search's card in a row that can make way for a delete button and can collapse. Edit
 * mode shifts the card right while the button slides in from the left edge. After a confirmed
 * deletion the request runs first, and its success starts the animation: one shared value moves
 * the card out, fades the row and shrinks it. Once that has ended, dropSavedSearch gets the id.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { confirmAlert } from '../../common/blocks/sheets/confirmAlert'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { useSend } from '../../common/feedback/useSend'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import type { ListingSearchItem } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { inTurn } from '../../core/web/inTurn'
import { SavedSearchCard } from './card/SavedSearchCard'
import { dropSavedSearch } from './dropSavedSearch'

const SLIDE = { duration: 300 }

type Props = { item: ListingSearchItem; isInEditMode: boolean; onPressNotifications: () => void }

/** A card that makes room for a delete button in edit mode, and slides away once it is deleted. */
export function AnimatedSavedSearchCard({ item, isInEditMode, onPressNotifications }: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const { isSending: isDeleting, send } = useSend(`deletion of saved search ${item.id}`)
  // Taken from the layout of the inner view, which keeps its natural height while the outer row
  // shrinks, so the collapse starts from the full height.
  const height = useSharedValue(0)
  /** From 0, in its place, to 1. */
  const gone = useSharedValue(0)

  // At 0 the style is empty, so the row finds its own height, also before anything is measured.
  // With a height of 200 and gone at 0.25, the row is 150 high with an opacity of 0.75.
  const row = useAnimatedStyle(() =>
    gone.get() ? { height: height.get() * (1 - gone.get()), opacity: 1 - gone.get() } : {},
  )
  const card = useAnimatedStyle(() => ({
    marginLeft: withTiming(isInEditMode ? Spacings.TOUCH_TARGET : Spacings.L, SLIDE),
    transform: [{ translateX: gone.get() * width }],
  }))
  // Out of edit mode the button lies one touch target left of the row, where the row's hidden
  // overflow cuts it off.
  const button = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isInEditMode ? 0 : -Spacings.TOUCH_TARGET, SLIDE) }],
  }))

  const remove = async () => {
    const isSure = await confirmAlert({
      title: t('my_saved_search.delete_action'),
      confirm: t('commons.deleted'),
      isDestructive: true,
    })
    if (!isSure) return
    await send(async () => {
      await inTurn('savedSearches', `deletion ${item.id}`, () => ListingSearchModel.destroy_promise(item.id))
      // Reached only once the deletion has resolved. If it rejects, the card stays where it is.
      gone.set(
        withTiming(1, SLIDE, () => {
          // The callback of withTiming runs on the UI thread, so the call has to be handed to the
          // JavaScript thread.
          scheduleOnRN(dropSavedSearch, item.id)
        }),
      )
    })
  }

  return (
    <Animated.View style={[styles.row, row]}>
      <View onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>
        <Animated.View aria-hidden={!isInEditMode} style={[styles.button, button]}>
          <IconButton
            icon="remove-circle"
            size={24}
            color={AppColors.REMOVE_BUTTON_RED}
            label={t('commons.deleted')}
            disabled={!isInEditMode || isDeleting}
            onPress={remove}
          />
        </Animated.View>
        <Animated.View style={[styles.card, card]}>
          <SavedSearchCard item={item} isInEditMode={isInEditMode} onPressNotifications={onPressNotifications} />
          <BusyLayer isBusy={isDeleting} />
        </Animated.View>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  button: { position: 'absolute', left: 0, top: 0, bottom: Spacings.L, justifyContent: 'center' },
  card: { marginRight: Spacings.L, marginTop: Spacings.XXS, marginBottom: Spacings.L - Spacings.XXS },
})
