import { createSelector } from '@reduxjs/toolkit';
import { RunnerStatus } from '#/services/documents/betting';
import betValidator, { BetInputField } from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import { getText, isBettableSGP } from '../entries/betEntries';
import type { Bet, BetslipState, BetWithOdds } from '../betslipTypes';
import { sameItems } from './sameItems';

const getSelections = ({ selections }: BetslipState) => selections;
const getInfos = (_betslip: BetslipState, infos: RunnerInfos) => infos;

/** The priced bets of several selections in the main view: parlay, same game parlays and their multiple. */
const getMultiples = createSelector(
  ({ parlay }: BetslipState) => parlay,
  ({ sameGameParlay }: BetslipState) => sameGameParlay,
  ({ sameGameMultiples }: BetslipState) => sameGameMultiples,
  (parlay, sameGameParlays, sameGameMultiples): BetWithOdds[] =>
    [parlay, ...Object.values(sameGameParlays).filter(isBettableSGP), sameGameMultiples].flatMap(
      ({ betWithOdds }) => betWithOdds ?? [],
    ),
);

interface MainBet {
  entry: BetWithOdds;
  /** Of a single: its runner decides whether it can be placed. */
  marketSelectionId?: string;
}

const getMainBets = createSelector(getSelections, getMultiples, (selections, multiples): MainBet[] => [
  ...Object.entries(selections).map(([marketSelectionId, bet]) => ({ entry: { bet }, marketSelectionId })),
  ...multiples.map((entry) => ({ entry })),
]);

const createFilter = (test: typeof betValidator.canPlaceBet) =>
  createSelector(
    getMainBets,
    getInfos,
    (bets, infos) =>
      bets.flatMap(({ entry, marketSelectionId }) => {
        const runnerStatus = marketSelectionId ? infos[marketSelectionId]?.runnerStatus : RunnerStatus.ACTIVE;
        return test(entry.bet, runnerStatus) ? [entry] : [];
      }),
    sameItems,
  );

/** The bets that a press on the place-bet button places. */
export const getValidBets = createFilter(betValidator.canPlaceBet);
/** Any of these blocks the betslip: otherwise it would be left out unseen, and the others placed. */
export const getBetsInError = createFilter(betValidator.isInError);

export const getOddsChangedBets = createSelector(
  getSelections,
  getMultiples,
  getInfos,
  (selections, multiples, infos): Bet[] => [
    ...multiples.flatMap(({ bet, oddsChange = OddsChange.NONE }) => (oddsChange === OddsChange.NONE ? [] : bet)),
    ...Object.values(selections).filter(({ id }) => infos[id]?.oddsChange !== OddsChange.NONE),
  ],
);

const fields = [BetInputField.TO_WIN, BetInputField.WAGER];

/** Singles with a stake whose runner can't be bet on at the moment. */
export const getWageredInactiveBets = createSelector(getSelections, getInfos, (selections, infos) =>
  Object.values(selections).filter(
    (single) =>
      fields.every((field) => getText(field, single) !== '') &&
      isRunnerPadlocked(infos, { marketSelectionId: single.id }),
  ),
);
