import { useState } from 'react';
import { RewardHelpModal } from '#/betslip/rewards/RewardHelpModal';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { ObpBetKey } from '../model/bets/betIds';
import type { ObpBetReward } from '../model/builderRewards';
import { getEntryValueFromBetKey } from '../model/selectors/betslipSelectors';
import { getRewards } from '../model/selectors/rewardSelectors';
import { toggleRewardOfBet } from './changeReward';
import { OBPRewardCTA } from './OBPRewardCTA';

/** What the customer can add to a bet of the bet builder; nothing when no reward fits it. */
export function Rewards({ betKey }: { betKey: ObpBetKey }) {
  const dispatch = useStoreDispatch();
  const rewards = useStateSelector((state) => getRewards(state, betKey));
  const wager = useStateSelector((state) => getEntryValueFromBetKey(state, betKey)?.WAGER.decimal);
  const [explained, setExplained] = useState<ObpBetReward['type']>('BONUS_BET');
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  if (!rewards?.length) return null;
  return (
    <>
      <OBPRewardCTA
        rewards={rewards}
        wager={wager}
        triggerRewardDrawer={() => undefined}
        onToggleReward={(reward) => dispatch(toggleRewardOfBet(betKey, reward))}
        onExplainReward={({ type }) => {
          setExplained(type);
          setIsHelpOpen(true);
        }}
      />
      <RewardHelpModal reward={{ type: explained }} isVisible={isHelpOpen} onDismiss={() => setIsHelpOpen(false)} />
    </>
  );
}
