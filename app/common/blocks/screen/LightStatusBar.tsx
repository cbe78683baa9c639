import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'

/** White clock and signs, for a screen that is dark at its top, and only while it is in front. */
export const LightStatusBar = () => (useIsFocused() ? <StatusBar style="light" /> : null)
