import type { ReactNode } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'

/** The app ends where the keyboard begins. Android no longer sees to that where an app also draws below its bars. */
export const PhoneFrame = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={styles.frame}>
    {children}
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({ frame: { flex: 1 } })
