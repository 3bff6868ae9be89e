import type { Multivariant, MultivariantPayloads } from '#/config/flags/multivariant';
import { formattedStringRoundingUp, totalWagerFormatter } from '#/store/maths/money';
import type { BetslipMode } from '../model/betslipTypes';
import { PlaceBetButtonState } from './placeBetButtonState';

interface TitleFacts {
  placeBetState: PlaceBetButtonState;
  wageredBetCount: number;
  /** In dollars. */
  totalWager: number;
  maxPayout?: number;
}

export function getPlaceBetButtonTitleCopy(facts: TitleFacts): string {
  const { placeBetState, wageredBetCount, totalWager, maxPayout = 0 } = facts;
  const quantity = wageredBetCount;
  const amounts = { totalWager: totalWagerFormatter(totalWager), wageredBetCount };
  switch (placeBetState) {
    case PlaceBetButtonState.NOT_LOGGED_IN:
      return QVLocalisedString('betNow.loginToBet');
    case PlaceBetButtonState.SHOULD_DOWNLOAD_GEO_COMPLY:
      return QVLocalisedString('betNow.downloadGeoComplyToBet');
    case PlaceBetButtonState.LOCATION_NOT_VERIFIED:
      return QVLocalisedString('betNow.locationNotVerified');
    case PlaceBetButtonState.WAGERED_BET_COUNT_ZERO:
    case PlaceBetButtonState.WIN_LOWER_THAN_TOTAL_CHARGE:
      return QVLocalisedString('betNow.enterWagerToBet');
    case PlaceBetButtonState.TRY_AGAIN:
      return QVLocalisedString({ quantity, one: 'betNow.tryAgain.one', other: 'betNow.tryAgain.other' }, amounts);
    case PlaceBetButtonState.ACCEPT_AND_TRY_AGAIN:
      return QVLocalisedString({
        quantity,
        one: 'betNow.acceptToTryAgain.one',
        other: 'betNow.acceptToTryAgain.other',
      });
    case PlaceBetButtonState.MAX_PAYOUT_EXCEEDED:
      return QVLocalisedString('betNow.maxPayoutExceeded', { maxPayout: formattedStringRoundingUp(maxPayout, true) });
    case PlaceBetButtonState.BETS_HAVE_CHANGES_TO_ACCEPT:
      return QVLocalisedString({ quantity, one: 'betNow.acceptToBet.one', other: 'betNow.acceptToBet.other' });
    case PlaceBetButtonState.INSUFFICIENT_FUNDS:
      return QVLocalisedString({ quantity, one: 'betNow.depositToBet.one', other: 'betNow.depositToBet.other' });
    default:
      return QVLocalisedString({ quantity, one: 'betNow.placeBet.one', other: 'betNow.placeBet.other' }, amounts);
  }
}

interface SubtitleFacts {
  placeBetState: PlaceBetButtonState;
  wageredBetCount: number;
  /** Without the currency sign. */
  totalToWin: string;
  boostedOdds: boolean;
}

export function getPlaceBetButtonSubtitleCopy(facts: SubtitleFacts): string | undefined {
  const { placeBetState, wageredBetCount, totalToWin, boostedOdds } = facts;
  if (placeBetState === PlaceBetButtonState.WIN_LOWER_THAN_TOTAL_CHARGE) {
    return QVLocalisedString('betNow.subtitle.winLowerThanTotalCharge');
  }
  if (placeBetState === PlaceBetButtonState.TRY_AGAIN || placeBetState === PlaceBetButtonState.ACCEPT_AND_TRY_AGAIN) {
    return QVLocalisedString('betNow.subtitle.tryAgain');
  }
  if (wageredBetCount === 0) return undefined;
  return QVLocalisedString(boostedOdds ? 'betNow.subtitle.toWinBoosted' : 'betNow.subtitle.toWin', { totalToWin });
}

/** In dollars; nothing for a mode without a rule of its own. */
export const getMaxPayout = (
  rules: MultivariantPayloads[typeof Multivariant.QUELTS_MAX_PAYOUT_CHECK] | undefined | false,
  mode: BetslipMode,
): number | undefined => (rules ? rules.betSlipVariant?.[mode]?.maxPayout : 0);
