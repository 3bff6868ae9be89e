/*
 * Provides the experience context to cards that stand outside the page's own provider. The
 * experience is looked up by event, the two keys come from the store, and an empty state shows
 * until all three are there.
 */
import type { ReactNode } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { EmptyKelvoraState } from '../../experience/EmptyKelvoraState';
import { getStoreKey } from '../../model/selectors/betslipSelectors';
import { getCurrentExperienceKey } from '../../model/selectors/cardSelectors';
import { MaxSelectionsProvider } from '../maxSelections/MaxSelectionsProvider';
import { ExperienceContext } from './ExperienceContext';
import { useGetOBPExperience } from './useGetOBPExperience';

/** Gives cards on a screen over the game's page what they have there. The page below keeps the game fresh. */
export function KelvoraModalWrapper({ eventId, children }: { eventId: string; children: ReactNode }) {
  const { experience } = useGetOBPExperience(eventId, false);
  const experienceKey = useStateSelector(getCurrentExperienceKey);
  const storeKey = useStateSelector(getStoreKey);
  if (!experience || !experienceKey || !storeKey) return <EmptyKelvoraState />;
  // Both keys are those of the store's current game, so eventId must name that same game. The
  // children are told of previous data whatever the query has seen.
  return (
    <ExperienceContext value={{ experience, experienceKey, storeKey, hasPreviousData: true }}>
      <MaxSelectionsProvider>{children}</MaxSelectionsProvider>
    </ExperienceContext>
  );
}
