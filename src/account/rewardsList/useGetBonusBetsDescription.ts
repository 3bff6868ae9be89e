import { formatShortDatesSlashFormat } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { dollarFormatter } from '#/store/maths/money';
import { selectBonusBetRewards } from '#/rewards/model/betRewardSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { findFirstToExpire } from './generosityItem';

/** Tells of the bonus bet that should be used first. */
export function useGetBonusBetsDescription() {
  const { numberOfTokens, rewardTokens } = useStateSelector(selectBonusBetRewards);
  const region = useStateSelector(getSportsbookRegion);
  const token = numberOfTokens > 0 ? findFirstToExpire(rewardTokens) : undefined;
  if (!token) return null;
  const date = formatShortDatesSlashFormat(token.expiry, region);
  const expiry = date && QVLocalisedString('generosity.BONUS_BET.account.expiryLabel', { date });
  const amount = dollarFormatter(token.balance);
  return { bonusBetDescriptionWithClosestExpiry: [amount, token.description, expiry].filter(Boolean).join(' ') };
}
