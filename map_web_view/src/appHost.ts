import type { AppMessage, Report } from './messages'

declare global {
  interface Window {
    toWebView?: (message: AppMessage) => void
    ReactNativeWebView?: { postMessage(text: string): void }
  }
}

const isFramed = window.parent !== window
let parentOrigin: string | null = null

/** Takes messages from the phone's web view, or from the page this one is framed in. */
export function receiveMessages(handle: (message: AppMessage) => void): void {
  const handleSafely = (message: AppMessage) => {
    try {
      handle(message)
    } catch (error) {
      reportError(error)
    }
  }
  window.toWebView = handleSafely
  window.addEventListener('message', (event) => {
    if (!isFramed || event.source !== window.parent) return
    const message = readMessage(event.data)
    if (!message) return
    // A parent opened from a file has no origin that could be addressed.
    parentOrigin = event.origin === 'null' ? '*' : event.origin
    handleSafely(message)
  })
  // Keys pressed in a frame don't reach the page around it, where Escape goes back.
  window.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape' && isFramed && parentOrigin) window.parent.postMessage(key, parentOrigin)
  })
}

function readMessage(data: unknown): AppMessage | null {
  let message = data
  if (typeof data === 'string') {
    try {
      message = JSON.parse(data)
    } catch {
      return null
    }
  }
  const isMessage = typeof message === 'object' && message !== null && 'eventType' in message
  return isMessage ? (message as AppMessage) : null
}

export function report(message: Report): void {
  const text = JSON.stringify(message)
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
  else if (isFramed && parentOrigin) window.parent.postMessage(text, parentOrigin)
}

export function reportError(error: unknown): void {
  const { message, stack } = error instanceof Error ? error : new Error(String(error))
  report({ eventType: 'logWebViewError', message, stack })
}

export function reportUncaughtErrors(): void {
  window.addEventListener('error', (event) => reportError(event.error ?? event.message))
  window.addEventListener('unhandledrejection', (event) => reportError(event.reason))
}
