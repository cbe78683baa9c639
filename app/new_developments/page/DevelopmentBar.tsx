/*
 * Lays out a row of actions for a development: contact, share and follow. Contact is there only
 * when the agent rules find someone to offer, and it opens a sheet that is rendered over the
 * screen. Whether that sheet is open is held here, because both the button and the sheet change
 * it. The section's data goes on whole to the sheet and to sharing, without the place, which only
 * the follow button needs.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Button } from '../../common/blocks/buttons/Button'
import { FollowButton } from '../../common/followings/FollowButton'
import type { Place } from '../../common/followings/Followable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { NewDevelopmentContact } from '../contact/NewDevelopmentContact'
import type { SectionProps } from '../developmentPage'
import { agentsOf } from '../rules/pickAgents'
import { OverScreen } from '../SheetLayer'
import { shareDevelopment } from './shareDevelopment'

/**
 * The height without the safe area. At top level the inset is added to both the minimum height and
 * the bottom padding, so an inset of 34 makes a bar of 94 and still leaves 60 for the buttons.
 */
const HEIGHT = 60

/** Stays below the page. */
export function DevelopmentBar({
  place,
  isTopLevel,
  ...section
}: SectionProps & { place: Place; isTopLevel?: boolean }) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const [isContactOpen, setIsContactOpen] = useState(false)
  // Button and sheet share one condition, so a development without agents has neither.
  return (
    <View style={[styles.bar, isTopLevel && { minHeight: HEIGHT + bottom, paddingBottom: bottom }]}>
      {agentsOf(section.building).length ? (
        <>
          <Button isOneLine title={t('commons.contact')} onPress={() => setIsContactOpen(true)} style={styles.button} />
          <OverScreen>
            <NewDevelopmentContact {...section} isOpen={isContactOpen} onOpenChange={setIsContactOpen} />
          </OverScreen>
        </>
      ) : null}
      <Button
        isOneLine
        kind="outlined"
        title={t('commons.share')}
        onPress={() => shareDevelopment(section)}
        style={styles.button}
      />
      <FollowButton place={place} follow_button_style={styles.button} follow_text_style={styles.follow} />
    </View>
  )
}

/**
 * The three buttons share one style; flex of 1 from the same base splits the width evenly, also
 * when only two are shown.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 -2px 8px #0000001A',
  },
  button: {
    flex: 1,
    minHeight: 40,
    paddingHorizontal: Spacings.S,
    paddingVertical: 0,
    borderRadius: Spacings.CORNER,
  },
  follow: { fontSize: TextSizes.LARGE, lineHeight: 24 },
})
