import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { MockService } from '#/config/environment/mockService';
import {
  type MerchandisingAnswer,
  PAPI_CHANNEL,
  type PromotionPlacement,
} from '#/services/promotions/promotionDocuments';
import { Refusal, readInput } from '../../refusal.ts';
import type { Customer } from '../../world/book/bookTypes.ts';
import { findSession, requireLocation, requireRegion, requireSession, service, type ServiceCall } from '../service.ts';
import {
  getMembership,
  isMember,
  joinMembership,
  membershipPromotion,
  MEMBERSHIP_PROMO_CODE,
  settleMembership,
  shopAddressOf,
} from './membership.ts';
import { GROUP_BUILD_TERMS_CODE, groupBuildTerms } from './groupBuildTerms.ts';
import { getPromotion, listCasinoPromotions, listPromotions, mapPromotions, optIn } from './promotions.ts';
import { settleReferrals } from './referrals.ts';
import { GAME_PROMO_CODE, gameCard, gameTile, getGame, getGamePromotion, hasPlayed, pickCard } from './rewardGame.ts';
import { listRewards } from './rewards.ts';
import { getWelcomeOffer, settleWelcomeOffer, WELCOME_PROMO_CODE } from './welcomeOffer.ts';

const channel = v.literal(PAPI_CHANNEL);
const query = v.object({ channel });
const optInBody = v.object({ promoCode: v.string(), channel, optionId: v.optional(v.string()) });
const pick = v.object({ payload: v.object({ cardId: v.number(), action: v.literal('select-card') }) });
const membership = v.object({ promoCode: v.literal(MEMBERSHIP_PROMO_CODE), qvProCohort: v.optional(v.string()) });

/** Every call is a customer's own, from a region, through a known channel. */
function customerOf(call: ServiceCall): Customer {
  requireRegion(call);
  readInput(query, call.query);
  return requireSession(call).customer;
}

/** Whoever reaches this server finds the shop there, too. */
const shopOf = ({ headers }: ServiceCall) => `http://${headers.host}/${MockService.MEMBERSHIP_SHOP}`;

const membershipOf = (call: ServiceCall) => getMembership(call.world, customerOf(call), call.query, shopOf(call));

/** Offers are there for whoever comes; a customer sees what they have taken, too. */
function listOffersFor(call: ServiceCall, eventTypeId?: number) {
  requireRegion(call);
  readInput(query, call.query);
  return listPromotions(call.world, findSession(call)?.customer, eventTypeId);
}

/** Carousels have room for what is more than an offer: the game, and the membership for whoever isn't in it. */
function listCarouselFor(call: ServiceCall, eventTypeId?: number) {
  const { generosityGamesEnabled, qvProEnabled, isQvProEnabled = qvProEnabled } = call.query;
  const offers = listOffersFor(call, eventTypeId);
  const customer = findSession(call)?.customer;
  if (!customer || eventTypeId !== undefined) return offers;
  if (generosityGamesEnabled === 'true') offers.push(getGamePromotion(call.world, customer));
  if (isQvProEnabled === 'true' && !isMember(call.world, customer)) offers.push(membershipPromotion);
  return offers;
}

const promotionsInPage = 20;
const byCode = <Item extends { promoCode: string }>(items: readonly Item[]) =>
  Object.fromEntries(items.map((item) => [item.promoCode, item]));

export const promotionsService = service(HostType.PAPI, {
  'GET /merchandising': (call): MerchandisingAnswer => {
    const customer = customerOf(call);
    const { generosityGamesEnabled } = call.query;
    return {
      promotions: byCode([...listPromotions(call.world, customer), getWelcomeOffer(call.world, customer)]),
      mappings: mapPromotions(call.world),
      modules: { ACQUISITION: [WELCOME_PROMO_CODE] },
      ...(generosityGamesEnabled === 'true' && {
        generosityGames: {
          status: hasPlayed(call.world, customer) ? 'COMPLETED' : 'ELIGIBLE',
          promotionCode: GAME_PROMO_CODE,
          content: { rewardHubTile: gameTile, carouselCard: gameCard },
        },
      }),
      qvPro: membershipOf(call),
    };
  },

  'GET /rewards/v2': (call) => {
    const customer = customerOf(call);
    settleWelcomeOffer(call.world, customer);
    settleMembership(call.world, customer);
    settleReferrals(call.world);
    return listRewards(call.world, customer);
  },

  'GET /promotions': (call): { promoPlacements: PromotionPlacement[] } => {
    const { containers = '', page = '1' } = call.query;
    const start = (Number(page) - 1) * promotionsInPage;
    const containerIds = containers.split(',').filter(Boolean);
    return {
      promoPlacements: containerIds.map((containerId) => {
        const [, sport] = /^SPORTSBOOK_CAROUSEL_(\d+)$/.exec(containerId) ?? [];
        const isOfCasino = containerId.endsWith('_XSELL');
        const promotions = isOfCasino
          ? listCasinoPromotions(call.world, findSession(call)?.customer)
          : listCarouselFor(call, sport ? Number(sport) : undefined);
        return {
          containerId,
          promotions: promotions.slice(start, start + promotionsInPage),
          totalPromotions: promotions.length,
        };
      }),
    };
  },

  'GET /v2/promotions': (call) => {
    const { context, customPageId = '' } = call.query;
    if (!context) throw new Refusal(400, 'The page of the promotions is missing: context.');
    const promotions = listCarouselFor(call);
    const placement = context === 'customPage' ? `${customPageId}CustomPageCarousel` : `${context}Carousel`;
    return {
      placements: { [placement]: promotions.map(({ promoCode }) => promoCode) },
      promotions: byCode(promotions),
    };
  },

  'GET /promotions/:promoCode': (call) => {
    const customer = findSession(call)?.customer;
    const { promoCode } = call.params;
    switch (promoCode) {
      case WELCOME_PROMO_CODE:
        return getWelcomeOffer(call.world, customer);
      case GROUP_BUILD_TERMS_CODE:
        return groupBuildTerms;
      case GAME_PROMO_CODE:
        return getGamePromotion(call.world, customer);
      case MEMBERSHIP_PROMO_CODE:
        return membershipPromotion;
      default:
        return getPromotion(call.world, customer, promoCode);
    }
  },

  'POST /promotions/opt-in': (call) => {
    requireRegion(call);
    const { customer } = requireSession(call);
    requireLocation(call);
    const { promoCode, optionId } = readInput(optInBody, call.body);
    return optIn(call.world, customer, promoCode, optionId);
  },

  'POST /qvpro/opt-in': (call) => {
    const customer = customerOf(call);
    requireLocation(call);
    readInput(membership, call.body);
    joinMembership(call.world, customer);
    return getMembership(call.world, customer, { qvProEnabled: 'true' }, shopOf(call));
  },

  'GET /qvpro/checkout': (call) => {
    const customer = customerOf(call);
    const { promoCode } = readInput(v.object({ promoCode: v.string(), emailAddress: v.string() }), call.query);
    if (promoCode !== MEMBERSHIP_PROMO_CODE) throw new Refusal(404, 'There is no such membership.');
    return {
      checkoutUrl: shopAddressOf(call.world, customer, `${shopOf(call)}/checkout`),
      promotion: membershipPromotion,
    };
  },

  'GET /qv-pro/content': membershipOf,

  'GET /generosity-games/get-game': (call) => getGame(call.world, customerOf(call)),

  'POST /generosity-games/perform': (call) => {
    const customer = customerOf(call);
    requireLocation(call);
    return pickCard(call.world, customer, readInput(pick, call.body).payload.cardId);
  },
});
