import { createSelector } from '@reduxjs/toolkit';
import { BetType } from '#/services/documents/betting';
import type { RootState } from '#/store/storeTypes';
import type { PromotionRecord } from './promotionRecord';
import { GAME_PLAYED } from './promotionsSlice';

export const PromotionBetType = {
  SINGLE: 'SINGLE',
  PARLAY: 'PARLAY',
  SAME_GAME_PARLAY: 'SAME_GAME_PARLAY',
} as const;
export type PromotionBetType = (typeof PromotionBetType)[keyof typeof PromotionBetType];

export interface SelectionContext {
  marketIds: readonly string[];
  eventIds: readonly (number | string)[];
  competitionIds: readonly (number | string)[];
  marketInPlayStatuses: readonly (boolean | undefined)[];
  type: PromotionBetType;
}

const noCodes: string[] = [];
const selectRecords = (state: RootState) => state.promotions.promotions;
const selectMappings = (state: RootState) => state.promotions.mappings;

const unique = (codes: readonly string[]) => [...new Set(codes)];
const codesOf = (mapping: Readonly<Record<string, string[]>>, ids: readonly (number | string)[]) =>
  ids.flatMap((id) => mapping[id] ?? noCodes);

const rulesOf = (promotion: PromotionRecord) => promotion.customerPromotionState?.criteriaState?.params?.bettingRules;

/** Without an in-play rule a promotion fits any market; with one, all markets of the bet must match it. */
const fitsInPlay = (inPlay: boolean | undefined, statuses: readonly (boolean | undefined)[]) =>
  inPlay === undefined || statuses.every((status) => Boolean(status) === inPlay);

const isRelevantTo =
  (fitsBetTypes: (betTypes: readonly string[]) => boolean) =>
  (promotion: PromotionRecord, statuses: readonly (boolean | undefined)[]): boolean => {
    const rules = rulesOf(promotion);
    if (!rules) return true;
    const fitsType = !rules.betTypes || fitsBetTypes(rules.betTypes);
    return !rules.isSameGameParlay && fitsType && fitsInPlay(rules.inPlay, statuses);
  };

export const isRelevantToSinglePromotion = isRelevantTo((betTypes) => betTypes.includes(BetType.SINGLE));
export const isRelevantToParlayPromotion = isRelevantTo((betTypes) =>
  betTypes.some((betType) => betType !== BetType.SINGLE),
);

function isRelevantToSameGameParlay(promotion: PromotionRecord, statuses: readonly (boolean | undefined)[]): boolean {
  const rules = rulesOf(promotion);
  return !rules || (rules.isSameGameParlay === true && fitsInPlay(rules.inPlay, statuses));
}

const relevanceRules: Partial<Record<string, typeof isRelevantToSinglePromotion>> = {
  [PromotionBetType.SINGLE]: isRelevantToSinglePromotion,
  [PromotionBetType.PARLAY]: isRelevantToParlayPromotion,
  [PromotionBetType.SAME_GAME_PARLAY]: isRelevantToSameGameParlay,
};

/** The codes of the promotions that apply to a bet. A row makes its own selector. */
export const createSelectRelevantSelectionPromotions = () =>
  createSelector(
    selectRecords,
    selectMappings,
    (_state: RootState, context: SelectionContext) => context,
    (records, mappings, { marketIds, eventIds, competitionIds, marketInPlayStatuses, type }) => {
      const isRelevant = relevanceRules[type];
      const codes = unique([
        ...codesOf(mappings.markets, marketIds),
        ...codesOf(mappings.events, eventIds),
        ...codesOf(mappings.competitions, competitionIds),
      ]).filter((code) => records[code] && isRelevant?.(records[code], marketInPlayStatuses));
      return codes.length > 0 ? codes : noCodes;
    },
  );

export const createSelectPromosForEvent = () =>
  createSelector(
    selectMappings,
    (_state: RootState, eventId: number | string) => eventId,
    ({ events }, eventId) => events[eventId] ?? noCodes,
  );

export const createSelectPromosForMarkets = () =>
  createSelector(
    selectMappings,
    (_state: RootState, marketIds: readonly string[]) => marketIds,
    ({ markets }, marketIds) => unique(codesOf(markets, marketIds)),
  );

export const createSelectCombinedPromosForEventAndMarkets = () =>
  createSelector(
    selectMappings,
    (_state: RootState, eventId: number | string) => eventId,
    (_state: RootState, _eventId: number | string, marketIds: readonly string[]) => marketIds,
    ({ events, markets }, eventId, marketIds) =>
      unique([...(events[eventId] ?? noCodes), ...codesOf(markets, marketIds)]),
  );

/** A tag shows the promotions that the customer is in; the others only while there is none. In the order of the codes. */
export const createSelectFilteredPromosFromCodes = () =>
  createSelector(
    selectRecords,
    (_state: RootState, codes: readonly string[] = noCodes) => codes,
    (records, codes): ReadonlyMap<string, PromotionRecord> => {
      const known = codes.flatMap((code) => (records[code] ? [[code, records[code]] as const] : []));
      const accepted = known.filter(([, promotion]) => promotion.customerPromotionState?.hasAccepted);
      return new Map(accepted.length > 0 ? accepted : known);
    },
  );

export const selectPromotionByPromoCode = (promoCode: string) => (state: RootState) => selectRecords(state)[promoCode];

export const selectPromosForModule = (moduleKey: string) =>
  createSelector(
    selectRecords,
    (state: RootState) => state.promotions.modules[moduleKey] ?? noCodes,
    (records, codes) => codes.flatMap((code) => records[code] ?? []),
  );

export const selectPromotionIdsForContainer = (state: RootState, container: string) =>
  state.promotions.containers[container]?.ids ?? noCodes;
export const selectTotalPromotionsForContainer = (state: RootState, container: string) =>
  state.promotions.containers[container]?.totalPromotions ?? 0;

/** Codes in display order. */
export const selectPromotionIdsForPlacement = (state: RootState, placement: string) =>
  state.promotions.placements[placement] ?? noCodes;

export const selectPromotionHubScreenTab = (state: RootState) => state.promotions.promotionHubScreen.selectedTab;
export const selectNumberOfPromotionHubScreenTabs = (state: RootState) =>
  state.promotions.promotionHubScreen.tabs.tabRecords.length;

export const selectGenerosityGames = (state: RootState) => state.promotions.generosityGames;
export const selectIsGamePlayed = (state: RootState) => selectGenerosityGames(state)?.status === GAME_PLAYED;
export const selectGenerosityGamesPromotionCode = (state: RootState) => state.promotions.generosityGames?.promotionCode;

export const selectQvProStatus = (state: RootState) => state.promotions.qvPro.status;
export const selectIsQvProSubscribed = (state: RootState) => selectQvProStatus(state) === 'SUBSCRIBED';
export const selectIsQvProEligibleOrSubscribed = (state: RootState) =>
  selectQvProStatus(state) === 'ELIGIBLE' || selectIsQvProSubscribed(state);
export const selectQvProAccount = (state: RootState) => state.promotions.qvPro.account;
export const selectQvProPromoCode = (state: RootState) => state.promotions.qvPro.promoCode;
export const selectQvProProgramPageContent = (state: RootState) => state.promotions.qvPro.programPageContent;
export const selectQvProInterstitialContent = (state: RootState) => state.promotions.qvPro.interstitialContent;
export const selectorQvProRewardHubTileContent = (state: RootState) => state.promotions.qvPro.rewardHubTileContent;
export const selectQvProUrlBlockList = (state: RootState) => state.promotions.qvPro.urlBlockList;
