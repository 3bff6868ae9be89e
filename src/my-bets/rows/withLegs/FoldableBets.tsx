import { createContext, type ReactNode, useState } from 'react';
import { listLegs, readBet } from '../../model/rows/listLegs';
import type { BetHeader, BetLegRow, SGPBetRow } from '../../model/rows/rowTypes';

interface BetFolding {
  isExpanded(header: BetHeader): boolean;
  toggle(header: BetHeader): void;
}
export const BetFoldingContext = createContext<BetFolding>({
  isExpanded: ({ isExpanded }) => isExpanded,
  toggle: () => undefined,
});

/** A same game parlay within another bet goes by the same id. */
const keyOf = ({ kind, betId }: BetHeader) => `${kind} ${betId}`;

interface FoldableBetsProps<Row> {
  rows: readonly Row[];
  /** Draws the rows, with the legs of all bets that aren't folded. */
  children: (rows: (Row | SGPBetRow | BetLegRow)[]) => ReactNode;
}

/**
 * A press on the header of a bet with legs folds them away or shows them. A bet that ends while it is listed stays as it
 * was: the bets below would move up to where the customer looks.
 */
export function FoldableBets<Row extends object>({ rows, children }: FoldableBetsProps<Row>) {
  // With each answer of the service a bet may get another header.
  const [expansions, setExpansions] = useState<Readonly<Record<string, boolean>>>({});
  const newHeaders = rows
    .flatMap((row) => readBet(row)?.header ?? [])
    .filter((header) => !(keyOf(header) in expansions));
  if (newHeaders.length > 0) {
    const added = newHeaders.map((header) => [keyOf(header), header.isExpanded]);
    setExpansions({ ...expansions, ...Object.fromEntries(added) });
  }

  const isExpanded = (header: BetHeader) => expansions[keyOf(header)] ?? header.isExpanded;
  const toggle = (header: BetHeader) => setExpansions({ ...expansions, [keyOf(header)]: !isExpanded(header) });
  return <BetFoldingContext value={{ isExpanded, toggle }}>{children(listLegs(rows, isExpanded))}</BetFoldingContext>;
}
