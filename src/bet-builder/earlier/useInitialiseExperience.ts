/*
 * Sets up the game that ExperienceContext holds: its page source, the first options of its new
 * cards, and then their choices and prices. The options are dispatched in an effect that runs
 * again whenever the experience or its key changes, not only on mount.
 */
import { useEffect } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { usePageSource } from '../experience/usePageSource';
import { obpActions } from '../model/obpSlice';
import { useGetChoicesAndPricesForNewCards } from './choices/useGetChoicesAndPricesForNewCards';
import { useExperienceContext } from './experience/ExperienceContext';

/** Gives cards that are new their first options, and has their choices made and priced. */
export function useInitialiseExperience() {
  const dispatch = useStoreDispatch();
  const { experience, experienceKey } = useExperienceContext();
  const { competition, eventName, sportexEventId: eventId } = experience;
  usePageSource({ competition, eventName, eventId });
  useEffect(() => {
    dispatch(obpActions.setSelectedOptionsForNewCards({ experience, experienceKey }));
  }, [dispatch, experience, experienceKey]);
  useGetChoicesAndPricesForNewCards();
}
