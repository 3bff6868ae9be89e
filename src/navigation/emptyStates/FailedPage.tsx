import { PageFailed, type PageFailedProps } from './PageFailed';
import { useRecovery } from './useRecovery';

const RETRY_DELAY = 10_000;

interface FailedPageProps extends PageFailedProps {
  onRetry: () => void;
  /** For the customer's own press, where it can do more. */
  onPress?: () => void;
}

/** In place of a page that can't be had right now. It asks again by itself, too. */
export function FailedPage({ onRetry, onPress = onRetry, onGoBack }: FailedPageProps) {
  useRecovery(true, onRetry, RETRY_DELAY);
  return <PageFailed onRetry={onPress} onGoBack={onGoBack} />;
}
