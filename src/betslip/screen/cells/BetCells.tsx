/*
 * Draws the two kinds of bet cell, one for a single selection and one for several together. Both
 * turn a bet key into a price and a pair of inputs, which look up their own data by that key. The
 * single cell also follows the state of its market; the combined cell is headed by its number of
 * legs.
 */
import { RowDivider } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { isClosedOrSuspendedSingleRunner } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetLegCountFromBetKey } from '../../model/selectors/betKeySelectors';
import { BetInputs } from '../BetInputs';
import { BetOdds } from './BetOdds';
import { BetslipLeg } from './BetslipLeg';

/** A bet on one selection. */
export function StraightBetCell({ marketSelectionId }: { marketSelectionId: string }) {
  const betKey = { id: BetStateId.SINGLE, marketSelectionId } as const;
  // A closed or suspended runner keeps its leg on show but loses the price, and its inputs are
  // disabled, so no amount can be entered until it is open again.
  const isStopped = useStateSelector(({ cache }) =>
    isClosedOrSuspendedSingleRunner(cache.runnerInfos, marketSelectionId),
  );
  // Falls back to an empty name if the selection is no longer in the state while its cell is still
  // drawn.
  const name = useStateSelector(({ betslip }) => betslip.selections[marketSelectionId]?.name ?? '');
  return (
    <Column backgroundColor="content" paddingX="screenEdge" paddingY="base" gap="base">
      <BetslipLeg marketSelectionId={marketSelectionId}>{!isStopped && <BetOdds betKey={betKey} />}</BetslipLeg>
      <BetInputs betKey={betKey} betName={name} isDisabled={isStopped} />
    </Column>
  );
}

/** A bet on several selections together. */
export function MultipleBetCell({ betKey, title }: { betKey: BetKey; title: string }) {
  const legCount = useStateSelector(getBetLegCountFromBetKey(betKey));
  // Three legs put "3 " before the title. The same text heads the cell and names the bet for its
  // inputs.
  const name = `${legCount} ${title}`;
  return (
    <Column backgroundColor="content" paddingX="screenEdge" paddingY="base" gap="base">
      <Row contentDistribution="space-between" alignChildren="center">
        <Text fontSize="subheading" fontVariation="bold" accessibilityRole="header">
          {name}
        </Text>
        <BetOdds betKey={betKey} />
      </Row>
      <BetInputs betKey={betKey} betName={name} />
      <RowDivider fullWidth />
    </Column>
  );
}
