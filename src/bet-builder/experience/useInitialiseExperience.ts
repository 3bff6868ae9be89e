import { useEffect } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getPageAnalyticsPropsFromRoute } from '../analytics/pageSource';
import { getExperienceKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getChapiExperience } from '../model/selectors/eventSelectors';

const pagesOfBuilder: readonly (string | undefined)[] = [RouteNames.EVENT, RouteNames.KELVORA];

/** The game on screen becomes the builder's own; all games share one betslip. */
export function useInitialiseExperience(eventId: string) {
  const dispatch = useStoreDispatch();
  const experience = useStateSelector((state) => getChapiExperience(state, eventId));
  const { competitionName: competition, eventName } = experience ?? {};
  const isKnown = experience !== undefined;

  useEffect(() => {
    const experienceKey = getExperienceKey(eventId);
    dispatch(obpActions.setCurrentExperience(experienceKey));
    dispatch(obpActions.setStoreKey({ experienceKey, isGlobalBetslipEnabled: true }));
  }, [dispatch, eventId]);
  useEffect(() => {
    const source = getPageAnalyticsPropsFromRoute();
    if (!isKnown || !pagesOfBuilder.includes(source.pageName)) return;
    dispatch(obpActions.setCurrentPageSource({ ...source, eventDetails: { competition, eventName, eventId } }));
  }, [dispatch, isKnown, competition, eventName, eventId]);
}
