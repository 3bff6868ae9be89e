/*
 * Turns a bet's list of rewards into one of three pills, or nothing for an empty list: a switch
 * for exactly one reward, the applied reward when there are several and one is on, and otherwise a
 * count of what is available. Only the switch reports a toggle; the other two pills open the
 * drawer. The type last switched on is shared through the context, so that under one provider a
 * switch for another type is disabled until that one goes off.
 */
import { MultipleRewardsCTA } from '#/betslip/rewards/pills/MultipleRewardsCTA';
import { RewardAppliedCTA } from '#/betslip/rewards/pills/RewardAppliedCTA';
import { SingleRewardCTA } from '#/betslip/rewards/pills/SingleRewardCTA';
import LocalisedString from '#/config/copy/LocalisedString';
import {
  type ObpBetReward,
  getOBPAvailableRewardsCount,
  getOBPMultipleRewardsCommonType,
  getOBPRewardDisplayValue,
  getOBPRewardIcon,
  isOBPRewardDisabled,
  RewardStatus,
} from '../model/betRewards/builderRewards';
import { useActiveRewardSwitch } from './OBPRewardsContext';

interface OBPRewardCTAProps {
  rewards: readonly ObpBetReward[];
  /** In dollars. */
  wager?: number;
  triggerRewardDrawer: () => void;
  onToggleReward: (reward: ObpBetReward) => void;
  onExplainReward: (reward: ObpBetReward) => void;
}

const labelOf = ({ type }: ObpBetReward) => LocalisedString(`betslipRewards.${type}.betslip.label`);

/**
 * A reward with one token gets undefined instead of a text; with 3 tokens of which 1 is in use,
 * the text is filled with amount 3 and amountInUse 1.
 */
const countTokensInUse = ({ numberOfTokens: amount, numberOfTokensInUse: amountInUse }: ObpBetReward) =>
  amount > 1 ? QVLocalisedString('generosity.betslip.amountInUseTag', { amountInUse, amount }) : undefined;

/** The one reward of a bet of the bet builder with its switch, or the way to several. */
export function OBPRewardCTA({ rewards, wager, ...actions }: OBPRewardCTAProps) {
  // Without a provider above, the context's default applies: activeToggle stays undefined and the
  // setter does nothing, so switches don't block each other.
  const { activeToggle, setActiveToggle } = useActiveRewardSwitch();
  const [first, ...others] = rewards;
  if (!first) return null;
  const applied = rewards.find(({ status }) => status === RewardStatus.APPLIED);
  // For a bonus bet of 25 this gives "$25 Bonus Bet", which the spoken labels then build on.
  const nameOf = (reward: ObpBetReward) => `${getOBPRewardDisplayValue(reward, wager)} ${labelOf(reward)}`;

  if (others.length === 0) {
    const state = applied ? 'singleRewardApplied' : 'singleRewardAvailable';
    return (
      <SingleRewardCTA
        icon={getOBPRewardIcon(first.type)}
        value={getOBPRewardDisplayValue(first, wager)}
        title={labelOf(first)}
        tokensInUse={countTokensInUse(first)}
        description={first.label}
        expiry={first.expirationDate}
        isSwitchOn={applied !== undefined}
        isDisabled={isOBPRewardDisabled(first, wager) || (activeToggle ?? first.type) !== first.type}
        onToggleSwitch={(isOn) => {
          // Switching off shares undefined, which frees the switches of other types under the same
          // provider.
          setActiveToggle(isOn ? first.type : undefined);
          actions.onToggleReward(first);
        }}
        onTapInfo={() => actions.onExplainReward(first)}
        accessibilityLabel={LocalisedString(`betslipRewards.accessibility.${state}`, { reward: nameOf(first) })}
        infoButtonAccessibilityLabel={LocalisedString('betslipRewards.accessibility.informationButton')}
      />
    );
  }
  if (applied) {
    return (
      <RewardAppliedCTA
        icon={getOBPRewardIcon(applied.type)}
        rewardLabel={labelOf(applied)}
        rewardValue={getOBPRewardDisplayValue(applied, wager)}
        tokensInUse={countTokensInUse(applied)}
        accessibilityLabel={LocalisedString('betslipRewards.accessibility.multipleRewardApplied', {
          reward: nameOf(applied),
        })}
        onTapTouchable={actions.triggerRewardDrawer}
      />
    );
  }
  // This can be less than the length of the list: of two rewards, one that another bet holds isn't
  // counted.
  const amount = getOBPAvailableRewardsCount(rewards);
  return (
    <MultipleRewardsCTA
      icon={getOBPRewardIcon(getOBPMultipleRewardsCommonType(rewards))}
      numberOfRewards={amount}
      accessibilityLabel={LocalisedString('betslipRewards.accessibility.multipleRewardsAvailable', { amount })}
      onTapTouchable={actions.triggerRewardDrawer}
    />
  );
}
