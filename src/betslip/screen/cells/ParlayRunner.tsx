import { Column } from '#/design-system/sportsbook/layout/Column';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { ParlayRunnerItem } from '../items/betslipItem';
import { BetslipLeg } from './BetslipLeg';

/** A selection without inputs: a leg of a bet above or below. */
export const ParlayRunner = ({ runner }: Omit<ParlayRunnerItem, 'type'>) => (
  <Column backgroundColor="content" paddingX="screenEdge" paddingY="base">
    <BetslipLeg marketSelectionId={getRunnerId(runner)} />
  </Column>
);
