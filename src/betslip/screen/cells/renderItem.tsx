import type { ReactElement } from 'react';
import { RowDivider } from '#/design-system/sportsbook';
import { SectionSpace } from '#/design-system/shared/small/SectionSpace';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { BetslipItem, ItemOf } from '../items/betslipItem';
import { VM } from '../items/VM';
import { BetslipStraightsExpanderHeader } from './BetslipStraightsExpanderHeader';
import { MultipleBetCell, StraightBetCell } from './BetCells';
import { ParlayRunner } from './ParlayRunner';
import { SameGameConflictCell } from './SameGameConflictCell';
import { SuspendedSelectionsMessage } from './SuspendedSelectionsMessage';

/** The cell of each kind of row; a kind without one draws nothing. */
const cells: { [Kind in VM]?: (item: ItemOf<Kind>) => ReactElement } = {
  [VM.ParlayRunner]: ({ type: _type, ...item }) => <ParlayRunner {...item} />,
  [VM.MultipleBet]: ({ betKey, title }) => <MultipleBetCell betKey={betKey} title={title} />,
  [VM.ConflictsCell]: () => <SameGameConflictCell />,
  [VM.SuspendedSelectionsMessage]: () => <SuspendedSelectionsMessage />,
  [VM.StraightsExpanderHeader]: () => <BetslipStraightsExpanderHeader />,
  [VM.Selection]: ({ marketSelectionId }) => <StraightBetCell marketSelectionId={marketSelectionId} />,
  [VM.Separator]: ({ paddingLeft, isFullLength }) => (
    <Box width="100%" backgroundColor="plain" paddingLeft={paddingLeft}>
      <RowDivider fullWidth={isFullLength} />
    </Box>
  ),
  [VM.SectionSpace]: () => <SectionSpace />,
};

/** The cell that draws an item of the betslip's list. */
export function betslipItemRenderer(item: BetslipItem): ReactElement | null {
  const render = cells[item.type] as ((item: BetslipItem) => ReactElement) | undefined;
  return render?.(item) ?? null;
}
