import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import type { AuthLoginStatus } from '#/account/model/accountSlice';
import { RouteNames } from '#/config/routes/routeNames';
import type { TabbedContent, TabRecord } from '#/store/content/tabbedContent';
import type { GameCard, GameTile, PromotionPlacement } from '#/services/promotions/promotionDocuments';
import type { QVProModalContent, QVProProgramPageContent, QVProTile } from './membershipContent';
import type { PromotionRecord } from './promotionRecord';

export const QvProStatus = {
  ELIGIBLE: 'ELIGIBLE',
  INELIGIBLE: 'INELIGIBLE',
  SUBSCRIBED: 'SUBSCRIBED',
} as const;
export type QvProStatus = (typeof QvProStatus)[keyof typeof QvProStatus];

export const PromotionHubTabKeys = { SPORTSBOOK: 'SPORTSBOOK', CASINO: 'CASINO' } as const;
export type PromotionHubTabKeys = (typeof PromotionHubTabKeys)[keyof typeof PromotionHubTabKeys];

/** All tabs of the hub; the casino's only where the region has a casino. */
export const tabRecords: TabRecord[] = [
  { id: PromotionHubTabKeys.SPORTSBOOK, title: 'Sportsbook' },
  { id: PromotionHubTabKeys.CASINO, title: 'Casino' },
];

/** What the service says of the game of cards once it has given its reward. */
export const GAME_PLAYED = 'COMPLETED';

type CodesById = Record<string, string[]>;
type CodedPromotions = Record<string, PromotionRecord>;

export interface PromotionsState {
  /** By promotion code. */
  promotions: CodedPromotions;
  /** Which promotions are tied to a market, an event or a competition. */
  mappings: { markets: CodesById; events: CodesById; competitions: CodesById };
  /** Codes in display order, and how many the service has, by place. They come in pages, each asked for by itself. */
  containers: Record<string, { ids: string[]; totalPromotions: number; pages: string[][] }>;
  /** Codes in display order, by the name that a page has for a place. */
  placements: Record<string, string[]>;
  modules: Record<string, string[]>;
  /** Codes of the offers that the customer is taking right now. */
  beingTaken: string[];
  /** Of the time at which the containers were last filled afresh. */
  loginStatus?: AuthLoginStatus;
  promotionHubScreen: TabbedContent;
  generosityGames?: {
    status: string;
    promotionCode?: string;
    content?: { rewardHubTile?: GameTile; carouselCard?: GameCard };
  };
  qvPro: {
    status?: QvProStatus;
    promoCode?: string;
    account?: { heading?: string; subHeading?: string; route?: { name: string; routeParams?: object } };
    programPageContent?: QVProProgramPageContent;
    interstitialContent?: QVProModalContent;
    rewardHubTileContent?: QVProTile;
    urlBlockList: string[];
    /** The least time between two invitations, in seconds; without it there is none. */
    interval?: number;
    hasQvProEligibilityExpired?: boolean;
  };
}

const initialState: PromotionsState = {
  promotions: {},
  mappings: { markets: {}, events: {}, competitions: {} },
  containers: {},
  placements: {},
  modules: {},
  beingTaken: [],
  promotionHubScreen: {
    tabs: { routeName: RouteNames.PROMOTIONS, tabRecords },
    selectedTab: PromotionHubTabKeys.SPORTSBOOK,
    defaultTab: PromotionHubTabKeys.SPORTSBOOK,
  },
  qvPro: { urlBlockList: [] },
};

export const getPromotionsById = (promotions: readonly PromotionRecord[] = []) =>
  Object.fromEntries(promotions.map((promotion) => [promotion.promoCode, promotion]));

/** Many pages ask for the same ones: those that are as they were stay the same objects, and nothing is drawn anew. */
function receive(known: CodedPromotions, latest: CodedPromotions = {}) {
  for (const [code, promotion] of Object.entries(latest)) {
    if (!dequal(promotion, known[code])) known[code] = promotion;
  }
}

const unique = (codes: readonly string[]) => [...new Set(codes)];

const promotionsSlice = createSlice({
  name: 'promotions',
  initialState,
  reducers: {
    receiveMerchandising: (
      state,
      {
        payload,
      }: PayloadAction<Partial<Pick<PromotionsState, 'promotions' | 'mappings' | 'modules' | 'generosityGames'>>>,
    ) => {
      receive(state.promotions, payload.promotions);
      state.mappings = { ...initialState.mappings, ...payload.mappings };
      state.modules = payload.modules ?? {};
      state.generosityGames = payload.generosityGames;
    },
    updateGenerosityGamesStatus: (state, { payload }: PayloadAction<string>) => {
      if (state.generosityGames) state.generosityGames.status = payload;
    },
    receiveGetQvPro: (state, { payload }: PayloadAction<Partial<PromotionsState['qvPro']>>) => {
      state.qvPro = { ...initialState.qvPro, ...payload };
    },
    /** It may have changed, in the shop or on another device. */
    membershipWanted: () => undefined,
    /**
     * Pages of a container add up, and each may come anew. Those behind the last one that the customer has loaded are of
     * an earlier visit. When they log in or out, all begin again.
     */
    receiveGetPromotions(
      state,
      {
        payload: { promoPlacements, loginStatus, page, pageCount },
      }: PayloadAction<{
        promoPlacements: readonly PromotionPlacement[];
        loginStatus: AuthLoginStatus;
        page: number;
        pageCount: number;
      }>,
    ) {
      if (state.loginStatus !== loginStatus) state.containers = {};
      state.loginStatus = loginStatus;
      for (const { containerId, promotions, totalPromotions = 0 } of promoPlacements) {
        receive(state.promotions, getPromotionsById(promotions));
        const pages = state.containers[containerId]?.pages.slice(0, pageCount) ?? [];
        pages[page - 1] = promotions.map(({ promoCode }) => promoCode);
        state.containers[containerId] = { ids: unique(pages.flat()), totalPromotions, pages };
      }
    },
    receiveGetPromotionsV2(
      state,
      { payload }: PayloadAction<{ placements?: PromotionsState['placements']; promotions?: CodedPromotions }>,
    ) {
      receive(state.promotions, payload.promotions);
      Object.assign(state.placements, payload.placements);
    },
    receiveGetOnePromotion(state, { payload }: PayloadAction<PromotionRecord>) {
      state.promotions[payload.promoCode] = payload;
    },
    optInStarted(state, { payload: promoCode }: PayloadAction<string>) {
      state.beingTaken.push(promoCode);
    },
    optInEnded(state, { payload: promoCode }: PayloadAction<string>) {
      state.beingTaken = state.beingTaken.filter((code) => code !== promoCode);
    },
    receiveOptInPromotion(state, { payload }: PayloadAction<PromotionRecord>) {
      state.promotions[payload.promoCode] = payload;
    },
    selectTab: (state, { payload }: PayloadAction<string>) => {
      state.promotionHubScreen.selectedTab = payload;
    },
    updateTabRecords: ({ promotionHubScreen }, { payload }: PayloadAction<TabRecord[]>) => {
      promotionHubScreen.tabs.tabRecords = payload;
      // Whoever leaves the region of a casino would be left on its tab, without a way back.
      const isGone = !payload.some(({ id }) => id === promotionHubScreen.selectedTab);
      if (isGone) promotionHubScreen.selectedTab = promotionHubScreen.defaultTab;
    },
  },
});

export const promotionsActions = promotionsSlice.actions;
export const promotionsReducer = promotionsSlice.reducer;

/** Which tabs the hub has is the region's. */
export const withoutCustomersPromotions = ({ promotionHubScreen }: PromotionsState): PromotionsState => ({
  ...initialState,
  promotionHubScreen,
});
