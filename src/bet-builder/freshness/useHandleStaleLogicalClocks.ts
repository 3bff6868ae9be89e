/*
 * Keeps the choices of a game on screen up to date by acting on the stale marks in its stored
 * state. A stale structure is fetched first, and the thunk then marks price and status stale,
 * which starts a second round for the choices. Otherwise choices are validated or quoted directly,
 * as their marks demand. Marks are reset as soon as the requests are sent, and leaving the game
 * sets price and status stale again.
 */
import { useEffect, useEffectEvent } from 'react';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import type { BuilderCard } from '#/services/betBuilder/experienceDocuments';
import { describeFailure } from '#/services/http/describeFailure';
import type { AppThunk } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { obpActions } from '../model/obpSlice';
import { getChapiExperience, getEventStatus } from '../model/selectors/eventSelectors';
import { useQuoteChoicesOf } from '../quotes/useQuoteChoices';
import { useValidateChoices } from './useValidateChoices';

/** The game has other cards now, or has begun. Its choices need states and prices, also when nothing could be learned. */
export const getStructureChangesThunk =
  ({ eventId }: { eventId: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods }) => {
    try {
      const answer = await methods[HostType.CHAPI].getInitialExperience({ eventId }).promise;
      const { experience, choices } = answer;
      // The return skips the store updates but not the finally block, so the choices are still
      // marked.
      if (experience?.eventId !== eventId) return;
      // Taken after the await, to compare with the cards held when the answer arrives. Without
      // stored content the loop adds nothing, though the structure is still set.
      const known = getChapiExperience(getState(), eventId)?.content;
      for (const card of Object.values(experience.content?.cards ?? {})) {
        // Of a game that only the betslip shows, no cards are kept.
        if (!known || card.id in (known.cards ?? {})) continue;
        dispatch(obpActions.setNewChapiCard({ response: { card, choices }, eventId }));
      }
      dispatch(obpActions.setNewChapiStructure({ structureResponse: experience, eventId }));
    } catch (error) {
      console.warn('CHAPI structure request error', describeFailure(error));
    } finally {
      dispatch(obpActions.setExperienceState({ eventId, state: { price: 'stale', status: 'stale' } }));
    }
  };

/** Of cards with sub cards, theirs. */
export function getChoicesForExperience(cards: readonly BuilderCard[]): string[] {
  // Legs win over sub cards even when the list is empty. A card with legs a and b and one whose
  // sub cards hold b and c give a, b, c; legs without a choice id drop out.
  const ids = cards
    .flatMap(({ legs, subCards = {} }) => legs ?? Object.values(subCards).flatMap((subCard) => subCard.legs ?? []))
    .flatMap(({ choiceId }) => choiceId ?? []);
  return [...new Set(ids)];
}

const fresh = { price: 'fresh', status: 'fresh', structure: 'fresh' } as const;

/** While a game's cards are on screen, what has become stale of them is asked for again. */
export function useHandleStaleLogicalClocks({ eventId, cards }: { eventId: string; cards: readonly BuilderCard[] }) {
  const dispatch = useStoreDispatch();
  // A flag that isn't known yet is undefined and counts as off.
  const followsStructure = useFeatureFlag(Flag.ZEP_ENABLE_CHAPI_STRUCTURE_CHANGE) === true;
  const event = useStateSelector((state) => getEventStatus(state, eventId));
  // A game without stored state counts as fresh, so nothing is requested for it.
  const { state = fresh } = event?.kelvora ?? {};
  const { quoteChoices } = useQuoteChoicesOf(eventId);
  const validation = useValidateChoices(event?.logicalClock?.status);

  // As an effect event it reads the cards, marks and clock of the latest render, while the effect
  // below depends only on staleness and the game.
  const refresh = useEffectEvent(() => {
    // Choices wait here, because the cards may be about to change. With the flag off, a stale
    // structure alone sends no request and is just reset.
    if (followsStructure && state.structure === 'stale') void dispatch(getStructureChangesThunk({ eventId }));
    else {
      const choiceIds = getChoicesForExperience(cards);
      if (state.status === 'stale') void validation.validateChoices(choiceIds);
      if (state.price === 'stale') void quoteChoices(choiceIds);
    }
    // Reset without waiting for the answers. The structure thunk sets its stale marks after its
    // request, so isStale goes from false to true again and the effect runs once more; a reset
    // after the answer would wipe those marks.
    dispatch(obpActions.setExperienceState({ eventId, state: fresh }));
  });
  const isStale = Object.values(state).includes('stale');
  useEffect(() => {
    if (isStale) refresh();
  }, [isStale, eventId]);

  // Who comes back is to see what stands by then.
  useEffect(
    () => () => void dispatch(obpActions.setExperienceState({ eventId, state: { price: 'stale', status: 'stale' } })),
    [dispatch, eventId],
  );
}
