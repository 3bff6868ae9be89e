import { dequal } from 'dequal';
import { Component, type ReactNode } from 'react';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { useRetryOnline } from './useRetryOnline';

interface ScreenBoundaryProps {
  /** Of the screen's route: with others it is another page, which may well be whole. */
  params: object | undefined;
  onGoBack?: () => void;
  children: ReactNode;
}

/** Keeps an error in the screen where it happened: the customer can try again there, or go elsewhere. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
  }

  override componentDidUpdate({ params }: ScreenBoundaryProps) {
    if (this.state.hasFailed && !dequal(params, this.props.params)) this.retry();
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailedScreen onRetry={this.retry} onGoBack={this.props.onGoBack} />;
  }
}

/** Tries again by itself when the network is back: perhaps the screen's code could not be loaded. */
function FailedScreen({ onRetry, onGoBack }: { onRetry(): void; onGoBack?: () => void }) {
  useRetryOnline(true, onRetry);
  return <PageFailed onRetry={onRetry} onGoBack={onGoBack} />;
}
