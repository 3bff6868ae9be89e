/** What a press on the place-bet button means. The first that applies wins, in this order. */
export enum PlaceBetButtonState {
  NOT_LOGGED_IN,
  SHOULD_DOWNLOAD_GEO_COMPLY,
  LOCATION_NOT_VERIFIED,
  WAGERED_BET_COUNT_ZERO,
  /** Nobody knows whether exactly these bets are placed already: their money may have gone for them. */
  TRY_AGAIN,
  /** The same, at other odds than those of the first press: they hold if that one has not arrived. */
  ACCEPT_AND_TRY_AGAIN,
  /** Before a deposit and changes to accept: neither would place anything. */
  WIN_LOWER_THAN_TOTAL_CHARGE,
  INSUFFICIENT_FUNDS,
  MAX_PAYOUT_EXCEEDED,
  BETS_HAVE_CHANGES_TO_ACCEPT,
  PLACE_BET,
}

interface PlaceBetSituation {
  isLoggedIn: boolean;
  isGeoComplyLocationVerified: boolean;
  shouldDownloadGeoComply: boolean;
  wageredBetCount: number;
  isUnanswered: boolean;
  insufficientFunds: boolean;
  maxPayoutExceeded?: boolean;
  betsHaveChangesToAccept: boolean;
  winHigherThanTotalCharge: boolean;
}

export function getPlaceBetButtonState(situation: PlaceBetSituation): PlaceBetButtonState {
  if (!situation.isLoggedIn) return PlaceBetButtonState.NOT_LOGGED_IN;
  if (situation.shouldDownloadGeoComply) return PlaceBetButtonState.SHOULD_DOWNLOAD_GEO_COMPLY;
  if (!situation.isGeoComplyLocationVerified) return PlaceBetButtonState.LOCATION_NOT_VERIFIED;
  if (situation.wageredBetCount === 0) return PlaceBetButtonState.WAGERED_BET_COUNT_ZERO;
  // Nobody can try again what is no longer worth its price.
  const isOnOffer = situation.winHigherThanTotalCharge && !situation.maxPayoutExceeded;
  if (situation.isUnanswered && isOnOffer) {
    return situation.betsHaveChangesToAccept ? PlaceBetButtonState.ACCEPT_AND_TRY_AGAIN : PlaceBetButtonState.TRY_AGAIN;
  }
  if (!situation.winHigherThanTotalCharge) return PlaceBetButtonState.WIN_LOWER_THAN_TOTAL_CHARGE;
  if (situation.insufficientFunds) return PlaceBetButtonState.INSUFFICIENT_FUNDS;
  if (situation.maxPayoutExceeded) return PlaceBetButtonState.MAX_PAYOUT_EXCEEDED;
  return situation.betsHaveChangesToAccept
    ? PlaceBetButtonState.BETS_HAVE_CHANGES_TO_ACCEPT
    : PlaceBetButtonState.PLACE_BET;
}
