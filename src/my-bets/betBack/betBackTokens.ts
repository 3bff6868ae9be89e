import { parseISO } from 'date-fns';
import LocalisedString from '#/config/copy/LocalisedString';
import { getRewardExpiryString, timeUntil } from '#/rewards/expiry/getRewardExpiryString';
import type { TokenReward } from '#/services/cashOut/dqnMethods';

export const BetBackBetStatus = {
  AVAILABLE: 'AVAILABLE',
  /** The game has to begin first. */
  NOT_LIVE: 'NOT_LIVE',
} as const;

const hasStatus = (tokens: readonly TokenReward[], status: string) =>
  tokens.some(({ tokenStatus }) => tokenStatus === status);

/** Whether one of the tokens can be used now, and if not, what the customer can do about it. */
export function getTokenButtonState(tokens: readonly TokenReward[], isLocationVerified: boolean) {
  const hasAvailable = hasStatus(tokens, BetBackBetStatus.AVAILABLE);
  const isDisabled = !isLocationVerified || !hasAvailable;
  const copy = QVLocalisedString('myBets.rewards.betBackToken.button');
  const isTooEarly = !hasAvailable && hasStatus(tokens, BetBackBetStatus.NOT_LIVE);
  const hint = isTooEarly ? copy.disabledPreLive : undefined;
  return { isTooEarly, isDisabled, hint: isLocationVerified ? hint : copy.disabledGeolocation };
}

const expiryOf = ({ tokenExpirationDate }: TokenReward) =>
  tokenExpirationDate ? parseISO(tokenExpirationDate).getTime() : Infinity;

/** The one to use first leads. */
export const sortTokensByExpiry = (tokens: readonly TokenReward[]) =>
  tokens.toSorted((first, second) => {
    const [one, other] = [expiryOf(first), expiryOf(second)];
    return one === other ? 0 : one - other;
  });

const DAY_IN_MS = 86_400_000;

/** A day or, on the last one, the countdown; nothing once that is over. */
export function getBetBackExpiryCopy(
  expiry: string,
  region: string | undefined,
  countdown = '',
  serverTimeOffset?: number,
): string {
  if (!expiry) return '';
  const left = timeUntil(expiry, serverTimeOffset);
  if (left <= DAY_IN_MS) {
    return countdown && `${LocalisedString('promotions.expirySubText')} ${countdown}`;
  }
  return QVLocalisedString('generosity.BET_BACK.confirmationModal.confirmationSheet.expires', {
    expiryDate: getRewardExpiryString(expiry, region, { isPadded: true, left }),
  });
}
