import { BetType, BetTypeShort } from '#/services/documents/betting';
import { MyBetLegType } from '#/services/documents/myBetVocabulary';
import { stakeOf } from '../../world/book/bookmaker.ts';
import type { Bet, BetLeg, BetPart, Reward } from '../../world/book/bookTypes.ts';
import {
  combinations,
  oddsWithoutVoid,
  paidByBonusBet,
  settledOdds,
  totalReturn,
  wonShareOf,
} from '../../world/book/payout.ts';
import { boostOf } from '../../world/book/rewardRules.ts';
import { isEvent } from '../../world/parents.ts';
import type { RunnerResult, World } from '../../world/worldTypes.ts';
import { toAmericanOdds } from '../../world/odds.ts';
import { availabilityOf } from '../live/leagues.ts';
import { secondChance } from '../offers/gifts.ts';
import { listPayments } from './payments.ts';
import { boostOdds } from './rewardOffers.ts';
import { groupOf, isSameGame } from './sameGames.ts';
import { describeSelection } from './selectionFacts.ts';

const results: Record<RunnerResult, string> = { WINNER: 'WON', LOSER: 'LOST', PUSH: 'VOID' };
const shortTypes = Object.values(BetTypeShort);

/** A price as the lists of bets write it: the one that the receipt has shown. */
export function toListPrice(decimalOdds: number) {
  return { decimalPrice: Math.round(decimalOdds * 100) / 100, americanPrice: toAmericanOdds(decimalOdds) };
}

/** What is void counts no longer. A bet that is void as a whole keeps the price that it was placed at. */
export function currentOdds(legs: readonly BetLeg[], placedAt: number): number {
  const resultsOf = ({ parts }: BetLeg) => parts.map(({ result }) => result);
  const odds = legs.reduce((product, leg) => product * oddsWithoutVoid(leg, resultsOf(leg)), 1);
  return odds > 1 ? odds : placedAt;
}

/** The same game parlays within a bet, each with the price of its own. */
export const listGroups = (legs: readonly BetLeg[]) =>
  legs
    .filter(isSameGame)
    .map((leg) => ({ ref: [groupOf(leg)], category: 'SGM', prices: toListPrice(currentOdds([leg], leg.decimalOdds)) }));

function nameResult({ state, returned, results: ofLegs }: Bet): string | undefined {
  if (state === 'cashedOut') return 'CASHED_OUT';
  if (state === 'voidedWithToken') return 'VOID_WITH_TOKEN';
  if (state === 'open') return undefined;
  if (ofLegs.every((result) => result === 'PUSH')) return 'VOID';
  return returned > 0 ? 'WON' : 'LOST';
}

/** Bonus bets have no features: the wallet that paid tells. */
function describeReward(bet: Bet, reward: Reward | undefined) {
  const balance = (reward?.amount ?? 0) / 100;
  switch (reward?.kind) {
    case 'PROFIT_BOOST':
    case 'LIVE_PROFIT_BOOST':
    case 'BOOST_BUILDER': {
      const { kind, percent: generosity } = reward;
      return {
        features: { priceBoost: { boostType: kind, generosityPercentage: generosity } },
        rewardUsed: { type: kind, generosity },
      };
    }
    case 'EARLY_WIN': {
      const win = { offset: reward.lead, hasTokenLegTriggered: bet.isEarlyWin === true };
      const isEarly = ({ parts }: BetLeg) => parts.some(({ marketId }) => marketId === bet.earlyWinMarketId);
      const legNumber = bet.legs.findIndex(isEarly) + 1;
      const outcome = { betIsSettled: bet.state !== 'open', betResult: nameResult(bet) };
      return {
        features: { earlyWinReward: { ...win, legNumber } },
        rewardUsed: { type: 'EARLY_WIN', ...win, myBetLegNumber: legNumber, ...outcome },
      };
    }
    case 'SWEEPSTAKE':
      return { rewardUsed: { type: 'SWEEPSTAKE' } };
    case 'ADAPTIVE': {
      const { iconUrl, rewardUsedTag } = secondChance.group ?? {};
      return { features: {}, rewardUsed: { type: 'ADAPTIVE', iconUrl, rewardUsedTag } };
    }
    case 'NO_SWEAT':
      return { features: { moneyBackReward: {} }, rewardUsed: { type: 'NO_SWEAT', balance: 0 } };
    case 'BET_BACK': {
      const tokenPayout = Math.min(balance, stakeOf(bet) / 100);
      return {
        features: { betBackReward: { tokenPayout } },
        rewardUsed: { type: 'BET_BACK', bonusBetBalancePayout: tokenPayout },
      };
    }
    case 'BONUS_BET':
      return { rewardUsed: { type: 'BONUS_BET', balance: paidByBonusBet(stakeOf(bet), reward) / 100 } };
    case undefined:
      return {};
  }
}

/** Null says that the selection is followed: its game is on. */
const noResultYet = ({ parent }: BetPart) => (isEvent(parent) && parent.phase === 'live' ? null : undefined);

function toPart(world: World, part: BetPart, leg: BetLeg, boost = 0) {
  const { facts, pictures } = describeSelection(world, part);
  const { decimalPrice: price, americanPrice } = toListPrice(boostOdds(part.decimalOdds, boost));
  const original = toListPrice(part.decimalOdds);
  return {
    ...facts,
    ...pictures,
    eventId: String(part.market.eventId),
    price,
    americanPrice,
    ...(boost > 0 && { originalPrice: original.decimalPrice, originalAmericanPrice: original.americanPrice }),
    ...(part.wonShare && { deadHeatWinDeductions: 1 - part.wonShare }),
    parsedHandicap: String(part.handicap),
    result: part.result ? results[part.result] : noResultYet(part),
    ...(isSameGame(leg) && { groupRef: [groupOf(leg)] }),
  };
}

/** One side of a total is a kind of its own: its line has no sign. */
export const legTypeOf = (world: World, parts: readonly BetPart[]) =>
  parts.some((part) => describeSelection(world, part).isTotal) ? MyBetLegType.HL : MyBetLegType.SIMPLE_SELECTION;

/** Every selection is a leg of its own; those of one same game parlay refer to their group. */
/** The price of a bet on one selection is that selection's: a boost raises it there. */
export function listLegs(world: World, legs: readonly BetLeg[], boost = 0) {
  const isSingle = legs.length === 1 && legs[0]?.parts.length === 1;
  return legs
    .flatMap((leg) => leg.parts.map((part) => ({ leg, part })))
    .map(({ leg, part }, index) => ({
      legNumber: index + 1,
      legType: legTypeOf(world, [part]),
      result: part.result && results[part.result],
      parts: [toPart(world, part, leg, isSingle ? boost : 0)],
    }));
}

/** What there is to watch, where the bet is on one event. */
function listLinks(world: World, { legs }: Bet): string[] {
  const events = new Set(legs.flatMap(({ parts }) => parts).map(({ parent }) => parent));
  const [event] = events;
  if (events.size !== 1 || !isEvent(event) || !world.events.has(event.eventId)) return [];
  const { isPbpAvailable, isBoxScoreAvailable } = availabilityOf(event);
  return [...(isPbpAvailable ? ['PLAY_BY_PLAY'] : []), ...(isBoxScoreAvailable ? ['BOX_SCORE'] : [])];
}

export function typeOf({ legs, foldSize }: Pick<Bet, 'legs' | 'foldSize'>): string {
  const size = legs.length === 1 ? (legs[0]?.parts.length ?? 1) : foldSize;
  return shortTypes[size - 1] ?? BetType.SINGLE;
}

export function potentialReturnOf({ legs, foldSize, stakePerLine, state }: Bet, reward: Reward | undefined): number {
  // What is open may still win; what is void, lost, or has shared its place pays less by now. A bet that has ended tells
  // what could have been won: the customer may not have seen its receipt yet.
  const prospectOf = ({ result = 'WINNER' }: BetPart): RunnerResult =>
    result === 'LOSER' && state !== 'open' ? 'WINNER' : result;
  const odds = legs.map((leg) => settledOdds(leg, leg.parts.map(prospectOf)));
  return totalReturn(stakePerLine, odds, foldSize, reward, wonShareOf(legs)) / 100;
}

/** A placed bet as the customer's lists get it. Amounts are in dollars. */
export function toBetRecord(world: World, bet: Bet, reward: Reward | undefined, hasLinks: boolean) {
  const isSettled = bet.state !== 'open';
  const result = nameResult(bet);
  // A void bet gives its fee back, too.
  const returned = bet.returned + (result === 'VOID' ? bet.fee : 0);
  const isBoosted = boostOf(reward) > 0;
  const toPrices = (decimalOdds: number) => ({
    betPrice: toListPrice(isBoosted ? boostOdds(decimalOdds, boostOf(reward)) : decimalOdds),
    ...(isBoosted && { originalBetPrice: toListPrice(decimalOdds) }),
  });
  return {
    betId: String(bet.betId),
    betReceiptId: bet.receiptId,
    betType: typeOf(bet),
    numLines: combinations(bet.legs, bet.foldSize).length,
    currentSize: stakeOf(bet) / 100,
    potentialWin: potentialReturnOf(bet, reward),
    ...(bet.fee > 0 && { betFee: bet.fee / 100 }),
    ...(bet.decimalOdds && { betPrices: toPrices(currentOdds(bet.legs, bet.decimalOdds)) }),
    isSettled,
    placedDate: new Date(bet.placedAt).toISOString(),
    ...(isSettled && {
      settledDate: bet.settledAt && new Date(bet.settledAt).toISOString(),
      pandl: returned / 100,
      result,
    }),
    isSGP: bet.legs.length === 1 && bet.legs.some(isSameGame),
    sameGameMultis: bet.legs.length > 1 && bet.legs.some(isSameGame),
    groupsDefinition: listGroups(bet.legs),
    handicapSpread: bet.teaserPoints ?? 0,
    isShareable: !isSettled,
    links: hasLinks ? listLinks(world, bet) : [],
    legs: listLegs(world, bet.legs, boostOf(reward)),
    operationInfo: [{ operationType: 'PLACEMENT', wallets: listPayments(bet, reward) }],
    ...describeReward(bet, reward),
  };
}
