/*
 * Draws alerts for the browser as a dialog in the page. `showAlert` appends to a list kept in this
 * module, and the mounted `AlertHost` shows the newest entry; closing that one brings back the one
 * before it. A press, a click beside the card or the back button all end in the same `close`,
 * which takes the alert off the list before it runs any callback.
 */
import { useEffect, useSyncExternalStore } from 'react'
import { type GestureResponderEvent, Modal, Pressable, StyleSheet, Text, View } from 'react-native'

import { noteAlertAnswer } from './alertAnswers'
import type { AlertButton, AlertOptions } from './alerts'
import { onBackButton } from './backButton'

export type { AlertButton, AlertOptions }

type ShownAlert = {
  id: number
  title: string | null
  text?: string | null
  buttons: AlertButton[]
  options: AlertOptions
}

/**
 * Replaced as a whole by `change` and not altered in place, which also tells the listeners.
 */
let waiting: ShownAlert[] = []
let lastId = 0
const listeners = new Set<() => void>()

function change(next: ShownAlert[]): void {
  waiting = next
  // Goes through a copy, as a listener may come or go while the others are being told.
  for (const listener of [...listeners]) listener()
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export function showAlert(
  title: string | null,
  text?: string | null,
  buttons?: AlertButton[],
  options: AlertOptions = {},
): void {
  // An empty list of buttons also gets the OK button, as an alert that isn't cancelable could not
  // be closed without one.
  change([...waiting, { id: ++lastId, title, text, buttons: buttons?.length ? buttons : [{ text: 'OK' }], options }])
}

const newest = () => waiting.at(-1)

export function AlertHost() {
  // The snapshot is the stored object itself, so React sees a change only when another alert
  // becomes the newest. The key then gives that alert a dialog of its own.
  const alert = useSyncExternalStore(subscribe, newest, newest)
  return alert ? <AlertDialog key={alert.id} alert={alert} /> : null
}

/** The second click of a double one was meant for what opened the alert. */
const unlessDoubled =
  (action: (event: GestureResponderEvent) => void) =>
  (event: GestureResponderEvent): void => {
    // A browser counts clicks in `detail`: 1 for the first, 2 for the second of a double one, 0
    // for a press by keyboard, which therefore passes.
    if ((event.nativeEvent as unknown as MouseEvent).detail < 2) action(event)
  }

function AlertDialog({ alert }: { alert: ShownAlert }) {
  const { id, title, text, buttons, options } = alert
  const close = (then?: () => void) => {
    // Removed by id, so the right one goes even if another alert has been put on top meanwhile.
    change(waiting.filter((one) => one.id !== id))
    then?.()
  }
  const dismiss = () => {
    if (options.cancelable) close(options.onDismiss)
  }
  // Without a list of dependencies this registers again after each render, so the handler calls
  // the current `dismiss`.
  useEffect(() =>
    onBackButton(() => {
      // The press ends here even when the alert can't be dismissed; otherwise it would reach what
      // lies behind.
      dismiss()
      return true
    }),
  )
  // Two short buttons share a row; more, or long ones, stand below each other.
  const isStacked = buttons.length > 2 || buttons.some((one) => one.text.length > 16)

  // The card is a Pressable without an action so that it keeps clicks on itself from reaching the
  // backdrop, which would dismiss the alert.
  return (
    <Modal transparent animationType="fade">
      <Pressable style={styles.backdrop} onPress={unlessDoubled(dismiss)} accessible={false} tabIndex={-1}>
        <Pressable style={styles.card} role="alertdialog" aria-label={title || text || undefined} tabIndex={-1}>
          <View style={styles.words}>
            {title ? <Text style={styles.title}>{title}</Text> : null}
            {text ? <Text style={[styles.text, !title && styles.loneText]}>{text}</Text> : null}
          </View>
          <View style={isStacked ? styles.column : styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                key={index}
                role="button"
                style={({ pressed }) => [
                  styles.button,
                  isStacked ? styles.stackedButton : styles.sideButton,
                  !isStacked && index > 0 && styles.divided,
                  pressed && styles.pressed,
                ]}
                onPress={unlessDoubled(({ nativeEvent: { pageX: x, pageY: y } }) => {
                  // Noted before closing, so that the button's own callback can already read the
                  // place and time of the press.
                  noteAlertAnswer({ x, y })
                  close(button.onPress)
                })}
              >
                <Text style={[styles.label, button.style && styles[button.style]]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </Pressable>
      </Pressable>
    </Modal>
  )
}

const LINE = '#E7E7E7'
/**
 * `default`, `cancel` and `destructive` are looked up by the `style` of a button, so their names
 * must match that type.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: '#00000080',
    cursor: 'auto',
    outlineWidth: 0,
  },
  card: {
    width: '100%',
    maxWidth: 310,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
    cursor: 'auto',
    outlineWidth: 0,
  },
  words: { paddingHorizontal: 20, paddingVertical: 22, gap: 8 },
  title: { fontSize: 17, lineHeight: 23, fontWeight: '600', textAlign: 'center', color: '#333333' },
  text: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: '#4A4A4A' },
  loneText: { fontSize: 16, lineHeight: 23, color: '#333333' },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    borderTopWidth: 1,
    borderColor: LINE,
  },
  sideButton: { flex: 1 },
  stackedButton: { alignSelf: 'stretch' },
  divided: { borderLeftWidth: 1 },
  pressed: { backgroundColor: '#F2F2F2' },
  label: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: '#1C67D3' },
  default: {},
  cancel: { fontWeight: '400' },
  destructive: { color: '#D0021B' },
})
