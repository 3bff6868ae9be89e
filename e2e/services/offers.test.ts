import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { sibMethods } from '#/services/betting/sibMethods';
import { spbMethods } from '#/services/betting/spbMethods';
import type { OpportunitiesAnswer, Opportunity } from '#/services/opportunities/opportunityDocuments';
import { bettingOpportunities } from '#/services/opportunities/opportunityMethods';
import { transformBettingOpportunities } from '#/services/opportunities/popularCards';
import { biaMethods, bvpMethods, shareBetMethods, vipMethods } from '#/services/customer/customerMethods';
import { HeaderName } from '#/services/http/headerNames';
import { papiMethods } from '#/services/promotions/papiMethods';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

let bench: ServiceBench;
const logDev = vi.fn();
beforeAll(async () => {
  bench = await startServiceBench({ PERIMETER_X: true, QUELTS_POPULAR_MODULE_SGP_PLUS: true });
  globalThis.QVFeatureFlags = bench.featureFlags;
  await bench.logIn();
  bench.store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
});
afterAll(() => bench.close());

test('popular bets become cards that the bookmaker prices alike', async () => {
  const service = bettingOpportunities(bench.api, { logDev });
  const answer = await service.getBettingOpportunities({
    apiKey: 'k',
    cardVersion: 'v2',
    competitionIds: [12101, 12201],
    source: ['ORGANIC', 'MANUAL'],
    withFilters: true,
  }).promise;
  const cards = answer.bettingOpportunities ?? [];
  expect(new Set(cards.map(({ type }) => type))).toEqual(new Set(['PARLAY', 'SGP', 'SGP_PLUS']));
  expect(answer.filters).toBeInstanceOf(Array);

  const parlay = cards.find((card) => card.type === 'PARLAY');
  const legs = parlay?.selections.map(({ marketId, selectionId }) => ({ legs: [{ marketId, selectionId }] })) ?? [];
  const priced = await sibMethods(bench.api).getImplyBetsData.fetch((_body, { data }) => data, legs).promise;
  expect(priced.betCombinations?.[0]?.winAvgOdds?.decimalDisplayOdds?.decimalOdds).toBe(parlay?.decimalOdds);
  expect(parlay?.toWin).toBeCloseTo(10 * (parlay?.decimalOdds ?? 0) - 10, 0);

  const hub = await service.getHubOpportunities({
    apiKey: 'k',
    bettingOpportunityType: 'NEXT_TO_START',
    eventTypeId: 6423,
    toOdds: 4,
  }).promise;
  expect(hub.bettingOpportunities?.[0]).toMatchObject({ type: 'SGP', eventTypeId: 6423 });
  const [group] = hub.eventIdGroups ?? [];
  expect(hub.attachments?.events).toHaveProperty(String(group?.eventId));
  expect(hub.filterOptions?.competition).toContainEqual(expect.objectContaining({ competitionIds: [12101] }));

  const trending = await service.getTrendingLegs(
    'k',
    parlay?.selections.map(({ eventId, marketId, selectionId }) => ({ eventId, marketId, selectionId })) ?? [],
  ).promise;
  const taken = parlay?.selections.map(({ marketId }) => marketId) ?? [];
  const suggested = Object.keys(trending.attachments?.markets ?? {});
  expect(suggested.length).toBeGreaterThan(0);
  expect(taken.filter((marketId) => suggested.includes(marketId))).toEqual([]);

  // Two selections that exclude each other: what goes with either is still worth a look.
  const [{ eventId, marketId } = { eventId: 0, marketId: '' }] = parlay?.selections ?? [];
  const sides = answer.attachments?.markets?.[marketId]?.runners?.map(({ selectionId }) => selectionId) ?? [];
  const conflict = sides.slice(0, 2).map((selectionId) => ({ eventId, marketId, selectionId }));
  const { attachments: others } = await service.getTrendingLegs('k', conflict).promise;
  expect(Object.keys(others?.markets ?? {}).length).toBeGreaterThan(0);
  expect(logDev).not.toHaveBeenCalled();
});

test.each([
  ['NJ', true],
  ['ON', false],
])('whether ready-made bets in %s hold college games: %s', async (region, isOffered) => {
  const path = `${HostType.BOAPI}/betting-opportunities/home?_ak=k`;
  const answer = await fetch(`${bench.serverUrl}/${path}`, { headers: { [HeaderName.REGION]: region } });
  const { attachments } = (await answer.json()) as OpportunitiesAnswer;
  const names = Object.values(attachments?.competitions ?? {}).map((competition) => competition?.name);
  expect(names.some((name) => name?.includes('College'))).toBe(isOffered);
});

const odds = (decimalOdds: number) => ({
  decimalDisplayOdds: { decimalOdds },
  americanDisplayOdds: { americanOddsInt: 110 },
});
const attachments: OpportunitiesAnswer['attachments'] = {
  events: { 1: { eventId: 1, name: 'Otters @ Foxes', eventTypeId: 6423, competitionId: 5, openDate: 'soon' } },
  competitions: { 5: { competitionId: 5, name: 'League' } },
  markets: {
    m: {
      marketId: 'm',
      marketName: 'Total Points',
      marketLevels: ['AVB_EVENT'],
      inPlay: true,
      runners: [
        { selectionId: 1, runnerName: 'Over', handicap: 44.5, previousWinRunnerOdds: [odds(1.9)] },
        { selectionId: 2, runnerName: 'Under', handicap: 44.5, previousWinRunnerOdds: [] },
      ],
    },
  },
};
const pick = (selectionId: number) => ({
  eventId: 1,
  marketId: 'm',
  selectionId,
});
const base = { bettingOpportunityId: 'a', trueOdds: 2.5, totalBets: 501, influencerId: 'i' };
const parlayOf = (...selectionIds: number[]): Opportunity => ({
  ...base,
  type: 'PARLAY',
  selections: selectionIds.map(pick),
});
const sameGame: Opportunity = {
  ...base,
  totalBets: 500,
  type: 'SGP',
  eventId: 1,
  competitionId: 5,
  selections: [pick(1)],
};
const plus: Opportunity = { ...base, type: 'SGP_PLUS', selections: [{ ...pick(1), type: 'PARLAY' }, { ...sameGame }] };

test('a card that lacks a selection is dropped with a word to the developers', () => {
  const answer: OpportunitiesAnswer = {
    attachments,
    popularBettingOpportunities: [
      parlayOf(1, 9),
      { ...parlayOf(1), type: 'NEWS' } as unknown as Opportunity,
      sameGame,
      parlayOf(1, 2),
      { ...sameGame, eventId: 2 },
      plus,
    ],
  };
  const log = vi.fn();
  const popular = transformBettingOpportunities(answer, { logDev: log }).bettingOpportunities ?? [];
  expect(popular.map(({ type, isPopular }) => [type, isPopular])).toEqual([
    ['SGP', false],
    ['PARLAY', true],
    ['SGP_PLUS', true],
  ]);
  expect(popular[1]).toMatchObject({
    toWin: 15,
    influencerCard: undefined,
    selections: [
      { decimalOdds: 1.9, isOverUnder: true, sportsIcon: 'SportFootballUS' },
      { decimalOdds: undefined, selectionName: 'Under' },
    ],
  });
  expect(log.mock.calls.map(([, describe]) => describe())).toMatchObject([
    { bettingOpportunityModule: 'new', error: { message: 'Incomplete parlay due to missing parlay selection' } },
    { bettingOpportunityModule: 'new', metric: 'betting_opportunity' },
  ]);
});

test('an answer without cards has nothing to show', () => {
  const empty = { popularBettingOpportunities: [], attachments };
  const nothing = { bettingOpportunities: null, attachments: null, filters: null };
  expect(transformBettingOpportunities(empty, { logDev })).toEqual(nothing);
});

test('an opt-in gives its reward once; a refused one is none', async () => {
  const offers = papiMethods(bench.api);
  const switches = { isQvProEnabled: false, generosityGamesEnabled: false, adaptiveTokenEnabled: false };
  const { promoPlacements = [] } = await offers.getPromotions.fetch({ containers: ['HUB'], page: 1, ...switches })
    .promise;
  const [promotion] = promoPlacements[0]?.promotions ?? [];
  const promoCode = promotion?.promoCode ?? '';
  expect(promotion?.customerPromotionState?.hasAccepted).toBe(false);

  const countBoosts = async () =>
    (await offers.getRewards.fetch({}).promise).rewardTypes?.PROFIT_BOOST?.numberOfRewardTokens;
  expect(await countBoosts()).toBe(1);
  const optIn = () => offers.optInToPromotion.fetch(promoCode, { promoCode: 'OTHER' }, false).promise;
  expect((await optIn()).customerPromotionState?.hasAccepted).toBe(true);
  // From within the casino, which has a location of its own.
  bench.store.dispatch(geolocationActions.locationPassed({ product: Product.CASINO, jwt: 'at the tables' }));
  await optIn();
  bench.store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  expect(await countBoosts()).toBe(2);
  expect((await offers.getRewards.fetch({}).promise).serverTime).toMatch(/GMT$/);
  expect(await offers.getOnePromotion.fetch(promoCode).promise).toMatchObject({ promoCode });
  const shown = await offers.getPromotionsV2.fetch({ context: 'sportPage' }).promise;
  expect(Object.keys(shown.promotions ?? {})).toContain(promoCode);
  expect((await bench.requests(HostType.PAPI)).at(-1)?.query).toMatchObject({
    channel: 'SPORTSBOOK_APP',
    qvProEnabled: 'false',
    generosityGamesEnabled: 'false',
  });
  await expect(offers.getOnePromotion.fetch('../rewards/v2').promise).rejects.toMatchObject({ status: 404 });

  // Bot defence makes a fulfilled record of the refusal; it must not read as an opt-in.
  await bench.misbehave({ role: HostType.PAPI, path: '/promotions/opt-in', kind: 'status', status: 403 });
  await expect(optIn()).rejects.toMatchObject({ status: 403 });
  await bench.behave();
});

test('the card that was picked stays the one', async () => {
  const { getWildcardGameState, wildcardPerformAction } = papiMethods(bench.api);
  expect(await getWildcardGameState.fetch().promise).toMatchObject({ cards: [{}, {}, {}], rewardsGiven: [] });
  const first = await wildcardPerformAction.fetch(1).promise;
  expect(first.rewardsGiven).toHaveLength(1);
  expect(await wildcardPerformAction.fetch(2).promise).toEqual(first);
  await bench.misbehave({ role: HostType.PAPI, path: '/generosity-games/get-game', kind: 'without', field: 'cards' });
  await expect(getWildcardGameState.fetch().promise).rejects.toThrow();
  await bench.behave();
});

test('the small services know the customer by place and by bets', async () => {
  const { getUserDetails } = bvpMethods(bench.api);
  expect(await getUserDetails.fetch('203.0.113.7').promise).toMatchObject({ countryCode: 'US', subDivisionCode: 'NJ' });

  await bench.logIn('vip@example.com');
  const userId = bench.store.getState().account.user?.userId ?? '';
  const { getVipEligibility, setVipAttestation } = vipMethods(bench.api);
  const isEligible = async () => (await getVipEligibility.fetch(userId).promise).isEligible;
  expect(await isEligible()).toBe(false);

  const { getBettingOpportunities } = bettingOpportunities(bench.api, { logDev });
  const cards = await getBettingOpportunities({ apiKey: 'k', types: ['PARLAY'] }).promise;
  const leg = cards.bettingOpportunities?.flatMap((card) => (card.type === 'PARLAY' ? card.selections : []))[0];
  const { marketId = '', selectionId = 0, eventId = 0 } = leg ?? {};
  const priced = await sibMethods(bench.api).getImplyBetsData.fetch(
    (_body, { data }) => data,
    [{ legs: [{ marketId, selectionId }] }],
  ).promise;
  const bet = {
    betNo: 1,
    betReference: priced.betCombinations?.[0]?.betReference,
    stakePerLine: 600,
    legs: [{ legType: 'SIMPLE_SELECTION' as const, betRunners: [{ runner: { marketId, selectionId } }] }],
  };
  const { success } = await spbMethods(bench.api).placeBet.fetch([bet], false, false, {}, 'big', {}).promise;
  expect(success).toBe(true);
  expect(await isEligible()).toBe(true);
  await setVipAttestation.fetch(true).promise;
  expect(await isEligible()).toBe(false);
  await bench.logIn('vip@example.com');
  expect(bench.store.getState().account.user?.vipStatus).toEqual({ sb: true });

  const again = await biaMethods(bench.api).getSelections.fetch({ competition: 'Some League', eventId }).promise;
  expect(again.content).toMatchObject([{ component: 'Collapsible', content: [{ marketGrid: [[{ selectionId }]] }] }]);

  const { getShortenURL, getSelectionsFromURL } = shareBetMethods(bench.api);
  const url = 'https://sportsbook.example/bet?a=1&b=2';
  const { shareCode = '' } = await getShortenURL({ url }).promise;
  expect(await getSelectionsFromURL(shareCode).promise).toEqual({ url, shareCode });
  await expect(getSelectionsFromURL('..').promise).rejects.toThrow();
});
