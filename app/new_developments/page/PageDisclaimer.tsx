/*
 * Closes the page with the translated disclaimer for new developments, on the grey of the body
 * background; it takes no props and depends only on the localization context for its text.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

export function PageDisclaimer() {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.foot}>
      <Text style={TextStyles.note}>
        {t('singular_detail_pages.disclaimer.disclaimer_text.new_development.page_disclaimer')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  foot: { padding: Spacings.L, backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
})
