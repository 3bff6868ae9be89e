/*
 * Watches the store for cards that hold an error, and has their choices asked for again while
 * there are such cards. Each try lists the failed cards anew, so those that have recovered are no
 * longer sent.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getExperienceChoices } from '../../model/selectors/cardSelectors';
import { useExperienceContext } from '../experience/ExperienceContext';
import { useQuoteBatchedChoices } from '../useQuoteBatchedChoices';
import { getChoicesThunk } from './getChoices';

const listFailedCards = (state: RootState) =>
  Object.entries(getExperienceChoices(state)).flatMap(([cardKey, { error }]) => (error ? cardKey : []));

/** Choices that couldn't be had are asked for until they come. */
export function useRetryFailedCards() {
  const { store } = useDependencies();
  const { experience, experienceKey } = useExperienceContext();
  const { quoteChoices } = useQuoteBatchedChoices();
  // Only a boolean: a second card that fails while the first is being retried starts no second
  // round, but joins the next try.
  const hasFailed = useStateSelector((state) => listFailedCards(state).length > 0);

  const ask = useEffectEvent(async () => {
    // With no new options the stored ones are used as they stand.
    const cardsWithChanges = listFailedCards(store.getState()).map((cardKey) => ({ cardKey, newOptions: {} }));
    const request = { experience, experienceKey, cardsWithChanges, isRepeated: true };
    const choices = await store.dispatch(getChoicesThunk(request));
    void quoteChoices(choices.flatMap(({ id }) => id || []));
    // getChoicesThunk doesn't reject when the service fails, so the state has to tell. The throw
    // reports the try as failed to askUntilAnswered.
    if (listFailedCards(store.getState()).length > 0) throw new Error('Some choices are missing.');
  });
  useEffect(() => {
    if (!hasFailed) return;
    let isMounted = true;
    void askUntilAnswered(
      () => ask(),
      () => isMounted,
    );
    // Runs on unmount and also when hasFailed turns false, so either one ends the round.
    return () => void (isMounted = false);
  }, [hasFailed]);
}
