/*
 * Holds what all tabs of the quick bets share: the order of the sides, the form of a selection and
 * the plain form of a market. A market's runners are put in order first and then turned into
 * selections, with the team's short name for a side.
 */
import type { QuickBetsMarket, QuickBetsSelection } from '#/services/documents/live/quickBets';
import { rulesOf } from '../../../world/sports/sports.ts';
import type { Market, Runner, SideName, SportEvent } from '../../../world/worldTypes.ts';

const selectionsInShortList = 5;

/**
 * Without a shorten function the short name is left out as a property, not set to undefined.
 */
export const toSelections = (
  { marketId }: Market,
  runners: readonly Runner[],
  shorten?: (runner: Runner) => string,
): QuickBetsSelection[] =>
  runners.map((runner) => ({
    key: `${marketId}-${runner.selectionId}`,
    selectionId: runner.selectionId,
    selectionName: runner.name,
    ...(shorten && { shortSelectionName: shorten(runner) }),
  }));

/** As in the event's name. */
export const sidesOf = ({ eventTypeId }: SportEvent): readonly SideName[] =>
  rulesOf(eventTypeId).isAwayFirst ? ['away', 'home'] : ['home', 'away'];

/** The sides stand at both ends, a draw between them. Whatever else there is comes after them. */
function inOrder(event: SportEvent, runners: readonly Runner[]): Runner[] {
  const [first, last] = sidesOf(event);
  // With the home side first, home, draw and away get places 0, 1 and 2, and anything else gets 3.
  // Runners with equal places keep their order, as the sort is stable.
  const order: Runner['side'][] = [first, 'draw', last];
  const placeOf = ({ side }: Runner) => (order.includes(side) ? order.indexOf(side) : order.length);
  return runners.toSorted((a, b) => placeOf(a) - placeOf(b));
}

const shortNameIn =
  (event: SportEvent) =>
  ({ side, name }: Runner) =>
    side === 'home' || side === 'away' ? event[side].shortName : name;

/** A market by itself, under its own name. */
export function toQuickBetsMarket(event: SportEvent, market: Market): QuickBetsMarket {
  const { marketId, marketName, winners, runners } = market;
  const isList = winners !== 'one';
  // Counts only for markets with one winner and at most three runners; longer ones take two
  // columns as a list.
  const columns = runners.length === 3 ? 'ThreeByOne' : 'TwoByOne';
  return {
    key: marketId,
    marketId,
    marketName,
    type: isList ? 'SelectionList' : runners.length > 3 ? 'TwoColumnList' : columns,
    ...(isList && { displayLimit: selectionsInShortList }),
    selections: toSelections(market, inOrder(event, runners), shortNameIn(event)),
  };
}
