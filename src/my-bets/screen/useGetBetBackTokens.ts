import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useAskTogether } from '#/store/effects/useAskTogether';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsBetBackActions } from '../model/myBetsActions';

const PAUSE_IN_MS = 300_000;
const noBets: readonly string[] = [];

/**
 * Keeps the tokens that give a wager back current, for these bets. Most can be used once the game has begun: they are asked
 * for again as soon as an event is no longer among those ahead. Mobile web has none: it can’t verify a location.
 */
export function useGetBetBackTokens(openBetIds: readonly string[], eventIdsAhead: readonly number[]) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const { receiveBetBackTokens } = myBetsDefaultStateRecordsBetBackActions;
  const refetchBetTokens = useAskTogether(isMobileWeb ? noBets : openBetIds, {
    ask: (betIds) => methods[HostType.DQN].getBetTokens.fetch(betIds),
    onAnswer: (tokens) => dispatch(receiveBetBackTokens(tokens)),
    pauseInMs: PAUSE_IN_MS,
  });
  const knownAhead = useRef(eventIdsAhead);
  const compare = useEffectEvent(() => {
    const hasOneBegun = knownAhead.current.some((eventId) => !eventIdsAhead.includes(eventId));
    knownAhead.current = eventIdsAhead;
    if (hasOneBegun) refetchBetTokens();
  });
  const key = eventIdsAhead.join();
  useEffect(() => compare(), [key]);
}
