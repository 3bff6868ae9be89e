import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useShownIds } from '#/store/content/shownIds';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import type { AppDispatch } from '#/store/storeTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';

type Id = string | number;

interface InterestProps<FetchedId extends Id> {
  /** Within the screen; two open instances of a screen never mix. */
  uniqueKey: string;
  idsToFetch: FetchedId[];
  disabledInterestedIdsFetch?: boolean;
}

interface InterestActions<FetchedId extends Id> {
  addInterestedIds(key: string, ids: FetchedId[]): void;
  removeInterestedIds(key: string): void;
}

/** While its screen is in front, the app-level streams keep these ids current. Draws nothing. */
export function InterestedAPIIdsLifecycleHandler<FetchedId extends Id>({
  uniqueKey,
  idsToFetch,
  disabledInterestedIdsFetch = false,
  addInterestedIds,
  removeInterestedIds,
}: InterestProps<FetchedId> & InterestActions<FetchedId>) {
  useShownIds(() => idsToFetch);
  const key = `${uniqueKey}-${useScreenRouteKey()}`;
  const isInterested = useIsFocused() && !disabledInterestedIdsFetch;
  // A new list of the same ids declares nothing new.
  const [declared, setDeclared] = useState(idsToFetch);
  const ids = shallowEqual(declared, idsToFetch) ? declared : idsToFetch;
  if (ids !== declared) setDeclared(ids);

  // Other ids take the place of the former ones: what stays was never away, and isn't asked for anew.
  useEffect(() => {
    if (isInterested) addInterestedIds(key, ids);
  }, [key, isInterested, ids, addInterestedIds]);
  useEffect(
    () => (isInterested ? () => removeInterestedIds(key) : undefined),
    [key, isInterested, removeInterestedIds],
  );
  return null;
}

export const interestedMarketsMapDispatchToProps = (dispatch: AppDispatch): InterestActions<string> => ({
  addInterestedIds: (key, ids) => void dispatch(interestedPollingDataActions.addMarkets({ [key]: ids })),
  removeInterestedIds: (key) => void dispatch(interestedPollingDataActions.removeMarkets([key])),
});

export const interestedLiveEventsMapDispatchToProps = (dispatch: AppDispatch): InterestActions<number> => ({
  addInterestedIds: (key, ids) => void dispatch(interestedPollingDataActions.addLiveEvents({ [key]: ids })),
  removeInterestedIds: (key) => void dispatch(interestedPollingDataActions.removeLiveEvents([key])),
});

/** Declares markets whose prices the screen shows. */
export function InterestedMarketsLifecycleHandler(props: InterestProps<string>) {
  return <InterestedAPIIdsLifecycleHandler {...props} {...interestedMarketsMapDispatchToProps(useStoreDispatch())} />;
}

/** Declares live events whose scores the screen shows. */
export function InterestedLiveEventIdsLifecycleHandler(props: InterestProps<number>) {
  return (
    <InterestedAPIIdsLifecycleHandler {...props} {...interestedLiveEventsMapDispatchToProps(useStoreDispatch())} />
  );
}
