/*
 * Derives the flat list of rows for the round robin view from the store. Selections and bets are
 * turned into rows by separate memoised selectors, and getRoundRobinListItems joins them with the
 * switches and messages around them. Whether enough selections can be bet on decides both if the
 * warning appears and if missing bets count as loading. The item type is what itemRenderer
 * switches on, and keyExtractor gives each row its identity.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectShouldDownloadGeolocationPlugin } from '#/account/model/geolocationSelectors';
import { BetStateId } from '#/store/maths/betInput';
import { getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { isSGPMultiple } from '../../model/bets/betPredicates';
import type { Bet, BetLeg } from '../../model/betslipTypes';
import { getIsPricingFromBetKey } from '../../model/selectors/betKeySelectors';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { getRunnerIds } from '../../model/selectors/roundRobinSelectors';
import { VM } from '../../screen/sections/VM';

type BetKind = typeof VM.RRBet | typeof VM.SGPMultiples | typeof VM.Parlay;

export type RoundRobinItem =
  | { type: typeof VM.LocationCheck | typeof VM.BonusFunds | typeof VM.QualificationMessage | typeof VM.BetSkeleton }
  | { type: typeof VM.SectionSpace; position: BetKind | typeof VM.BetSkeleton | 'selections' | 'end'; hasLine: boolean }
  | { type: typeof VM.Selection; marketSelectionId: string; leg: BetLeg; lastSelection: boolean }
  | { type: BetKind; betType: string; isLast: boolean };

/**
 * Keys must be unique within the list. Spaces occur several times, so their position tells them
 * apart, while the types in the default case occur at most once. A bet's key includes its kind, so
 * a bet that turns from Parlay into SGPMultiples becomes a new row.
 */
export const keyExtractor = (item: RoundRobinItem): string => {
  switch (item.type) {
    case VM.Selection:
      return item.marketSelectionId;
    case VM.SectionSpace:
      return `${item.type}-${item.position}`;
    case VM.RRBet:
    case VM.SGPMultiples:
    case VM.Parlay:
      return `${item.betType}@${item.type}`;
    default:
      return item.type;
  }
};

/**
 * The bound is inclusive: four selections with one padlocked leave three and qualify, while three
 * with one padlocked leave two and don't.
 */
const FEWEST_SELECTIONS = 3;

/** Selections that can't be bet on don't count. */
const getIsQualified = (state: RootState) =>
  getRunnerIds(state.betslip).filter(
    (marketSelectionId) => !isRunnerPadlocked(getRunnerInfos(state), { marketSelectionId }),
  ).length >= FEWEST_SELECTIONS;

/** The one bet on all selections stands apart from those that take some of them at a time. */
function getBetKind(bet: Bet): BetKind {
  // A DOUBLE over three selections has three lines and is an RRBet; a TREBLE over the same three
  // has one line and goes on to the same-game check.
  if (bet.numLines !== 1) return VM.RRBet;
  return isSGPMultiple(bet) ? VM.SGPMultiples : VM.Parlay;
}

/**
 * A single without a first leg gives no row, since there would be nothing to draw.
 */
const getSelectionItems = createSelector(getSingles, (singles): RoundRobinItem[] =>
  Object.entries(singles).flatMap(
    (
      [
        marketSelectionId,
        {
          legs: [leg],
        },
      ],
      index,
      { length },
    ) => (leg ? [{ type: VM.Selection, marketSelectionId, leg, lastSelection: index === length - 1 }] : []),
  ),
);

const skeletonOfBets: RoundRobinItem[] = [
  { type: VM.SectionSpace, position: VM.BetSkeleton, hasLine: true },
  { type: VM.BetSkeleton },
];

const getIsPricing = getIsPricingFromBetKey({ id: BetStateId.ROUND_ROBIN, betType: '' });

/**
 * The second input is reduced to a boolean, so changes in prices that leave the answer as it was
 * don't rebuild the rows. With too few selections no bets are awaited, and the skeleton stays away
 * even during pricing.
 */
const getBetItems = createSelector(
  ({ betslip }: RootState) => betslip.roundRobin.bets,
  (state: RootState) => getIsQualified(state) && getIsPricing(state),
  (bets, isAwaited): RoundRobinItem[] => {
    // Bets that are already there stay on screen while they are priced again; the skeleton stands
    // in just for an empty set.
    if (isAwaited && Object.keys(bets).length === 0) return skeletonOfBets;
    // The order of this array sets the order of the sections, whatever the order of the keys. With
    // a one-line TREBLE stored before a three-line DOUBLE, the rows are a space, DOUBLE, a space,
    // TREBLE and the end space.
    const sections = [VM.RRBet, VM.SGPMultiples, VM.Parlay].flatMap((type): RoundRobinItem[] => {
      // A key may be left with an undefined bet, so its presence is checked before its kind.
      // Further on, isLast counts within a section, not over the whole list.
      const betTypes = Object.keys(bets).filter((betType) => bets[betType] && getBetKind(bets[betType].bet) === type);
      const rows = betTypes.map((betType, index) => ({ type, betType, isLast: index === betTypes.length - 1 }));
      return rows.length > 0 ? [{ type: VM.SectionSpace, position: type, hasLine: true }, ...rows] : [];
    });
    return sections.length > 0 ? [...sections, { type: VM.SectionSpace, position: 'end', hasLine: false }] : [];
  },
);

/** The rows of the round robins: the selections to choose from, then the bets that the chosen ones make. */
export const getRoundRobinListItems = createSelector(
  selectShouldDownloadGeolocationPlugin,
  getIsQualified,
  getSelectionItems,
  getBetItems,
  (needsPlugin, isQualified, selections, bets): RoundRobinItem[] => [
    ...(needsPlugin ? [{ type: VM.LocationCheck }] : []),
    { type: VM.BonusFunds },
    // The message has a ground of its own.
    { type: VM.SectionSpace, position: 'selections', hasLine: isQualified },
    ...(isQualified ? [] : [{ type: VM.QualificationMessage }]),
    ...selections,
    ...bets,
  ],
);
