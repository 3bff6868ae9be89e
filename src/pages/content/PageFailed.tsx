import { NetworkError } from '#/design-system/shared/page/NetworkError';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Box } from '#/design-system/sportsbook/layout/Box';

/** A page that could not be loaded, and the way to ask for it again if it doesn't do so by itself. */
export const PageFailed = ({ onRetry }: { onRetry?: () => void }) => (
  <Box fill backgroundColor="screen" contentPosition="center" paddingBottom="large">
    <NetworkError />
    {onRetry && (
      <Button
        type="secondary"
        alignSelf="center"
        text={QVLocalisedString('emptyState.networkError.tryAgain')}
        onInteraction={onRetry}
      />
    )}
  </Box>
);
