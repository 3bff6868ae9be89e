/*
 * Holds checks that each look at the store and give either a text for the customer or `undefined`
 * when nothing is wrong. Three small factories make most of them: one for amounts, one for
 * availability and one for pricing, each told which bets, runners or counter to look at. The
 * checks don't know of each other and set no order; that is left to whoever calls them.
 */
import { seemsOffline } from '#/navigation/model/appStateSlice';
import { RunnerStatus } from '#/services/documents/betting';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import type { Bet, BetslipState } from '../../model/betslipTypes';
import { isBettableSGP } from '../../model/entries/betEntries';
import { getPlacingBetStatus } from '../../model/selectors/betslipSelectors';
import { isRefusedForFunds } from '../../model/selectors/betslipTotals';
import { getRunnerIds as getRoundRobinRunnerIds } from '../../model/selectors/roundRobinSelectors';

// What keeps bets from being placed until the customer does something about it.

export type ErrorCheck = (state: RootState) => string | undefined;

/** As the service has answered: the balance may have been spent elsewhere. */
export const insuficientFunds: ErrorCheck = (state) =>
  isRefusedForFunds(getPlacingBetStatus(state)) ? QVLocalisedString('betslipErrorText.insufficientFunds') : undefined;

/**
 * Selections are bets themselves and go in as they are. The multiples count only once they have a
 * bet, as `?? []` drops those without one, and same game parlays must also be bettable. Round
 * robins and teasers are left out.
 */
export function allBetsOnMainBetslip({ selections, parlay, sameGameParlay, sameGameMultiples }: BetslipState): Bet[] {
  const multiples = [parlay, ...Object.values(sameGameParlay).filter(isBettableSGP), sameGameMultiples];
  return [...Object.values(selections), ...multiples.flatMap(({ betWithOdds }) => betWithOdds?.bet ?? [])];
}

export const allRoundRobinBets = ({ roundRobin }: BetslipState): Bet[] =>
  Object.values(roundRobin.bets).map(({ bet }) => bet);

/**
 * One faulty amount is enough. The test is against `undefined`, so even an empty error text
 * counts.
 */
const hasError = ({ entryValue }: Bet) => Object.values(entryValue).some(({ error }) => error !== undefined);

const entryValueError =
  (getBets: (betslip: BetslipState) => Bet[]): ErrorCheck =>
  ({ betslip }) =>
    getBets(betslip).some(hasError) ? QVLocalisedString('betslipErrorText.entry') : undefined;

export const entryValueMainBetslip = entryValueError(allBetsOnMainBetslip);
export const entryValueRoundRobin = entryValueError(allRoundRobinBets);

const getRunnerIds = ({ selections }: BetslipState) => Object.keys(selections);
/**
 * Only ticked selections count, so a suspended one that is not in the teaser doesn't raise its
 * notice.
 */
export const getTeasersRunnerIds = ({ selections }: BetslipState) =>
  Object.values(selections).flatMap(({ id, includeInTeaser }) => (includeInTeaser ? [id] : []));

const availabilityError =
  (getIds: (betslip: BetslipState) => readonly string[]): ErrorCheck =>
  (state) => {
    const infos = getRunnerInfos(state);
    // A runner without an entry has no status and so counts as unavailable, just like a suspended
    // one. With no ids at all, `some` is false and there is no error.
    return getIds(state.betslip).some((id) => infos[id]?.runnerStatus !== RunnerStatus.ACTIVE)
      ? QVLocalisedString('betslipErrorText.availability')
      : undefined;
  };

export const availabilityMainBetslip = availabilityError(getRunnerIds);
export const availabilityRoundRobin = availabilityError(getRoundRobinRunnerIds);
export const availabilityTeasers = availabilityError(getTeasersRunnerIds);

/** The others can be bet on. */
export const selectionsGone: ErrorCheck = ({ betslip }) =>
  betslip.haveSelectionsGone ? QVLocalisedString('betslipErrorText.availability') : undefined;

/** The first failure may be a chance one. That there is no network is told already. An empty betslip needs no prices. */
const pricingError =
  (bets: keyof BetslipState['failedPricings']): ErrorCheck =>
  (state) =>
    state.betslip.failedPricings[bets] > 1 && state.betslip.selectionCount > 0 && !seemsOffline(state)
      ? QVLocalisedString('betslipErrorText.unpriced')
      : undefined;

/**
 * Each group has its own counter: with `roundRobins` at 1 and `others` at 2, this check stays
 * silent and the next one speaks.
 */
export const pricingRoundRobins = pricingError('roundRobins');
export const pricingOthers = pricingError('others');
