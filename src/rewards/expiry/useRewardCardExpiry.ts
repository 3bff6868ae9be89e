import { format, isValid, parseISO } from 'date-fns';
import { buildExpiryString } from '#/config/dates/countdowns';
import { useTimeLeft } from './useTimeLeft';

const HOUR_IN_MS = 3_600_000;
const DAY_IN_MS = 24 * HOUR_IN_MS;

/** How long what is shown stays true; nothing once it has ended. */
function getPause(left: number): number | undefined {
  if (!(left >= 0)) return undefined;
  if (left <= HOUR_IN_MS) return 1000;
  return left <= DAY_IN_MS ? 60_000 : Math.min(left - DAY_IN_MS, DAY_IN_MS);
}

export interface RewardCardExpiry {
  expiryString: string;
  accessibilityLabel: string;
  isExpiringSoon: boolean;
  isExpired: boolean;
}

const sayExpiry = (expiry: string) => QVLocalisedString('generosity.rewardCard.expires', { expiry });

function describe(expiry: string, end: Date, left: number): RewardCardExpiry {
  if (left < 0) {
    return {
      expiryString: '00M 00S',
      accessibilityLabel: QVLocalisedString('generosity.rewardCard.expired'),
      isExpiringSoon: false,
      isExpired: true,
    };
  }
  if (left > DAY_IN_MS) {
    const text = sayExpiry(format(end, 'MM/dd/yyyy'));
    return { expiryString: text, accessibilityLabel: text, isExpiringSoon: false, isExpired: false };
  }
  const { expiryText, accessibilityLabel } = buildExpiryString(expiry, true, end.getTime() - left);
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
  const end = parseISO(expiry);
  return isValid(end) ? describe(expiry, end, left) : undefined;
}
