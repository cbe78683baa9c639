import 'expo'
import 'react-native-gesture-handler'

import { AppRegistry, Platform } from 'react-native'

import { wrapRoot } from '../platform/crashReporter'
import { App } from './App'

AppRegistry.registerComponent('DomiveraSearcher', () => wrapRoot(App))

if (Platform.OS === 'web') {
  AppRegistry.runApplication('DomiveraSearcher', { rootTag: document.getElementById('root') })
}
