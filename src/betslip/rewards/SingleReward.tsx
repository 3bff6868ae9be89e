import { useState } from 'react';
import { BetModule, EventNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { selectBetRewardFromId } from '#/rewards/model/betRewardSelectors';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { RewardInformationModal } from '#/rewards/information/RewardInformationModal';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getExpiryStyling } from '#/rewards/model/getExpiryStyling';
import { getRewardExpiryString } from '#/rewards/model/getRewardExpiryString';
import { toggleReward } from '../model/betRewards/toggleReward';
import { BetslipMode } from '../model/betslipTypes';
import { getWagerValueFromBetKey } from '../model/selectors/betKeySelectors';
import { getBetslipMode } from '../model/selectors/betslipSelectors';
import { getRewardDetails } from './getRewardDetails';
import { MultipleRewards } from './MultipleRewards';
import { SingleRewardCTA } from './pills/SingleRewardCTA';

interface SingleRewardProps {
  betKey: BetKey;
  rewardId: string;
}

/** The only reward that fits the bet: one press applies it, another takes it back. */
export function SingleReward({ betKey, rewardId }: SingleRewardProps) {
  const { analytics, store } = useDependencies();
  const dispatch = useStoreDispatch();
  const reward = useStateSelector(selectBetRewardFromId(betKey, rewardId));
  const wager = useStateSelector(getWagerValueFromBetKey(betKey));
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  if (!reward) return null;
  const legs = reward.type === 'EARLY_WIN' ? (reward.eligibleRunners ?? []) : [];
  // Which leg it is for is chosen where there is room for them.
  if (legs.length > 1) return <MultipleRewards betKey={betKey} />;
  function explain() {
    setIsHelpOpen(true);
    if (reward?.type !== 'BONUS_BET') return;
    const isFastBet = getBetslipMode(store.getState()) === BetslipMode.CLOSED;
    analytics.log(EventNames.BETSLIP_TOOLTIP_OPENED, { module: isFastBet ? BetModule.FAST_BET : BetModule.BETSLIP });
  }
  const { title, value } = getRewardDetails(reward, wager);
  const name = [value, title].filter(Boolean).join(' ');
  return (
    <>
      <SingleRewardCTA
        value={value}
        title={title}
        description={reward.description}
        expiry={reward.expiry && getRewardExpiryString(reward.expiry)}
        expiryColor={getExpiryStyling(reward.expiry).color}
        exclusivity={reward.exclusivity}
        icon={generosityIconMap[reward.type].iconName}
        remoteIconUrl={reward.type === 'ADAPTIVE' ? reward.content?.group?.iconUrl : undefined}
        isSwitchOn={reward.isSelected}
        isDisabled={reward.isDisabled}
        onToggleSwitch={() => dispatch(toggleReward(betKey, rewardId, reward.isSelected ? undefined : legs[0]))}
        onTapInfo={explain}
        accessibilityLabel={LocalisedString(
          `betslipRewards.accessibility.${reward.isSelected ? 'singleRewardApplied' : 'singleRewardAvailable'}`,
          { reward: name },
        )}
        infoButtonAccessibilityLabel={LocalisedString('betslipRewards.accessibility.informationButton')}
      />
      <RewardInformationModal show={isHelpOpen} rewardId={reward.id} requestToHide={() => setIsHelpOpen(false)} />
    </>
  );
}
