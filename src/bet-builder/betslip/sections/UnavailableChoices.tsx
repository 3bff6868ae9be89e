/*
 * Hands the outline's unavailable choices to `ChoicesSetApart`, marked as suspended; an empty list
 * draws nothing.
 */
import { useStateSelector } from '#/store/useStateSelector';
import { getBetslipOutline } from '../getBetslipOutline';
import { ChoicesSetApart } from './ChoicesSetApart';

export const UnavailableChoices = () => (
  <ChoicesSetApart
    isSuspended
    choiceIds={useStateSelector(getBetslipOutline).unavailable}
    message={QVLocalisedString('obp.betslip.unavailableSelections')}
  />
);
