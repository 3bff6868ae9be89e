import { Button } from '../../design-system/sportsbook/buttons/Button';
import { NetworkError } from '../../design-system/shared/page/NetworkError';

export interface PageFailedProps {
  /** For what doesn't ask again by itself. */
  onRetry?: () => void;
  /** For a page without a header to leave it by. */
  onGoBack?: () => void;
}

/** A page that could not be shown, and the ways on. */
export const PageFailed = ({ onRetry, onGoBack }: PageFailedProps) => (
  <NetworkError>
    {onRetry && (
      <Button
        type="secondary"
        alignSelf="center"
        marginTop="large"
        text={QVLocalisedString('emptyState.networkError.tryAgain')}
        onInteraction={onRetry}
      />
    )}
    {onGoBack && (
      <Button
        type="naked"
        alignSelf="center"
        text={QVLocalisedString('emptyState.emptyTabState.backButton')}
        onInteraction={onGoBack}
      />
    )}
  </NetworkError>
);
