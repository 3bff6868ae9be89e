import { randomUUID } from 'node:crypto';
import { RouteNames } from '#/config/routes/routeNames';
import type { MembershipAnswer } from '#/services/promotions/promotionDocuments';
import type { QVProProgramPageContent } from '#/rewards/model/membershipContent';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import type { Customer } from '../../world/book/bookTypes.ts';
import { giveReward } from '../../world/book/customerBook.ts';
import type { World } from '../../world/worldTypes.ts';
import { worldState } from '../service.ts';
import { bannerOf } from '../wire/pictures.ts';
import { membershipPictureOf } from '../wire/membershipPictures.ts';

export const MEMBERSHIP_PROMO_CODE = 'QVPRO';
/** The shop's way back to the app. */
export const RETURN_PATH = '/back-to-app';

/** Customers of this group are invited at their log-in. */
const INVITED_COHORT = 'INVITED';
const secondsInDay = 86_400;
const week = 7 * secondsInDay * 1_000;
/** The first of all Mondays: time began on a Thursday. */
const firstMonday = 4 * secondsInDay * 1_000;

/** With the Monday on which they get their next rewards. */
const membersOf = worldState(() => new Map<Customer, number>());
/** By the tokens in the addresses of their pages in the shop. */
const shoppersOf = worldState(() => new Map<string, Customer>());

export const isMember = (world: World, customer: Customer) => membersOf(world).has(customer);

export const findShopper = (world: World, token: string) => shoppersOf(world).get(token);

/** The customer's own page in the shop, which asks for no log-in. */
export function shopAddressOf(world: World, customer: Customer, page: string): string {
  const shoppers = shoppersOf(world);
  const known = [...shoppers].find(([, shopper]) => shopper === customer)?.[0];
  const token = known ?? randomUUID();
  shoppers.set(token, customer);
  return `${page}?token=${token}`;
}

export function joinMembership(world: World, customer: Customer) {
  if (isMember(world, customer)) return;
  giveMemberRewards(world, customer);
}

export function settleMembership(world: World, customer: Customer) {
  if ((membersOf(world).get(customer) ?? Infinity) <= world.clock.now()) giveMemberRewards(world, customer);
}

/** Those of one week make way for those of the next. */
function giveMemberRewards(world: World, customer: Customer) {
  const now = world.clock.now();
  const nextMonday = now + week - ((now - firstMonday) % week);
  membersOf(world).set(customer, nextMonday);
  giveReward(customer, { kind: 'PROFIT_BOOST', percent: 50, isForMembers: true }, now, nextMonday);
  giveReward(customer, { kind: 'NO_SWEAT', amount: 1_000, isForMembers: true }, now, nextMonday);
}

export function leaveMembership(world: World, customer: Customer) {
  membersOf(world).delete(customer);
  for (const reward of customer.rewards) if (reward.isForMembers) reward.expiresAt = world.clock.now();
}

const pictureOf = (name: Parameters<typeof membershipPictureOf>[0]) => ({ url: membershipPictureOf(name) });
const iconOf = (name: Parameters<typeof membershipPictureOf>[0]) => ({ ...pictureOf(name), width: 48, height: 48 });

const programPageContent: QVProProgramPageContent = {
  header: {
    headerBackgroundImage: pictureOf('ground'),
    headerTop: 'More from',
    headerBottom: 'every bet',
  },
  benefits: [
    {
      title: 'Pro Profit Boost',
      content: 'Raise the profit of any bet, every week.',
      highlight: '50% every Monday',
      icon: iconOf('boost'),
    },
    {
      title: 'Pro No Sweat Token',
      content: 'If your bet loses, its stake comes back as a bonus bet.',
      highlight: 'Up to $10',
      icon: iconOf('back'),
    },
    {
      title: 'No waiting',
      content: 'Your first boost and token are there as soon as you join.',
      icon: iconOf('early'),
    },
  ],
  instructionsHeader: 'How it works',
  instructionsBackgroundImage: pictureOf('ground'),
  instructions: [
    {
      id: 'join',
      icon: { ...pictureOf('card'), alt: '' },
      content: 'Subscribe for $9.99 a month. End it at any time.',
    },
    { id: 'rewards', icon: { ...pictureOf('gift'), alt: '' }, content: 'Your member rewards arrive at once.' },
    { id: 'use', icon: { ...pictureOf('slip'), alt: '' }, content: 'Use them on your betslip, like any other reward.' },
  ],
  accordionHeader: 'Questions and answers',
  accordionItems: [
    {
      id: 'price',
      title: 'What does it cost?',
      content: 'Membership is $9.99 a month. It renews by itself until you end it.',
    },
    {
      id: 'end',
      title: 'How do I end my membership?',
      content: 'Press Manage on this page, then End membership. Your member rewards end with it.',
    },
    {
      id: 'place',
      title: 'Where can I use member rewards?',
      content: 'Wherever Quorvel Sportsbook is open and your location is verified.',
    },
  ],
};

/** Without the programme itself where the client has it switched off. */
export function getMembership(
  world: World,
  customer: Customer,
  { qvProEnabled, qvProCohort }: { qvProEnabled?: string; qvProCohort?: string },
  shop: string,
): MembershipAnswer {
  if (qvProEnabled !== 'true') return { status: 'INELIGIBLE', urlBlockList: [] };
  const isSubscribed = isMember(world, customer);
  const manage = { url: shopAddressOf(world, customer, `${shop}/manage`) };
  return {
    status: isSubscribed ? 'SUBSCRIBED' : 'ELIGIBLE',
    promoCode: MEMBERSHIP_PROMO_CODE,
    account: {
      heading: 'Quorvel Pro',
      subHeading: isSubscribed ? 'You’re a member' : 'More from every bet',
      route: { name: RouteNames.PROMOTIONS_QUORVEL_PRO },
    },
    programPageContent: {
      ...programPageContent,
      footer: {
        text: 'Subscribe',
        terms: 'Member rewards every week for $9.99 a month',
        highlight: '$9.99 a month',
        leftCTA: {
          text: 'Manage',
          route: { name: RouteNames.PROMOTIONS_QUORVEL_PRO_MANAGE, routeParams: manage },
        },
        rightCTA: { text: 'See rewards', icon: 'arrowRight', route: { name: RouteNames.PROMOTIONS } },
      },
    },
    interstitialContent: {
      backgroundImage: pictureOf('ground'),
      headerImage: { ...pictureOf('logo'), width: 240, height: 88 },
    },
    rewardHubTileContent: {
      backgroundImage: pictureOf('ground'),
      titleTop: isSubscribed ? 'You’re a member' : 'More from every bet',
      titleBottom: isSubscribed ? 'Enjoy your rewards' : 'Boosts made for members',
      callToAction: isSubscribed ? 'Your membership' : 'Learn more',
      callToActionSubtitle: isSubscribed ? undefined : '$9.99 a month',
    },
    urlBlockList: [`${RETURN_PATH}$`],
    ...(qvProCohort === INVITED_COHORT && { interval: secondsInDay }),
  };
}

export const membershipPromotion: PromotionRecord = {
  promoCode: MEMBERSHIP_PROMO_CODE,
  name: 'Boosts and tokens made for members',
  title: 'Quorvel Pro',
  description: 'Boosts and tokens made for members, every week.',
  termsAndConditions: 'Membership is $9.99 a month. It renews by itself until you end it.',
  isQvProPromotion: true,
  callToAction: { text: 'Learn more', route: { name: RouteNames.PROMOTIONS_QUORVEL_PRO } },
  imageEntities: {
    carousel: { 'url@1x': bannerOf('Quorvel Pro', '#1f2d3d'), alt: 'Quorvel Pro', width: 312, height: 110 },
  },
  customerPromotionState: { hasAccepted: true },
};
