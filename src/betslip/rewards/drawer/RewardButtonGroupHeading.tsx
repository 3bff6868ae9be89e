import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRewardDetails, type NamedReward } from './getRewardDetails';
import { RewardsInfoIcon } from './RewardsInfoIcon';

interface RewardButtonGroupHeadingProps {
  /** One of the rewards below: they share their kind. */
  reward: NamedReward;
  onInfoIconInteraction: () => void;
}

/** Names the kind of the rewards below, and leads to how it works. */
export function RewardButtonGroupHeading({ reward, onInfoIconInteraction }: RewardButtonGroupHeadingProps) {
  const { heading, rewardIcon, remoteIconUrl } = getRewardDetails(reward);
  return (
    <Row alignChildren="center" gap="siblingSpace" minHeight={44}>
      <RewardIcon iconName={rewardIcon} remoteIconUrl={remoteIconUrl} color="contentDefault" />
      <Text fill fontSize="title" fontVariation="bold" accessibilityRole="header">
        {heading}
      </Text>
      <RewardsInfoIcon heading={heading} onInteraction={onInfoIconInteraction} />
    </Row>
  );
}
