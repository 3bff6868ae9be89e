import { HostType } from '#/config/environment/hostTypes';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { AppThunk } from '#/store/storeTypes';
import {
  DEFAULT_PERSONALIZATION_KEY,
  personalizationActions,
  type PersonalizationKeys,
  PersonalizationKeysLoadingState,
} from '../model/personalizationSlice';

/** A page for everybody is better than none for longer. */
const LONGEST_WAIT_IN_MS = 5_000;

/** Counts the requests: only the latest may write. */
let latestRequest = 0;

/** Finds out once in each session by what the gateway knows the customer. Pages wait for it while it is on its way. */
export function triggerPersonalizationThunk(): AppThunk<Promise<void>> {
  return async (dispatch, getState, { methods }) => {
    const isLoading = () => getState().personalization.loadingState === PersonalizationKeysLoadingState.LOADING;
    if (getState().personalization.hasFetchedKeysForSession || isLoading()) return;
    const ownRequest = (latestRequest += 1);
    dispatch(personalizationActions.setLoadingState());
    let keys: PersonalizationKeys = DEFAULT_PERSONALIZATION_KEY;
    try {
      const { getPersonalizationKeys } = methods[HostType.GATEWAY_BASE_URL];
      const { contextKeys } = await withTimeLimit(getPersonalizationKeys.fetch(), LONGEST_WAIT_IN_MS);
      keys = { contextKeys: { ...DEFAULT_PERSONALIZATION_KEY.contextKeys, ...contextKeys } };
    } catch {
      // The pages are laid out for everybody until the next session.
    }
    // The session may have ended meanwhile: the next customer must not get this one's pages.
    if (ownRequest !== latestRequest || !isLoading()) return;
    dispatch(personalizationActions.setPersonalization({ keys, hasFetchedKeysForSession: true }));
  };
}
