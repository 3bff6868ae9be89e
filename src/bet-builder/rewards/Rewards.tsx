import { dequal } from 'dequal';
import { useState } from 'react';
import { WarningBox } from '#/betslip/notices/WarningBox';
import { flushAmounts } from '#/betslip/wager/useAmountText';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { RewardInformationModal } from '#/rewards/information/RewardInformationModal';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type BetCombination, getNameOfBetKey, type ObpBetKey } from '../model/bets/betIds';
import { type ObpBetReward, RewardStatus } from '../model/betRewards/builderRewards';
import { obpActions } from '../model/obpSlice';
import { getEntryValueFromBetKey } from '../model/selectors/betslipSelectors';
import { getBetCombinationFromBetKey, getRewards } from '../model/selectors/rewardSelectors';
import { RewardDrawer } from './drawer/RewardDrawer';
import { OBPRewardCTA } from './OBPRewardCTA';

interface RewardsOfBetProps {
  betKey: ObpBetKey;
  bet: BetCombination;
  rewards: readonly ObpBetReward[];
}

function RewardsOfBet({ betKey, bet, rewards }: RewardsOfBetProps) {
  const dispatch = useStoreDispatch();
  const wager = useStateSelector((state) => getEntryValueFromBetKey(state, betKey)?.WAGER.decimal);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const [explainedId, setExplainedId] = useState('');
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  function openDrawer() {
    // The drawer starts with the bet as it is now.
    flushAmounts();
    setIsDrawerOpen(true);
  }
  function toggle({ id, status }: ObpBetReward) {
    // The wager may just have been typed.
    flushAmounts();
    const isApplied = status === RewardStatus.APPLIED;
    dispatch(isApplied ? obpActions.removeReward({ betKey }) : obpActions.applyReward({ betKey, id }));
  }
  function explain({ id }: ObpBetReward) {
    setExplainedId(id);
    setIsHelpOpen(true);
  }
  return (
    <>
      <OBPRewardCTA
        rewards={rewards}
        wager={wager}
        triggerRewardDrawer={openDrawer}
        onToggleReward={toggle}
        onExplainReward={explain}
      />
      <RewardInformationModal show={isHelpOpen} rewardId={explainedId} requestToHide={() => setIsHelpOpen(false)} />
      {isDrawerOpen && (
        <RewardDrawer betKey={betKey} bet={bet} rewards={rewards} onClosed={() => setIsDrawerOpen(false)} />
      )}
    </>
  );
}

/** What the customer can add to a bet of the bet builder; nothing when no reward fits it. */
export function Rewards({ betKey }: { betKey: ObpBetKey }) {
  // Amounts and prices of other bets change all the time, and what they leave of the rewards hardly ever.
  const rewards = useStateSelector((state) => getRewards(state, betKey), dequal);
  const bet = useStateSelector((state) => getBetCombinationFromBetKey(state, betKey));
  const isForNobody = useStateSelector(({ obp }) => obp.rewards[betKey.storeKey]?.isForNobody);
  const isRewardLost = bet?.isRewardLost && !isForNobody;
  if (!bet || !(rewards?.length || isRewardLost)) return null;
  return (
    <Column gap="siblingSpace">
      {isRewardLost && <WarningBox isRounded text={QVLocalisedString('betslipErrorText.rewardLost')} />}
      {rewards && rewards.length > 0 && (
        // What is tried for one bet is not meant for the next that stands here.
        <RewardsOfBet key={getNameOfBetKey(betKey)} betKey={betKey} bet={bet} rewards={rewards} />
      )}
    </Column>
  );
}
