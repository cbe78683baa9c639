import { Component, type ErrorInfo, type ReactNode } from 'react'

import { reportError } from '../platform/crashReporter'
import { hideSplash } from '../platform/splash'

type Props = {
  children: ReactNode
  /** Stands in for what could not be drawn; `retry` draws it anew. */
  fallback: (retry: () => void) => ReactNode
}

/** An error while drawing would otherwise leave a white screen, or the splash picture for ever. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    reportError(error, { componentStack })
    hideSplash()
  }

  retry = () => this.setState({ hasFailed: false })

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children
  }
}
