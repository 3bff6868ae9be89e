/*
 * Fills the common expander header for the straight bets, tells it whether one of them has a
 * wager, and adds the explanation and, if promo codes apply, a tag.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useHasPromoCodesInStraightBets } from '../../betCell/useHasPromoCodesInStraightBets';
import { StraightsInfo } from '../../help/StraightsInfo';
import { BetslipExpanderHeader } from '../../frame/BetslipExpanderHeader';
import { getHasWagerOfKind } from '../../model/selectors/betKeySelectors';

/**
 * Both hooks are called within the JSX, yet on each render and in the same order. The promo hook
 * has to stay to the left of its &&: behind a condition it would break React's rules of hooks.
 */
export const BetslipStraightsExpanderHeader = () => (
  <BetslipExpanderHeader
    expanderKey="straightsExpanded"
    eventLabel="singles"
    hasWager={useStateSelector(getHasWagerOfKind(BetStateId.SINGLE))}
    sectionHeaderCopy={QVLocalisedString('betSlipContainer.v2.straightsHeader')}
    accessibilityLabelExpandCopy={QVLocalisedString('betSlipContainer.straights.expand')}
    accessibilityLabelCloseCopy={QVLocalisedString('betSlipContainer.straights.close')}
    accessibilityHintCopy={QVLocalisedString('betSlipContainer.straights.expandHint')}
  >
    <StraightsInfo />
    {useHasPromoCodesInStraightBets() && <Icon name="promoTag" size={17} />}
  </BetslipExpanderHeader>
);
