/*
 * Offers ready-made questions about a listing in a panel that folds: a sideways row of chips while
 * closed, a vertical list while open. The open state belongs to the parent, so a tap on the head
 * just asks for a change through onOpenChange, and the isOpen that comes back swaps the layout and
 * starts the height animation. Both layouts draw from the same translated questions and hand the
 * tapped text to onPick.
 */
import { useEffect } from 'react'
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Listing } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { commonQuestions } from './commonQuestions'

/**
 * Serves as the closed panel's height and as the chip's own height, so a chip fills the row
 * exactly. Half of it, 15, is the chip's corner radius, which gives it round ends.
 */
const FOLDED_HEIGHT = 30
/**
 * A fixed height that doesn't depend on how many questions there are; a longer list scrolls inside
 * it.
 */
const OPEN_HEIGHT = 260

type Props = {
  listing: Listing
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
  onPick: (question: string) => void
}

/** What others ask, to be sent with one tap. */
export function CommonQuestions({ listing, isOpen, onOpenChange, onPick }: Props) {
  const { t } = useLocalizationContext()
  const height = useSharedValue(FOLDED_HEIGHT)
  // Runs after mounting too: a panel that starts open grows from 30 to 260, while a closed one
  // animates from 30 to 30 and doesn't move.
  useEffect(() => {
    height.set(withTiming(isOpen ? OPEN_HEIGHT : FOLDED_HEIGHT, { duration: 100 }))
  }, [height, isOpen])
  const size = useAnimatedStyle(() => ({ height: height.get() }))

  // The translated text is what is shown, what onPick receives and the React key, so two questions
  // must not read the same in one language.
  const questions = commonQuestions(listing).map((key) => t(`chat.common_questions.${key}`))
  const pick = (question: string) => {
    onPick(question)
    // With keyboardShouldPersistTaps set to "handled", a tap on a question reaches it without
    // closing the keyboard first, so that has to be done here.
    Keyboard.dismiss()
  }
  const toggle = () => {
    // Unfolding needs 260 points of height, so the keyboard gives up its room first. Folding
    // leaves the keyboard as it is.
    if (!isOpen) Keyboard.dismiss()
    onOpenChange(!isOpen)
  }
  return (
    <View style={styles.panel}>
      <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.head}>
        <Icon name="bulb-outline" size={18} color={AppColors.NOTIFICATION_ORANGE} />
        <Text style={styles.title}>{t('chat.common_questions.title')}</Text>
        <Icon name={isOpen ? 'chevron-down' : 'chevron-up'} size={18} color={AppColors.LABEL_GRAY} />
      </Touchable>
      <Animated.View style={size}>
        {isOpen ? (
          <ScrollView keyboardShouldPersistTaps="handled">
            {questions.map((question) => (
              <Touchable key={question} onPress={() => pick(question)} style={styles.row}>
                <Icon name="chatbubble-outline" size={18} color={AppColors.DOMIVERA_BLUE} />
                <Text style={styles.question}>{question}</Text>
              </Touchable>
            ))}
          </ScrollView>
        ) : (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.chips}
          >
            {questions.map((question) => (
              <Touchable
                key={question}
                hitSlop={{ top: 4, bottom: 10 }}
                onPress={() => pick(question)}
                style={styles.chip}
              >
                <Text style={styles.chipText}>{question}</Text>
              </Touchable>
            ))}
          </ScrollView>
        )}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    paddingBottom: Spacings.XS,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  head: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    paddingVertical: 6,
  },
  title: { ...TextStyles.note, flex: 1 },
  chips: { gap: Spacings.S, paddingHorizontal: Spacings.M },
  chip: {
    height: FOLDED_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    borderRadius: FOLDED_HEIGHT / 2,
    backgroundColor: '#E9F1FB',
  },
  chipText: { fontSize: TextSizes.SMALL, lineHeight: 18, color: AppColors.HYPERLINK_BLUE },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    marginHorizontal: Spacings.M,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  question: { ...TextStyles.body, flex: 1 },
})
