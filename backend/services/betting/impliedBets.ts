import { BetType } from '#/services/documents/betting';
import {
  type BetCombination,
  BetFeature,
  type BetFailureOnWire,
  type ImplyBetsAnswer,
  SCOPE,
} from '#/services/documents/implyBets';
import { type Bookmaker, LARGEST_PAYOUT, largestStakePerLine } from '../../world/book/bookmaker.ts';
import type { RequestedPart } from '../../world/book/oddsMaker.ts';
import type { BetLeg, Cents, Customer } from '../../world/book/bookTypes.ts';
import { combinations, sumOfLines } from '../../world/book/payout.ts';
import { toWireOdds } from '../wire/odds.ts';
import { MOST_ROUND_ROBIN_LEGS, writeBetReference } from './betReference.ts';
import { runnerFailures } from './runnerFailures.ts';
import { combineSameGames, groupOf, isSameGame } from './sameGames.ts';
import { fitsBet } from '../../world/book/rewardRules.ts';
import { listAdaptiveTokens, listTokens, listWallets } from './rewardOffers.ts';
import { listPitcherOptions } from './pitcherOptions.ts';
import { listTeasers } from './teasers.ts';

/** SINGLE, DOUBLE, TREBLE and on, by the number of legs. */
const foldTypes = Object.values(BetType).slice(0, 25);
const smallestStake = 0.1;

/** The bets that these selections make possible for this customer; a logged-out one sees their prices, too. */
export function implyBets(
  bookmaker: Bookmaker,
  customer: Customer | undefined,
  runners: readonly RequestedPart[],
  scope?: SCOPE,
  fee: Cents = 0,
): ImplyBetsAnswer {
  const isValid = bookmaker.isValid.bind(bookmaker);
  const rewards = customer?.rewards.filter(isValid) ?? [];
  const wallets = customer ? listWallets(customer, isValid) : [];

  function toCombination(legs: BetLeg[], foldSize = legs.length): BetCombination {
    const odds = legs.map(({ decimalOdds }) => decimalOdds);
    const numLines = combinations(legs, foldSize).length;
    const decimalOdds = sumOfLines(odds, foldSize) / numLines;
    const edgeOffers = numLines === 1 ? listTokens(rewards, legs, decimalOdds) : [];
    const fittingIds = new Set<number | string>(
      rewards.filter((reward) => fitsBet(reward, legs)).map(({ rewardId }) => rewardId),
    );
    const pitcherOptions = listPitcherOptions(legs);
    return {
      betType: foldTypes[(legs.length === 1 ? (legs[0]?.parts.length ?? 1) : foldSize) - 1],
      numLines,
      legCombinations: legs.flatMap((leg) =>
        leg.parts.map(({ marketId, selectionId }) => ({
          legType: 'SIMPLE_SELECTION',
          runners: [{ marketId, selectionId }],
          ...(isSameGame(leg) && { legGroup: groupOf(leg) }),
        })),
      ),
      winAvgOdds: toWireOdds(decimalOdds),
      betMinStake: smallestStake,
      betMaxStake: largestStakePerLine(odds, foldSize) / 100,
      betMaxPayout: LARGEST_PAYOUT / 100,
      betReference: writeBetReference({ legs: legs.map(({ parts }) => parts), foldSize }),
      // A reward pays for one line.
      applicableWallets: wallets
        .filter(({ redeemable, walletId }) => redeemable || (numLines === 1 && fittingIds.has(walletId)))
        .map(({ walletId }) => walletId),
      applicableRewards: numLines === 1 ? listAdaptiveTokens(rewards) : [],
      ...(fee > 0 && { betFee: { value: fee / 100 } }),
      ...(pitcherOptions && { pitcherOptions }),
      hasCashout: true,
      features: legs.length > 1 && legs.some(isSameGame) ? [BetFeature.SGM_MULTIPLES] : [],
      isSGM: legs.length === 1 && legs.some(isSameGame),
      ...(legs.length === 1 && legs.some(isSameGame) && { combinationGroup: legs.map(groupOf)[0] }),
      availableEdges: edgeOffers.map(({ edge }) => edge),
      edgeOffers,
    };
  }

  const failures = runners.flatMap((runner) => describeFailure(bookmaker, runner));
  const singles = runners.flatMap((runner) => bookmaker.priceLeg([runner]) ?? []);
  const { legs, failures: conflicts } = combineSameGames(bookmaker, singles);

  const teasers = listTeasers(bookmaker, singles, toCombination);
  const hasRoundRobins = legs.length > 2 && legs.length <= MOST_ROUND_ROBIN_LEGS && conflicts.length === 0;

  function listCombinations(): BetCombination[] {
    if (scope === SCOPE.TEASER) return teasers.bets;
    const ofSingles = singles.map((leg) => toCombination([leg]));
    // A preview is of all selections or of none.
    if (scope === SCOPE.PREVIEW && failures.length + conflicts.length > 0) return [];
    if (scope === SCOPE.SINGLES || singles.length < 2) return ofSingles;
    const whole = legs.length > 1 && conflicts.length === 0 ? [toCombination(legs)] : [];
    const sameGameParlays = legs.filter(isSameGame).map((leg) => toCombination([leg]));
    const roundRobins =
      hasRoundRobins && scope !== SCOPE.PREVIEW
        ? Array.from({ length: legs.length - 2 }, (_, index) => toCombination(legs, index + 2))
        : [];
    return [...whole, ...sameGameParlays, ...roundRobins, ...ofSingles];
  }

  const alternativeScopes = [
    ...(hasRoundRobins ? [SCOPE.MULTIPLES] : []),
    ...(teasers.isPossible ? [SCOPE.TEASER] : []),
  ];

  // At the longest odds even the smallest stake would win more than the bookmaker pays.
  const betCombinations = listCombinations().filter(({ betMaxStake = smallestStake }) => betMaxStake >= smallestStake);
  const tokens = betCombinations.flatMap(({ edgeOffers = [] }) => edgeOffers).filter(({ tokenId }) => tokenId);
  return {
    winRunnerOdds: singles.flatMap(({ parts }) =>
      parts.map(({ marketId, selectionId, handicap, decimalOdds }) => ({
        runner: { marketId, selectionId, handicap },
        odds: toWireOdds(decimalOdds),
      })),
    ),
    betCombinations,
    betFailures: [...failures, ...(scope === SCOPE.TEASER ? teasers.failures : conflicts)],
    wallets,
    tokens: Object.fromEntries(tokens.map((token) => [token.tokenId, token])),
    alternativeScopes,
  };
}

function describeFailure(bookmaker: Bookmaker, part: RequestedPart): BetFailureOnWire[] {
  const { marketId, selectionId } = part;
  const reason = bookmaker.findFailure(part);
  if (!reason) return [];
  const isClosed = reason === 'MARKET_NOT_FOUND';
  return [
    { failureCode: runnerFailures[reason], failedRunner: { marketId, selectionId }, isClosed, suspended: !isClosed },
  ];
}
