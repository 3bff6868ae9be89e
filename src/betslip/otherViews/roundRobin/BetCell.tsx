/*
 * Frames a bet's content and its fee as one input group, with a divider below that runs the full
 * width after the last bet.
 */
import type { ReactNode } from 'react';
import { InputGroup, RowDivider } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BetKey } from '#/store/maths/betInput';
import { BetFee } from '../../fees/BetFee';

interface BetCellProps {
  /**
   * Goes to the fee alone, so it must name the same bet that the children show.
   */
  betKey: BetKey;
  isLast: boolean;
  children: ReactNode;
}

/** A bet in the list, with what the region charges for it. */
export const BetCell = ({ betKey, isLast, children }: BetCellProps) => (
  <Column backgroundColor="content">
    <InputGroup>
      <Column paddingX="screenEdge" paddingY="small" gap="siblingSpace">
        {children}
        <BetFee betKey={betKey} />
      </Column>
    </InputGroup>
    <RowDivider fullWidth={isLast} />
  </Column>
);
