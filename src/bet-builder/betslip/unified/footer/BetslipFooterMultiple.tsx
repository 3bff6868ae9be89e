/*
 * Draws the bet that all selections make together: icon, title and price in one row, then an
 * optional multiples summary, then at most one warning. The leg flags drive both the price and the
 * warning: uncombinable legs take the price away, unavailable legs alone leave it standing, and
 * getWarning turns the same flags into the text.
 */
import { WarningBox } from '#/betslip/notices/WarningBox';
import LocalisedString from '#/config/copy/LocalisedString';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { Flex, HeaderText } from '#/design-system/talvora';
import { SGPMultiplesSummary, type SGPMultiplesSummaryProps } from '#/betslip/sameGame/SGPMultiplesSummary';
import { BetslipOdds, type BetslipOddsProps } from '#/bet-builder/odds/BetslipOdds';
import { SGPMultiBetIcon } from '#/betslip/betCell/SGPMultiBetIcon';

export interface BetslipFooterMultipleProps {
  /** "SGP" and "sgmMultiples" have a logo. */
  betType: string;
  title: string;
  betslipOddsProps?: BetslipOddsProps;
  /** Of a bet on several games. */
  sgpMultiplesSummaryProps?: SGPMultiplesSummaryProps;
  /** Without them the bet has no price. */
  hasUncombinableLegs?: boolean;
  hasUnavailableLegs?: boolean;
  /**
   * Read only while hasUnavailableLegs is set and hasUncombinableLegs is not.
   */
  unavailableMessage?: string;
  /**
   * Sets isVisible to false on the view around the odds and has no effect on the warning.
   */
  isRequestingBets?: boolean;
}

/**
 * The order of the checks is the priority: with both flags set, the uncombinable text wins. A
 * missing or empty unavailableMessage falls back to the general text.
 */
function getWarning({ hasUncombinableLegs, hasUnavailableLegs, unavailableMessage }: BetslipFooterMultipleProps) {
  if (hasUncombinableLegs) return LocalisedString('betslip.betslip.uncombinableSelectionsFooter');
  if (!hasUnavailableLegs) return undefined;
  return unavailableMessage || LocalisedString('betslip.betslip.unavailableSelections');
}

/** What the selections of a betslip make together, with its price or with what stands in its way. */
export function BetslipFooterMultiple(props: BetslipFooterMultipleProps) {
  const { betType, title, betslipOddsProps, sgpMultiplesSummaryProps, hasUncombinableLegs, isRequestingBets } = props;
  const warning = getWarning(props);
  return (
    <Flex direction="column" gap="space2">
      <Flex align="center" justify="space-between" gap="space2">
        <SGPMultiBetIcon betType={betType} />
        <HeaderText size="md" flex={1} numberOfLines={1} accessibilityRole="header">
          {title}
        </HeaderText>
        {betslipOddsProps && !hasUncombinableLegs && (
          <AnimatableView isVisible={!isRequestingBets}>
            <BetslipOdds {...betslipOddsProps} />
          </AnimatableView>
        )}
      </Flex>
      {sgpMultiplesSummaryProps && <SGPMultiplesSummary {...sgpMultiplesSummaryProps} />}
      {warning ? <WarningBox icon="warningDiamond" text={warning} /> : null}
    </Flex>
  );
}
