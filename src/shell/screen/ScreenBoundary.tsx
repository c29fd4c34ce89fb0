import { Component, type ReactNode } from 'react';
import { AnalyticsInstance } from '@/foundation/startup';
import { crashReporter } from '@/platform/crashReporter';

type Props = { children: ReactNode; renderCrash: (retry: () => void) => ReactNode };

/** An error boundary, so that a screen that throws while rendering doesn't crash the whole app. */
export class ScreenBoundary extends Component<Props, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(error: unknown) {
    AnalyticsInstance.trackException(error instanceof Error ? error.message : String(error), false);
    crashReporter.report(error);
  }

  retry = () => this.setState({ hasCrashed: false });

  override render() {
    return this.state.hasCrashed ? this.props.renderCrash(this.retry) : this.props.children;
  }
}
