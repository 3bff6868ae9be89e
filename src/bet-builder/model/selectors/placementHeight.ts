import { createSelector } from '@reduxjs/toolkit';
import { selectUserSportsbookBonusBalance } from '#/account/model/walletSelectors';
import { BetId, getBetIdFromBet } from '../bets/betIds';
import {
  getChoiceFailures,
  getIsKelvoraBetslipBannerVisible,
  getMainBetCombination,
  getSelectedChoicesCount,
} from './betslipSelectors';

/** In points. */
export const FAST_BET_HANDLE_HEIGHT = 62;

const common = { handle: FAST_BET_HANDLE_HEIGHT, infoBanner: 49, bonusBets: 55 };

/** What stands at the foot of a screen, part by part. */
export const OBP_BET_PLACEMENT_HEIGHT_MAP = {
  FAST_BET: {
    ...common,
    bonusFunds: 55,
    viewHeights: {
      [BetId.OBP_SINGLE]: 180,
      [BetId.OBP_SAME_GAME]: 220,
      [BetId.OBP_PARLAY]: 220,
      [BetId.OBP_SAME_GAME_MULTI]: 220,
    },
  },
  BETSLIP_FOOTER: {
    ...common,
    bonusFunds: 0,
    viewHeights: {
      [BetId.OBP_SINGLE]: 180,
      [BetId.OBP_SAME_GAME]: 237,
      [BetId.OBP_PARLAY]: 237,
      [BetId.OBP_SAME_GAME_MULTI]: 263,
    },
  },
} as const;

/** Lists leave this much room under their last row. */
export function getBetPlacementCompHeight(kind: keyof typeof OBP_BET_PLACEMENT_HEIGHT_MAP) {
  const heights = OBP_BET_PLACEMENT_HEIGHT_MAP[kind];
  return createSelector(
    [
      getMainBetCombination,
      getSelectedChoicesCount,
      getChoiceFailures,
      getIsKelvoraBetslipBannerVisible,
      selectUserSportsbookBonusBalance,
    ],
    (mainBet, selectedCount, failures, hasBanner, bonusBalance) => {
      if (selectedCount === 0) return 0;
      const mainBetId = getBetIdFromBet(mainBet);
      return [
        hasBanner && heights.infoBanner,
        Boolean(mainBet?.applicableWallets?.length) && heights.bonusBets,
        (bonusBalance ?? 0) > 0 && heights.bonusFunds,
        mainBetId && heights.viewHeights[mainBetId],
        failures.length > 0 && heights.handle,
      ].reduce<number>((total, height) => total + (height || 0), 0);
    },
  );
}
