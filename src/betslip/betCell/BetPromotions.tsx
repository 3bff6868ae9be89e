import { useState } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { PromoTag } from '#/markets/rows/footers/PromoTag';
import { selectIsBetRewardSelectedFromBetKey } from '#/rewards/model/betRewardSelectors';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { createSelectBetPromotions } from './createSelectBetPromotions';

/** The promotions that a bet could take. They pale while it takes a reward instead. */
export function BetPromotions({ betKey }: { betKey: BetKey }) {
  const [selectPromotions] = useState(() => createSelectBetPromotions(betKey));
  const codes = useStateSelector(selectPromotions);
  const hasReward = useStateSelector(selectIsBetRewardSelectedFromBetKey(betKey));
  if (codes.length === 0) return null;
  return (
    <Box opacity={hasReward ? 0.4 : 1}>
      <PromoTag codes={codes} />
    </Box>
  );
}
