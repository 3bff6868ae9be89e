import { getBetType } from '#/analytics/bets';
import { describeSelection, type SelectionIds } from '#/markets/selections/analytics/describeSelection';
import { getEventName } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RootState } from '#/store/storeTypes';
import { isBettableSGP } from '../model/entries/betEntries';
import { getTokenDetails } from './rewardDetails';

const getSelection = (state: RootState, selection: SelectionIds) => state.betslip.selections[getRunnerId(selection)];

export const getPartnerName = (state: RootState, marketId: string, selectionId: number) =>
  getSelection(state, { marketId, selectionId })?.partnerName;

/** What kind of bet the selections make together. */
export function getSelectionBetType(selections: readonly SelectionIds[], state: RootState) {
  const eventNames = selections.map(({ marketId }) => getEventName(state, getMarket(state, marketId)?.eventId));
  return getBetType(selections.length, new Set(eventNames).size);
}

/** The reward on the bet of that type that the selection is part of. */
export function getReward(state: RootState, marketId: string, selectionId: number, selectionBetType: string) {
  const { betslip, rewards } = state;
  const detailsOf = (bet: Parameters<typeof getTokenDetails>[0]) =>
    getTokenDetails(bet, rewards.rewardRestrictionMappings);
  switch (selectionBetType) {
    case 'single':
      return detailsOf(getSelection(state, { marketId, selectionId }));
    case 'single_game_parlay': {
      const [entry] = Object.values(betslip.sameGameParlay);
      return detailsOf(isBettableSGP(entry) ? entry?.betWithOdds?.bet : undefined);
    }
    case 'normal_parlay':
      return detailsOf(betslip.parlay.betWithOdds?.bet);
    case 'sgp_parlay_plus':
      return detailsOf(betslip.sameGameMultiples.betWithOdds?.bet);
    default:
      return undefined;
  }
}

/** The legs of one placed bet. All legs of a multiple report its reward. */
export function getStandardBetPlacementSuccessSelections(state: RootState, selections: readonly SelectionIds[]) {
  const selectionBetType = getSelectionBetType(selections, state);
  return selections.map((ids) => {
    const selection = getSelection(state, ids);
    return {
      ...describeSelection(state, ids),
      partnerName: getPartnerName(state, ids.marketId, ids.selectionId),
      rewardInfo: getReward(state, ids.marketId, ids.selectionId, selectionBetType),
      eventLabel: selection?.eventLabel,
      selectionSource: selection?.analyticsModule,
      position: selection?.position,
      selectionPageNameSource: selection?.pageName,
      pageLastLevelPath: selection?.pageLastLevelPath,
      savedBetKey: selection?.savedBetKey,
      deepLinkUrl: selection?.deepLinkUrl,
      marketIdHash: selection?.marketIdHash,
      socialSharerAccountId: selection?.socialSharerAccountId,
      tabSource: selection?.tabSource,
      couponPillSource: selection?.couponPillSource,
      selectionSourceId: selection?.selectionSourceId,
    };
  });
}
