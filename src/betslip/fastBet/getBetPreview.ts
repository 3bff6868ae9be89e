import { getSelectedBetBoostedReward, getSelectedBetReward } from '#/rewards/model/selectedReward';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { checkWager } from '#/store/maths/amountLimits';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { dollarFormatter, totalWagerFormatter } from '#/store/maths/money';
import type { RootState } from '#/store/storeTypes';
import { getStakeLimits } from '../model/decisions/applyDecision';
import {
  getBetLegCountFromBetKey,
  getIsPreviewPayoutValidFromBetKey,
  PREVIEW_STAKE,
} from '../model/selectors/betKeySelectors';
import { getBetFromBetKey, getTrueDecimalOdds } from '../model/selectors/betLookup';
import { calculateTotalToWin } from '../model/selectors/betslipTotals';
import {
  getToWinForOddsPreview,
  getToWinForParlay,
  getToWinForSGP,
  getToWinForSGPMultiples,
} from '../model/selectors/previewToWin';
import {
  getSameGameParlays,
  getSGPMultiplesCountSameGameParlays,
  getSGPMultiplesCountSelections,
} from '../model/selectors/sgpSelectors';
import { isBettableSGP } from '../model/entries/betEntries';
import { getSGPMultiplesText } from '../sameGame/getSGPMultiplesText';

/** The customer's own wager, once there is one. */
function getOwnAmounts(state: RootState, betKey: BetKey) {
  const bet = getBetFromBetKey(betKey)(state);
  const { decimal: wager, error } = bet?.entryValue.WAGER ?? {};
  if (!bet || !wager || error !== undefined) return undefined;
  return {
    wager: `$${totalWagerFormatter(wager * bet.numLines)}`,
    toWin: dollarFormatter(calculateTotalToWin([{ bet }])),
  };
}

function getPreviewAmounts(state: RootState, betKey: BetKey) {
  const bet = getBetFromBetKey(betKey)(state);
  if (bet && checkWager(PREVIEW_STAKE, getStakeLimits(bet, getSelectedBetReward(bet)))) return undefined;
  // The boosted price stands beside it.
  const boostedOdds = getTrueDecimalOddsOf(getSelectedBetBoostedReward(bet)?.odds);
  const toWin =
    getIsPreviewPayoutValidFromBetKey(betKey)(state) &&
    (boostedOdds ? getToWinForOddsPreview(PREVIEW_STAKE, boostedOdds) : getToWin(state, betKey));
  return toWin ? { wager: dollarFormatter(PREVIEW_STAKE, 0), toWin } : undefined;
}

/** The legs of the only same game parlay; nothing if there are several, or some legs exclude each other. */
export function getBettableSGPLegCount(state: RootState): number | undefined {
  const [entry, ...others] = Object.values(getSameGameParlays(state));
  if (!entry || others.length > 0 || entry.runnerConflicts.length > 0 || !isBettableSGP(entry)) return undefined;
  return entry.betWithOdds?.bet.legs.length;
}

function getToWin(state: RootState, betKey: BetKey): string {
  switch (betKey.id) {
    case BetStateId.SINGLE:
      return getToWinForOddsPreview(PREVIEW_STAKE, getTrueDecimalOdds(state, betKey));
    case BetStateId.PARLAY:
      return getToWinForParlay(state);
    case BetStateId.SAME_GAME:
      return getToWinForSGP(state);
    case BetStateId.SAME_GAME_MULTIPLE:
      return getToWinForSGPMultiples(state);
    default:
      return '';
  }
}

/** "$10 wins $30.50": what the panel of the closed betslip promises. The empty text while there is nothing to promise. */
export const getBetPreviewText =
  (betKey: BetKey | undefined) =>
  (state: RootState): string => {
    const amounts = betKey && (getOwnAmounts(state, betKey) ?? getPreviewAmounts(state, betKey));
    if (!amounts) return '';
    const { wager, toWin } = amounts;
    const parlaySize = getBetLegCountFromBetKey(betKey)(state);
    switch (betKey.id) {
      case BetStateId.PARLAY:
        return QVLocalisedString('betActionButton.parlay', { wager, toWin, parlaySize });
      case BetStateId.SAME_GAME:
        return QVLocalisedString('betActionButton.SGP', { wager, toWin });
      case BetStateId.SAME_GAME_MULTIPLE:
        return QVLocalisedString('betActionButton.SGPMultiples', { wager, toWin, parlaySize });
      default:
        return QVLocalisedString('betActionButton.single', { wager, toWin });
    }
  };

/** What a bet with same game parlays is made of. */
export const getBetPreviewSummary =
  (betKey: BetKey | undefined) =>
  (state: RootState): string => {
    if (betKey?.id === BetStateId.SAME_GAME) {
      const quantity = getBettableSGPLegCount(state);
      return quantity ? QVLocalisedString('betActionButton.SGPSelectionsSummary', { quantity }) : '';
    }
    const includesMultipleSGP = getSGPMultiplesCountSameGameParlays(state);
    if (betKey?.id !== BetStateId.SAME_GAME_MULTIPLE || !includesMultipleSGP) return '';
    const includesSelections = getSGPMultiplesCountSelections(state);
    return getSGPMultiplesText({ includesMultipleSGP, includesSelections, shouldAbbreviate: true });
  };
