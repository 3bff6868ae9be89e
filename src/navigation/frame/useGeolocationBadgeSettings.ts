import { useEffect, useState } from 'react';
import { selectGeolocationStatus } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

const CONFIRMATION_IN_MS = 3000;

/** When the location badge shows: during a check, and for a moment after it has passed. */
export function useGeolocationBadgeSettings() {
  const status = useStateSelector(selectGeolocationStatus);
  const [lastStatus, setLastStatus] = useState(status);
  const [isConfirming, setIsConfirming] = useState(false);
  const inProgress = status === 'Verifying';
  const verified = status === 'Verified';

  if (status !== lastStatus) {
    setLastStatus(status);
    setIsConfirming(verified);
  }
  useEffect(() => {
    if (!isConfirming) return undefined;
    const timer = setTimeout(() => setIsConfirming(false), CONFIRMATION_IN_MS);
    return () => clearTimeout(timer);
  }, [isConfirming]);

  return { present: inProgress || isConfirming, inProgress, verified };
}
