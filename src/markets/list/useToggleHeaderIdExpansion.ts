import { useState } from 'react';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { ContentRow } from '../model/rows/contentRows';

const Kinds = EventContentDisplayTypes;

/** The headers of popular parlays, which open with the list. */
export const BO_POPULAR_SGP_ID = 'POPULAR_SGP';
export const BO_POPULAR_PARLAY_ID = 'POPULAR_PARLAY';

const openersOfNext: readonly string[] = [
  Kinds.Pill,
  Kinds.BettingOpportunitySameGameParlayHeader,
  Kinds.BettingOpportunityParlayHeader,
  Kinds.Pulse,
];

/** The first market of each part of the list, unless the customer has closed it. */
export function getInitialExpandedMarketNames(
  rows: readonly ContentRow[],
  userCollapsed: readonly string[] = [],
): string[] {
  const first = rows.filter(
    (row, index) =>
      row.type === Kinds.MarketName &&
      openersOfNext.includes(rows[index - 1]?.type ?? '') &&
      !userCollapsed.includes(row.id),
  );
  return [BO_POPULAR_SGP_ID, BO_POPULAR_PARLAY_ID, ...first.map(({ id }) => id)];
}

/** The markets among the first so many headers: links count, though they never open. */
export const getInitialExpandedCoupons = (rows: readonly ContentRow[], count = 0): string[] =>
  rows
    .filter(({ type }) => type === Kinds.MarketName || type === Kinds.SearchCompetitionLink)
    .slice(0, count)
    .flatMap(({ type, id }) => (type === Kinds.MarketName ? [id] : []));

type ExpansionRule<Argument> = (rows: readonly ContentRow[], argument: Argument) => readonly string[];
type OnToggle = (id: string | number, marketIds?: readonly string[], isExpanded?: boolean) => void;

/** Which headers of a list are open: what a rule opens as rows arrive, and what the customer opens and closes. */
export function useToggleHeaderIdExpansion<Argument>(
  rows: readonly ContentRow[],
  rule: ExpansionRule<Argument>,
  argument?: Argument,
  onToggle?: OnToggle,
) {
  const [state, setState] = useState<{ expanded: readonly string[]; userCollapsed: readonly string[] }>({
    expanded: [],
    userCollapsed: [],
  });
  const [seen, setSeen] = useState<readonly unknown[]>([]);
  let current = state;
  const inputs = [rows, rule, argument];
  if (inputs.some((input, index) => input !== seen[index])) {
    setSeen(inputs);
    const opened = rule(rows, argument ?? (state.userCollapsed as Argument));
    const added = opened.filter((id) => !state.expanded.includes(id));
    if (added.length > 0) {
      current = { ...state, expanded: [...state.expanded, ...added] };
      setState(current);
    }
  }
  return {
    isHeaderIdExpanded: (id: string | number) => current.expanded.includes(String(id)),
    toggleHeaderIdExpansion(id: string | number, marketIds?: readonly string[], isExpanded?: boolean) {
      onToggle?.(id, marketIds, isExpanded);
      const text = String(id);
      setState(({ expanded, userCollapsed }) => {
        const others = userCollapsed.filter((other) => other !== text);
        return expanded.includes(text)
          ? { expanded: expanded.filter((other) => other !== text), userCollapsed: [...others, text] }
          : { expanded: [...expanded, text], userCollapsed: others };
      });
    },
  };
}
