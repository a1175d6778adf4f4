import { Component, type ErrorInfo, type ReactNode } from 'react'
import { FailedScreen } from '#/components/layout/FailedScreen'
import { reporter } from '#/core/reporting/reporter'

interface Props {
  children: ReactNode
  onLeave?: () => void
}

/** Reports what fails while it is drawn, and offers to draw it anew in place of an empty screen. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    reporter.captureException(error, { componentStack: componentStack ?? undefined })
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    const retry = () => this.setState({ hasFailed: false })
    return <FailedScreen onRetry={retry} onLeave={this.props.onLeave} />
  }
}
