import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { createRefreshLoop } from '#/services/http/createRefreshLoop';
import { useGetSharedBets } from '#/services/sharedBets/useSharedBets';

const POLLING_INTERVAL_IN_MS = 5000;

/** The customer's group builds, fresh while the list is in front. The last good list outlives a failure. */
export function useGroupBuilds() {
  const { data, isErrored, requestCount, makeManualRequest } = useGetSharedBets();
  const [lastData, setLastData] = useState(data);
  if (data && data !== lastData) setLastData(data);

  const isInFront = useIsFocused();
  const keepFresh = useEffectEvent(() => {
    const loop = createRefreshLoop({
      refresh: makeManualRequest,
      waitInMs: () => POLLING_INTERVAL_IN_MS,
      // Who comes back from a group build has changed it.
      isImmediate: requestCount > 0,
    });
    loop.resume();
    return loop.end;
  });
  useEffect(() => (isInFront ? keepFresh() : undefined), [isInFront]);

  return { groupBuilds: data ?? lastData, hasFailed: isErrored, refresh: makeManualRequest };
}
