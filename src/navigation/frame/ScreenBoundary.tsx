import { dequal } from 'dequal';
import { Component, type ReactNode } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { LostCode } from './lazyPart';
import { isSiteAnswering } from './renewSite';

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
export class ScreenBoundary extends Component<ScreenBoundaryProps, { failure?: { error: unknown } }> {
  override state: { failure?: { error: unknown } } = {};

  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } });

  override componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
  }

  override componentDidUpdate({ params }: ScreenBoundaryProps) {
    if (this.state.failure && !dequal(params, this.props.params)) this.retry();
  }

  retry = () => this.setState({ failure: undefined });

  loadAnew = async () => ((await isSiteAnswering()) ? location.reload() : this.retry());

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    const needsNewSite = isWeb && failure.error instanceof LostCode;
    return (
      <FailedPage
        onRetry={this.retry}
        onPress={needsNewSite ? this.loadAnew : undefined}
        onGoBack={this.props.onGoBack}
      />
    );
  }
}
