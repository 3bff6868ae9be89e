import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import LocalisedString from '#/config/copy/LocalisedString';
import { toggleReward } from '../../model/betRewards/toggleReward';
import { getWagerValueFromBetKey } from '../../model/selectors/betKeySelectors';
import { BetInputs } from '../../screen/BetInputs';
import { BetOdds } from '../../betCell/BetOdds';
import { getMappedSections, type RewardChoice } from './rewardChoices';
import { RewardChoiceRow } from './RewardChoiceRow';
import { RewardSectionHeading } from './RewardSectionHeading';
import { RewardsDrawerFrame } from './RewardsDrawerFrame';
import { useRewardTrial } from './useRewardTrial';

interface RewardsDrawerProps {
  betKey: BetKey;
  /** It has gone from the screen. */
  onClosed: () => void;
}

/** All rewards that fit a bet. What is pressed is on the bet at once, with its price and winnings. */
export function RewardsDrawer({ betKey, onClosed }: RewardsDrawerProps) {
  const dispatch = useStoreDispatch();
  const { rewardsByType } = useStateSelector(selectMultipleRewards(betKey));
  const wager = useStateSelector(getWagerValueFromBetKey(betKey));
  const { hasReward, restore, keep, dropReward } = useRewardTrial(betKey);
  const title = LocalisedString('rewardsView.yourRewards');

  function choose({ reward, leg, isChosen }: RewardChoice) {
    if (!isChosen) dispatch(toggleReward(betKey, String(reward.id), leg));
  }
  return (
    <RewardsDrawerFrame
      header={
        <Row alignChildren="center">
          <Text fill fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header">
            {title}
          </Text>
          <BetOdds betKey={betKey} />
        </Row>
      }
      inputs={<BetInputs betKey={betKey} betName={title} />}
      hasReward={hasReward}
      onAddReward={keep}
      onDropReward={dropReward}
      onDismiss={restore}
      onClosed={onClosed}
    >
      {getMappedSections(rewardsByType).map(({ key, choices }) => (
        <Column key={key} accessibilityRole="radiogroup">
          {choices[0] && <RewardSectionHeading reward={choices[0].reward} />}
          {choices.map((choice) => (
            <RewardChoiceRow key={choice.key} choice={choice} wager={wager} onChoose={() => choose(choice)} />
          ))}
        </Column>
      ))}
    </RewardsDrawerFrame>
  );
}
