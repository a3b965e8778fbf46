/*
 * Shows a failure view in place of a screen that throws while drawing, and logs the error. Retry
 * clears the flag and mounts the children afresh, without their earlier state; a second throw
 * brings the failure view back.
 */
import { Component, type ReactNode } from 'react';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { ScreenFailure } from './screen-failure';

type Props = { children: ReactNode };

/** A screen that throws while drawing takes only itself down. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    logErrorOnBugsnag('A screen failed to draw', 'MANUALLY_ERROR_LOGGED', { error });
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ScreenFailure onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
