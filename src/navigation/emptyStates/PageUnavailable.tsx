import { PageNotFound, type PageNotFoundProps } from './PageNotFound';
import { isNotFound } from '#/services/http/answers';
import { FailedPage } from './FailedPage';

interface PageUnavailableProps extends PageNotFoundProps {
  /** Of the request; without one the service has nothing to show. */
  error?: unknown;
  onRetry(): void;
}

/** In place of a page that isn't there, or that can't be had right now: only the second is worth another try. */
export function PageUnavailable({ error, onRetry, leadsHome }: PageUnavailableProps) {
  return !error || isNotFound(error) ? <PageNotFound leadsHome={leadsHome} /> : <FailedPage onRetry={onRetry} />;
}
