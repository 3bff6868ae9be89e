/*
 * Takes bets for a customer and answers with a receipt or a reason for each. A request passes
 * through placeBets, which remembers answers by customer and reference, and on to decide, which
 * checks the fee and the location, turns the definitions into bookmaker requests and has them
 * placed together. The bookmaker's placements are then joined with the sent definitions by
 * position to build the results. The schemas for the stake and the placement settings are
 * exported, as is placeBets, so other kinds of bets can use the same path. Amounts are dollars on
 * the wire and cents inside.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import type { PlaceBetAnswer } from '#/services/betting/placeBetDocument';
import { BetModifier, PlaceBetRespCode, PlaceBetResultCode } from '#/services/documents/betting';
import { BetFeature } from '#/services/documents/implyBets';
import { HeaderName } from '#/services/http/headerNames';
import { Edge } from '#/rewards/model/edges';
import { readInput } from '../../refusal.ts';
import { type BetFailure, type BetRequest, type Placement, stakeOf } from '../../world/book/bookmaker.ts';
import type { Customer, Reward } from '../../world/book/bookTypes.ts';
import { combinations } from '../../world/book/payout.ts';
import { boostOf } from '../../world/book/rewardRules.ts';
import {
  bookmakerOf,
  countryOf,
  regionOf,
  requireApplicationKey,
  requireSession,
  service,
  type ServiceCall,
  worldState,
} from '../service.ts';
import { toWireOdds } from '../wire/odds.ts';
import { readBetReference } from './betReference.ts';
import { feeOf } from './fees.ts';
import { listPayments } from './payments.ts';
import { findPitcherOptions } from './pitcherOptions.ts';
import { findRewardId, tokenId } from './rewardIds.ts';
import { boostOdds } from './rewardOffers.ts';
import { runnerFailures } from './runnerFailures.ts';
import { groupOf, isSameGame } from './sameGames.ts';

/**
 * The zero check protects toDecimal, which divides by the denominator.
 */
const fraction = v.object({ numerator: v.number(), denominator: v.pipe(v.number(), v.notValue(0)) });
/**
 * Null and a missing field both pass, and both mean that no price was expected for the leg.
 */
export const expectedOdds = v.nullish(v.object({ fractionalOdds: v.nullish(fraction) }));
/**
 * Edge contexts and options are loose objects, so fields not named here survive the parsing.
 * toResult sends the edge contexts back in the receipt and builds its options from the ones sent.
 */
const leg = v.object({
  betRunners: v.tuple([
    v.object({
      runner: v.object({ marketId: v.string(), selectionId: v.number(), handicap: v.optional(v.number()) }),
    }),
  ]),
  winExpectedOdds: expectedOdds,
  edgeContexts: v.optional(
    v.array(
      v.looseObject({
        edge: v.picklist(Object.values(Edge)),
        tokenId: v.optional(tokenId),
        offset: v.optional(v.number()),
      }),
    ),
  ),
  options: v.optional(v.array(v.looseObject({ optionType: v.string() }))),
});
/** What is said of a bet, whatever it is on. */
export const stakedBet = {
  betNo: v.number(),
  betReference: v.optional(v.string()),
  /** In dollars. */
  stakePerLine: v.number(),
  wallets: v.optional(
    v.array(
      v.variant('type', [
        v.object({ type: v.literal('BONUS_CASH'), walletId: v.number(), amount: v.optional(v.number()) }),
        v.object({ type: v.literal('NO_SWEAT'), walletId: tokenId, amount: v.optional(v.number()) }),
      ]),
    ),
  ),
  /** Of the whole bet. */
  winExpectedOdds: v.optional(
    v.object({ trueOdds: v.optional(v.object({ decimalOdds: v.optional(v.object({ decimalOdds: v.number() })) })) }),
  ),
};
const appliedRewards = v.optional(v.array(v.object({ rewardId: v.number() })));
const definition = v.object({
  ...stakedBet,
  legs: v.array(leg),
  /** What the customer has agreed to, in dollars. */
  betFee: v.optional(v.object({ value: v.number() })),
  appliedRewards,
});
/** What is said of a placement, whatever its bets are on. */
export const placementSettings = {
  /** Names the placement: it is taken once. */
  customerRef: v.pipe(v.string(), v.nonEmpty()),
  acceptLowerOdds: v.boolean(),
  useAvailableBonus: v.boolean(),
};
/**
 * Only a real placement is read here: a request with dryRun set to true fails the check.
 */
const placement = v.object({
  ...placementSettings,
  dryRun: v.literal(false),
  betDefinitions: v.pipe(v.array(definition), v.nonEmpty()),
});
type Leg = v.InferOutput<typeof leg>;
type Definition = v.InferOutput<typeof definition>;
type Result = NonNullable<PlaceBetAnswer['result']>[number];

/**
 * The Record type asks for a code for each BetFailure, so a new kind of failure won't compile
 * until it is given one.
 */
const resultCodes: Record<BetFailure, PlaceBetResultCode> = {
  STAKE: PlaceBetResultCode.GENERAL_FAILURE,
  LIMIT: PlaceBetResultCode.STAKE_LIMIT_EXCEEDED,
  REWARD: PlaceBetResultCode.REWARD_CONSTRAINTS_NOT_MET,
  FUNDS: PlaceBetResultCode.INSUFFICIENT_FUNDS,
  SELECTIONS: PlaceBetResultCode.BET_PLACEMENT_RUNNER_FAILURE,
  OTHER: PlaceBetResultCode.OTHER_FAILURE_IN_REQUEST,
};

/**
 * Joins the sent legs with the parts of the bet reference and later with the placed parts. The
 * handicap is left out, so a leg still finds its partner when the line differs.
 */
const keyOf = ({ marketId, selectionId }: { marketId: string; selectionId: number }) => `${marketId}/${selectionId}`;

/**
 * The stake is part of decimal odds, hence the 1: 3/2 becomes 2.5.
 */
const toDecimal = ({ numerator, denominator }: v.InferOutput<typeof fraction>) => 1 + numerator / denominator;

/** 10.1 dollars are 1010 cents; half a cent stays half a cent, and is refused. */
const toCents = (dollars: number) => Number((dollars * 100).toFixed(6));

/** A bet has one reward: on its legs, as a wallet that pays, or beside both. */
function findAppliedReward({ legs, wallets = [], appliedRewards: others = [] }: Definition): number | undefined {
  // The order of the three sources matters, because the first id found wins and later ones are
  // ignored: tokens on legs, then wallets, then the applied rewards.
  const tokens = legs.flatMap(({ edgeContexts = [] }) => edgeContexts.flatMap((context) => context.tokenId ?? []));
  const ids = [...tokens, ...wallets.map(({ walletId }) => walletId), ...others.map((other) => other.rewardId)];
  // Text ids are translated to the numeric reward id, while numbers already are one.
  return ids.map((id) => (typeof id === 'string' ? findRewardId(id) : id))[0];
}

/** It is for one selection. */
function findEarlyWinMarketId({ legs }: Definition): string | undefined {
  const [leg, ...others] = legs.filter(({ edgeContexts = [] }) =>
    edgeContexts.some(({ edge }) => edge === Edge.EARLY_WIN),
  );
  // Two marked legs give undefined, the same as none, so neither of them gets the early win.
  return others.length === 0 ? leg?.betRunners[0].runner.marketId : undefined;
}

function toExpectation({ betRunners: [{ runner }], winExpectedOdds, edgeContexts = [] }: Leg) {
  // An edge without an offset leaves this undefined, and the leg then keeps its expected odds.
  const teaserPoints = edgeContexts.find(({ edge }) => edge === Edge.TEASER)?.offset;
  const odds = winExpectedOdds?.fractionalOdds;
  // A teaser has a price of its own.
  return { ...runner, teaserPoints, decimalOdds: odds && teaserPoints === undefined ? toDecimal(odds) : undefined };
}

/** Nothing where the definition isn't the bet that was priced. */
function toRequest(
  bet: Definition,
  country: string | undefined,
  options: Pick<BetRequest, 'acceptsLowerOdds' | 'usesBonusFunds' | 'fee' | 'region'>,
) {
  // The sent legs are a flat list with one runner each. Which of them belong together, and the
  // fold size, come from the reference.
  const shape = readBetReference(bet.betReference);
  const expected = new Map(
    bet.legs.map((part) => [keyOf(part.betRunners[0].runner), { ...toExpectation(part), country }]),
  );
  // Also ends the attempt when the reference is missing or can't be read: shape is then undefined,
  // and undefined equals no size.
  if (shape?.legs.flat().length !== expected.size) return undefined;
  // A part of the reference that wasn't sent drops out here, which the next check notices. With A
  // and B in the reference but A and C sent, both counts are 2 at first, then only A is left and
  // the bet is turned down.
  const legs = shape.legs.map((parts) => parts.flatMap((part) => expected.get(keyOf(part)) ?? []));
  if (legs.flat().length !== expected.size) return undefined;
  const decimalOdds = bet.winExpectedOdds?.trueOdds?.decimalOdds?.decimalOdds;
  const request = { legs, foldSize: shape.foldSize, stakePerLine: toCents(bet.stakePerLine), decimalOdds };
  const rewardId = findAppliedReward(bet);
  return { ...request, rewardId, earlyWinMarketId: findEarlyWinMarketId(bet), ...options } satisfies BetRequest;
}

/**
 * Answers without asking the bookmaker. codeOf picks the code for each bet, so the one at fault
 * can be told from those refused along with it.
 */
function refuse(bets: readonly Definition[], codeOf: (bet: Definition, index: number) => PlaceBetResultCode) {
  const result = bets.map((bet, index) => ({ betNo: bet.betNo, resultCode: codeOf(bet, index) }));
  return { respCode: PlaceBetRespCode.FAILURE, result } satisfies PlaceBetAnswer;
}

function toResult(
  placed: Placement,
  { betNo, legs }: Definition,
  findReward: (id?: number) => Reward | undefined,
): Result {
  if (!placed.isPlaced) {
    // Everything but the reason describes the runner; the reason itself is translated to a failure
    // code.
    const runners = placed.refusedParts.map(({ reason, ...runner }) => ({
      runner,
      failureCode: runnerFailures[reason],
    }));
    return { betNo, resultCode: resultCodes[placed.failure], runners };
  }
  const { bet, potentialReturn } = placed;
  const reward = findReward(bet.rewardId);
  const isBoosted = boostOf(reward) > 0;
  const hasSameGame = bet.legs.some(isSameGame);
  // Counts legs, not selections: three selections of one game are one leg and give SGM, and a
  // further leg beside them makes it SGM_MULTIPLES.
  const groupModifier = bet.legs.length > 1 ? BetFeature.SGM_MULTIPLES : 'SGM';
  const sent = new Map(legs.map((part) => [keyOf(part.betRunners[0].runner), part]));
  // Flattens the legs to single parts, as the wire has one runner to a leg. The group of a
  // same-game leg goes along with each of its parts, so the client can put them back together.
  const parts = bet.legs.flatMap((taken) =>
    taken.parts.map((part) => ({ part, legGroup: isSameGame(taken) ? groupOf(taken) : undefined })),
  );
  // Stays undefined without a boost or without odds for the whole bet. The price shown then falls
  // back on the bet's own odds, and the original price is shown only beside a boosted one.
  const boostedPrice =
    isBoosted && bet.decimalOdds ? toWireOdds(boostOdds(bet.decimalOdds, boostOf(reward))) : undefined;
  // The amounts come in cents: a stake of 1010 is sent as 10.1. A fee of 0 is left out altogether.
  return {
    betNo,
    resultCode: PlaceBetResultCode.SUCCESS,
    betReceiptId: bet.receiptId,
    betId: String(bet.betId),
    totalStake: stakeOf(bet) / 100,
    totalPotentialWin: potentialReturn / 100,
    ...(bet.fee > 0 && { betFee: bet.fee / 100 }),
    ...(bet.decimalOdds && {
      betPrice: boostedPrice ?? toWireOdds(bet.decimalOdds),
      ...(isBoosted && { originalBetPrice: toWireOdds(bet.decimalOdds) }),
    }),
    runners: parts.map(({ part: { marketId, selectionId, handicap } }) => ({
      runner: { marketId, selectionId, handicap },
    })),
    legs: parts.map(({ part, legGroup }) => {
      const { marketId, selectionId, market } = part;
      // The placed part doesn't carry what the client sent, so it is fetched from the sent leg by
      // key.
      const { edgeContexts, options } = sent.get(keyOf(part)) ?? {};
      // The line of the market: the points of a teaser stand beside it.
      const handicap = market.runners.find((runner) => runner.selectionId === selectionId)?.handicap;
      return {
        leg: {
          betRunners: [{ runner: { marketId, selectionId, handicap } }],
          ...(legGroup && { legGroup }),
          ...(edgeContexts && { edgeContexts }),
          ...(options && { options: findPitcherOptions(part.parent, options) }),
        },
        // The price of a single is that of its one leg.
        winOdds: (parts.length === 1 && boostedPrice) || toWireOdds(part.decimalOdds),
      };
    }),
    numLines: combinations(bet.legs, bet.foldSize).length,
    betModifiers: [
      ...(hasSameGame ? [groupModifier] : []),
      ...(bet.teaserPoints ? [BetModifier.TEASER] : []),
      ...(isBoosted ? [BetModifier.PRICE_BOOST] : []),
    ],
    wallets: listPayments(bet, reward),
  };
}

/** No fee falls due where a bonus bet pays the whole stake: its amount may be sent along. */
function isFeeAgreedIn(call: ServiceCall) {
  // In cents, read once for all bets of the call. A missing betFee counts as 0, which agrees when
  // no fee is due. With a fee of 50, a value of 0.5 agrees; a bet without betFee passes only if
  // one wallet's amount is at least the stake per line, such as 10 for a stake of 10.
  const fee = feeOf(call);
  return ({ betFee, wallets = [], stakePerLine }: Definition) =>
    toCents(betFee?.value ?? 0) === fee || (!betFee && wallets.some(({ amount = 0 }) => amount >= stakePerLine));
}

type Placing = v.InferOutput<typeof placement>;

/** Takes all bets or none, for a customer in a verified place. */
function decide(call: ServiceCall, customer: Customer, input: Omit<Placing, 'dryRun'>): PlaceBetAnswer {
  const bets = input.betDefinitions;
  const isFeeAgreed = isFeeAgreedIn(call);
  // One bet without agreement stops them all. It gets the fee code and the others a general one,
  // so the client knows which to show again.
  if (!bets.every(isFeeAgreed)) {
    const { REQUESTED_FEE_NOT_AVAILABLE, OTHER_FAILURE_IN_REQUEST } = PlaceBetResultCode;
    return refuse(bets, (bet) => (isFeeAgreed(bet) ? OTHER_FAILURE_IN_REQUEST : REQUESTED_FEE_NOT_AVAILABLE));
  }
  // Comes after the fee check, so a request that fails both hears about the fee.
  if (!call.headers[HeaderName.GEOLOCATION_TOKEN]) return refuse(bets, () => PlaceBetResultCode.GEOLOCATION_FAILURE);

  const options = {
    acceptsLowerOdds: input.acceptLowerOdds,
    usesBonusFunds: input.useAvailableBonus,
    fee: feeOf(call),
    region: regionOf(call),
  };
  // Holds undefined for a definition that doesn't match its reference. The positions still match
  // those of bets, which the refusal below relies on.
  const requests = bets.map((bet) => toRequest(bet, countryOf(call), options));
  const known = requests.filter((request) => request !== undefined);
  // Past this point known has the same length and order as bets, so placements can be matched by
  // index.
  if (known.length < requests.length) {
    const { GENERAL_FAILURE, OTHER_FAILURE_IN_REQUEST } = PlaceBetResultCode;
    return refuse(bets, (_bet, index) => (requests[index] ? OTHER_FAILURE_IN_REQUEST : GENERAL_FAILURE));
  }

  const bookmaker = bookmakerOf(call.world);
  // All bets go in with one call, since none may be taken if another is refused.
  const placements = bookmaker.placeAll(customer, known);
  const findReward = (id?: number) => bookmaker.rewardOf(customer, id);
  return {
    respCode: placements.every(({ isPlaced }) => isPlaced) ? PlaceBetRespCode.SUCCESS : PlaceBetRespCode.FAILURE,
    result: bets.flatMap((bet, index) => {
      // Satisfies the type of an indexed read; a bet without a placement would be left out of the
      // result.
      const placed = placements[index];
      return placed ? [toResult(placed, bet, findReward)] : [];
    }),
  };
}

/** By customer and reference. */
const answersOf = worldState(() => new Map<string, PlaceBetAnswer>());

/**
 * A reference has one answer, whichever of its requests arrives first: the others take no second stake, and what was
 * refused stays so.
 */
export function placeBets(call: ServiceCall, input: Omit<Placing, 'dryRun'>): PlaceBetAnswer {
  const { customer } = requireSession(call);
  const answers = answersOf(call.world);
  // The customer id is part of the key, so two customers can use the same reference without
  // getting each other's answer.
  const key = `${customer.customerId}/${input.customerRef}`;
  // Nothing is awaited between looking up the answer and storing it, so two requests with one
  // reference can't both reach the bookmaker. Making decide asynchronous would break that. If
  // decide throws, no answer is stored and the reference can be used again.
  const answer = answers.get(key) ?? decide(call, customer, input);
  answers.set(key, answer);
  return answer;
}

export const placementService = service(HostType.SPB, {
  'POST /api/sports/fixedodds/transactional/v1/placeBet': (call): PlaceBetAnswer => {
    requireApplicationKey(call);
    // placeBets asks for the session again to get the customer. Asking here as well puts this
    // check ahead of reading the body.
    requireSession(call);
    return placeBets(call, readInput(placement, call.body));
  },
});
