import { SgpInfo } from '../help/SgpInfo';
import { BetslipExpanderHeader } from '../frame/BetslipExpanderHeader';

export const BetslipSgpExpanderHeader = () => (
  <BetslipExpanderHeader
    expanderKey="sgpExpanded"
    eventLabel="sgps"
    sectionHeaderCopy={QVLocalisedString('betSlipContainer.v2.sgpHeader')}
    accessibilityLabelExpandCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.expand')}
    accessibilityLabelCloseCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.close')}
    accessibilityHintCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.expandHint')}
  >
    <SgpInfo />
  </BetslipExpanderHeader>
);
