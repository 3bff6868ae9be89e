import type { EdgeOffer } from '#/rewards/model/edges';
import type { BetDefinition, BetDefinitionLeg } from '#/services/betting/betDefinitions';
import { RunnerStatus } from '#/services/documents/betting';
import type { OddsRecord } from '#/services/documents/odds';
import { getRunnerId } from '#/store/core/getRunnerId';
import { betTypeToNumber } from '#/store/maths/betClassification';
import type { BetKey } from '#/store/maths/betInput';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { isSGPMultiple } from '../model/bets/betPredicates';
import type { Bet, BetLeg, BetslipState, BetWithOdds, Selection } from '../model/betslipTypes';
import { listLegs } from '../model/decisions/decisions';
import { getValidBetsFromBetKey } from '../model/selectors/betKeySelectors';
import { getPromisedOdds } from '../model/selectors/betLookup';
import { chooseBySource } from '../model/selectors/bySource';
import { getValidBets } from '../model/selectors/mainBets';
import { getValidRoundRobinBets } from '../model/selectors/roundRobinSelectors';
import { getValidTeaserBets } from '../model/selectors/teaserSelectors';
import { describeAppliedReward, findAppliedToken } from './appliedReward';

/** A leg at its line of this moment; nothing for a runner that can't be bet on. */
function legGenerator(
  runner: BetLeg,
  infos: RunnerInfos,
  trueOdds: OddsRecord['trueOdds'],
  furtherFields: Partial<BetDefinitionLeg>,
  optionType: string | undefined,
): BetDefinitionLeg | undefined {
  const info = infos[getRunnerId(runner)];
  if (info?.runnerStatus !== RunnerStatus.ACTIVE) return undefined;
  const { marketId, selectionId } = runner;
  return {
    legType: 'SIMPLE_SELECTION',
    betRunners: [{ runner: { marketId, selectionId, handicap: info.handicap } }],
    winExpectedOdds: { fractionalOdds: trueOdds?.fractionalOdds ?? null },
    ...furtherFields,
    ...(optionType && { options: [{ optionType }] }),
  };
}

/**
 * The bets to place. One is incomplete when a leg has gone, or joined it, since the last price: it has no reference until
 * it is priced anew.
 */
export interface BetsToPlace {
  betDefinitions: BetDefinition[];
  isIncomplete: boolean;
}
export type BetDefinitionsGenerator = (state: RootState) => BetsToPlace;

type ValidBet = Pick<BetWithOdds, 'bet' | 'winAvgOdds' | 'chosenOffer'>;
type IsChosen = (selection: Selection) => boolean;

/** How many bets of that size the legs give. */
function countCombinations(legCount: number, size: number): number {
  let count = 1;
  for (let chosen = 1; chosen <= size; chosen++) count = (count * (legCount - size + chosen)) / chosen;
  return Math.round(count);
}

/**
 * A multiple lists every selection that was asked for, also one that had no price: how many legs it must have shows only
 * in its type and its lines. Any other bet has the legs that were priced.
 */
function isWhole(bet: Bet, legsLeft: number, { roundRobin }: BetslipState): boolean {
  if (legsLeft === 0) return false;
  const { betType, numLines } = bet;
  const size = betTypeToNumber(betType);
  if (size > 0 && !isSGPMultiple(bet)) return countCombinations(legsLeft, size) === numLines;
  // A same game parlay is one leg of a line, however many selections it has: the bet on all of them tells. At too long odds
  // there is none.
  const ofAll = Object.values(roundRobin.bets).find((entry) => entry.bet.numLines === 1 && isSGPMultiple(entry.bet));
  return legsLeft === listLegs(numLines > 1 && ofAll ? ofAll.bet : bet).length;
}

/**
 * Until it is priced anew, a bet lacks the selection that was just added: placed now it would not be the bet that the
 * customer sees. Parlay, round robins and teasers are priced with all the selections; whether a same game parlay gets the
 * new one shows only in its price.
 */
function isOfAllSelections(bet: Bet, betslip: BetslipState, infos: RunnerInfos, isChosen: IsChosen): boolean {
  const selections = Object.values(betslip.selections).filter(isChosen);
  // What could not be bet on at the last price, and can be again, is on show with the others: it joins with the next one.
  if (bet.stoppedSelections?.some((id) => infos[id]?.runnerStatus === RunnerStatus.ACTIVE)) return false;
  const { sameGameParlay, sameGameMultiples, pricedSelections } = betslip;
  if ([...Object.values(sameGameParlay), sameGameMultiples].some(({ betWithOdds }) => betWithOdds?.bet === bet)) {
    return selections.every(({ id }) => pricedSelections.includes(id));
  }
  if (betTypeToNumber(bet.betType) === 0) return true;
  const askedFor = [...listLegs(bet), ...(bet.missingSelections ?? [])];
  return askedFor.length === selections.length && selections.every(({ id }) => askedFor.includes(id));
}

function toDefinition(
  { bet, winAvgOdds, chosenOffer }: ValidBet,
  betNo: number,
  betslip: BetslipState,
  infos: RunnerInfos,
  isChosen: IsChosen,
  takenTokens: Set<EdgeOffer['tokenId']>,
): { definition: BetDefinition; isIncomplete: boolean } {
  const { selections } = betslip;
  const token = findAppliedToken(bet, takenTokens);
  takenTokens.add(token?.tokenId);
  const reward = describeAppliedReward(bet, token, chosenOffer?.offset);
  const getLegOdds = (leg: BetLeg) => getPromisedOdds(betslip, infos, bet, leg);
  const legs = bet.legs.flatMap((leg): BetDefinitionLeg[] => {
    const selection = selections[getRunnerId(leg)];
    if (!selection || !isChosen(selection)) return [];
    const edgeContexts = reward.getEdgeContexts(leg);
    const fields = edgeContexts.length > 0 ? { edgeContexts } : {};
    const definition = legGenerator(leg, infos, getLegOdds(leg), fields, selection.selectedPitcher);
    return definition ? [definition] : [];
  });
  const [onlyLeg] = bet.legs.length === 1 ? bet.legs : [];
  const isIncomplete = !isWhole(bet, legs.length, betslip) || !isOfAllSelections(bet, betslip, infos, isChosen);
  const odds = chosenOffer?.edgePrice ?? winAvgOdds ?? (onlyLeg && { trueOdds: getLegOdds(onlyLeg) });
  const definition: BetDefinition = {
    betNo,
    betType: bet.betType,
    betReference: isIncomplete ? undefined : bet.betReference,
    stakePerLine: bet.entryValue.WAGER?.decimal,
    betFee: bet.betFee,
    winExpectedOdds: { trueOdds: odds?.trueOdds },
    edges: reward.edges,
    legs,
    wallets: reward.wallets,
    ...(reward.appliedRewards && { appliedRewards: reward.appliedRewards }),
  };
  return { definition, isIncomplete };
}

const createGenerator =
  (getBets: (state: RootState) => readonly ValidBet[], isChosen: IsChosen = () => true): BetDefinitionsGenerator =>
  (state) => {
    const infos = getRunnerInfos(state);
    const takenTokens = new Set<EdgeOffer['tokenId']>();
    const bets = getBets(state).map((bet, index) =>
      toDefinition(bet, index + 1, state.betslip, infos, isChosen, takenTokens),
    );
    return {
      betDefinitions: bets.map(({ definition }) => definition),
      isIncomplete: bets.some(({ isIncomplete }) => isIncomplete),
    };
  };

export const main = createGenerator((state) => getValidBets(state.betslip, getRunnerInfos(state)));
export const roundRobin = createGenerator(
  (state) => getValidRoundRobinBets(state.betslip, getRunnerInfos(state)),
  ({ includeInRoundRobin }) => includeInRoundRobin,
);
export const teaser = createGenerator(
  (state) => getValidTeaserBets(state.betslip, getRunnerInfos(state)),
  ({ includeInTeaser }) => includeInTeaser,
);
export const fastBetByBetKey = (betKey: BetKey) => createGenerator(getValidBetsFromBetKey(betKey));

/** What a place-bet button places. */
export const getBetDefinitionsGenerator = chooseBySource({ main, roundRobin, teaser, ofBet: fastBetByBetKey });
