/*
 * Sets up the shared expander header for the same game section, with that section's key, event
 * label and copy, and puts SgpInfo inside it.
 */
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { SgpInfo } from '../help/SgpInfo';
import { BetslipExpanderHeader } from '../frame/BetslipExpanderHeader';
import { getHasWagerOfKind } from '../model/selectors/betKeySelectors';

/**
 * The hook call among the props runs on every render without a condition, as hooks must. It tells
 * the header whether a same game bet has a wager.
 */
export const BetslipSgpExpanderHeader = () => (
  <BetslipExpanderHeader
    expanderKey="sgpExpanded"
    eventLabel="sgps"
    hasWager={useStateSelector(getHasWagerOfKind(BetStateId.SAME_GAME))}
    sectionHeaderCopy={QVLocalisedString('betSlipContainer.v2.sgpHeader')}
    accessibilityLabelExpandCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.expand')}
    accessibilityLabelCloseCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.close')}
    accessibilityHintCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.expandHint')}
  >
    <SgpInfo />
  </BetslipExpanderHeader>
);
