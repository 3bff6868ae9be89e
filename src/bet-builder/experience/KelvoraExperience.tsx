/*
 * Takes one game from its id to its list of cards. The flag decides first whether there is
 * anything to show; then the game is made current in the store, and its content is read from
 * there. While the store has no content, LoadExperience asks for it and writes the answer to the
 * store, which makes KelvoraContent render again with the cards. From then on EventStatusPoller is
 * mounted, and the status and the cards decide between the list and an empty state.
 */
import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { useRecovery } from '#/navigation/emptyStates/useRecovery';
import { type Experience, Status } from '#/services/betBuilder/experienceDocuments';
import { isNotFound } from '#/services/http/answers';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { KelvoraListContent } from '../cards/list/KelvoraListContent';
import { getSortedCardsAndGroupsByDisplayOrder } from '../cards/list/listItems';
import { EventStatusPoller } from '../freshness/EventStatusPoller';
import { getExperienceKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getChapiExperience, getEventStatus } from '../model/selectors/eventSelectors';
import { CardListSkeleton } from './CardListSkeleton';
import { EmptyKelvoraState } from './EmptyKelvoraState';
import { usePageSource } from './usePageSource';

/** The game on screen becomes the builder's own; all games share one betslip. */
function useInitialiseExperience(eventId: string) {
  // Both actions depend only on the game's id, so they run before its cards have come and again at
  // each change of game. The store key is set with the global betslip on, which is what keeps
  // selections when the customer moves from one game to another.
  const dispatch = useStoreDispatch();
  const experience = useStateSelector((state) => getChapiExperience(state, eventId));
  const { competitionName: competition, eventName } = experience ?? {};
  useEffect(() => {
    const experienceKey = getExperienceKey(eventId);
    dispatch(obpActions.setCurrentExperience(experienceKey));
    dispatch(obpActions.setStoreKey({ experienceKey, isGlobalBetslipEnabled: true }));
  }, [dispatch, eventId]);
  // Until the game is in the store its names are undefined and the second argument is false.
  usePageSource({ competition, eventName, eventId }, experience !== undefined);
}

/** Asks for a game's cards until they come; from then on only what changes is asked for. */
function LoadExperience({ eventId }: { eventId: string }) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  // Success draws nothing here: the dispatch fills the store, and the parent then replaces this
  // component. An answer that brings no content for this game therefore ends at PageFailed, where
  // the customer can ask again.
  const { isLoading, askAgain, error } = useAnswerFor(eventId, {
    start: () => methods[HostType.CHAPI].getInitialExperience({ eventId }),
    onSuccess({ experience, ...answer }) {
      // An answer about another game is dropped, so it can't be stored as the one on screen.
      if (experience?.eventId === eventId) {
        dispatch(obpActions.setInitialChapiExperience({ experience, ...answer }));
      }
    },
  });
  // The service forgets games that are long over.
  if (isNotFound(error)) return <EmptyKelvoraState reason="over" />;
  return isLoading ? <CardListSkeleton /> : <PageFailed onRetry={askAgain} />;
}

const EMPTY_GAME_LASTS = 60_000;

/** A game without cards is asked for again: nothing of it would tell of its first ones. */
function EmptyExperience({ eventId }: { eventId: string }) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  async function ask() {
    const answer = await methods[HostType.CHAPI].getInitialExperience({ eventId }).promise;
    // Only an answer with a layout is stored; until one comes, the store and the empty page stay
    // as they are.
    if (answer.experience.content?.layout) dispatch(obpActions.setInitialChapiExperience(answer));
  }
  // A failed request is swallowed on purpose: the customer already sees the empty state, and an
  // error would tell nothing more.
  useRecovery(true, () => void ask().catch(() => undefined), EMPTY_GAME_LASTS);
  return <EmptyKelvoraState reason="empty" />;
}

/** The service's clock closes games, and the phone's may be wrong. */
const hasBegun = ({ startTime }: Experience, serverTimeOffset = 0) => Number(startTime) < Date.now() + serverTimeOffset;

function KelvoraContent({ eventId }: { eventId: string }) {
  // The hooks stand above the early return below, because React needs them called in the same
  // order on every render.
  useInitialiseExperience(eventId);
  const event = useStateSelector((state) => getEventStatus(state, eventId));
  const serverTimeOffset = useStateSelector(getSessionServerTimeOffset);
  const experience = event?.kelvora.experience;
  if (!experience?.content) return <LoadExperience eventId={eventId} />;
  const { content, metaData } = experience;
  // Either source is enough to close the game: the status within the experience or the one kept
  // beside it.
  const isClosed = experience.status === Status.Closed || event?.status === Status.Closed;
  const hasCards = getSortedCardsAndGroupsByDisplayOrder(content).length > 0;
  // The three conditions exclude each other, so one of them shows at a time, with closed winning
  // over having no cards. The key on the list makes React build it afresh for another game, so no
  // local state of the last one is carried over.
  return (
    <>
      <EventStatusPoller selectedEventId={eventId} />
      {isClosed && <EmptyKelvoraState reason={hasBegun(experience, serverTimeOffset) ? 'over' : 'empty'} />}
      {!isClosed && !hasCards && <EmptyExperience eventId={eventId} />}
      {!isClosed && hasCards && (
        <KelvoraListContent key={eventId} eventId={eventId} content={content} meta={metaData} />
      )}
    </>
  );
}

/** All that can be built on one game, as the content service lays it out. */
export const KelvoraExperience = ({ eventId }: { eventId: string }) =>
  useFeatureFlag(Flag.ZEP_ENABLE_KELVORA_TAB) ? (
    <KelvoraContent eventId={eventId} />
  ) : (
    <EmptyKelvoraState reason="unavailable" />
  );
