import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PromotionRecord } from '#/store/rewards/promotionRecord';

export const QvProStatus = {
  ELIGIBLE: 'ELIGIBLE',
  INELIGIBLE: 'INELIGIBLE',
  SUBSCRIBED: 'SUBSCRIBED',
} as const;
export type QvProStatus = (typeof QvProStatus)[keyof typeof QvProStatus];

type CodesById = Record<string, string[]>;

export interface PromotionsState {
  /** By promotion code. */
  promotions: Record<string, PromotionRecord>;
  /** Which promotions are tied to a market, an event or a competition. */
  mappings: { markets: CodesById; events: CodesById; competitions: CodesById };
  containers: Record<string, { promotionIds: string[]; totalPromotions: number }>;
  modules: Record<string, string[]>;
  hubTab?: string;
  hubTabs: { id: string }[];
  generosityGames?: { status: string; promotionCode?: string; content?: object };
  qvPro: {
    status?: QvProStatus;
    promoCode?: string;
    account?: { heading?: string; subHeading?: string; route?: { name: string; routeParams?: object } };
    programPageContent?: object;
    rewardHubTileContent?: object;
    urlBlockList: string[];
  };
}

const initialState: PromotionsState = {
  promotions: {},
  mappings: { markets: {}, events: {}, competitions: {} },
  containers: {},
  modules: {},
  hubTabs: [],
  qvPro: { urlBlockList: [] },
};

const promotionsSlice = createSlice({
  name: 'promotions',
  initialState,
  reducers: {
    receiveOptInPromotion: (state, { payload }: PayloadAction<{ promoCode: string; promotion?: PromotionRecord }>) => {
      if (payload.promotion) state.promotions[payload.promoCode] = payload.promotion;
    },
    updateTabRecords: (state, { payload }: PayloadAction<{ id: string }[]>) => {
      state.hubTabs = payload;
    },
  },
});

export const promotionsActions = promotionsSlice.actions;
export const promotionsReducer = promotionsSlice.reducer;
