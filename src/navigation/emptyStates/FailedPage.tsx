import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { useRecovery } from './useRecovery';

const RETRY_DELAY = 30_000;

/** In place of a page that can't be had right now. It asks again by itself, too. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  useRecovery(true, onRetry, RETRY_DELAY);
  return <PageFailed onRetry={onRetry} />;
}
