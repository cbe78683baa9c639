/*
 * Draws the row of a share button, a contact button and whatever heart the caller hands in. It
 * keeps no state: presses go straight to the caller's callbacks, and the labels come from the
 * localization context.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { Button } from '../blocks/buttons/Button'
import { IconButton } from '../blocks/buttons/IconButton'

type Props = {
  onShare: () => void
  onContact: () => void
  heart: ReactNode
  /** Off where a tab bar lies below. */
  isTopLevel?: boolean
}

/** Stays below a project's page. */
export function ProjectBar({ onShare, onContact, heart, isTopLevel }: Props) {
  const { t } = useLocalizationContext()
  // Height of the system area at the screen's bottom edge. As padding it lets the white background
  // reach the edge while the buttons stay above it.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, isTopLevel && { paddingBottom: bottom }]}>
      <View style={styles.row}>
        <IconButton
          icon="share-social-outline"
          label={t('functional_popups.shares.share_listing')}
          color={AppColors.NAV_BAR_COLOR}
          onPress={onShare}
        />
        <Button
          isOneLine
          title={t('singular_detail_pages.commons.contact')}
          onPress={onContact}
          style={styles.contact}
        />
        {heart}
      </View>
    </View>
  )
}

/**
 * The negative offset casts the shadow upwards, onto the page. The contact button has flex 1, so
 * it takes the width that the other two leave.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: AppColors.WHITE, boxShadow: '0 -2px 8px #0000001A' },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: Spacings.M, paddingHorizontal: Spacings.M },
  contact: { flex: 1, minHeight: 40, paddingVertical: 0 },
})
