/*
 * Runs the app's own bet builder services against a bench with a server, from the cards of an
 * event through choices and quotes to placed and settled bets. The answer of one service feeds the
 * next: cards yield choice ids, a quote yields a bet reference and odds, and placing needs both.
 * All tests but the last share one bench, so its login, location and clock carry over from one to
 * the next. A test that ends the location session or moves time therefore changes what the later
 * ones meet.
 */
import axios from 'axios';
import { print } from 'graphql';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { getExperienceBySportexIdDocuments } from '#/bet-builder/earlier/experience/getExperienceBySportexIdDocuments';
import { validateExperience } from '#/bet-builder/earlier/experience/validateExperience';
import { chapiMethods } from '#/services/betBuilder/chapiMethods';
import { mapChoicesToChoiceCombinations } from '#/services/betBuilder/choiceDocuments';
import { ctsMethods, qibMethods, qpbMethods } from '#/services/betBuilder/choiceMethods';
import type { BuilderLeg, EventStatuses, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { retry } from '#/services/betBuilder/retry';
import { contentMethods } from '#/services/content/contentMethods';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

const flags = { ZEP_USE_OBP_MOCKS: false };
/**
 * Kept as a constant because it is dispatched twice: here before the tests, and again before a
 * later bet, after the first test has cleared the session.
 */
const locationPassed = geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' });
let bench: ServiceBench;
beforeAll(async () => {
  bench = await startServiceBench(flags);
  // The services read the flags from the global object, so they are put there once the bench has
  // them and before anything is asked for.
  globalThis.QVFeatureFlags = bench.featureFlags;
  await bench.logIn();
  bench.store.dispatch(locationPassed);
});
afterAll(() => bench.close());

/**
 * Loads the first two events of one competition, as several tests need choices from different
 * games. A missing id becomes an empty string, and the check below turns an experience that didn't
 * come into a clear error.
 */
async function openExperiences() {
  const content = chapiMethods(bench.api);
  const { competitions, firstEvent = '' } = await content.getEventSwitcherData().promise;
  const events = competitions?.['12201']?.eventIds ?? [];
  const [first, second] = await Promise.all(
    [events[0], events[1]].map((eventId = '') => content.getInitialExperience({ eventId }).promise),
  );
  if (!first?.experience || !second?.experience) throw new Error('The world has too few events.');
  return { content, firstEvent, first, second };
}

test('choices of two events are priced together and placed as one bet', async () => {
  const { content, firstEvent, first, second } = await openExperiences();
  expect(Number(firstEvent)).toBeGreaterThan(0);
  // Takes the choice of the first leg of each card; cards without one drop out, so the list has no
  // gaps.
  const choiceIdsOf = ({ experience }: typeof first) =>
    Object.values(experience?.content?.cards ?? {}).flatMap(({ legs }) => legs?.[0]?.choiceId ?? []);
  const [winner = '', over = ''] = choiceIdsOf(first);
  const [other = ''] = choiceIdsOf(second);
  expect(first.choices?.[winner]).toMatchObject({ status: 'ACTIVE', sportexEventId: first.experience?.eventId });

  const pricing = qibMethods(bench.api);
  const toRequest = (...choiceIds: string[]) => ({ choices: choiceIds.map((choiceId) => ({ choiceId })) });
  const quote = await pricing.getCombinationQuoteForChoices(toRequest(winner, over, other), true).promise;
  // Two choices of one game and one of another give first the bet on all three, then the same game
  // part by itself.
  const [multi, sameGame] = quote.betCombinations;
  expect(multi).toMatchObject({ features: ['SGM_MULTIPLES'], choiceCombinations: [{}, {}, {}] });
  expect(sameGame).toMatchObject({ isSGM: true, choiceCombinations: [{ choiceId: winner }, { choiceId: over }] });
  // The second argument of the quote sends it to another host with this price policy.
  expect((await bench.requests(HostType.QIB_BS)).at(-1)?.query).toEqual({ pricePolicy: 'BS' });
  const parlay = await pricing.getCombinationQuoteForChoices(toRequest(winner, other)).promise;
  // Two choices from different games have no same game part: the first combination lists no
  // choices, and one single follows for each of the two.
  expect(parlay.betCombinations.map(({ choiceCombinations }) => choiceCombinations.length)).toEqual([0, 1, 1]);

  const choices = [winner, over, other].map((choiceId) => ({
    legType: 'SIMPLE_SELECTION' as const,
    choiceId,
    eventId: '1',
  }));
  const bet = { betNo: 0, betReference: multi?.betReference, stakePerLine: 5, choices, wallets: [] };
  // The reference and the odds are what differs between attempts. Without other odds the quoted
  // ones are expected, which is what the service accepts.
  const place = (customerRef: string, odds = multi?.winAvgOdds) =>
    qpbMethods(bench.api).placeObpBet({
      customerRef,
      acceptLowerOdds: false,
      useAvailableBonus: false,
      betDefinitions: [{ ...bet, winExpectedOdds: odds }],
    }).promise;
  const placed = await place('one');
  expect(placed).toMatchObject({
    respCode: 'SUCCESS',
    result: [{ betNo: 0, totalStake: 5, choices: [{ id: winner }, {}, {}], betPrice: multi?.winAvgOdds }],
  });
  // The same reference costs no second stake.
  expect((await place('one')).result?.[0]?.betId).toBe(placed.result?.[0]?.betId);
  // A new reference, so this is a bet of its own. Nobody offers 999, and as other odds aren't
  // accepted it is refused.
  expect(await place('two', { trueOdds: { decimalOdds: { decimalOdds: 999 } } })).toMatchObject({
    result: [{ resultCode: 'REQUESTED_PRICE_NOT_AVAILABLE' }],
  });
  // Last among the bets, since from here on each placement fails for want of a location.
  bench.store.dispatch(geolocationActions.clearSession());
  expect(await place('three')).toMatchObject({
    respCode: 'BET_PLACEMENT_FAILURE',
    result: [{ resultCode: 'GEOLOCATION_FAILURE' }],
  });

  const eventId = first.experience?.eventId ?? '';
  const news = (previous: EventStatuses) => content.getEventsStatusDelta({ eventIds: [eventId], previous }).promise;
  const { status } = first.experience ?? {};
  const known = { [eventId]: { status, logicalClock: first.logicalClock } };
  // With the status and clocks that are already known there is nothing to tell, so the answer is
  // empty and not a repetition.
  expect(await news(known)).toEqual({});
  await bench.advance(3 * 3_600_000);
  const { price = 0, status: ofStatuses = 0, structure = 0 } = (await news(known))[eventId]?.logicalClock ?? {};
  const start = first.logicalClock?.price ?? 0;
  // All three clocks are held against the price clock from the start. One that is missing counts
  // as 0 and fails the check.
  expect([price > start, ofStatuses > start, structure > start]).toEqual([true, true, true]);
});

test('a card changes with its options', async () => {
  const { content, first } = await openExperiences();
  const cards = Object.values(first.experience?.content?.cards ?? {});
  const props = cards.find(({ type }) => type === 'PLAYER_PROPS');
  const player = props?.availableOptions?.participants?.[1];
  const sportexEventId = Number(first.experience?.eventId);
  const selectedOptions = { participants: player ? [player] : [] };
  const { card, choices } = await content.getCard({
    sportexEventId,
    card: { id: props?.id ?? '', selectedOptions },
  }).promise;
  // If no player was found, an empty list was sent, and this comparison fails as well.
  expect(card?.selectedOptions?.participants).toEqual([player]);
  const [subCardId = ''] = card?.subCardDisplayOrder ?? [];
  const { subCard } = await content.getSubCard({
    sportexEventId,
    card: { id: props?.id ?? '', subCard: { id: subCardId, selectedOptions } },
  }).promise;
  // A sub-card asked for by itself must equal the one inside the whole card, or a page that
  // refreshes only the part would show something else.
  expect(subCard).toEqual(card?.subCards?.[subCardId]);

  const ids = Object.keys(choices ?? {}).slice(0, 2);
  // An id that the service doesn't know reads as closed and not as an error: “gone-1” stands for a
  // choice that has disappeared.
  const statuses = Object.fromEntries(
    [...ids, 'gone-1'].map((id) => [id, { status: id === 'gone-1' ? 'CLOSED' : 'ACTIVE' }]),
  );
  expect(await content.validateChoiceStatuses([...ids, 'gone-1']).promise).toEqual(statuses);
  expect(await content.validateChoiceStatusesCached([...ids, 'gone-1'], 5).promise).toEqual(statuses);
  const choiceService = ctsMethods(bench.api);
  // This service answers with a list in the order of the request, where the other one gives a
  // record by id.
  const expected = [...ids, 'gone-1'].map((id) => ({ id, ...statuses[id] }));
  expect(await choiceService.getChoicesStatus([...ids, 'gone-1']).promise).toEqual(expected);
  expect(await choiceService.getChoicesStatus([]).promise).toEqual([]);
  // With the flag off no request may have gone to the mocks.
  expect(await bench.requests(HostType.OBP_MOCKS)).toEqual([]);
});

test('each kind of card brings choices for what the customer sets, and together they make a bet that is paid out', async () => {
  const content = chapiMethods(bench.api);
  const { competitions = {} } = await content.getEventSwitcherData().promise;
  const league = Object.values(competitions).find(({ competitionName }) => /Football League/.test(competitionName));
  const games = (league?.eventIds ?? []).map((id) => content.getInitialExperience({ eventId: id }).promise);
  // The game must not have started, as its cards are changed, bet on and played to the end below.
  // If there is none, the empty object leads to no cards, and the check of the groups fails.
  const { experience } = (await Promise.all(games)).find((game) => game.experience?.gameStatus === 'PRE_GAME') ?? {};
  const { eventId = '', content: page } = experience ?? {};
  const cards = Object.values(page?.cards ?? {});
  const find = (type: string) => {
    const found = cards.find((card) => card.type === type);
    if (!found) throw new Error(`No card is of type ${type}.`);
    return found;
  };
  expect(Object.values(page?.groups ?? {}).map(({ type }) => type)).toEqual([
    'OPPORTUNITY_FIRST',
    'HEAD_TO_HEAD',
    'PLAYER_COMBOS',
  ]);
  const sportexEventId = Number(eventId);
  // Lays the new options over those the card has. The merge is shallow: `lines: { value }`
  // replaces the whole `lines`, so its limits are not sent along.
  const change = async (type: string, options: SelectedOptions) => {
    const { id, selectedOptions } = find(type);
    const card = { id, type, selectedOptions: { ...selectedOptions, ...options } };
    const answer = await content.getCard({ sportexEventId, card }).promise;
    if (!answer.card) throw new Error('The card is gone.');
    return { ...answer.card, choices: answer.choices ?? {} };
  };

  const combo = find('PLAYER_COMBOS');
  // Both legs are there from the start but have no choice until players are picked.
  expect(combo.legs?.map(({ choiceId }) => choiceId)).toEqual([undefined, undefined]);
  const participants = combo.availableOptions?.participants?.slice(0, 2) ?? [];
  const together = await change('PLAYER_COMBOS', { participants, lines: { value: 9999 } });
  // A line beyond the range is drawn back to the highest one allowed: 9999 becomes `max`.
  expect(together.selectedOptions?.lines?.value).toBe(together.selectedOptions?.lines?.max);

  const [row = ''] = find('DYNAMIC_LINE').subCardDisplayOrder ?? [];
  const { selectedOptions = {} } = find('DYNAMIC_LINE').subCards?.[row] ?? {};
  const { value = 0, min = 0, max = 0, increment = 0 } = selectedOptions.lines ?? {};
  // The line lies strictly between its limits and a whole number of steps from the lowest: with a
  // minimum of 20 and steps of 5, 45 is 25 away, which leaves no rest.
  expect([min < value, value < max, (value - min) % increment]).toEqual([true, true, 0]);
  // The lowest line differs from the present one, as was just checked, so the answer shows a real
  // move.
  const subCard = { id: row, selectedOptions: { ...selectedOptions, lines: { value: min } } };
  const moved = await content.getSubCard({ sportexEventId, card: { id: find('DYNAMIC_LINE').id, subCard } }).promise;
  expect(moved.subCard).toMatchObject({ id: row, type: 'LINE', selectedOptions: { lines: { value: min } } });

  const everybody = await change('STATIC_LINE', { lines: { value: max } });
  expect(everybody.title).toContain(String(max));
  const touchdowns = await change('TOUCHDOWNS', { periods: ['FIRST_HALF'] });
  const [scorer = ''] = touchdowns.subCardDisplayOrder ?? [];
  // Each heading of the card needs a leg below it, or the columns would not line up.
  expect(touchdowns.subCards?.[scorer]?.legs).toHaveLength(touchdowns.subCardLegHeadings?.length ?? 0);
  const rivals = find('HEAD_TO_HEAD').selectedOptions;
  const swapped = await change('HEAD_TO_HEAD', {
    participants: rivals?.participantsVersus,
    participantsVersus: rivals?.participants,
  });
  // It is the same bet from the other side.
  const [one, other] = find('HEAD_TO_HEAD').legs?.map(({ choiceId = '' }) => choiceId) ?? [];
  expect(swapped.legs?.map(({ choiceId }) => choiceId)).toEqual([other, one]);

  const idOf = (legs: BuilderLeg[] = []) => legs[0]?.choiceId ?? '';
  // One choice from each of three changed cards, all of the same game, so that they can make one
  // bet.
  const choiceIds = [idOf(moved.subCard?.legs), idOf(touchdowns.subCards?.[scorer]?.legs), idOf(swapped.legs)];
  const quoteOf = (ids: string[]) =>
    qibMethods(bench.api).getCombinationQuoteForChoices({ choices: ids.map((choiceId) => ({ choiceId })) }).promise;
  // The two sides of one duel can't both win. Which of them is named as the failure is left open.
  expect((await quoteOf([one ?? '', other ?? ''])).choiceFailures).toContainEqual({
    failedChoice: expect.any(String),
    failureCode: 'INVALID_COMBINABLE_CHOICE',
  });
  const { betCombinations } = await quoteOf(choiceIds);
  // The combination with all three choices is the one to bet on; others may stand beside it in the
  // quote.
  const bet = betCombinations.find(({ choiceCombinations }) => choiceCombinations.length === 3);
  expect(bet?.isSGM).toBe(true);
  const choices = choiceIds.map((choiceId) => ({ legType: 'SIMPLE_SELECTION' as const, choiceId, eventId }));
  const terms = { betReference: bet?.betReference, winExpectedOdds: bet?.winAvgOdds };
  // The first test has cleared the location session; without a new one the bet would come back as
  // a geolocation failure.
  bench.store.dispatch(locationPassed);
  const { result } = await qpbMethods(bench.api).placeObpBet({
    customerRef: 'players',
    acceptLowerOdds: false,
    useAvailableBonus: false,
    betDefinitions: [{ ...terms, betNo: 0, stakePerLine: 5, choices, wallets: [] }],
  }).promise;
  // Looks for the placed bet by its id among the open or the settled ones; undefined means that it
  // isn't in that list.
  const findBet = async (isSettled: boolean) => {
    const { bets } = await contentMethods(bench.api).getMyBets.fetch('k' as never, isSettled).promise;
    return bets.find(({ betId }) => betId === result?.[0]?.betId);
  };
  expect(await findBet(false)).toMatchObject({ isSGP: true, legs: [{}, {}, {}] });
  // Moves on an hour at a time until the bet is among the settled ones. Nothing in the loop limits
  // it, so a bet that never settles ends in the timeout of the test.
  while (!(await findBet(true))) await bench.advance(3_600_000);
  expect((await findBet(true))?.result).toMatch(/WON|LOST|VOID/);
  // Once the game is over, its choices can no longer be bet on.
  expect(await content.validateChoiceStatuses(choiceIds).promise).toEqual(
    Object.fromEntries(choiceIds.map((id) => [id, { status: 'CLOSED' }])),
  );
});

// Sends the query of the earlier app as plain text over HTTP, past the app's own client, and
// passes the answer through the validation that belongs to that app.
test('an app of the earlier kind is told the cards, and has their choices made from options', async () => {
  const { first } = await openExperiences();
  const eventId = first.experience?.eventId ?? '';
  const { query } = getExperienceBySportexIdDocuments();
  const url = `${bench.serverUrl}/OBP/graphql`;
  const { data } = await axios.post(
    url,
    { query: print(query), variables: { eventId } },
    { headers: { 'x-api-key': 'k' } },
  );
  const experience = validateExperience(data.data.getExperienceBySportexId);
  const { cards = [], cardGroups = [] } = experience?.content ?? {};
  const all = [...cards, ...cardGroups.flatMap((group) => group.cards ?? [])];
  // Each card counts as a row, with its first two sub-cards at most, which keeps the request
  // small.
  const rows = all.flatMap((card) => [card, ...(card.subCards?.slice(0, 2) ?? [])]);
  // A row gives one template for each position in its choice structure, so a card with two
  // positions asks for two choices. Rows without a structure give none.
  const templates = rows.flatMap(({ choiceStructure = [], defaultOptions }) =>
    choiceStructure.map(({ position }) => ({
      choiceTemplateId: defaultOptions?.templates?.[0],
      position,
      sportexEventId: eventId,
      selectedOptions: defaultOptions,
    })),
  );
  const choices = await ctsMethods(bench.api).createChoicesFromOptions(templates).promise;
  expect(new Set(all.map(({ type }) => type)).size).toBeGreaterThan(5);
  // The answers stand in the order of the templates, one for each, also where no choice could be
  // made.
  expect(choices.map((choice) => choice?.choiceTemplateId)).toEqual(
    templates.map(({ choiceTemplateId }) => choiceTemplateId),
  );
  // Some options have no choice behind them. Of 50 templates more than 40 must get an id.
  expect(choices.filter((choice) => choice?.id).length).toBeGreaterThan(templates.length * 0.8);
});

test('a quote waits for a pricer that lags behind, until it is given up', async () => {
  const { first } = await openExperiences();
  const [choiceId = ''] = Object.keys(first.choices ?? {});
  const { eventId: rampId } = first.experience ?? {};
  const { getQuoteForChoices } = qibMethods(bench.api);
  const before = (await bench.requests(HostType.QIB)).length;
  // One more than the price clock that is known, so the quote is asked for at a state that the
  // pricer hasn't reached.
  const highWaterMark = (first.logicalClock?.price ?? 0) + 1;
  const quote = getQuoteForChoices({ highWaterMark, choices: [choiceId], rampId });
  // The first request has to be out before the cancelling, or the test would not show that waiting
  // had begun.
  await vi.waitFor(async () => expect(await bench.requests(HostType.QIB)).toHaveLength(before + 1));
  quote.cancelToken.cancel('superseded');
  await expect(quote.promise).rejects.toSatisfy(axios.isCancel);
  // Still the one request: giving up ends the wait without another try.
  expect(await bench.requests(HostType.QIB)).toHaveLength(before + 1);

  const settings = { delayBetweenRetriesInMs: 1, shouldRetryAgainOnResponse: (answer: number) => answer < 3 };
  // Returns the number of its own call, as the mock notes a call before it runs it: 1 and 2 are
  // tried again, 3 is taken.
  const attempt = vi.fn(async () => attempt.mock.calls.length);
  expect(await retry(attempt, settings)).toBe(3);
  const failing = vi.fn(async () => Promise.reject(new Error(`failure ${failing.mock.calls.length}`)));
  // Where each try fails, the error of the third and last is passed on, not that of the first.
  await expect(retry(failing, settings)).rejects.toThrow('failure 3');
  // With no tries allowed there is neither an answer nor an error to pass on, so `retry` throws
  // its own.
  await expect(retry(attempt, { maxRetries: 0 })).rejects.toThrow('Retry failed');
});

test('both ways to list the choices of a bet read alike', () => {
  // Plain ids become objects in the same order. Where both lists are given, `choiceCombinations`
  // wins and “b” is dropped; where neither is, the result is an empty list, so callers can read
  // its length without a check.
  const betCombinations = [{ choices: ['b', 'a'] }, { choices: ['b'], choiceCombinations: [{ choiceId: 'a' }] }, {}];
  expect(mapChoicesToChoiceCombinations({ betCombinations, choiceFailures: [] }).betCombinations).toEqual([
    { choiceCombinations: [{ choiceId: 'b' }, { choiceId: 'a' }] },
    { choiceCombinations: [{ choiceId: 'a' }] },
    { choiceCombinations: [] },
  ]);
});
