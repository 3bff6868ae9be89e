import { type BetRow, Row } from '#/betslip/model/receipts/receiptModel';
import { ParlayCell } from './ParlayCell';
import { RoundRobinCell } from './RoundRobinCell';
import { SameGameParlayDetailCell } from './SameGameParlayDetailCell';
import { SameGameParlayMultiCell } from './SameGameParlayMultiCell';
import { StraightDetailCell } from './StraightDetailCell';
import { StraightSimpleCell } from './StraightSimpleCell';
import { TeaserCell } from './TeaserCell';
import { TeaserSimpleCell } from './TeaserSimpleCell';

/** One row of a receipt: a bet with its money, or a leg. */
export function DetailCell({ data: row }: { data: BetRow }) {
  switch (row.type) {
    case Row.StraightSimple:
      return <StraightSimpleCell row={row} />;
    case Row.StraightDetail:
      return <StraightDetailCell row={row} />;
    case Row.Parlay:
      return <ParlayCell row={row} />;
    case Row.RoundRobin:
      return <RoundRobinCell row={row} />;
    case Row.SGP:
      return <SameGameParlayDetailCell row={row} />;
    case Row.SGPMulti:
      return <SameGameParlayMultiCell row={row} />;
    case Row.Teaser:
      return <TeaserCell row={row} />;
    case Row.TeaserSimple:
      return <TeaserSimpleCell row={row} />;
  }
}
