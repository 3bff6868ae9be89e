import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useHasValueChanged } from '#/config/rendering/useHasValueChanged';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** Queries whose answers belong to a customer carry it in their `meta`. */
export const META_KEY_LOGOUT = 'clearOnLogout';

/** What was asked for one customer is gone before the next one logs in. */
export function useClearUserQueries() {
  const queryClient = useQueryClient();
  const hasCustomer = useStateSelector(isLoggedIn);
  const hasLoggedOut = useHasValueChanged(hasCustomer) && !hasCustomer;

  useEffect(() => {
    if (!hasLoggedOut) return;
    for (const { queryKey, meta } of queryClient.getQueryCache().getAll()) {
      if (meta?.[META_KEY_LOGOUT] !== true) continue;
      void queryClient.cancelQueries({ queryKey, exact: true });
      queryClient.removeQueries({ queryKey, exact: true });
    }
  }, [hasLoggedOut, queryClient]);
}

export function UseClearUserQueriesOrchestration() {
  useClearUserQueries();
  return null;
}
