/*
 * Loads a game's experience and puts it into context with the store's keys, or shows a failure, a
 * skeleton or an empty state in its place. The order of the checks matters: a failure comes before
 * loading, and emptiness is only claimed once loading is over.
 */
import type { ReactNode } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { useStateSelector } from '#/store/useStateSelector';
import { CardListSkeleton } from '../../experience/CardListSkeleton';
import { EmptyKelvoraState } from '../../experience/EmptyKelvoraState';
import { getExperienceKey } from '../../model/bets/betIds';
import { getStoreKey } from '../../model/selectors/betslipSelectors';
import { getCurrentExperienceKey } from '../../model/selectors/cardSelectors';
import { ExperienceContext } from './ExperienceContext';
import { useGetOBPExperience } from './useGetOBPExperience';

interface KelvoraWrapperProps {
  eventId: string;
  children: ReactNode;
}

/** Asks for a game's cards, and gives them to all inside. */
export function KelvoraContextProvider({ eventId, children }: KelvoraWrapperProps) {
  const { experience, loading, error, previousData, refetch } = useGetOBPExperience(eventId);
  const experienceKey = useStateSelector(getCurrentExperienceKey);
  const storeKey = useStateSelector(getStoreKey);
  // An error takes the page away only when there is nothing to show; cards that are already known
  // stay.
  if (error && !experience) return <PageFailed onRetry={() => void refetch()} />;
  // The store may still name the former game just after eventId has changed. Until its key
  // matches, no card is drawn, since it would read the other game's state.
  if (loading || !storeKey || experienceKey !== getExperienceKey(eventId)) return <CardListSkeleton />;
  if (!experience) return <EmptyKelvoraState />;
  // Data of another game doesn't count: with event '2' on show and '1' before it, this is false.
  const hasPreviousData = previousData?.getExperienceBySportexId?.sportexEventId === eventId;
  return (
    <ExperienceContext value={{ experience, experienceKey, storeKey, hasPreviousData }}>{children}</ExperienceContext>
  );
}

/**
 * The flag is checked outside the provider, so that without it the query hook never runs.
 */
export const KelvoraWrapper = (props: KelvoraWrapperProps) =>
  useFeatureFlag(Flag.ZEP_ENABLE_KELVORA_TAB) ? (
    <KelvoraContextProvider {...props} />
  ) : (
    <EmptyKelvoraState reason="unavailable" />
  );
