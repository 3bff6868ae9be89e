import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { type EventStatuses, Status } from '#/services/betBuilder/experienceDocuments';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { obpActions } from '../model/obpSlice';
import { getChapiExperience, getEventStatus } from '../model/selectors/eventSelectors';
import { getEventsInBetslip, getSelectedChoicesForExperience, hasAnyWagers } from '../model/selectors/betslipSelectors';
import { getCombinationQuoteThunk } from '../quotes/getCombinationQuote';
import { getInterestedEvents, hasNews, hasSelectedChoicesEventStatusChanged } from './eventChanges';
import { getStructureChangesThunk } from './useHandleStaleLogicalClocks';
import { useValidateChoices } from './useValidateChoices';

const POLLING_DELAY_IN_MS = 5000;
/** Games begin late. Who watches came in a second of their own, and so asks in one of their own. */
const LATE_START_DELAY_IN_MS = 120_000;

/** It should have begun by now, and its cards don't say so. */
function isOverdue(state: RootState, eventId: string): boolean {
  const { startTime, inPlay } = getChapiExperience(state, eventId) ?? {};
  const isAhead = inPlay === false && getEventStatus(state, eventId)?.status !== Status.Closed;
  return isAhead && Number(startTime) < Date.now() + (getSessionServerTimeOffset(state) ?? 0);
}

/**
 * Who shows a game's cards asks for them. Of the other games on the betslip only what stands there is wanted, which changes
 * no more once they have begun.
 */
const renewGameThunk =
  (eventId: string): AppThunk =>
  (dispatch, getState, { featureFlags }) => {
    const state = getState();
    if (state.obp.openGames.includes(eventId)) {
      dispatch(obpActions.setExperienceState({ eventId, state: { structure: 'stale' } }));
    } else if (
      !getChapiExperience(state, eventId)?.inPlay &&
      featureFlags.get(Flag.ZEP_ENABLE_CHAPI_STRUCTURE_CHANGE)
    ) {
      void dispatch(getStructureChangesThunk({ eventId }));
    }
  };

/** Asks what has moved of the games on screen and on the betslip, and has all that depends on it asked for again. */
export function usePollAndHandleEventStatusChanges(selectedEventId?: string) {
  const { methods, store } = useDependencies();
  const { validateChoices } = useValidateChoices();

  const getInterest = (state: RootState) => {
    const { choices, experiencesV2 } = state.obp;
    const selectedChoices = getSelectedChoicesForExperience(state);
    return getInterestedEvents({ selectedEventId, selectedChoices, choices, experiencesV2 });
  };
  const isInterested = useStateSelector((state) => getInterest(state).length > 0);
  const { data: changes } = usePollingAPI(
    () => {
      const eventIds = getInterest(store.getState());
      const known = store.getState().obp.experiencesV2;
      const previous = Object.fromEntries(
        eventIds.map((eventId) => {
          const { logicalClock, status } = known[eventId] ?? {};
          return [eventId, { logicalClock, status }];
        }),
      );
      return methods[HostType.CHAPI].getEventsStatusDelta({ eventIds, previous });
    },
    POLLING_DELAY_IN_MS,
    isInterested,
  );

  // Not every service moves a clock for a game that begins.
  const isInFront = useHostScreenIsActive();
  const renewOverdue = useEffectEvent(() => {
    const state = store.getState();
    for (const eventId of getInterest(state)) if (isOverdue(state, eventId)) store.dispatch(renewGameThunk(eventId));
  });
  useEffect(() => {
    if (!isInFront) return undefined;
    renewOverdue();
    const timer = setInterval(() => renewOverdue(), LATE_START_DELAY_IN_MS);
    return () => clearInterval(timer);
  }, [isInFront, selectedEventId]);

  function apply(news: EventStatuses) {
    const { dispatch, getState } = store;
    for (const [eventId, { logicalClock, status }] of Object.entries(news)) {
      dispatch(obpActions.setLogicalClock({ eventId, logicalClock, status }));
      if (logicalClock?.structure !== undefined) dispatch(renewGameThunk(eventId));
    }
    void dispatch(getCombinationQuoteThunk());
    dispatch(obpActions.setExperienceStateStaleValues(news));
    const state = getState();
    if (hasSelectedChoicesEventStatusChanged(getEventsInBetslip(state), news)) {
      void validateChoices(getSelectedChoicesForExperience(state));
    }
  }
  // For who comes back they are old: the store may know better by then.
  useWhenOpened(hasNews(changes) ? changes : undefined, apply);

  // With a wager on the betslip, prices follow another policy; when the last one goes, those that just moved leave it.
  const hasWagers = useStateSelector(hasAnyWagers);
  const followPolicy = useEffectEvent(() => {
    if (hasWagers || hasNews(changes)) void store.dispatch(getCombinationQuoteThunk());
  });
  useEffect(() => followPolicy(), [hasWagers]);
}

/** Draws nothing. */
export function EventStatusPoller({ selectedEventId }: { selectedEventId?: string }) {
  usePollAndHandleEventStatusChanges(selectedEventId);
  return null;
}
