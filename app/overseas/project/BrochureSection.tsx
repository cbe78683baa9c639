/*
 * Invites the reader to ask for a project's brochure, with a picture and a sentence above a
 * button. The button sends nothing itself; it opens the request screen and hands it the whole
 * project.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { Icon } from '../../common/blocks/pictures/Icon'
import { Section } from '../../common/sections/Section'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { OverseasProject } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

export function BrochureSection({ project }: { project: OverseasProject }) {
  const { t } = useLocalizationContext()
  // The sentence names the project's country, or the project itself if the country is missing or
  // its name is empty.
  return (
    <Section title={t('singular_detail_pages.brochure.get_brochure')}>
      <View style={styles.row}>
        <View style={styles.picture}>
          <Icon name="book-outline" size={34} color={AppColors.NAV_BAR_COLOR} />
        </View>
        <Text style={styles.text}>
          {t('singular_detail_pages.brochure.request_detailed_info', { place: project.country?.name || project.name })}
        </Text>
      </View>
      <Button
        kind="outlined"
        title={t('singular_detail_pages.brochure.request_brochure')}
        onPress={() => NavigationHelpers.push('BrochureRequest', { project })}
      />
    </Section>
  )
}

/**
 * A radius of 36 is half of the 72 wide picture and makes it a circle. The text takes the rest of
 * the row and wraps there instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.L, marginBottom: Spacings.L },
  picture: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: '#EEF2F7',
  },
  text: { ...TextStyles.body, flex: 1 },
})
