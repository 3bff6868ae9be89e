import { useEffect, useState } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { rewardsActions } from '../model/rewardsSlice';

/** Thousands see a game begin: they don't all ask in the same second. */
const SPREAD_IN_MS = 20_000;

/** A game that begins takes other rewards than before. */
export function useRewardsAtKickOff(isInPlay: boolean) {
  const dispatch = useStoreDispatch();
  const [wasInPlay] = useState(isInPlay);
  const hasBegun = isInPlay && !wasInPlay;
  useEffect(() => {
    if (!hasBegun) return undefined;
    const timer = setTimeout(() => dispatch(rewardsActions.rewardsWanted()), Math.random() * SPREAD_IN_MS);
    return () => clearTimeout(timer);
  }, [dispatch, hasBegun]);
}
