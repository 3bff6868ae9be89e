import { useEffect } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getExperienceKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getChapiExperience } from '../model/selectors/eventSelectors';
import { usePageSource } from './usePageSource';

/** The game on screen becomes the builder's own; all games share one betslip. */
export function useInitialiseExperience(eventId: string) {
  const dispatch = useStoreDispatch();
  const experience = useStateSelector((state) => getChapiExperience(state, eventId));
  const { competitionName: competition, eventName } = experience ?? {};
  useEffect(() => {
    const experienceKey = getExperienceKey(eventId);
    dispatch(obpActions.setCurrentExperience(experienceKey));
    dispatch(obpActions.setStoreKey({ experienceKey, isGlobalBetslipEnabled: true }));
  }, [dispatch, eventId]);
  usePageSource({ competition, eventName, eventId }, experience !== undefined);
}
