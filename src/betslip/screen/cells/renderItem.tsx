/*
 * Turns an item of the betslip's list into the cell that draws it. The item's type picks a
 * function from a table, and that function hands the item's fields to a component as props. A
 * memoised row around it compares items by value, so a list built anew redraws only the rows whose
 * items differ. Cells that read the store themselves still update on their own.
 */
import { dequal } from 'dequal';
import { memo, type ReactElement } from 'react';
import { RowDivider } from '#/design-system/sportsbook';
import { SectionSpace } from '#/design-system/shared/lists/SectionSpace';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { BonusFundsSwitch } from '../../rewards/bonusFunds/BonusFundsSwitch';
import { JoiningSeparator } from '../../sameGame/JoiningSeparator';
import { OverviewAccessibilityLabel } from '../../sameGame/OverviewAccessibilityLabel';
import { SameGameParlayDetailCell } from '../../sameGame/SameGameParlayDetailCell';
import { SameGameParlayInputFields } from '../../sameGame/SameGameParlayInputFields';
import { SameGameParlayPlusDetails } from '../../sameGame/SameGameParlayPlusDetails';
import { SameGameParlayRunner } from '../../sameGame/SameGameParlayRunner';
import { SameGameParlayRunnerConflict } from '../../sameGame/SameGameParlayRunnerConflict';
import { BetslipTrendingLegs } from '../../trendingLegs/BetslipTrendingLegs';
import { BetslipTrendingLegsExpanderHeader } from '../../trendingLegs/BetslipTrendingLegsExpanderHeader';
import { BetFeeRow } from '../../fees/BetFeeRow';
import type { BetslipItem, ItemOf } from '../sections/betslipItem';
import { DEFAULT_ICON_SIZE } from '../sections/itemFactories';
import { VM } from '../sections/VM';
import { BetslipGeolocationMessage } from '../../notices/BetslipGeolocationMessage';
import { BetslipSgpExpanderHeader } from '../../sameGame/BetslipSgpExpanderHeader';
import { BetslipStraightsExpanderHeader } from './BetslipStraightsExpanderHeader';
import { BetslipSelection } from './BetslipSelection';
import { ParlayRunner } from './ParlayRunner';
import { SameGameConflictCell } from '../../sameGame/SameGameConflictCell';
import { SuspendedSelectionsMessage } from '../../notices/SuspendedSelectionsMessage';

/** The cell of each kind of row; a kind without one draws nothing. */
const cells: { [Kind in VM]?: (item: ItemOf<Kind>) => ReactElement } = {
  // The cells that take no parameter get nothing from the item. Whatever changes in them has to
  // come from their own hooks, since equal items don't redraw the row.
  [VM.LocationCheck]: () => <BetslipGeolocationMessage />,
  [VM.BonusFunds]: () => <BonusFundsSwitch />,
  [VM.TrendingLegsExpanderHeader]: () => <BetslipTrendingLegsExpanderHeader />,
  [VM.TrendingLegs]: () => <BetslipTrendingLegs />,
  // The type has done its work once the cell is picked, so it is split off here and in the like
  // entries below. The other fields become props under their own names: renaming one in the item
  // renames the prop.
  [VM.OverviewAccessibilityLabel]: ({ type: _type, ...item }) => <OverviewAccessibilityLabel {...item} />,
  [VM.JoiningSeparator]: ({ type: _type, ...item }) => <JoiningSeparator {...item} />,
  [VM.SameGameParlayDetails]: ({ type: _type, ...item }) => <SameGameParlayDetailCell {...item} />,
  [VM.SameGameParlayPlusDetails]: ({ type: _type, ...item }) => <SameGameParlayPlusDetails {...item} />,
  [VM.SameGameParlayRunner]: ({ type: _type, ...item }) => <SameGameParlayRunner {...item} />,
  [VM.SameGameParlayRunnerConflict]: ({ type: _type, ...item }) => <SameGameParlayRunnerConflict {...item} />,
  [VM.SameGameParlayInputs]: ({ eventId }) => <SameGameParlayInputFields eventId={eventId} />,
  [VM.SameGameParlayExpanderHeader]: () => <BetslipSgpExpanderHeader />,
  [VM.ParlayRunner]: ({ type: _type, ...item }) => <ParlayRunner {...item} />,
  [VM.ConflictsCell]: () => <SameGameConflictCell />,
  [VM.SuspendedSelectionsMessage]: () => <SuspendedSelectionsMessage />,
  [VM.StraightsExpanderHeader]: () => <BetslipStraightsExpanderHeader />,
  // lastSelection is the item's name for what the component calls isLastItem, so it can't simply
  // be spread with the rest.
  [VM.Selection]: ({ type: _type, lastSelection, ...selection }) => (
    <BetslipSelection {...selection} isLastItem={lastSelection} />
  ),
  // The padding lies inside the box, so it indents the line while the background still spans the
  // full width.
  [VM.Separator]: ({ paddingLeft, isFullLength }) => (
    <Box width="100%" backgroundColor="plain" paddingLeft={paddingLeft}>
      <RowDivider fullWidth={isFullLength} />
    </Box>
  ),
  // The fee comes wrapped in an object, and the row wants the bare number.
  [VM.BetFeeRow]: ({ betFee, totalWagerAmount, usedBonusBetAmount, sectionName }) => (
    <BetFeeRow
      feeAmount={betFee.value}
      totalWagerAmount={totalWagerAmount}
      usedBonusBetAmount={usedBonusBetAmount}
      // Below the amounts that it belongs to.
      paddingLeft={sectionName === 'sgpExpander' ? 'screenEdge' : DEFAULT_ICON_SIZE}
      paddingBottom="siblingSpace"
    />
  ),
  // Position and sequence of the item don't reach the cell: a space looks the same wherever it
  // stands.
  [VM.SectionSpace]: () => <SectionSpace />,
};

/** Items are made anew with the list: a row whose item says the same as before has nothing to draw. */
const BetslipRow = memo(
  function BetslipRow({ item }: { item: BetslipItem }) {
    // TypeScript can't tell that the function found under item.type takes just this item, so the
    // cast says it. The table's own type keeps each entry to the items of its kind.
    const render = cells[item.type] as ((item: BetslipItem) => ReactElement) | undefined;
    // SameGameParlayExpansion, for one, has no entry: render is then undefined and the row is
    // null.
    return render?.(item) ?? null;
  },
  (previous, next) => dequal(previous.item, next.item),
);

/** The cell that draws an item of the betslip's list. */
export const betslipItemRenderer = (item: BetslipItem): ReactElement => <BetslipRow item={item} />;
