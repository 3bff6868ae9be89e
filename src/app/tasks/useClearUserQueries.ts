import { useQueryClient } from '@tanstack/react-query';
import { accountActions } from '#/account/model/accountSlice';
import { META_KEY_LOGOUT } from '#/services/http/hooks/useQueryAPI';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';

const sessionEnds = [accountActions.logout.type];

/** What was asked for one customer is gone before the next one logs in. */
export function useClearUserQueries() {
  const queryClient = useQueryClient();
  useObserveStoreAction(sessionEnds, () => {
    for (const { queryKey, meta } of queryClient.getQueryCache().getAll()) {
      if (meta?.[META_KEY_LOGOUT] !== true) continue;
      void queryClient.cancelQueries({ queryKey, exact: true });
      queryClient.removeQueries({ queryKey, exact: true });
    }
  });
}

export function UseClearUserQueriesOrchestration() {
  useClearUserQueries();
  return null;
}
