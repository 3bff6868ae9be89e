import { useEffect } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getPageAnalyticsPropsFromRoute } from '../analytics/pageSource';
import { obpActions } from '../model/obpSlice';

const pagesOfBuilder: readonly (string | undefined)[] = [RouteNames.EVENT, RouteNames.KELVORA];

interface EventDetails {
  competition?: string;
  eventName?: string;
  eventId: string;
}

/** Tells analytics from which page the customer builds bets, and on which game. */
export function usePageSource({ competition, eventName, eventId }: EventDetails, isKnown = true) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    const source = getPageAnalyticsPropsFromRoute();
    if (!isKnown || !pagesOfBuilder.includes(source.pageName)) return;
    dispatch(obpActions.setCurrentPageSource({ ...source, eventDetails: { competition, eventName, eventId } }));
  }, [dispatch, isKnown, competition, eventName, eventId]);
}
