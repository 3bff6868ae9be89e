import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';
import { getNumberOfSelectionsInBetslip, getRequestingBets } from '../model/selectors/betslipSelectors';
import { flushAmounts } from '../wager/useAmountText';
import { getBetPreviewSummary, getBetPreviewText } from './getBetPreview';
import { FastBetHeaderSummary } from './header/FastBetHeaderSummary';
import { FastBetTitle } from './header/FastBetTitle';

interface FastBetHeaderProps {
  errorCopy: string;
  betKey: BetKey | undefined;
  isExpanded: boolean;
  expandable?: boolean;
  onToggleMode(): void;
}

/** How much is on the betslip, the way there, and what the bet would win. */
export function FastBetHeader({ errorCopy, betKey, isExpanded, expandable = true, onToggleMode }: FastBetHeaderProps) {
  const { store, analytics } = useDependencies();
  const count = useStateSelector(getNumberOfSelectionsInBetslip);
  const preview = useStateSelector(getBetPreviewText(betKey));
  const summary = useStateSelector(getBetPreviewSummary(betKey));
  const isPricing = useStateSelector(getRequestingBets);
  function openBetslip() {
    flushAmounts();
    store.dispatch(betslipActions.updateMode(BetslipMode.STRAIGHTS));
    analytics.log(EventNames.FAST_BET_TRANSITIONED, {
      eventCategory: EventCategories.BETSLIP,
      eventLabel: 'betslip_text',
      module: BetModule.FAST_BET,
    });
  }
  return (
    <Row
      alignChildren="center"
      gap="siblingSpace"
      paddingLeft="screenEdge"
      paddingRight={expandable && !errorCopy ? 4 : 'screenEdge'}
    >
      <FastBetTitle
        title={QVLocalisedString('betActionButton.betSlip')}
        count={count}
        accessibilityLabel={QVLocalisedString('betActionButton.goToBetslip')}
        onInteraction={openBetslip}
      />
      <FastBetHeaderSummary
        title={preview}
        subtitle={summary}
        subtitleColor="contentSubtle"
        isVisible={!isPricing}
        error={errorCopy}
        isExpanded={isExpanded}
        isExpandable={expandable}
        styleType="bab"
        accessibilityLabel={errorCopy || preview || QVLocalisedString('betActionButton.betSlip')}
        onInteraction={openBetslip}
        onErrorInteraction={openBetslip}
        onToggle={onToggleMode}
      />
    </Row>
  );
}
