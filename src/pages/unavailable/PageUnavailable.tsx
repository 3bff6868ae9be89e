import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { isServiceResponse } from '#/services/http/answers';
import { FailedPage } from './FailedPage';

const NOT_FOUND = 404;

interface PageUnavailableProps {
  /** Of the request; without one the service has nothing to show. */
  error?: unknown;
  onRetry(): void;
}

/** In place of a page that isn't there, or that can't be had right now: only the second is worth another try. */
export function PageUnavailable({ error, onRetry }: PageUnavailableProps) {
  const isUnknown = !error || (isServiceResponse(error) && error.status === NOT_FOUND);
  return isUnknown ? <PageNotFound /> : <FailedPage onRetry={onRetry} />;
}
