/*
 * Prices choices in two ways: each for itself, or all together as the bets they make possible.
 * Both ways check region and application key before they read the input, then collect the
 * failures, price only the choices that are left and join the two in one answer. A choice that
 * fails therefore doesn't spoil the request for the others. Two hosts share the combining
 * function, and one of them checks the query first.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { ChoiceFailureCode, type QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { MAX_CHOICES_PER_GET_REQUEST } from '#/services/betBuilder/quoteLimits';
import { commaSeparated, readInput } from '../../refusal.ts';
import { LARGEST_PAYOUT } from '../../world/book/bookmaker.ts';
import type { World } from '../../world/worldTypes.ts';
import { toWireOdds } from '../wire/odds.ts';
import { feeOf } from '../betting/fees.ts';
import { implyBets } from '../betting/impliedBets.ts';
import {
  bookmakerOf,
  countryOf,
  findSession,
  requireApplicationKey,
  requireRegion,
  service,
  type ServiceCall,
} from '../service.ts';
import { choiceIdOf, findFailure, partOf } from './choices.ts';
import { clocksOf } from './clocks.ts';
import { addRegion } from './quotedRegion.ts';

type Failure = QuoteAnswer['choiceFailures'][number];

/** What the app knows of the event is newer than the prices here: it asks again. */
function isBehind(world: World, eventId: string | undefined, highWaterMark = 0): boolean {
  // Without an event id this looks up NaN and finds nothing; a choice whose event isn't found
  // doesn't count as behind.
  const event = world.events.get(Number(eventId));
  // Only a strictly newer mark counts: with the price clock at 120, a mark of 121 is ahead and 120
  // is not.
  return event !== undefined && clocksOf(world, event).price < highWaterMark;
}

type AskedChoice = v.InferOutput<typeof combination>['choices'][number];

/** Which of the choices have no price now, and why; in a country, which of them nobody there may bet on. */
function findFailures(world: World, choices: readonly AskedChoice[], country?: string): Failure[] {
  // At most one failure for each choice. Being behind is tested first and hides any other reason,
  // since a verdict on old prices would be of little use to the app.
  return choices.flatMap(({ choiceId, eventId, hwm }) => {
    const failureCode = isBehind(world, eventId, hwm)
      ? ChoiceFailureCode.PRICER_HWM_GREATER_THAN_LATEST
      : findFailure(world, choiceId, country);
    return failureCode ? [{ failedChoice: choiceId, failureCode }] : [];
  });
}

/**
 * The code is SUCCESS even if every choice failed, so the reader has to look at choiceFailures.
 * Bonus money needs a wallet whose `redeemable` is exactly false; a wallet that leaves it open
 * doesn't count, nor do missing wallets.
 */
const toQuote = (answer: Pick<QuoteAnswer, 'betCombinations' | 'choiceFailures' | 'wallets'>): QuoteAnswer => ({
  ...answer,
  maxPayout: LARGEST_PAYOUT / 100,
  hasBonusMoney: answer.wallets?.some(({ redeemable }) => redeemable === false) ?? false,
  limits: {},
  respCode: 'SUCCESS',
});

/**
 * A query holds only text, so the mark is checked as a decimal and then made a number. The limit
 * counts the choices after the text is split.
 */
const single = v.object({
  hwm: v.optional(v.pipe(v.string(), v.decimal(), v.transform(Number))),
  eventId: v.optional(v.string()),
  choices: v.optional(v.pipe(commaSeparated, v.maxLength(MAX_CHOICES_PER_GET_REQUEST)), ''),
});

/** Each choice for itself. */
function quoteChoices(call: ServiceCall): QuoteAnswer {
  requireRegion(call);
  requireApplicationKey(call);
  const { world } = call;
  const { hwm, eventId, choices } = readInput(single, call.query);
  // One event and one mark serve the whole list, so either all of these choices are behind or none
  // is. No country is passed here, unlike when choices are combined.
  const failures = findFailures(
    world,
    choices.map((choiceId) => ({ choiceId, eventId, hwm })),
  );
  const betCombinations = choices
    .filter((choiceId) => !failures.some(({ failedChoice }) => failedChoice === choiceId))
    .flatMap((choiceId) => {
      // Each choice is priced as a leg with a single part. If the bookmaker gives no leg, the
      // choice is left out without a failure.
      const leg = bookmakerOf(world).priceLeg([partOf(choiceId)]);
      return leg ? [{ choiceCombinations: [{ choiceId }], winAvgOdds: toWireOdds(leg.decimalOdds) }] : [];
    });
  return toQuote({ betCombinations, choiceFailures: failures });
}

/**
 * Here each choice brings its own event and mark, so choices from several events can be mixed and
 * judged one by one.
 */
const combination = v.object({
  choices: v.array(v.object({ choiceId: v.string(), hwm: v.optional(v.number()), eventId: v.optional(v.string()) })),
});

/** All bets that the choices make possible, each of one line. */
function combineChoices(call: ServiceCall): QuoteAnswer {
  requireRegion(call);
  requireApplicationKey(call);
  const { world } = call;
  const { choices } = readInput(combination, call.body);
  const failures = findFailures(world, choices, countryOf(call));
  const usable = choices.filter(({ choiceId }) => !failures.some(({ failedChoice }) => failedChoice === choiceId));
  // The session is optional: without one the customer is undefined and the bets are still worked
  // out. Failed choices are kept out, as they would otherwise become part of the bets.
  const implied = implyBets(
    bookmakerOf(world),
    findSession(call)?.customer,
    usable.map(({ choiceId }) => partOf(choiceId)),
    undefined,
    feeOf(call),
  );
  // These failures speak of runners, so each is turned back into the id of its choice. Those that
  // name no runner are dropped.
  const conflicts = (implied.betFailures ?? []).flatMap(({ failedRunner }): Failure[] =>
    failedRunner
      ? [{ failedChoice: choiceIdOf(failedRunner), failureCode: ChoiceFailureCode.INVALID_COMBINABLE_CHOICE }]
      : [],
  );
  // A single or a parlay is one line, while doubles from three choices are three lines and fall
  // away here.
  const bets = (implied.betCombinations ?? []).filter(({ numLines }) => numLines === 1);
  const betCombinations = bets.map(({ legCombinations = [], edgeOffers = [], ...bet }) => {
    // The parlay of single choices is known by its empty list.
    const isParlayOfSingles = legCombinations.length > 1 && legCombinations.every(({ legGroup }) => !legGroup);
    // Legs are flattened into choices; each keeps the group of its leg, or has no such key if the
    // leg has none.
    const choiceCombinations = legCombinations.flatMap(({ runners = [], legGroup }) =>
      runners.map((runner) => ({ choiceId: choiceIdOf(runner), ...(legGroup && { legGroup }) })),
    );
    // The reference is set after the spread so that it replaces the plain one. The region put in
    // front of it is read back when the bet is placed.
    return {
      ...bet,
      betReference: addRegion(call, bet.betReference),
      choiceCombinations: isParlayOfSingles ? [] : choiceCombinations,
      // Of the tokens, only boosts go with choices.
      edgeOffers: edgeOffers.filter(({ edgePrice }) => edgePrice),
    };
  });
  // Failures from both steps go out together: those found before pricing and those that came up in
  // combining.
  return toQuote({ betCombinations, choiceFailures: [...failures, ...conflicts], wallets: implied.wallets });
}

export const choicePricingService = service(HostType.QIB, {
  'GET /api/sports/fixedodds/transactional/v1/quoteChoices': quoteChoices,
  'POST /api/sports/fixedodds/transactional/v1/combineChoices': combineChoices,
});

export const stakedChoicePricingService = service(HostType.QIB_BS, {
  'POST /api/sports/fixedodds/transactional/v1/combineChoices': (call) => {
    // Called for its check alone; what it returns isn't used. The body is read only after this.
    readInput(v.object({ pricePolicy: v.literal('BS') }), call.query);
    return combineChoices(call);
  },
});
