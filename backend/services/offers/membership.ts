import type { MembershipAnswer } from '#/services/promotions/promotionDocuments';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import type { Customer } from '../../world/book/bookTypes.ts';
import type { World } from '../../world/worldTypes.ts';
import { worldState } from '../service.ts';
import { tileOf } from '../wire/pictures.ts';

export const MEMBERSHIP_PROMO_CODE = 'QVPRO';

const membersOf = worldState(() => new Set<Customer>());

const pictureOf = (text: string) => ({ url: tileOf(text, '#1f2d3d'), width: 48, height: 48, alt: '' });

const programPageContent = {
  header: {
    headerBackgroundImage: pictureOf(' '),
    headerTop: 'Quorvel Pro',
    headerBottom: 'More from every bet',
  },
  benefits: [
    { title: 'Weekly profit boost', content: 'A boost of your own, every Monday.', icon: pictureOf('+%') },
    { title: 'Bet back tokens', content: 'Change your mind on a bet that is under way.', icon: pictureOf('<') },
  ],
  instructionsHeader: 'How it works',
  instructionsBackgroundImage: pictureOf(' '),
  instructions: [
    { id: '1', icon: pictureOf('1'), content: 'Subscribe. You can end it at any time.' },
    { id: '2', icon: pictureOf('2'), content: 'Your rewards are in the betslip at once.' },
  ],
  accordionHeader: 'Questions',
  accordionItems: [
    { id: '1', title: 'What does it cost?', content: 'The checkout page tells the price in your region.' },
  ],
  footer: { text: 'Subscribe' },
};

export function joinMembership(world: World, customer: Customer) {
  membersOf(world).add(customer);
}

/** Without the programme itself where the client has it switched off. */
export function getMembership(world: World, customer: Customer, isOffered: boolean): MembershipAnswer {
  const status = membersOf(world).has(customer) ? 'SUBSCRIBED' : 'ELIGIBLE';
  if (!isOffered) return { status: 'INELIGIBLE', urlBlockList: [] };
  return { status, promoCode: MEMBERSHIP_PROMO_CODE, programPageContent, urlBlockList: [] };
}

export const membershipPromotion: PromotionRecord = {
  promoCode: MEMBERSHIP_PROMO_CODE,
  name: 'Quorvel Pro',
  title: 'Quorvel Pro',
  isQvProPromotion: true,
};
