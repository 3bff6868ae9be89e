import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { useHasPromoCodesInStraightBets } from '../../betCell/useHasPromoCodesInStraightBets';
import { StraightsInfo } from '../../help/StraightsInfo';
import { BetslipExpanderHeader } from '../../frame/BetslipExpanderHeader';

export const BetslipStraightsExpanderHeader = () => (
  <BetslipExpanderHeader
    expanderKey="straightsExpanded"
    eventLabel="singles"
    sectionHeaderCopy={QVLocalisedString('betSlipContainer.v2.straightsHeader')}
    accessibilityLabelExpandCopy={QVLocalisedString('betSlipContainer.straights.expand')}
    accessibilityLabelCloseCopy={QVLocalisedString('betSlipContainer.straights.close')}
    accessibilityHintCopy={QVLocalisedString('betSlipContainer.straights.expandHint')}
  >
    <StraightsInfo />
    {useHasPromoCodesInStraightBets() && <Icon name="promoTag" size={17} />}
  </BetslipExpanderHeader>
);
