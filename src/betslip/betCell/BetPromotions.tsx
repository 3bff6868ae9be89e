import { useState } from 'react';
import { PromoTag } from '#/markets/rows/footers/PromoTag';
import { selectIsBetRewardSelectedFromBetKey } from '#/rewards/model/betRewardSelectors';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { createSelectBetPromotions } from './createSelectBetPromotions';

/** The promotions that a bet could take; none while it takes a reward instead. */
export function BetPromotions({ betKey }: { betKey: BetKey }) {
  const [selectPromotions] = useState(() => createSelectBetPromotions(betKey));
  const codes = useStateSelector(selectPromotions);
  const hasReward = useStateSelector(selectIsBetRewardSelectedFromBetKey(betKey));
  return codes.length > 0 ? <PromoTag codes={codes} isInBetslip disabled={hasReward} /> : null;
}
