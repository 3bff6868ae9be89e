import { dequal } from 'dequal';
import { Component, type ReactNode } from 'react';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { errorReporting } from '#/shell/vendors/errorReporting';

interface ScreenBoundaryProps {
  /** Of the screen's route: with others it is another page, which may well be whole. */
  params: object | undefined;
  onGoBack?: () => void;
  children: ReactNode;
}

/**
 * Keeps an error in the screen where it happened: the customer can try again there, or go elsewhere. It tries again by
 * itself, too: what a service sent may have brought it down, or its code could not be loaded.
 */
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
    return <FailedPage onRetry={this.retry} onGoBack={this.props.onGoBack} />;
  }
}
