/*
 * Draws the bar with two tap targets: the title leads to the betslip, while the summary opens or
 * closes the bet. The summary's title and subtitle are worked out from the store by the selectors
 * in getHeaderSummary. An error changes the summary's role, since a tap on it then leads to the
 * betslip as well. Whether the bar is expanded is decided by the parent, which passes the state
 * and its toggle.
 */
import { FastBetHeaderSummary } from '#/betslip/fastBet/header/FastBetHeaderSummary';
import { FastBetTitle } from '#/betslip/fastBet/header/FastBetTitle';
import { getErrorFromChoiceFailures } from '#/betslip/notices/errorTexts/choiceFailures';
import { flushAmounts } from '#/betslip/wager/useAmountText';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useNavigation } from '#/navigation/router/useNavigation';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsUnpriced } from '../betslip/getBetslipOutline';
import { getObpBetslipRoute } from '../betslip/obpBetslipRoute';
import {
  getChoiceFailures,
  getIsAnySelectedChoicesSuspended,
  getIsRequestingBets,
  getSelectedChoicesCount,
} from '../model/selectors/betslipSelectors';
import { getHeaderSummarySubtitle, getHeaderSummaryTitle } from './getHeaderSummary';

interface OBPFastBetHandleProps {
  isExpanded: boolean;
  toggleExpanded(): void;
}

/** How much is on the bet builder's betslip, the way there, and what the bet would win. */
export function OBPFastBetHandle({ isExpanded, toggleExpanded }: OBPFastBetHandleProps) {
  const { navigate } = useNavigation();
  const isSuspended = useStateSelector(getIsAnySelectedChoicesSuspended);
  const failures = useStateSelector(getChoiceFailures);
  const isUnpriced = useStateSelector(getIsUnpriced);
  // A missing price goes before suspensions and choice failures: with both present, only the
  // unpriced text is shown. The result also sets the right padding of the row below.
  const error = isUnpriced
    ? QVLocalisedString('betslipErrorText.unpriced')
    : getErrorFromChoiceFailures(isSuspended, failures);
  function navigateToBetslip() {
    // Amounts are flushed before the route is worked out and opened; keep this order, so that the
    // navigation doesn't start ahead of the flush.
    flushAmounts();
    const { route, parameters } = getObpBetslipRoute();
    navigate(route, parameters);
  }
  // Several selectors are read inside the props, so this return must stay unconditional under the
  // rules of hooks. In isVisible the hook has to remain the left operand: with isUnpriced first, a
  // true value would skip the hook call. The summary hides while bets are requested, except when
  // unpriced, as that error is to be read at once.
  return (
    <Row
      alignChildren="center"
      gap="small"
      paddingY="smaller"
      paddingLeft="screenEdge"
      paddingRight={error ? 'screenEdge' : 4}
      testID="kelvora-fast-bet-header"
    >
      <FastBetTitle
        title={QVLocalisedString('obp.betslip.header.title', { obpExperienceName: EventContentDisplayTypes.Kelvora })}
        betslipName={EventContentDisplayTypes.Kelvora}
        count={useStateSelector(getSelectedChoicesCount)}
        onInteraction={navigateToBetslip}
      />
      <FastBetHeaderSummary
        title={useStateSelector(getHeaderSummaryTitle)}
        subtitle={useStateSelector(getHeaderSummarySubtitle)}
        isVisible={!useStateSelector(getIsRequestingBets) || isUnpriced}
        error={error}
        isExpanded={isExpanded}
        styleType="bab"
        onInteraction={toggleExpanded}
        onErrorInteraction={navigateToBetslip}
      />
    </Row>
  );
}
