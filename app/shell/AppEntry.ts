import 'expo'
import 'react-native-gesture-handler'

import { AppRegistry, Platform } from 'react-native'

import { wrapRoot } from '../platform/crashReporter'
import { App } from './App'

AppRegistry.registerComponent('DomiveraSearcher', () => wrapRoot(App))

if (Platform.OS === 'web') {
  // eslint-disable-next-line no-restricted-globals -- only here does the browser start the app
  AppRegistry.runApplication('DomiveraSearcher', { rootTag: document.getElementById('root') })
}
