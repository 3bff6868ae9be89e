/*
 * Draws the foot of the betslip from the store: the outline tells which selections combine, the
 * kind names the bet they would make, and the bet itself may be absent while title and notices
 * still show. Without a usable selection nothing is drawn. If no bet exists and some selections
 * exclude each other, a notice takes the place of everything else.
 */
import { BetTitle } from '#/betslip/betCell/BetTitle';
import { getCombinedBetName } from '#/betslip/betCell/getCombinedBetName';
import { UncombinableBet } from '#/betslip/betCell/UncombinableBet';
import { SuspendedOrClosedSelections } from '#/betslip/notices/SuspendedOrClosedSelections';
import { WarningBox } from '#/betslip/notices/WarningBox';
import { SGPMultiplesSummary } from '#/betslip/sameGame/SGPMultiplesSummary';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { useStateSelector } from '#/store/useStateSelector';
import { BetId } from '../../model/bets/betIds';
import { getIsRequestingBets, getIsSelectionQuoted } from '../../model/selectors/betslipSelectors';
import { BetPayment } from '../amounts/BetPayment';
import { getBetOnAll, getBetslipOutline, getIsUnpriced, getPreferredBetCombination } from '../getBetslipOutline';
import { BetPrice } from '../legs/BetPrice';
import { betVariants } from '../legs/betVariants';

/** What all selections make together, its price, and what is paid for it; or what stands in its way. */
export function BetOnAll() {
  const bet = useStateSelector(getBetOnAll);
  const kind = useStateSelector(getPreferredBetCombination);
  // Derived from the usable selections, not from a quote, so the title can name the bet while bet
  // is still undefined.
  const { parlays, others, uncombinable, unavailable } = useStateSelector(getBetslipOutline);
  const isQuoted = useStateSelector(getIsSelectionQuoted);
  const isRequesting = useStateSelector(getIsRequestingBets);
  const isUnpriced = useStateSelector(getIsUnpriced);
  // Counts only legs that combine: one parlay of 3 choices and 2 others give 3 + 2 = 5. A single
  // leg gets no title row and no bet name.
  const legCount = parlays.flatMap(({ choiceIds }) => choiceIds).length + others.length;

  // The early returns stay below the selectors, because hooks must run in the same order on each
  // render.
  if (!kind) return null;
  const variant = betVariants[kind];
  // Stands before the leg count check: when all usable selections exclude each other, the count is
  // 0, and that check would hide this notice.
  if (!bet && uncombinable.length > 0)
    return <UncombinableBet variant={variant === 'sgp_with_leg_count' ? 'sgp' : variant} />;
  if (legCount === 0) return null;
  return (
    <Column paddingX="screenEdge" paddingTop="small" paddingBottom="siblingSpace" gap="siblingSpace">
      {legCount > 1 && (
        <Row alignChildren="center" contentDistribution="space-between" gap="siblingSpace" minHeight={24}>
          <BetTitle variant={variant} legCount={legCount} showsLegCount />
          {/* Otherwise it is that of the selections before. */}
          {bet && isQuoted && (
            <AnimatableView isVisible={!isRequesting}>
              <BetPrice bet={bet} />
            </AnimatableView>
          )}
        </Row>
      )}
      {kind === BetId.OBP_SAME_GAME_MULTI && (
        <Row>
          <SGPMultiplesSummary
            styling="myBets"
            includesMultipleSGP={parlays.length}
            includesSelections={others.length}
          />
        </Row>
      )}
      {unavailable.length > 0 && <SuspendedOrClosedSelections />}
      {isUnpriced && <WarningBox text={QVLocalisedString('betslipErrorText.unpriced')} />}
      {bet && (
        <BetPayment isBetOnAll bet={bet} betName={legCount > 1 ? getCombinedBetName(variant, legCount) : undefined} />
      )}
    </Column>
  );
}
