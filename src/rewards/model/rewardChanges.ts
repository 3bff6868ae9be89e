import { distinctUntilChanged, filter, type Observable, pairwise } from 'rxjs';
import type { AppStore, RootState } from '#/store/storeTypes';
import { areRewardsPending } from './rewardsSlice';

/** Those that the customer holds, as last heard; nothing before the first list. */
const listRewards = (state: RootState) =>
  areRewardsPending(state) ? undefined : Object.keys(state.rewards.rewardTokens).join();

/** The customer holds others than before: one may have been used elsewhere, or ended with a membership. */
export const rewardChanges$ = ({ observe }: Pick<AppStore, 'observe'>): Observable<unknown> =>
  observe(listRewards).pipe(
    distinctUntilChanged(),
    pairwise(),
    filter((lists) => !lists.includes(undefined)),
  );
