/*
 * Fetches a game afresh, adds the cards the store lacks, then replaces the structure. However the
 * request ends, price and status are marked stale so that they are asked for again.
 */
import { HostType } from '#/config/environment/hostTypes';
import { describeFailure } from '#/services/http/describeFailure';
import type { AppThunk } from '#/store/storeTypes';
import { obpActions } from '../model/obpSlice';
import { getChapiExperience } from '../model/selectors/eventSelectors';

/** The game has other cards now. Their choices need states and prices, also when nothing could be learned. */
export const getStructureChangesThunk =
  ({ eventId }: { eventId: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods }) => {
    try {
      const answer = await methods[HostType.CHAPI].getInitialExperience({ eventId }).promise;
      const { experience, choices } = answer;
      // An answer for another game, or without one, changes no cards; the finally block still runs
      // on this return.
      if (experience?.eventId !== eventId) return;
      // Read after the await, so cards that arrived during the request count as known.
      const known = getChapiExperience(getState(), eventId)?.content?.cards ?? {};
      for (const card of Object.values(experience.content?.cards ?? {})) {
        if (card.id in known) continue;
        dispatch(obpActions.setNewChapiCard({ response: { card, choices }, eventId }));
      }
      // Comes after the loop, so the new cards are dispatched before the structure that arranges
      // them.
      dispatch(obpActions.setNewChapiStructure({ structureResponse: experience, eventId }));
    } catch (error) {
      console.warn('CHAPI structure request error', describeFailure(error));
    } finally {
      dispatch(obpActions.setExperienceState({ eventId, state: { price: 'stale', status: 'stale' } }));
    }
  };
