/*
 * Hands the outline's choices that exclude each other to `ChoicesSetApart`, which joins them by a
 * line and draws nothing for none.
 */
import { useStateSelector } from '#/store/useStateSelector';
import { getBetslipOutline } from '../getBetslipOutline';
import { ChoicesSetApart } from './ChoicesSetApart';

export const OBPUncombinableChoices = () => (
  <ChoicesSetApart
    uncombinable
    choiceIds={useStateSelector(getBetslipOutline).uncombinable}
    message={QVLocalisedString('betSlipContainer.sameGameParlay.conflict.error2')}
  />
);
