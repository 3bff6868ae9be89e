import { EventTypeId } from '#/config/sports/eventTypeId';
import { RouteNames } from '#/config/routes/routeNames';
import { requiredSetting } from '#/config/settings/settings';
import {
  BadgeStateType,
  type PromotionBadge,
  type PromotionRecord,
  PromotionsOptInState,
} from '#/rewards/model/promotionRecord';
import { Refusal } from '../../refusal.ts';
import type { Customer, Gift, Reward } from '../../world/book/bookTypes.ts';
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
  /** Only the casino's customers see it. */
  isForCasino?: boolean;
  title: string;
  description: string;
  /** The same at length, with markup. */
  details?: string;
  colour: string;
  /** Whoever opts in gets the one reward, or chooses among several. */
  gifts: readonly [Gift, ...Gift[]];
  /** What the customer is asked for in place of the reward: each answer leads to the gift in its place. */
  answers?: readonly string[];
  /** It can't be taken before, in milliseconds from the start. */
  opensAfter?: number;
}

const day = 24 * 3_600_000;
const week = 7 * day;

const PROMOTIONS: readonly Promotion[] = [
  {
    promoCode: 'KICKOFF-BOOST',
    eventTypeId: EventTypeId.AMERICAN_FOOTBALL,
    title: '50% Profit Boost',
    description: 'Opt in and raise the profit of a football bet by half: choose the boost on your betslip.',
    colour: '#1b7f4b',
    gifts: [{ kind: 'PROFIT_BOOST', percent: 50, eventTypeId: EventTypeId.AMERICAN_FOOTBALL }],
  },
  {
    promoCode: 'NO-SWEAT-WEEK',
    eventTypeId: 'any',
    title: 'No Sweat Bet up to $10',
    description:
      'Opt in and choose the token on your betslip: if that bet loses, you get its stake back as a bonus bet, up to $10.',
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
      { kind: 'PROFIT_BOOST', percent: 40 },
    ],
  },
  {
    promoCode: 'BOOST-YOUR-MOMENT',
    title: 'Boost Your Moment',
    description: 'A 25% boost for the bets that you like best.',
    details:
      '<p>A <b>25% boost</b> for the bets that you like best:</p><ul><li>before the game</li><li>or while it is on</li></ul>',
    colour: '#a1471c',
    gifts: [
      { kind: 'PROFIT_BOOST', percent: 25 },
      { kind: 'LIVE_PROFIT_BOOST', percent: 25 },
    ],
    answers: ['Before the game', 'While the game is on'],
  },
  {
    promoCode: 'WEEKEND-BONUS',
    title: 'Weekend Bonus Bet',
    description: 'A bonus bet of $10 for the weekend. Come back when it opens.',
    colour: '#20566b',
    gifts: [{ kind: 'BONUS_BET', amount: 1_000 }],
    opensAfter: 2 * day,
  },
  {
    promoCode: 'FROM-TABLE-TO-FIELD',
    isForCasino: true,
    title: 'Casino Night Bonus Bet',
    description: 'For players of the casino: opt in and take a bonus bet of $5 along to the sportsbook.',
    colour: '#6d2ea3',
    gifts: [{ kind: 'BONUS_BET', amount: 500 }],
  },
];

const COLLEGE_FOOTBALL = 12102;
const termsAndConditions = `<p><b>One reward per customer</b></p>
<ol><li>Opt in while the promotion runs.</li><li>Your reward is valid for seven days and for a single use.</li></ol>
<p>Play responsibly: <a href="https://${requiredSetting('USA_DOMAIN')}/responsible-gaming">how we help</a>.</p>`;

interface Taken {
  optionId: string;
  reward: Reward;
}

/** What each customer has opted in to, by promotion code. */
const choicesOf = worldState((world) => ({
  startedAt: world.clock.now(),
  byCustomer: new Map<Customer, Map<string, Taken>>(),
}));

const opensAt = (world: World, { opensAfter = 0 }: Promotion) => choicesOf(world).startedAt + opensAfter;
const isOpen = (world: World, promotion: Promotion) => world.clock.now() >= opensAt(world, promotion);

function describeSteps(taken: Taken | undefined) {
  const steps = [
    { action: 'Opt in', completed: taken !== undefined },
    { action: 'Use your reward on the betslip', completed: taken?.reward.isUsed === true },
  ];
  return {
    completed: steps.filter(({ completed }) => completed),
    incomplete: steps.filter(({ completed }) => !completed),
  };
}

function describeBadge(world: World, promotion: Promotion, taken: Taken | undefined): PromotionBadge | undefined {
  if (taken) return { text: taken.reward.isUsed ? 'USED' : 'ACCEPTED', state: BadgeStateType.ACCEPTED };
  return isOpen(world, promotion) ? undefined : { text: 'COMING SOON', state: BadgeStateType.COMING_SOON };
}

/** No offers stand on a league's page: the way there always leads on. */
const bettingPage = {
  name: RouteNames.COMPETITION,
  routeParams: { eventTypeName: 'football', competitionName: 'meridian-football-league' },
};

/** In a few words, beside the name of the reward. */
const uses: Readonly<Partial<Record<Gift['kind'], string>>> = {
  BONUS_BET: 'On any single bet',
  PROFIT_BOOST: 'More profit on one bet',
};

/** For nobody in particular, nothing is taken yet. */
function toPromotion(world: World, customer: Customer | undefined, promotion: Promotion): PromotionRecord {
  const { promoCode, title, description, details = description, colour, gifts, answers } = promotion;
  const { startedAt, byCustomer } = choicesOf(world);
  const taken = customer && byCustomer.get(customer)?.get(promoCode);
  const alt = title;
  const options = Object.fromEntries(
    gifts.map((gift, index) => [
      index + 1,
      { type: gift.kind, description: uses[gift.kind] ?? describeGift(gift), numberOfTokens: 1, ...valueOf(gift) },
    ]),
  );
  const choice = {
    options,
    optionIds: Object.keys(options),
    hasConfirmedReward: taken !== undefined,
    defaultChoiceId: taken?.optionId ?? '1',
  };
  const optInOptions = answers && {
    available: answers.map((value, index) => ({ id: String(index + 1), value })),
    ...(taken && { selected: { id: taken.optionId } }),
  };
  return {
    promoCode,
    name: description,
    title,
    description: details,
    termsAndConditions,
    products: ['SPORTSBOOK'],
    callToAction: taken?.reward.isUsed ? undefined : { text: 'Bet now', route: bettingPage },
    additionalAttributes: { promoTag: title },
    imageEntities: {
      carousel: { 'url@1x': bannerOf(title, colour), alt, width: 312, height: 110 },
      square: { 'url@1x': posterOf(title, colour), alt, width: 312, height: 156 },
    },
    optInStartDate: new Date(opensAt(world, promotion)).toISOString(),
    endDate: new Date(startedAt + week).toISOString(),
    customerPromotionState: {
      hasAccepted: taken !== undefined,
      badge: describeBadge(world, promotion, taken),
      groupedSteps: describeSteps(taken),
      optInState: taken === undefined ? PromotionsOptInState.NOT_OPTED_IN : PromotionsOptInState.OPTED_IN,
      rewardDefinition: gifts.length > 1 && !answers ? choice : { type: gifts[0].kind },
      ...(optInOptions && { criteriaState: { params: { optInOptions } } }),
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

/** All of the sportsbook, or those of a sport. */
export const listPromotions = (world: World, customer?: Customer, eventTypeId?: number): PromotionRecord[] =>
  listOffers(world)
    .filter(({ isForCasino }) => !isForCasino)
    .filter((promotion) => eventTypeId === undefined || [eventTypeId, 'any'].includes(promotion.eventTypeId ?? ''))
    .map((promotion) => toPromotion(world, customer, promotion));

export const listCasinoPromotions = (world: World, customer?: Customer): PromotionRecord[] =>
  listOffers(world)
    .filter(({ isForCasino }) => isForCasino)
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
export function optIn(world: World, customer: Customer, promoCode: string, optionId?: string): PromotionRecord {
  const promotion = findPromotion(world, promoCode);
  if (!isOpen(world, promotion)) throw new Refusal(409, 'The promotion has not opened yet.');
  if (promotion.answers && optionId === undefined) throw new Refusal(400, 'The promotion asks for a choice: optionId.');
  const gift = promotion.gifts[Number(optionId ?? 1) - 1];
  if (!gift) throw new Refusal(400, 'The promotion has no such reward.');
  const { byCustomer } = choicesOf(world);
  const taken = byCustomer.get(customer) ?? new Map<string, Taken>();
  if (!taken.has(promoCode)) {
    const reward = giveReward(customer, gift, world.clock.now());
    byCustomer.set(customer, taken.set(promoCode, { optionId: optionId ?? '1', reward }));
  }
  return toPromotion(world, customer, promotion);
}
