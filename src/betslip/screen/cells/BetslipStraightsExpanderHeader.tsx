import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { useHasPromoCodesInStraightBets } from '../../betCell/useHasPromoCodesInStraightBets';
import { SectionInfo } from '../../help/SectionInfo';
import { BetslipExpanderHeader } from './BetslipExpanderHeader';

export const BetslipStraightsExpanderHeader = () => (
  <BetslipExpanderHeader
    expanderKey="straightsExpanded"
    eventLabel="singles"
    sectionHeaderCopy={QVLocalisedString('betSlipContainer.v2.straightsHeader')}
    accessibilityLabelExpandCopy={QVLocalisedString('betSlipContainer.straights.expand')}
    accessibilityLabelCloseCopy={QVLocalisedString('betSlipContainer.straights.close')}
    accessibilityHintCopy={QVLocalisedString('betSlipContainer.straights.expandHint')}
  >
    <SectionInfo
      copy={{
        header: QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.header'),
        body: [
          QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.row1'),
          QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.row2'),
        ],
      }}
      iconName="straightsInfo"
      iconWidth={96}
      iconHeight={96}
    />
    {useHasPromoCodesInStraightBets() && <Icon name="promoTag" size={17} />}
  </BetslipExpanderHeader>
);
