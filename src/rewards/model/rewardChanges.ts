import { distinctUntilChanged, filter, type Observable, pairwise } from 'rxjs';
import type { AppStore, RootState } from '#/store/storeTypes';
import { getRewardItemValue } from './betRewardSelectors';
import { areRewardsPending } from './rewardsSlice';

/** Those that the customer holds, as last heard, how many of each and what it is worth; nothing before the first list. */
const listRewards = (state: RootState) =>
  areRewardsPending(state)
    ? undefined
    : Object.entries(state.rewards.rewardTokens)
        .flatMap(([id, reward]) => [id, reward.numberOfTokens, getRewardItemValue(reward)])
        .join();

/** The customer holds others than before, or less of one: it was used elsewhere, or ended with a membership. */
export const rewardChanges$ = ({ observe }: Pick<AppStore, 'observe'>): Observable<unknown> =>
  observe(listRewards).pipe(
    distinctUntilChanged(),
    pairwise(),
    filter((lists) => !lists.includes(undefined)),
  );
