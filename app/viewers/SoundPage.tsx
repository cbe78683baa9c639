/*
 * Plays a sound by loading it through useAttachment and handing the result to a web view, inside a
 * small page with an audio element. A spinner shows until there is data, and a failure shows
 * FailedState, whose button calls the hook's retry.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { FailedState } from '../common/blocks/states/FailedState'
import { useAttachment } from '../common/media/useAttachment'
import { AppColors } from '../core/style/AppColors'
import { WebView } from '../platform/webView'

/** A page itself couldn't fetch the sound, as it has no session. */
const pageWith = (sound: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>body { height: 100vh; margin: 0; display: flex; align-items: center; justify-content: center }</style>
<audio controls src="${sound.replaceAll('"', '&quot;')}"></audio>`

/** Plays a voice message of a chat. */
export function SoundPage({ url, title }: { url: string; title: string }) {
  const { data, hasFailed, retry } = useAttachment(url)
  if (hasFailed) return <FailedState onRetry={retry} style={styles.page} />
  // pageWith puts the data into a quoted attribute, so it escapes double quotes; a bare one would
  // end `src` early.
  if (data) return <WebView source={{ html: pageWith(data) }} title={title} style={styles.page} />
  return (
    <View style={[styles.page, styles.loading]}>
      <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, loading: { justifyContent: 'center' } })
