/*
 * Gives a card or sub card its selected options from the store and the functions that change them.
 * A change is dispatched as a thunk with the experience and the quoting function, and the result
 * returns through the selector. Sliders use changeOptions directly, while choices from a list go
 * through chooseOption, which adds logging and a vibration.
 */
import type { GraphCard, GraphSubCard } from '#/services/betBuilder/graphExperience';
import { hapticFeedback } from '#/shell/device/haptics';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logFilterAppliedThunk } from '../../../analytics/cardEvents';
import type { CardOptionChange } from '../../../model/cards/cardReducers';
import { getSelectedOptionsForCard } from '../../../model/selectors/cardSelectors';
import { handleCardOptionsChangeThunk } from '../../choices/requestChoices';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { useQuoteBatchedChoices } from '../../useQuoteBatchedChoices';

interface CardWithOptions {
  /** The parent's, for a sub card. */
  cardType: string;
  /**
   * For a sub card this is the sub card itself, even though the type beside it is the parent's.
   */
  card: GraphCard | GraphSubCard;
  cardKey: string;
  cardGroupId?: string;
}

/** The options that a card shows now, and how to choose others. */
export function useCardOptions({ cardType, card, cardKey, cardGroupId }: CardWithOptions) {
  const dispatch = useStoreDispatch();
  const { experience, experienceKey } = useExperienceContext();
  const { quoteChoices } = useQuoteBatchedChoices();
  const selectedOptions = useStateSelector((state) => getSelectedOptionsForCard(state, cardKey));
  // Not every card or sub card has this field, so its presence is tested first.
  const staticLines = 'staticLines' in card ? card.staticLines : undefined;

  function changeOptions(change: Pick<CardOptionChange, 'type' | 'newValue'>) {
    // The static lines are turned from a list into an object by period: entries for "A" and "B"
    // become { A: …, B: … }. If two share a period, the later one stays. Without static lines the
    // field is undefined.
    const newOptions = {
      ...change,
      cardType,
      staticLines: staticLines && Object.fromEntries(staticLines.map((line) => [line.period, line])),
    };
    const place = { cardKey, card, cardGroupId };
    dispatch(handleCardOptionsChangeThunk({ ...place, newOptions, experience, experienceKey, quoteChoices }));
  }
  /** From a list; `label` is how the list calls the option. */
  function chooseOption(filterName: 'periods' | 'teams', newValue: readonly string[], label?: string) {
    // The change is dispatched before it is logged. The label is used for logging only; the store
    // gets the ids.
    changeOptions({ type: filterName, newValue });
    dispatch(logFilterAppliedThunk({ filterName, filterType: 'list', filterValue: label, cardType }));
    hapticFeedback('impactLight');
  }
  return { selectedOptions, changeOptions, chooseOption };
}
