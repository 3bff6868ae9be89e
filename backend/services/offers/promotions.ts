import { EventTypeId } from '#/config/sports/eventTypeId';
import { type PromotionRecord, PromotionsOptInState } from '#/rewards/model/promotionRecord';
import { Refusal } from '../../refusal.ts';
import type { Customer, Gift } from '../../world/book/bookTypes.ts';
import { giveReward } from '../../world/book/customerBook.ts';
import type { World } from '../../world/worldTypes.ts';
import { listEvents } from '../content/worldLists.ts';
import { worldState } from '../service.ts';
import { bannerOf, posterOf } from '../wire/pictures.ts';
import { describeGift, valueOf } from './gifts.ts';

interface Promotion {
  promoCode: string;
  /** Pages of sports show it, too: all of them, or that of one sport. */
  eventTypeId?: number | 'any';
  title: string;
  description: string;
  colour: string;
  /** Whoever opts in gets the one reward, or chooses among several. */
  gifts: readonly [Gift, ...Gift[]];
}

const PROMOTIONS: readonly Promotion[] = [
  {
    promoCode: 'KICKOFF-BOOST',
    eventTypeId: EventTypeId.AMERICAN_FOOTBALL,
    title: '50% Profit Boost',
    description: 'Opt in and raise the profit of your next bet by half.',
    colour: '#1b7f4b',
    gifts: [{ kind: 'PROFIT_BOOST', percent: 50 }],
  },
  {
    promoCode: 'NO-SWEAT-WEEK',
    eventTypeId: 'any',
    title: 'No Sweat Bet up to $10',
    description: 'Opt in: if your next bet loses, you get its stake back as a bonus bet, up to $10.',
    colour: '#1f5fa8',
    gifts: [{ kind: 'NO_SWEAT', amount: 1_000 }],
  },
  {
    promoCode: 'CHOOSE-YOUR-REWARD',
    title: 'Choose Your Reward',
    description: 'One reward is yours: you say which.',
    colour: '#5b3a9e',
    gifts: [
      { kind: 'BONUS_BET', amount: 500 },
      { kind: 'PROFIT_BOOST', percent: 30 },
      { kind: 'BET_BACK', amount: 1_000 },
    ],
  },
];

const COLLEGE_FOOTBALL = 12102;
const termsAndConditions = 'One reward per customer. It is valid for seven days and for a single use.';
const week = 7 * 24 * 3_600_000;

/** What each customer has opted in to: the number of the reward that was taken, by promotion code. */
const choicesOf = worldState((world) => ({
  startedAt: world.clock.now(),
  byCustomer: new Map<Customer, Map<string, string>>(),
}));

function describeSteps(hasOptedIn: boolean) {
  const optIn = { action: 'Opt in', completed: hasOptedIn };
  const bet = { action: 'Use your reward on the betslip', completed: false };
  return hasOptedIn ? { completed: [optIn], incomplete: [bet] } : { completed: [], incomplete: [optIn, bet] };
}

/** For nobody in particular, nothing is taken yet. */
function toPromotion(world: World, customer: Customer | undefined, promotion: Promotion): PromotionRecord {
  const { promoCode, title, description, colour, gifts } = promotion;
  const { startedAt, byCustomer } = choicesOf(world);
  const taken = customer && byCustomer.get(customer)?.get(promoCode);
  const alt = title;
  const options = Object.fromEntries(
    gifts.map((gift, index) => [
      index + 1,
      { type: gift.kind, description: describeGift(gift), numberOfTokens: 1, ...valueOf(gift) },
    ]),
  );
  const choice = { options, optionIds: Object.keys(options), hasConfirmedReward: taken !== undefined };
  return {
    promoCode,
    name: description,
    title,
    description,
    termsAndConditions,
    products: ['SPORTSBOOK'],
    callToAction: { text: 'Bet Now' },
    additionalAttributes: { promoTag: title },
    imageEntities: {
      carousel: { 'url@1x': bannerOf(title, colour), alt, width: 312, height: 110 },
      square: { 'url@1x': posterOf(title, colour), alt, width: 312, height: 156 },
    },
    optInStartDate: new Date(startedAt).toISOString(),
    endDate: new Date(startedAt + week).toISOString(),
    customerPromotionState: {
      hasAccepted: taken !== undefined,
      groupedSteps: describeSteps(taken !== undefined),
      optInState: taken === undefined ? PromotionsOptInState.NOT_OPTED_IN : PromotionsOptInState.OPTED_IN,
      rewardDefinition: gifts.length > 1 ? { ...choice, defaultChoiceId: taken ?? '1' } : { type: gifts[0].kind },
    },
  };
}

/** All of them end together. */
const listOffers = (world: World) => (world.clock.now() > choicesOf(world).startedAt + week ? [] : PROMOTIONS);

function findPromotion(world: World, promoCode: string): Promotion {
  const promotion = listOffers(world).find((candidate) => candidate.promoCode === promoCode);
  if (!promotion) throw new Refusal(404, 'There is no such promotion now.');
  return promotion;
}

/** All of them, or those of a sport. */
export const listPromotions = (world: World, customer?: Customer, eventTypeId?: number): PromotionRecord[] =>
  listOffers(world)
    .filter((promotion) => eventTypeId === undefined || [eventTypeId, 'any'].includes(promotion.eventTypeId ?? ''))
    .map((promotion) => toPromotion(world, customer, promotion));

/** College football's games say that they have promotions; the other games keep their rows free. */
export function mapPromotions(world: World) {
  const codes = listPromotions(world, undefined, EventTypeId.AMERICAN_FOOTBALL).map(({ promoCode }) => promoCode);
  const events = listEvents(world, ({ competitionId }) => competitionId === COLLEGE_FOOTBALL);
  return {
    markets: {},
    events: Object.fromEntries(events.map(({ eventId }) => [eventId, codes])),
    competitions: { [COLLEGE_FOOTBALL]: codes },
  };
}

export const getPromotion = (world: World, customer: Customer | undefined, promoCode: string) =>
  toPromotion(world, customer, findPromotion(world, promoCode));

/** Gives the reward, once. */
export function optIn(world: World, customer: Customer, promoCode: string, optionId = '1'): PromotionRecord {
  const promotion = findPromotion(world, promoCode);
  const gift = promotion.gifts[Number(optionId) - 1];
  if (!gift) throw new Refusal(400, 'The promotion has no such reward.');
  const { byCustomer } = choicesOf(world);
  const taken = byCustomer.get(customer) ?? new Map<string, string>();
  if (!taken.has(promoCode)) {
    byCustomer.set(customer, taken.set(promoCode, optionId));
    giveReward(customer, gift, world.clock.now());
  }
  return toPromotion(world, customer, promotion);
}
