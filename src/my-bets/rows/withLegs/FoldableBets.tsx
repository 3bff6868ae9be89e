import { createContext, type ReactNode, use, useState } from 'react';
import { MyBetsTab } from '../../model/myBetsVocabulary';
import { listLegs } from '../../model/rows/listLegs';
import type { BetHeader, BetLegRow, SGPBetRow } from '../../model/rows/rowTypes';
import { SelectedTabContext } from '../myBetsContexts';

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

/** A press on the header of a bet with legs folds them away or shows them. */
export function FoldableBets<Row extends object>({ rows, children }: FoldableBetsProps<Row>) {
  // One that ends among the open bets stays as it was: those below would move up to where the customer looks.
  const areOpenBets = use(SelectedTabContext) === MyBetsTab.ACTIVE;
  // With each answer of the service a bet may get another header.
  const [choices, setChoices] = useState<Readonly<Record<string, boolean>>>({});
  const isExpanded = (header: BetHeader) => choices[keyOf(header)] ?? (areOpenBets || header.isExpanded);
  const toggle = (header: BetHeader) => setChoices({ ...choices, [keyOf(header)]: !isExpanded(header) });
  return <BetFoldingContext value={{ isExpanded, toggle }}>{children(listLegs(rows, isExpanded))}</BetFoldingContext>;
}
