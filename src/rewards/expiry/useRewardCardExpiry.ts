/*
 * Describes the end of a reward for its card, as text, spoken label and two flags. useTimeLeft
 * supplies the remaining milliseconds and re-renders after the pause that getPause picks, and
 * describe turns them into one of three states: over, more than a day away, or counting down.
 */
import { isValid, parseISO } from 'date-fns';
import { buildExpiryString } from '#/config/dates/countdowns';
import { formatPaddedDatesSlashFormat } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useTimeLeft } from './useTimeLeft';

const HOUR_IN_MS = 3_600_000;
const DAY_IN_MS = 24 * HOUR_IN_MS;

/** How long what is shown stays true; nothing once it has ended. */
function getPause(left: number): number | undefined {
  // NaN fails this test as well, so an unreadable expiry starts no timer. Zero passes, because one
  // more tick is needed to show the reward as over.
  if (!(left >= 0)) return undefined;
  if (left <= HOUR_IN_MS) return 1000;
  // A date stays right until the last day begins: with 25 hours left the pause is one hour. The
  // cap of a day keeps far-off ends below the longest delay that setTimeout can take, about 24.8
  // days.
  return left <= DAY_IN_MS ? 60_000 : Math.min(left - DAY_IN_MS, DAY_IN_MS);
}

export interface RewardCardExpiry {
  expiryString: string;
  accessibilityLabel: string;
  isExpiringSoon: boolean;
  isExpired: boolean;
}

const sayExpiry = (expiry: string) => QVLocalisedString('generosity.rewardCard.expires', { expiry });

function describe(expiry: string, region: string | undefined, left: number): RewardCardExpiry {
  if (left < 0) {
    return {
      expiryString: '00M 00S',
      accessibilityLabel: QVLocalisedString('generosity.rewardCard.expired'),
      isExpiringSoon: false,
      isExpired: true,
    };
  }
  if (left > DAY_IN_MS) {
    const text = sayExpiry(formatPaddedDatesSlashFormat(expiry, region));
    return { expiryString: text, accessibilityLabel: text, isExpiringSoon: false, isExpired: false };
  }
  // Expiry minus time left is the present by the service's clock, so the countdown agrees with the
  // state chosen above.
  const { expiryText, accessibilityLabel } = buildExpiryString(expiry, true, Date.parse(expiry) - left);
  return {
    expiryString: expiryText,
    accessibilityLabel: sayExpiry(accessibilityLabel),
    isExpiringSoon: true,
    isExpired: false,
  };
}

/** When a reward ends: a date and, on its last day, a countdown. */
export function useRewardCardExpiry(expiry = '') {
  const left = useTimeLeft(expiry, getPause);
  const region = useStateSelector(getSportsbookRegion);
  return isValid(parseISO(expiry)) ? describe(expiry, region, left) : undefined;
}
