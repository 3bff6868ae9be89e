import { SCOPE } from '#/services/documents/implyBets';
import { getRunnerId } from '#/store/core/getRunnerId';
import { BetStateId } from '#/store/maths/betInput';
import { SingleBetslipDataType } from '#/store/prices/priceCases';
import { betWithOddsGenerator } from '../bets/betWithOddsGenerator';
import { buildSameGameParlays } from '../bets/sameGameParlays';
import { updateTeaserGroups } from '../bets/teaserGroups';
import { type BetslipState, type BetWithOdds, CurrentBetType, type ImpliedBet } from '../betslipTypes';
import { followPrices, mainMultiples } from '../decisions/decisions';
import { listBetKeys, resolveEntry } from '../entries/betEntries';
import { type BetslipDocument, getBetslipCurrentBetTypeFromPayload } from './betslipDocument';

// These change a draft of the store.

/** Every bet of the round robins' page, the parlay of all their selections among them. */
function receiveRoundRobins(state: BetslipState, document: BetslipDocument) {
  const { parlay, roundRobins, sameGameMultiples, singles } = document;
  const combinations = [parlay, ...roundRobins, sameGameMultiples.betCombination].filter((bet) => bet !== undefined);
  state.roundRobin.bets = Object.fromEntries(
    combinations.flatMap((combination) =>
      combination.betType
        ? [[combination.betType, betWithOddsGenerator(state.roundRobin.bets[combination.betType], combination)]]
        : [],
    ),
  );
  state.roundRobin.pricedTrueOdds = Object.fromEntries(
    singles.flatMap((single) =>
      single.key === SingleBetslipDataType.NormalStraightBet
        ? single.bet.legs.map((leg) => [getRunnerId(leg), single.winAvgOdds?.trueOdds])
        : [],
    ),
  );
}

/** What stands above the singles: a bet on several of them, or a word on why there is none. */
function findAboveSingles({ currentBetType, parlay, sameGameMultiples, sameGameParlay }: BetslipState) {
  const multiples = [parlay, sameGameMultiples, ...Object.values(sameGameParlay)];
  if (multiples.some(({ betWithOdds }) => betWithOdds)) return currentBetType;
  const isSameGame = currentBetType === CurrentBetType.SGP || currentBetType === CurrentBetType.SGP_PLUS;
  return isSameGame ? 'Conflict' : undefined;
}

const listStopped = ({ singles }: BetslipDocument) =>
  singles.flatMap((single) =>
    single.key === SingleBetslipDataType.FailedRunnerStatusUpdate && (single.suspended || single.isClosed)
      ? getRunnerId(single)
      : [],
  );

/** The bets of the betslip's main view. */
function receiveMainBets(state: BetslipState, document: BetslipDocument) {
  const { parlay, sameGameParlay, sameGameMultiples, markets, wallets, alternativeScopes } = document;
  const currentBetType = getBetslipCurrentBetTypeFromPayload(document);
  const price = (previous: BetWithOdds | undefined, combination: ImpliedBet | undefined) =>
    combination && betWithOddsGenerator(previous, combination);

  const formerlyAbove = findAboveSingles(state);
  state.currentBetType = currentBetType;
  state.parlay = { betWithOdds: price(state.parlay.betWithOdds, parlay) };
  state.sameGameParlay = buildSameGameParlays(state.sameGameParlay, markets, sameGameParlay);
  const { betCombination, selections, sameGameParlays } = sameGameMultiples;
  const betWithOdds = price(state.sameGameMultiples.betWithOdds, betCombination);
  state.sameGameMultiples = { betWithOdds, betCombination, selections, sameGameParlays };
  // There they are folded at first, unless they are all that can be bet on.
  const above = findAboveSingles(state);
  if (above !== formerlyAbove && above === 'Conflict') state.betslipExpanders.straightsExpanded = true;
  state.pricedSelections = document.selections.requested.map(getRunnerId);
  state.stoppedAtPricing = listStopped(document);
  state.wallets = wallets;
  state.roundRobin.isEligible = document.roundRobins.length > 0 || alternativeScopes.includes(SCOPE.MULTIPLES);
  state.teaser.isEligible = alternativeScopes.includes(SCOPE.TEASER);
}

const kindsOfScope = (scope: SCOPE | undefined): readonly BetStateId[] => {
  if (scope === SCOPE.TEASER) return [BetStateId.TEASER];
  return scope === SCOPE.MULTIPLES ? [BetStateId.ROUND_ROBIN] : mainMultiples;
};

/** Bets of several selections go without those that are suspended, closed or part of another bet. */
function noteMissing(state: BetslipState, document: BetslipDocument, kinds: readonly BetStateId[]) {
  const stopped = listStopped(document);
  for (const betKey of listBetKeys(state).filter(({ id }) => kinds.includes(id))) {
    const bet = resolveEntry(state, betKey);
    if (!bet) continue;
    const legs = bet.legs.map(getRunnerId);
    const requested = document.selections.requested.map(getRunnerId);
    bet.missingSelections = requested.filter((id) => stopped.includes(id) || !legs.includes(id));
    bet.stoppedSelections = requested.filter((id) => stopped.includes(id));
  }
}

/** Each view asks for its own bets: an answer leaves those of the others alone. */
export function receiveBets(state: BetslipState, document: BetslipDocument & { scope?: SCOPE }) {
  const { scope, teasers, selections, markets } = document;
  const kinds = kindsOfScope(scope);
  if (scope === SCOPE.TEASER)
    state.teaser.bets = updateTeaserGroups(state.teaser.bets, teasers, selections.all, markets);
  else if (scope === SCOPE.MULTIPLES) receiveRoundRobins(state, document);
  else receiveMainBets(state, document);
  noteMissing(state, document, kinds);
  followPrices(state, kinds);
}
