/*
 * Fills the common expander header with the key, event label and copy of the same game parlay
 * section, and places the section's explanation inside it.
 */
import { SectionInfo } from '../../help/SectionInfo';
import { BetslipExpanderHeader } from './BetslipExpanderHeader';

/**
 * Unlike the header of the straight bets, this one passes no hasWager. The body of the explanation
 * is a list, here with a single paragraph.
 */
export const BetslipSgpExpanderHeader = () => (
  <BetslipExpanderHeader
    expanderKey="sgpExpanded"
    eventLabel="sgps"
    sectionHeaderCopy={QVLocalisedString('betSlipContainer.v2.sgpHeader')}
    accessibilityLabelExpandCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.expand')}
    accessibilityLabelCloseCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.close')}
    accessibilityHintCopy={QVLocalisedString('betSlipContainer.sameGameParlay.expander.expandHint')}
  >
    <SectionInfo
      copy={{
        header: QVLocalisedString('betSlipContainer.betslipInfoModal.sgpBets.header'),
        body: [QVLocalisedString('betSlipContainer.betslipInfoModal.sgpBets.body')],
      }}
      iconName="sgpInfo"
      iconWidth={96}
      iconHeight={96}
    />
  </BetslipExpanderHeader>
);
