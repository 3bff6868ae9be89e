/*
 * Puts a checkbox beside a selection's own content and closes the row with a divider. Whether the
 * checkbox appears depends on the runner's state in the store; whether it is ticked is up to the
 * parent.
 */
import type { ReactNode } from 'react';
import { Checkbox, RowDivider } from '#/design-system/sportsbook';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { getRunnerInfos, isClosedOrSuspendedSingleRunner } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetSelectionDetails } from '../../deletion/useGetSelectionDetails';
import type { BetLeg } from '../../model/betslipTypes';

/**
 * Width of the blank that replaces the checkbox of a stopped runner, so the content does not move
 * to the left.
 */
const TICK_WIDTH = 49;

interface TickedSelectionProps {
  marketSelectionId: string;
  leg: BetLeg;
  isTicked: boolean;
  /**
   * Receives no value: the parent has to derive the new state from the `isTicked` that it passed.
   */
  onToggle(): void;
  isLast: boolean;
  children: ReactNode;
}

/** A selection that the customer takes into a bet, or leaves out. While nobody can bet on it there is no choice. */
export function TickedSelection({
  marketSelectionId,
  leg,
  isTicked,
  onToggle,
  isLast,
  children,
}: TickedSelectionProps) {
  const { runnerName } = useGetSelectionDetails(leg);
  // Selects a boolean instead of the runner's record, so a price change that leaves the runner
  // open gives the same result.
  const isStopped = useStateSelector((state) =>
    isClosedOrSuspendedSingleRunner(getRunnerInfos(state), marketSelectionId),
  );
  const state = QVLocalisedString(`betSlipContainer.checkbox.${isTicked ? 'checked' : 'unchecked'}`);
  return (
    <Column backgroundColor="content">
      <Row alignChildren="start" paddingRight="screenEdge">
        {isStopped ? (
          <Box width={TICK_WIDTH} />
        ) : (
          <Checkbox initialValue={isTicked} onValueChange={onToggle} accessibilityLabel={`${runnerName}, ${state}`} />
        )}
        <Column fill paddingY="base">
          {children}
        </Column>
      </Row>
      <RowDivider fullWidth={isLast} />
    </Column>
  );
}
