/*
 * Presents one reward as a radio row of the drawer, combining the reward's own data with the
 * selection and wager of the current trial.
 */
import { getBonusBetRemainingValue } from '#/betslip/rewards/drawer/getBonusBetRemainingValue';
import { RewardRadioButtonGroup } from '#/betslip/rewards/drawer/RewardRadioButtonGroup';
import {
  getOBPRewardDisplayValue,
  isOBPRewardDisabled,
  type ObpBetReward,
} from '../../model/betRewards/builderRewards';
import { describeRewardUse } from './rewardTrial';

interface RewardDrawerLineItemProps {
  reward: ObpBetReward;
  isSelected: boolean;
  /** In dollars, as tried in the drawer. */
  wager: number | undefined;
  onPress: () => void;
}

/** One reward of the drawer. */
export function RewardDrawerLineItem({ reward, isSelected, wager, onPress }: RewardDrawerLineItemProps) {
  // The wager only affects what remains of a selected bonus bet. The value and the disabled state
  // are asked for without it, so they don't follow the amounts being tried. The use text depends
  // on isSelected, because the trial may differ from what the bet has.
  const { id, type, amount, label, expirationDate, numberOfTokens } = reward;
  return (
    <RewardRadioButtonGroup
      id={id}
      title={QVLocalisedString(`generosity.${type}.betslip.drawer.rowTitle`)}
      value={getOBPRewardDisplayValue(reward)}
      remaining={isSelected && type === 'BONUS_BET' ? getBonusBetRemainingValue(amount, wager) : undefined}
      numberOfTokens={numberOfTokens}
      description={label}
      expiry={expirationDate}
      use={describeRewardUse(reward, isSelected)}
      isSelected={isSelected}
      isDisabled={isOBPRewardDisabled(reward)}
      onRadioButtonInteraction={onPress}
      testID="betslip-reward-options-item-button"
    />
  );
}
