import { StyleSheet, Text } from 'react-native'

import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { webSitePage } from './webSitePage'

/** Words within a text that open a page of the web site over the present screen. */
export const WebPageLink = ({ page, children }: { page: `/${string}`; children: string }) => (
  <Text
    role="link"
    style={styles.link}
    onPress={() => NavigationHelpers.navigate('WebPageViewer', { external_url: webSitePage(page) })}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({ link: { color: AppColors.HYPERLINK_BLUE, fontWeight: '500' } })
