import { RouteNames } from '#/config/routes/routeNames';
import type { GameTile, WildcardGameState } from '#/services/promotions/promotionDocuments';
import { Refusal } from '../../refusal.ts';
import type { Customer, Gift } from '../../world/book/bookTypes.ts';
import { giveReward } from '../../world/book/customerBook.ts';
import type { World } from '../../world/worldTypes.ts';
import { worldState } from '../service.ts';
import { tileOf } from '../wire/pictures.ts';
import { describeGift, valueOf } from './gifts.ts';

export const GAME_PROMO_CODE = 'PICK-A-CARD';

/** What leads to the game. */
export const gameTile: GameTile = {
  icon: { url: tileOf('?', '#2c3e9e') },
  titleTop: 'Turn a card',
  titleBottom: 'Win a reward',
  callToAction: 'Play now',
  callToActionRoute: { name: RouteNames.PROMOTIONS_WILDCARD },
  bodyTop: 'You’ve played',
  bodyBottom: 'Your reward is below',
};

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
