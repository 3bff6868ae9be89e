import { useEffect, useRef, useState } from 'react';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { isServiceResponse } from '#/services/http/answers';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import { promotionsActions } from '../model/promotionsSlice';

type CardId = WildcardGameState['cards'][number]['id'];

/** Nobody watches a card float for longer. */
const LONGEST_WAIT_IN_MS = 30_000;

const REQUEST_TIMEOUT = 408;
/** The service says no: it would say so again. */
const isRefusal = (error: unknown) =>
  isServiceResponse(error) && error.status < 500 && error.status !== REQUEST_TIMEOUT;

export const formatErrorForAnalytics = (error: unknown): string =>
  isServiceResponse(error) ? `API Error [${error.status}]: ${JSON.stringify(error.data)}` : 'Unknown Error';

function describePick({ cards, promoCode, promoName }: WildcardGameState, cardId: CardId | undefined) {
  const order = cards.find(({ id }) => id === cardId)?.order;
  const optionPosition = order === undefined ? undefined : String(order);
  return { module: ModuleNames.WILDCARD_MODAL, promoId: promoCode, promoName, optionPosition };
}

/**
 * The game at its service. A card that is picked stays picked, whatever happens to the answer: the same pick is sent
 * again until one comes, and the service counts the first. A game that has been played opens with its reward.
 */
export function useWildcardGame() {
  const { methods, analytics, store } = useDependencies();
  const service = methods[HostType.PAPI];
  const [game, setGame] = useState<WildcardGameState>();
  const [pickedCardId, setPickedCardId] = useState<CardId>();
  const [hasPickFailed, setHasPickFailed] = useState(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  const { hasFailed } = useAnswerFor('wildcard', {
    start: () => service.getWildcardGameState.fetch(),
    onSuccess: setGame,
  });

  async function pickCard(cardId: CardId) {
    if (!game || pickedCardId !== undefined) return;
    setPickedCardId(cardId);
    const payload = describePick(game, cardId);
    analytics.log(EventNames.WILD_CARD_OPT_IN_SUBMITTED, payload);

    const end = Date.now() + LONGEST_WAIT_IN_MS;
    let lastError: unknown;
    const played = await askUntilAnswered(
      async () => {
        try {
          const answer = await withTimeLimit(service.wildcardPerformAction.fetch(cardId), end - Date.now());
          if (answer.rewardsGiven?.length) return answer;
          throw new Error('No reward under the card');
        } catch (error) {
          lastError = error;
          throw error;
        }
      },
      () => isOpen.current && !isRefusal(lastError) && Date.now() < end,
    );
    if (!isOpen.current) return;
    if (!played) {
      setHasPickFailed(true);
      const errorReason = formatErrorForAnalytics(lastError);
      return analytics.log(EventNames.WILD_CARD_OPT_IN_FAILED, { ...payload, errorReason });
    }
    setGame(played);
    store.dispatch(promotionsActions.updateGenerosityGamesStatus('COMPLETED'));
  }

  const reward = game?.rewardsGiven?.[0];
  useWhenOpened(reward, ({ type, description }) => {
    if (!game) return;
    const won = { rewardType: type, rewardName: description };
    analytics.log(EventNames.WILD_CARD_OPT_IN_SUCCESSFUL, { ...describePick(game, pickedCardId), ...won });
  });

  return { game, hasLoadFailed: hasFailed, pickedCardId, hasPickFailed, pickCard };
}
