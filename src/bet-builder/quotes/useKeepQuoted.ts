import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { rewardChanges$ } from '#/rewards/model/rewardChanges';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsSelectionQuoted, getSelectedChoicesCount } from '../model/selectors/betslipSelectors';
import { isQuoteOutstanding } from './getCombinationQuote';

const isQuotedForNobody = ({ obp }: RootState) => obp.rewards[obp.storeKey ?? '']?.isForNobody === true;
const isWaiting = (state: RootState) =>
  isLoggedIn(state) && getSelectedChoicesCount(state) > 0 && (!getIsSelectionQuoted(state) || isQuotedForNobody(state));

/**
 * A selection without a quote can't be bet on. Every change asks for one; where that has failed, the app starts with a
 * selection from before, or the last one came without the customer's rewards, it is asked for until it comes. Rewards come
 * with the quotes: when the customer holds others than before, a new one is due, too.
 */
export function useKeepQuoted(quote: () => Promise<void>, isEnabled = true) {
  const { store } = useDependencies();
  const isAsking = useStateSelector(isWaiting) && isEnabled;
  const ask = useEffectEvent(quote);
  useEffect(() => {
    if (!isAsking) return;
    let isMounted = true;
    void askUntilAnswered(
      async () => {
        if (!isQuoteOutstanding()) await ask();
        if (isWaiting(store.getState())) throw new Error('Not quoted yet.');
      },
      () => isMounted,
    );
    return () => void (isMounted = false);
  }, [isAsking, store]);
  useEffect(() => {
    if (!isEnabled) return undefined;
    const changes = rewardChanges$(store).subscribe(() => void ask());
    return () => changes.unsubscribe();
  }, [isEnabled, store]);
}
