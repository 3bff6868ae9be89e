import { RouteNames } from '#/config/routes/routeNames';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import type { GameCard, GameTile, WildcardGameState } from '#/services/promotions/promotionDocuments';
import { Refusal } from '../../refusal.ts';
import type { Customer, Gift } from '../../world/book/bookTypes.ts';
import { giveReward } from '../../world/book/customerBook.ts';
import type { World } from '../../world/worldTypes.ts';
import { worldState } from '../service.ts';
import { bannerOf, cardFan, tileOf } from '../wire/pictures.ts';
import { describeGift, valueOf } from './gifts.ts';

export const GAME_PROMO_CODE = 'PICK-A-CARD';

/** What leads to the game. */
export const gameTile: GameTile = {
  backgroundImage: { url: cardFan },
  icon: { url: tileOf('?', '#2c3e9e'), width: 40, height: 40 },
  titleTop: 'Turn a card',
  titleBottom: 'Win a reward',
  callToAction: 'Play now',
  callToActionRoute: { name: RouteNames.PROMOTIONS_WILDCARD },
  bodyTop: 'You’ve played',
  bodyBottom: 'Your reward is below',
};

export const gameCard: GameCard = {
  ...gameTile,
  backgroundImage: { url: cardFan, width: 210, height: 116 },
  icon: undefined,
  heading: 'You’ve played',
  subHeading: 'Your reward waits for you on the betslip',
};

/** All about the game, for whoever wants to know before playing. */
export function getGamePromotion(world: World, customer: Customer | undefined): PromotionRecord {
  const title = 'Turn a Card';
  const steps = [
    { action: 'Turn one of three cards', completed: customer !== undefined && hasPlayed(world, customer) },
  ];
  return {
    promoCode: GAME_PROMO_CODE,
    name: title,
    title,
    description: 'A reward lies under each of three cards. Turn one, and it is yours.',
    termsAndConditions: 'One card per customer. The reward is valid for seven days and for a single use.',
    products: ['SPORTSBOOK'],
    callToAction: { text: 'Play now', route: { name: RouteNames.PROMOTIONS_WILDCARD } },
    imageEntities: { carousel: { 'url@1x': bannerOf(title, '#2c3e9e'), alt: title, width: 312, height: 110 } },
    customerPromotionState: {
      hasAccepted: true,
      groupedSteps: {
        completed: steps.filter(({ completed }) => completed),
        incomplete: steps.filter(({ completed }) => !completed),
      },
    },
  };
}

const gifts: readonly Gift[] = [
  { kind: 'BONUS_BET', amount: 500 },
  { kind: 'PROFIT_BOOST', percent: 25 },
  { kind: 'NO_SWEAT', amount: 500 },
];
const wonBy = worldState(() => new Map<Customer, Gift>());

export const hasPlayed = (world: World, customer: Customer) => wonBy(world).has(customer);

export function getGame(world: World, customer: Customer): WildcardGameState {
  const won = wonBy(world).get(customer);
  return {
    cards: gifts.map((_gift, index) => ({
      id: index + 1,
      order: index + 1,
      cardBackUrl: tileOf('?', '#2c3e9e'),
      revealedCardCornerPatternUrl: tileOf('★', '#4a5fd0'),
    })),
    rewardsGiven: won ? [{ type: won.kind, description: describeGift(won), ...valueOf(won) }] : [],
    promoCode: GAME_PROMO_CODE,
    promoName: 'Pick a Card',
    gameBackgroundUrl: tileOf(' ', '#101c4c'),
  };
}

/** What lies under a card differs from customer to customer; the first card picked counts. */
export function pickCard(world: World, customer: Customer, cardId: number): WildcardGameState {
  const gift = gifts[(cardId - 1 + customer.customerId) % gifts.length];
  if (!gift || cardId < 1 || cardId > gifts.length) throw new Refusal(400, 'The game has no such card.');
  if (!hasPlayed(world, customer)) {
    wonBy(world).set(customer, gift);
    giveReward(customer, gift, world.clock.now());
  }
  return getGame(world, customer);
}
