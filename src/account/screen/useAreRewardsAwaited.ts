import { useEffect, useState } from 'react';
import { areRewardsPending } from '#/rewards/model/rewardsSlice';
import { useStateSelector } from '#/store/useStateSelector';

/** After that the customer gets to the rest of their account without them. */
const LONGEST_WAIT_IN_MS = 2_000;

/** What stands below the rewards would move under the finger when they come: it waits for them a while. */
export function useAreRewardsAwaited(): boolean {
  const isPending = useStateSelector(areRewardsPending);
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), LONGEST_WAIT_IN_MS);
    return () => clearTimeout(timer);
  }, []);
  return isPending && !isOver;
}
