/*
 * Stacks a logo, a translated description and a thin shaded line, all centred. The landing page
 * places it above its list when the route brings a logo. The description is the same whichever
 * logo is passed.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, View } from 'react-native'

import { Picture } from '../../common/blocks/pictures/Picture'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

const { GRAY_CIRCLE, NAV_BAR_COLOR } = AppColors

/** The provider's logo and what it promises. */
export function ProviderHeading({ logo }: { logo: string }) {
  const { t } = useLocalizationContext()
  // Both gradient points have y 0, so the colours run from left to right, with the middle one at
  // 51.5% of the width.
  return (
    <View style={styles.heading}>
      <Picture uri={logo} fit="contain" placeholderIcon="business-outline" style={styles.logo} />
      <Text style={styles.text}>{t('commons.regus_description')}</Text>
      <LinearGradient
        colors={[GRAY_CIRCLE, NAV_BAR_COLOR, GRAY_CIRCLE]}
        locations={[0, 0.515, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.line}
      />
    </View>
  )
}

/**
 * The heading centres its children, so the line must stretch itself: it has no width of its own.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: Spacings.M, paddingTop: Spacings.S, marginBottom: Spacings.L },
  logo: { width: 78, height: 40 },
  text: { ...TextStyles.body, paddingHorizontal: Spacings.XL, textAlign: 'center' },
  line: { alignSelf: 'stretch', height: 1, marginTop: Spacings.XS },
})
