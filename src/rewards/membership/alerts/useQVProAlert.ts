import { useCallback, useEffect } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type MembershipEventName, qvProAnalyticsThunk } from '../membershipAnalytics';
import { hideAlertAction, type QvProAlert } from './qvProAlerts';

/** Ends the dialog that the component shows, and logs that it was seen and closed. */
export function useQVProAlert(
  alert: QvProAlert,
  { viewed, closed }: { viewed: MembershipEventName | undefined; closed: MembershipEventName },
) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    if (viewed) dispatch(qvProAnalyticsThunk(viewed));
  }, [dispatch, viewed]);

  // An effect may end the dialog.
  const end = useCallback(() => void dispatch(hideAlertAction(alert)), [dispatch, alert]);
  function close() {
    dispatch(qvProAnalyticsThunk(closed));
    end();
  }
  return { end, close };
}
