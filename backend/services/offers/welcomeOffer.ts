import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import type { Customer, Gift } from '../../world/book/bookTypes.ts';
import { giveReward } from '../../world/book/customerBook.ts';
import type { World } from '../../world/worldTypes.ts';
import { bookmakerOf, worldState } from '../service.ts';
import { bannerOf } from '../wire/pictures.ts';

export const WELCOME_PROMO_CODE = 'WELCOME';

const steps = ['First bet', 'Second bet', 'Third bet'] as const;
const gift: Gift = { kind: 'BONUS_BET', amount: 500 };
const title = 'Bet 3 times, get $5';

const rewarded = worldState(() => new Set<Customer>());

const countBets = (world: World, customer: Customer) => bookmakerOf(world).betsOf(customer).length;

/** The reward is there as soon as it is earned. */
export function settleWelcomeOffer(world: World, customer: Customer) {
  if (rewarded(world).has(customer) || countBets(world, customer) < steps.length) return;
  rewarded(world).add(customer);
  giveReward(customer, gift, world.clock.now());
}

/** What a new customer is welcomed with. */
export function getWelcomeOffer(world: World, customer: Customer | undefined): PromotionRecord {
  const bets = customer ? countBets(world, customer) : 0;
  const actions = steps.map((action, index) => ({ action, completed: index < bets }));
  return {
    promoCode: WELCOME_PROMO_CODE,
    name: title,
    title,
    description: 'Any bet counts.',
    termsAndConditions: 'One bonus bet per customer, right after the third bet. It is valid for seven days.',
    products: ['SPORTSBOOK'],
    callToAction: { text: 'Bet now' },
    imageEntities: { carousel: { 'url@1x': bannerOf(title, '#1b7f4b'), alt: title, width: 312, height: 110 } },
    steps: actions.map(({ action, completed }) => ({ label: action, progress: completed ? 100 : 0 })),
    fulfilled: bets >= steps.length,
    customerPromotionState: {
      hasAccepted: true,
      optInState: 'OPTED_IN',
      groupedSteps: {
        completed: actions.filter(({ completed }) => completed),
        incomplete: actions.filter(({ completed }) => !completed),
      },
    },
  };
}
