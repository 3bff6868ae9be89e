/*
 * Asks for choices in an effect that runs when the experience's key, its status or its number of
 * cards changes. Each run picks its cards from the store as it is at that moment and passes them
 * to requestChoicesAndPrices. A ref holds the key whose first request has been made, which tells
 * the opening request from the later ones.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useStateSelector } from '#/store/useStateSelector';
import { getObpExperiences } from '../../model/selectors/cardSelectors';
import { useExperienceContext } from '../experience/ExperienceContext';
import { useQuoteBatchedChoices } from '../useQuoteBatchedChoices';
import { getAllCardsToRequest, getInitialCardsToRequest, getNewCardsToRequest } from './cardsWithChanges';
import { requestChoicesAndPrices } from './requestChoices';

/** Has choices made for the cards that show first, and for those that come later. */
export function useGetChoicesAndPricesForNewCards() {
  const { store, featureFlags } = useDependencies();
  const { experience, experienceKey } = useExperienceContext();
  const { quoteChoices } = useQuoteBatchedChoices();
  const status = useStateSelector((state) => getObpExperiences(state)[experienceKey]?.status);
  // A number, not the options themselves: another option for a card that is already there leaves
  // it the same, so the effect doesn't run for it.
  const cardCount = useStateSelector(
    (state) => Object.keys(getObpExperiences(state)[experienceKey]?.selectedOptions ?? {}).length,
  );
  /** The first choices are asked for once, however often the experience changes until they come. */
  const openedKey = useRef<string>(undefined);

  function listCards() {
    const { selectedOptions = {}, choicesForCard = {} } = getObpExperiences(store.getState())[experienceKey] ?? {};
    if (status === 'initial' && openedKey.current !== experienceKey) {
      // Marked before anything is sent, so that a second run with the status still 'initial' falls
      // through to the new cards below. Another game's key differs from the mark and gets an
      // opening request of its own.
      openedKey.current = experienceKey;
      return featureFlags.get(Flag.ZEP_ENABLE_SPLIT_INITIAL_CHOICE_REQUESTS)
        ? getInitialCardsToRequest({ experienceContent: experience.content, selectedOptions })
        : getAllCardsToRequest(selectedOptions);
    }
    const mayHaveNew = status === 'initial' || status === 'new_choices_to_fetch';
    return mayHaveNew && featureFlags.get(Flag.ZEP_ENABLE_NEW_PLAYER_FIX)
      ? getNewCardsToRequest(selectedOptions, choicesForCard)
      : [];
  }
  // Reads the latest experience and quoteChoices without having them as dependencies, so a fresh
  // object under the same key doesn't cause a request.
  const request = useEffectEvent(() => {
    const cardsWithChanges = listCards();
    if (cardsWithChanges.length === 0) return;
    requestChoicesAndPrices(store.dispatch, quoteChoices, { experience, experienceKey, cardsWithChanges });
  });
  useEffect(() => request(), [experienceKey, status, cardCount]);
}
