import { StyleSheet } from 'react-native'

import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { PressableText } from '../blocks/buttons/PressableText'
import { webSitePage } from './webSitePage'

/** Words within a text that open a page of the web site over the present screen. */
export const WebPageLink = ({ page, children }: { page: `/${string}`; children: string }) => (
  <PressableText
    role="link"
    style={styles.link}
    onPress={() => NavigationHelpers.navigate('WebPageViewer', { external_url: webSitePage(page) })}
  >
    {children}
  </PressableText>
)

const styles = StyleSheet.create({ link: { color: AppColors.HYPERLINK_BLUE, fontWeight: '500' } })
