import { useState } from 'react';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { isServiceResponse } from '#/services/http/answers';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import type { Outcome } from '#/store/inquiry/inquiry';
import { undertake } from '#/store/inquiry/undertake';
import { selectIsGamePlayed } from '../model/promotionSelectors';
import { GAME_PLAYED, promotionsActions } from '../model/promotionsSlice';

/** The card isn't the customer's, or nobody knows yet. */
export type PickProblem = 'failed' | 'unanswered';

type CardId = WildcardGameState['cards'][number]['id'];

export const formatErrorForAnalytics = (error: unknown): string =>
  isServiceResponse(error) ? `API Error [${error.status}]: ${JSON.stringify(error.data)}` : 'Unknown Error';

function describePick({ cards, promoCode, promoName }: WildcardGameState, cardId: CardId | undefined) {
  const order = cards.find(({ id }) => id === cardId)?.order;
  const optionPosition = order === undefined ? undefined : String(order);
  return { module: ModuleNames.WILDCARD_MODAL, promoId: promoCode, promoName, optionPosition };
}

const hasReward = ({ rewardsGiven }: WildcardGameState) => Boolean(rewardsGiven?.length);

/**
 * The game at its service, which counts the first card picked. What becomes of a pick is found out whatever happens to the
 * answer, also when the customer has closed the game. A game that has been played opens with its reward.
 */
export function useWildcardGame() {
  const { methods, analytics, store } = useDependencies();
  const service = methods[HostType.PAPI];
  const [game, setGame] = useState<WildcardGameState>();
  const [pickedCardId, setPickedCardId] = useState<CardId>();
  const [pickProblem, setPickProblem] = useState<PickProblem>();

  /** Elsewhere the game is still on offer, and its reward not known. */
  function noteReward() {
    if (selectIsGamePlayed(store.getState())) return;
    store.dispatch(promotionsActions.updateGenerosityGamesStatus(GAME_PLAYED));
  }
  const { hasFailed } = useAnswerFor('wildcard', {
    start: () => service.getWildcardGameState.fetch(),
    onSuccess(latest) {
      setGame(latest);
      if (hasReward(latest)) noteReward();
    },
  });

  /** Late, too: the customer was told that nobody knows yet. */
  function showOutcome(outcome: Outcome<WildcardGameState, unknown> | undefined) {
    const isTaken = outcome?.type === 'Taken';
    if (isTaken) setGame(outcome.answer);
    const problem = outcome ? 'failed' : 'unanswered';
    setPickProblem(isTaken ? undefined : problem);
  }

  async function pickCard(cardId: CardId) {
    if (!game || pickedCardId !== undefined) return;
    setPickedCardId(cardId);
    const payload = describePick(game, cardId);
    analytics.log(EventNames.WILD_CARD_OPT_IN_SUBMITTED, payload);

    const outcome = await store.dispatch(
      undertake<WildcardGameState>({
        kind: 'card',
        id: game.promoCode ?? '',
        async send() {
          const answer = await service.wildcardPerformAction.fetch(cardId).promise;
          return hasReward(answer) ? { type: 'Taken', answer } : { type: 'Unclear', answer: undefined };
        },
        async lookUp() {
          const answer = await service.getWildcardGameState.fetch().promise;
          return hasReward(answer) ? { type: 'Taken', answer } : { type: 'Unlisted' };
        },
        tell(end) {
          showOutcome(end);
          if (end.type === 'Taken') return noteReward();
          const errorReason = formatErrorForAnalytics(end.answer);
          analytics.log(EventNames.WILD_CARD_OPT_IN_FAILED, { ...payload, errorReason });
        },
      }),
    );
    showOutcome(outcome);
  }

  const reward = game?.rewardsGiven?.[0];
  useWhenOpened(reward, ({ type, description }) => {
    if (!game) return;
    const won = { rewardType: type, rewardName: description };
    analytics.log(EventNames.WILD_CARD_OPT_IN_SUCCESSFUL, { ...describePick(game, pickedCardId), ...won });
  });

  return { game, hasLoadFailed: hasFailed, pickedCardId, pickProblem, pickCard };
}
