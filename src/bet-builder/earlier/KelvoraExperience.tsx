import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Status } from '#/services/betBuilder/experienceDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { CardListSkeleton } from '../experience/CardListSkeleton';
import { EmptyKelvoraState } from '../experience/EmptyKelvoraState';
import { usePageSource } from '../experience/usePageSource';
import { getExperienceKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getObpExperiences } from '../model/selectors/cardSelectors';
import { findSelectedGames } from '../model/withoutUnusedCards';
import { KelvoraListContent } from './cards/list/KelvoraListContent';
import { useGetChoicesAndPricesForNewCards } from './choices/useGetChoicesAndPricesForNewCards';
import { useRetryFailedCards } from './choices/useRetryFailedCards';
import { useExperienceContext } from './experience/ExperienceContext';
import { KelvoraWrapper } from './experience/KelvoraWrapper';
import { forgetExperience } from './experience/readCachedExperience';
import { getSortedCardsAndCardGroups } from './experience/sortedCards';
import { useBetBuilderClient } from './experience/useBetBuilderClient';
import { useUpdateDataOnChanges } from './freshness/useUpdateDataOnChanges';
import { MaxSelectionsProvider } from './maxSelections/MaxSelectionsProvider';

/** Gives cards that are new their first options, and has their choices made and priced. */
function useInitialiseExperience() {
  const dispatch = useStoreDispatch();
  const { experience, experienceKey } = useExperienceContext();
  const { competition, eventName, sportexEventId: eventId } = experience;
  usePageSource({ competition, eventName, eventId });
  useEffect(() => {
    dispatch(obpActions.setSelectedOptionsForNewCards({ experience, experienceKey }));
  }, [dispatch, experience, experienceKey]);
  useGetChoicesAndPricesForNewCards();
}

/** Draws nothing: what it follows moves more often than the cards change. */
function ExperienceUpdates() {
  useInitialiseExperience();
  useUpdateDataOnChanges();
  useRetryFailedCards();
  return null;
}

/** The client keeps all cards that it was ever told. Without selections of the game they go with its page. Draws nothing. */
function CardsOfPage({ eventId }: { eventId: string }) {
  const client = useBetBuilderClient();
  const { store } = useDependencies();
  useEffect(
    () => () => {
      if (client && !findSelectedGames(store.getState().obp).has(eventId)) forgetExperience(client, eventId);
    },
    [client, store, eventId],
  );
  return null;
}

function KelvoraContent() {
  const { experience, experienceKey } = useExperienceContext();
  const { status, inPlay, content } = experience;
  const hasOptions = useStateSelector((state) => experienceKey in getObpExperiences(state));
  if (!hasOptions) return <CardListSkeleton />;
  if (inPlay) return <EmptyKelvoraState reason="live" />;
  if (status !== Status.Active || !content.cards?.length) return <EmptyKelvoraState />;
  return <KelvoraListContent cardsAndCardGroups={getSortedCardsAndCardGroups(content)} />;
}

/** All that can be built on one game, where the app itself puts the choices together. */
export function KelvoraExperience({ eventId }: { eventId: string }) {
  const dispatch = useStoreDispatch();
  const isGlobalBetslipEnabled = useFeatureFlag(Flag.ZEP_OBP_ENABLE_GLOBAL_BETSLIP) === true;
  useEffect(() => {
    const experienceKey = getExperienceKey(eventId);
    dispatch(obpActions.setCurrentExperience(experienceKey));
    dispatch(obpActions.setStoreKey({ experienceKey, isGlobalBetslipEnabled }));
  }, [dispatch, eventId, isGlobalBetslipEnabled]);
  return (
    <>
      <KelvoraWrapper key={eventId} eventId={eventId}>
        <MaxSelectionsProvider>
          <ExperienceUpdates />
          <KelvoraContent />
        </MaxSelectionsProvider>
      </KelvoraWrapper>
      {/* The last to leave: as long as somebody shows the cards, the client would ask for them anew. */}
      <CardsOfPage eventId={eventId} />
    </>
  );
}
