import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { EventStatuses } from '#/services/betBuilder/experienceDocuments';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { obpActions } from '../model/obpSlice';
import { getEventsInBetslip, getSelectedChoicesForExperience, hasAnyWagers } from '../model/selectors/betslipSelectors';
import { getCombinationQuoteThunk } from '../quotes/getCombinationQuote';
import { getInterestedEvents, hasNews, hasSelectedChoicesEventStatusChanged } from './eventChanges';
import { useValidateChoices } from './useValidateChoices';

const POLLING_DELAY_IN_MS = 5000;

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

  function apply(news: EventStatuses) {
    const { dispatch, getState } = store;
    for (const [eventId, { logicalClock, status }] of Object.entries(news)) {
      dispatch(obpActions.setLogicalClock({ eventId, logicalClock, status }));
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
