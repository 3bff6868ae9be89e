/*
 * Hands out a callback that ends the session through the account manager, with the manual log-out
 * as its reason.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { SessionEndedReason } from '#/services/http/session/sessionEndedReason';

/** What logs the customer out, at their own wish. */
export function useLogout() {
  const { accountManager } = useDependencies();
  return () => {
    // The callback returns at once; a failure is only logged, so the caller doesn't hear of it.
    accountManager.clearSession(SessionEndedReason.MANUAL_LOG_OUT).catch((error: unknown) => {
      console.error('The log-out did not come to its end:', error instanceof Error ? error.message : '');
    });
  };
}
