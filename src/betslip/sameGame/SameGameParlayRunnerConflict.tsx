import { Column } from '#/design-system/sportsbook/layout/Column';
import { getRunnerId } from '#/store/core/getRunnerId';
import { BetslipLeg } from '../screen/cells/BetslipLeg';
import type { SameGameParlayRunnerConflictItem } from '../screen/items/betslipItem';

/** A selection that can't be combined with the others of its game. */
export const SameGameParlayRunnerConflict = (runner: Omit<SameGameParlayRunnerConflictItem, 'type'>) => (
  <Column backgroundColor="warningSubtle" paddingX="screenEdge" paddingBottom="siblingSpace">
    <BetslipLeg marketSelectionId={getRunnerId(runner)} />
  </Column>
);
