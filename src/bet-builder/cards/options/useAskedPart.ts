import { useEffect, useEffectEvent } from 'react';
import type { Choices, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import type { OperationHandle } from '#/services/http/httpTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { obpActions } from '../../model/obpSlice';
import { getAskedOptions } from '../../model/selectors/eventSelectors';
import { useQuoteChoicesOf } from '../../quotes/useQuoteChoices';

interface AskedPart<Answer> {
  eventId: string;
  id: string;
  start(selectedOptions: SelectedOptions): OperationHandle<Answer>;
  onSuccess(answer: Answer): void;
}

/**
 * While the store holds options that a card or sub card has not come for yet, it is asked for; then its choices get
 * their prices. What the customer chooses meanwhile takes the place of the former question.
 */
export function useAskedPart<Answer extends { choices?: Choices }>({
  eventId,
  id,
  start,
  onSuccess,
}: AskedPart<Answer>) {
  const asked = useStateSelector((state) => getAskedOptions(state, eventId, id));
  const { quoteChoices, cancelRequest, isQuoteLoading } = useQuoteChoicesOf(eventId);
  const { isLoading, hasFailed } = useAnswerFor(asked && JSON.stringify([id, asked]), {
    start: () => start(asked ?? {}),
    onSuccess(answer) {
      onSuccess(answer);
      cancelRequest();
      void quoteChoices(Object.keys(answer.choices ?? {}));
    },
  });

  const dispatch = useStoreDispatch();
  const leave = useEffectEvent(() => {
    // A card that is scrolled away takes its question for prices along: the list has to ask in its place.
    if (isQuoteLoading) dispatch(obpActions.setExperienceState({ eventId, state: { price: 'stale' } }));
  });
  useEffect(() => () => leave(), []);
  return { isCardOptionsLoading: isLoading || isQuoteLoading, isCardOptionsErrored: hasFailed };
}
