import { HostType } from '#/config/environment/hostTypes';
import { preloadImages } from '#/shell/preloadImage';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import type { Needs } from '../documents/needs';
import { path } from '../http/addresses';
import { getServerTime } from '../http/answers';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import {
  type MembershipAnswer,
  type MerchandisingAnswer,
  PAPI_CHANNEL,
  type PromotionsAnswer,
  type WildcardGameState,
  type WireRewards,
} from './promotionDocuments';
import { readRewards } from './readRewards';

const channel = PAPI_CHANNEL;

interface RewardSwitches {
  earlyWinTokenEnabled?: boolean;
  qvProEnabled?: boolean;
  adaptiveTokenEnabled?: boolean;
  oddsDisplayType?: string;
  sweepstakeEnabled?: boolean;
  exclusivityQvProEnabled?: boolean;
  vipExclusivityEnabled?: boolean;
  velmoraEnabled?: boolean;
}

interface PromotionSwitches {
  isQvProEnabled?: boolean;
  generosityGamesEnabled?: boolean;
  adaptiveTokenEnabled?: boolean;
}

/** Asks the platform for the game's pictures, so that no card turns over blank. */
function preloadGameImages({ cards, gameBackgroundUrl }: WildcardGameState) {
  const addresses = cards.flatMap(({ cardBackUrl, revealedCardCornerPatternUrl }) => [
    cardBackUrl,
    revealedCardCornerPatternUrl,
  ]);
  void preloadImages([...addresses, gameBackgroundUrl], 'image');
}

/** All that the customer is offered rather than bets on: promotions, rewards, the paid membership, reward games. */
export function papiMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, { host: HostType.PAPI, requiresAuth: true, requiresRegion: true });
  const game: Needs<WildcardGameState> = { cards: [{ id: 'any' }] };
  return {
    getMerch: {
      fetch: ({
        isQvProEnabled,
        qvProCohort,
        generosityGamesEnabled,
        adaptiveTokenEnabled,
      }: {
        isQvProEnabled: boolean;
        adaptiveTokenEnabled: boolean;
        qvProCohort?: string;
        generosityGamesEnabled?: boolean;
      }) =>
        get<MerchandisingAnswer>('/merchandising', {
          needs: { promotions: { '*': { promoCode: 'any' } } },
          query: { qvProEnabled: isQvProEnabled, channel, adaptiveTokenEnabled, qvProCohort, generosityGamesEnabled },
        }),
    },

    getRewards: {
      fetch(switches: RewardSwitches) {
        const { earlyWinTokenEnabled, qvProEnabled, adaptiveTokenEnabled, oddsDisplayType } = switches;
        const { sweepstakeEnabled, exclusivityQvProEnabled, vipExclusivityEnabled, velmoraEnabled } = switches;
        const query = {
          betBackTokenEnabled: true,
          earlyWinTokenEnabled,
          qvProEnabled,
          adaptiveTokenEnabled,
          oddsDisplayType,
          sweepstakeEnabled,
          exclusivityQvProEnabled,
          vipExclusivityEnabled,
          velmoraEnabled,
          channel,
        };
        return get(
          '/rewards/v2',
          { needs: { rewardTokens: { '*': {} }, rewardTypes: {} }, query },
          (answer: ServiceResponse<WireRewards>) => ({
            ...readRewards(answer.data),
            serverTime: getServerTime(answer),
          }),
        );
      },
    },

    getPromotions: {
      fetch: (
        request: PromotionSwitches & {
          containers: readonly string[];
          page: number;
          shouldFilterCasinoPromoOnSBKTab?: boolean;
        },
      ) =>
        get<PromotionsAnswer>('/promotions', {
          needs: { promoPlacements: [{ containerId: 'any', promotions: [{ promoCode: 'any' }] }] },
          query: { ...request, channel },
        }),
    },

    getPromotionsV2: {
      fetch: ({
        context,
        isQvProEnabled = false,
        generosityGamesEnabled = false,
        adaptiveTokenEnabled = false,
        customPageId,
        sportId,
      }: PromotionSwitches & { context: string; customPageId?: string; sportId?: number | string }) =>
        get<{
          placements: Readonly<Record<string, string[]>>;
          promotions: Readonly<Record<string, PromotionRecord>>;
        }>('/v2/promotions', {
          needs: { placements: { '*': [] }, promotions: { '*': { promoCode: 'any' } } },
          query: {
            context,
            channel,
            qvProEnabled: isQvProEnabled,
            generosityGamesEnabled,
            adaptiveTokenEnabled,
            customPageId,
            sportId,
          },
        }),
    },

    getOnePromotion: {
      fetch: (promoCode: string, rewardsHubEnabled = false, adaptiveTokenEnabled = false) =>
        get<PromotionRecord>(path`/promotions/${promoCode}`, {
          needs: { promoCode: 'any' },
          query: { channel, rewardsHubEnabled, adaptiveTokenEnabled },
        }),
    },

    optInToPromotion: {
      fetch: (promoCode: string, extra: object, adaptiveTokenEnabled: boolean) =>
        post<PromotionRecord>(
          '/promotions/opt-in',
          { ...extra, adaptiveTokenEnabled, promoCode, channel },
          // The casino's promotions are taken from within the casino.
          { needs: { promoCode: 'any' }, requiresGeoComply: 'anyProduct' },
        ),
    },

    /** For offers that make a member without the checkout page, on which all join today. */
    qvProOptIn: {
      fetch: (promoCode: string, qvProCohort?: string) =>
        post<unknown>(
          '/qvpro/opt-in',
          { promoCode, qvProCohort },
          { needs: 'success', requiresGeoComply: true, query: { promoCode, qvProCohort, channel } },
        ),
    },

    getQvProCheckoutUrl: {
      fetch: ({ userId, emailAddress, promoCode }: { userId: string; emailAddress: string; promoCode: string }) =>
        get<{ checkoutUrl?: string; promotion?: PromotionRecord }>('/qvpro/checkout', {
          needs: {},
          query: { userId, emailAddress, promoCode, channel },
        }),
    },

    getQvProContent: {
      fetch: ({ isQvProEnabled, qvProCohort }: { isQvProEnabled: boolean; qvProCohort?: string }) =>
        get<MembershipAnswer>('/qv-pro/content', {
          needs: { status: 'any' },
          query: { qvProEnabled: isQvProEnabled, channel, qvProCohort },
        }),
    },

    getWildcardGameState: {
      fetch: () =>
        get(
          '/generosity-games/get-game',
          { needs: game, query: { channel } },
          ({ data }: ServiceResponse<WildcardGameState>) => {
            preloadGameImages(data);
            return data;
          },
        ),
    },

    wildcardPerformAction: {
      fetch: (cardId: number | string) =>
        post<WildcardGameState>(
          '/generosity-games/perform',
          { payload: { cardId, action: 'select-card' } },
          { needs: game, requiresGeoComply: 'anyProduct', query: { action: 'select-card', channel } },
        ),
    },
  };
}
