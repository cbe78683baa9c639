/*
 * Tells what can be searched for, as long as neither neighbourhoods nor a place are chosen.
 */
import { Text } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { TextStyles } from '../../../core/style/TextStyles'

export function SearchHint() {
  const { t } = useLocalizationContext()
  return <Text style={TextStyles.secondary}>{t('mobile_on_boarding.sentences.search_description')}</Text>
}
