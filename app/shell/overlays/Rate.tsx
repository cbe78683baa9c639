/*
 * Asks for a rating in stars and passes the result on. The row of stars reports each change, which
 * is kept in state and shown, and then the final number, which goes to answerRating together with
 * the way to close this screen.
 */
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { answerRating } from './answerRating'
import { OverlayCard } from './OverlayCard'
import { Stars } from './Stars'

/**
 * Shared by the backdrop, the "not now" button and answerRating. None of the first two writes a
 * rating record.
 */
const close = () => NavigationHelpers.pop()

export function Rate() {
  const { t } = useLocalizationContext()
  // Only what is shown at first. The number that counts is the one that onGiven brings, since the
  // state may lag behind it.
  const [stars, setStars] = useState(4)
  useBackHandler()
  return (
    <OverlayCard
      title={t('functional_popups.rates.do_you_like')}
      text={t('functional_popups.rates.experience')}
      onPressBackdrop={close}
      footer={
        <Pressable role="button" style={styles.notNow} onPress={close}>
          <Text style={styles.notNowText}>{t('functional_popups.rates.not_now')}</Text>
        </Pressable>
      }
    >
      <Stars
        label={t('functional_popups.rates.experience')}
        given={stars}
        onChange={setStars}
        onGiven={(given) => answerRating(given, close)}
      />
    </OverlayCard>
  )
}

const styles = StyleSheet.create({
  notNow: {
    minHeight: Spacings.TOUCH_TARGET,
    paddingHorizontal: Spacings.L,
    alignSelf: 'center',
    justifyContent: 'center',
  },
  notNowText: { fontSize: TextSizes.LARGE, color: AppColors.WHITE },
})
