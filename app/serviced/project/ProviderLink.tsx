/*
 * Draws a text link that opens the landing page of a project's provider, handing over the
 * provider's id and logo as route parameters. The text comes in three translated pieces; the
 * middle one alone is underlined, but a press anywhere on the line counts.
 */
import { StyleSheet, Text } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ServicedProject } from '../../core/records'
import { TextStyles } from '../../core/style/TextStyles'

/** Leads to all offices of the provider, where it has a page of its own. */
export function ProviderLink({ provider }: Pick<ServicedProject, 'provider'>) {
  const { t } = useLocalizationContext()
  // The flag must be exactly `true`, so null or undefined hides the link. So does a missing id, by
  // which the landing page asks for its offices.
  if (!provider?.id || provider.show_provider_link !== true) return null
  const { id: providerId, provider_logo_url: providerLogoUrl } = provider
  return (
    <Touchable
      role="link"
      hitSlop={{ top: 10, bottom: 10 }}
      onPress={() => NavigationHelpers.navigate('RegusServicedOfficeLandingPage', { providerId, providerLogoUrl })}
      style={styles.link}
    >
      <Text style={TextStyles.secondary}>
        {t('commons.by_regus_left')}
        <Text style={styles.name}>{t('commons.by_regus')}</Text>
        {t('commons.by_regus_right')}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  name: { ...TextStyles.link, textDecorationLine: 'underline' },
})
