import { Component, type ReactNode } from 'react';
import { AnalyticsInstance } from '@/foundation/startup';
import { crashReporter } from '@/platform/crashReporter';

type Props = { children: ReactNode; renderCrash: (retry: () => void) => ReactNode };

/** Keeps a screen that fails while drawing from taking the whole app with it. */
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
