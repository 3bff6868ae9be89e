import { PageFailed, type PageFailedProps } from './PageFailed';
import { useRecovery } from './useRecovery';

const RETRY_DELAY = 10_000;

/** In place of a page that can't be had right now. It asks again by itself, too. */
export function FailedPage({ onRetry, onGoBack }: PageFailedProps & { onRetry: () => void }) {
  useRecovery(true, onRetry, RETRY_DELAY);
  return <PageFailed onRetry={onRetry} onGoBack={onGoBack} />;
}
