import { createContext, type ReactNode, useState } from 'react';
import { listLegs } from '../../model/rows/listLegs';
import type { BetHeader, BetLegRow, SGPBetRow } from '../../model/rows/rowTypes';

interface BetFolding {
  isExpanded(header: BetHeader): boolean;
  toggle(header: BetHeader): void;
}
export const BetFoldingContext = createContext<BetFolding>({
  isExpanded: ({ isExpanded }) => isExpanded,
  toggle: () => undefined,
});

interface FoldableBetsProps<Row> {
  rows: readonly Row[];
  /** Draws the rows, with the legs of all bets that aren't folded. */
  children: (rows: (Row | SGPBetRow | BetLegRow)[]) => ReactNode;
}

/** A press on the header of a bet with legs folds them away or shows them. */
export function FoldableBets<Row extends object>({ rows, children }: FoldableBetsProps<Row>) {
  const [turned, setTurned] = useState<readonly BetHeader[]>([]);
  const isExpanded = (header: BetHeader) => header.isExpanded !== turned.includes(header);
  const toggle = (header: BetHeader) =>
    setTurned(turned.includes(header) ? turned.filter((other) => other !== header) : [...turned, header]);
  return <BetFoldingContext value={{ isExpanded, toggle }}>{children(listLegs(rows, isExpanded))}</BetFoldingContext>;
}
