import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import type { CashOutQuote, TokenReward } from '#/services/cashOut/dqnMethods';
import { commaSeparated, readInput } from '../../refusal.ts';
import { stakeOf } from '../../world/book/bookmaker.ts';
import type { Bet, Customer } from '../../world/book/bookTypes.ts';
import { combinations } from '../../world/book/payout.ts';
import type { World } from '../../world/worldTypes.ts';
import { bookmakerOf, requireApplicationKey, requireSession, service, type ServiceCall } from '../service.ts';
import { tokenIdOf } from './rewardIds.ts';
import { listLegs, potentialReturnOf, typeOf } from './betRecords.ts';
import { isSameGame } from './sameGames.ts';
import { betDelayOf, createCashOutToken, hasEvents, isUnderWay, isWaiting } from './cashOutRules.ts';

const betsQuery = v.object({ betIds: commaSeparated });
const marketsQuery = v.object({ marketIds: v.pipe(commaSeparated, v.maxLength(70)) });

function quote(call: ServiceCall, customer: Customer, bet: Bet): CashOutQuote {
  const offer = bookmakerOf(call.world).quoteCashOut(customer, bet.betId);
  const known = { betId: String(bet.betId), stake: stakeOf(bet) / 100 };
  if (typeof offer === 'string') return { ...known, quoteStatus: offer };
  if (isWaiting(call, bet)) return { ...known, quoteStatus: 'UNAVAILABLE' };
  return {
    ...known,
    quoteStatus: 'AVAILABLE',
    quote: offer / 100,
    cashOutToken: createCashOutToken(bet, offer, call.world.clock.now()),
    betDelay: betDelayOf(bet),
  };
}

function listTokens(world: World, customer: Customer, bet: Bet): TokenReward[] {
  const bookmaker = bookmakerOf(world);
  if (!bookmaker.canTakeToken(customer, bet) || !hasEvents(bet)) return [];
  return customer.rewards
    .filter((reward) => reward.kind === 'BET_BACK' && bookmaker.isValid(reward))
    .map(({ rewardId, amount = 0, expiresAt }) => ({
      tokenId: tokenIdOf({ rewardId }),
      tokenRef: String(rewardId),
      tokenStatus: isUnderWay(bet) ? 'AVAILABLE' : 'NOT_LIVE',
      tokenValue: amount / 100,
      tokenExpirationDate: new Date(expiresAt).toISOString(),
    }));
}

/** Something for each of the customer's own bets among the ids. */
function forBets<Value>(call: ServiceCall, describe: (customer: Customer, bet: Bet) => Value): Record<string, Value> {
  requireApplicationKey(call);
  const { customer } = requireSession(call);
  const { betIds } = readInput(betsQuery, call.query);
  const bets = bookmakerOf(call.world).betsOf(customer);
  const wanted = bets.filter(({ betId }) => betIds.includes(String(betId)));
  return Object.fromEntries(wanted.map((bet) => [bet.betId, describe(customer, bet)]));
}

export const cashOutQuoteService = service(HostType.DQN, {
  'GET /api/v0.1/getBetQuotes': (call) => forBets(call, (customer, bet) => quote(call, customer, bet)),

  'GET /api/TokenEligibility/v0.1/getBetTokens': (call) =>
    forBets(call, (customer, bet) => ({ tokenRewards: listTokens(call.world, customer, bet) })),

  'GET /api/v0.1/getEligibleBets': (call) => {
    requireApplicationKey(call);
    const { customer } = requireSession(call);
    const bookmaker = bookmakerOf(call.world);
    const eligible = bookmaker
      .betsOf(customer)
      .map((bet) => ({ bet, quoteResult: quote(call, customer, bet) }))
      .filter(({ quoteResult }) => !['BET_CLOSED', 'NOT_ELIGIBLE'].includes(quoteResult.quoteStatus ?? ''));
    const toRecord = ({ bet, quoteResult }: (typeof eligible)[number]) => ({
      quote: {
        status: 'ACTIVE',
        betId: String(bet.betId),
        legs: listLegs(call.world, bet.legs).flatMap(({ parts }) => parts),
        potentialWin: potentialReturnOf(bet, bookmaker.rewardOf(customer, bet.rewardId)),
        quoteResult,
        betType: typeOf(bet),
        numLines: combinations(bet.legs, bet.foldSize).length,
        isSGP: bet.legs.some(isSameGame),
      },
    });
    return Object.fromEntries(eligible.map((entry) => [entry.bet.betId, toRecord(entry)]));
  },

  'GET /api/v0.1/validateMarketsEligibility': (call) => {
    requireApplicationKey(call);
    requireSession(call);
    const { marketIds } = readInput(marketsQuery, call.query);
    return Object.fromEntries(marketIds.map((marketId) => [marketId, call.world.markets.has(marketId)]));
  },
});
