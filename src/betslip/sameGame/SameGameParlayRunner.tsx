import { Column } from '#/design-system/sportsbook/layout/Column';
import { getRunnerId } from '#/store/core/getRunnerId';
import { BetslipLeg } from '../screen/cells/BetslipLeg';
import type { SameGameParlayRunnerItem } from '../screen/items/betslipItem';

/** One selection of a same game parlay. */
export const SameGameParlayRunner = (runner: Omit<SameGameParlayRunnerItem, 'type'>) => (
  <Column backgroundColor="plain" paddingX="screenEdge" paddingY="siblingSpace">
    <BetslipLeg marketSelectionId={getRunnerId(runner)} />
  </Column>
);
