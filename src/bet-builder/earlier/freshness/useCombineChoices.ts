import { useEffect, useEffectEvent } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import type { GraphExperience } from '#/services/betBuilder/graphExperience';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import {
  getEventsInBetslip,
  getSelectedChoicesForExperience,
  hasAnyWagers,
} from '../../model/selectors/betslipSelectors';
import { getActiveExperiencesEvents } from '../../model/selectors/eventSelectors';
import { quoteSelection } from '../../quotes/getCombinationQuote';
import { useKeepQuoted } from '../../quotes/useKeepQuoted';
import { getChoiceCombinationQuoteParams, quoteActiveExperiences } from './quoteActiveExperiences';

/** How far the news of the selected choices' games have come. */
const describeMarks = (state: RootState) =>
  getEventsInBetslip(state)
    .map((eventId) => getActiveExperiencesEvents(state)[eventId])
    .map((event) => `${event?.hwm} ${event?.statusHwm}`)
    .join();

/** Has the selected choices quoted together, and again with all that may change their price. */
export function useCombineChoices({ eventId, hwm, statusHwm }: GraphExperience) {
  const dispatch = useStoreDispatch();
  const isGlobalBetslip = useFeatureFlag(Flag.ZEP_OBP_ENABLE_GLOBAL_BETSLIP) === true;
  const selectedChoices = useStateSelector(getSelectedChoicesForExperience);
  const marksOfBetslip = useStateSelector(describeMarks);
  const marks = isGlobalBetslip ? marksOfBetslip : `${hwm} ${statusHwm}`;
  // With a wager prices follow another policy; a customer's rewards come with the quote.
  const hasWagers = useStateSelector(hasAnyWagers);
  const isCustomer = useStateSelector(isLoggedIn);

  const quote = () =>
    dispatch(
      isGlobalBetslip
        ? quoteActiveExperiences()
        : quoteSelection(({ selectedChoiceIds, choicesMap }) =>
            getChoiceCombinationQuoteParams(selectedChoiceIds, choicesMap, () => ({ eventId })),
          ),
    );
  const quoteAgain = useEffectEvent(quote);
  useEffect(() => void quoteAgain(), [selectedChoices, marks, hasWagers, isCustomer]);
  // The betslip of all games is kept whatever page is open.
  useKeepQuoted(quote, !isGlobalBetslip);
}
