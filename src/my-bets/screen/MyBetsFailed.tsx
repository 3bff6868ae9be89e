import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

const TOO_MANY_REQUESTS = 429;

/** No bets could be loaded. Who is sent away at a busy time learns that the bets are safe. */
export function MyBetsFailed({ status, onRetry }: { status: number | undefined; onRetry: () => void }) {
  if (status !== TOO_MANY_REQUESTS) return <PageFailed onRetry={onRetry} />;
  return (
    <Column fill backgroundColor="screen">
      <ScreenEmptyState
        titleCopy="emptyState.tooManyRequests.networkErrorTitle"
        subtitleCopy="emptyState.tooManyRequests.networkErrorSubtitle"
      />
      <Button
        type="secondary"
        alignSelf="center"
        marginBottom="large"
        text={QVLocalisedString('emptyState.networkError.tryAgain')}
        onInteraction={onRetry}
      />
    </Column>
  );
}
