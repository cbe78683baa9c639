import { useNavigation } from '@react-navigation/core'
import { type ReactNode, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Icon } from '../blocks/pictures/Icon'
import type { Followable } from './Followable'
import { ALL_NEWS } from './FollowChoices'
import { FollowSelectionContext } from './FollowSelectionContext'
import { FollowSheet } from './FollowSheet'
import { FollowTypeSelection } from './FollowTypeSelection'
import { setFollowChoices } from './setFollowChoices'

const STOPS = ['70%']

type Props = {
  /** Below the news that the place is followed. */
  hint?: string
  children: ReactNode
}

/**
 * Wraps a page with follow buttons: whenever one has followed its place, a sheet rises over the page
 * in which the user chooses what he wants to hear of.
 */
export function FollowSelectionOverlay({ hint, children }: Props) {
  const navigation = useNavigation()
  const [{ place, isOpen }, setShown] = useState<{ place?: Followable; isOpen: boolean }>({ isOpen: false })
  const setIsOpen = (isOpenNow: boolean) => setShown((shown) => ({ ...shown, isOpen: isOpenNow }))

  // Kept from the first drawing on, so that the buttons aren't drawn again with the sheet.
  const [sheet] = useState(() => ({
    open(followed: Followable) {
      void setFollowChoices(followed, ALL_NEWS)
      // Whoever has gone on in the meantime isn't met by a sheet on his return, nor by another place in an open one.
      if (navigation.isFocused()) setShown((shown) => (shown.isOpen ? shown : { place: followed, isOpen: true }))
    },
    close: () => setIsOpen(false),
  }))

  return (
    <>
      <FollowSelectionContext value={sheet}>{children}</FollowSelectionContext>
      <FollowSheet isOpen={isOpen} onOpenChange={setIsOpen} stops={STOPS}>
        {(asking) =>
          place ? (
            <FollowTypeSelection
              place={place}
              head={<FollowedHead name={place.name ?? ''} hint={hint} />}
              close={sheet.close}
              {...asking}
            />
          ) : null
        }
      </FollowSheet>
    </>
  )
}

function FollowedHead({ name, hint }: { name: string; hint?: string }) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.head}>
      <Icon name="checkmark-circle" size={56} color={AppColors.GREEN} />
      <Text role="heading" style={styles.title}>
        {t('follows.success', { area_name: name })}
      </Text>
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: Spacings.M, padding: Spacings.L, paddingBottom: Spacings.XL },
  title: { ...TextStyles.title, textAlign: 'center' },
  hint: { ...TextStyles.secondary, textAlign: 'center' },
})
