import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RewardAnnotationCopy } from './rewardAnnotation';

const HEIGHT = 60;

/** Tells that the customer holds rewards for what is on screen; a press shows them. */
export function RewardHeader({ copy, subCopy, rewards, openRewardSheet }: RewardAnnotationCopy) {
  const [first] = rewards;
  return (
    <Touchable
      direction="row"
      minHeight={HEIGHT}
      paddingX="small"
      alignChildren="center"
      gap="small"
      borderWidth={1}
      borderColor="rewardsIconBorder"
      borderRadius="default"
      backgroundColor="generosityLight"
      effect="opacity"
      accessibilityRole="button"
      onInteraction={() => openRewardSheet?.(rewards, 'reward_header')}
    >
      {first && <RewardIcon iconName={first.iconName} remoteIconUrl={first.remoteIconUrl} size="lg" />}
      <Column fill paddingY="siblingSpace">
        <Text fontVariation="bold">{copy}</Text>
        {subCopy ? <Text fontSize="smallcopy">{subCopy}</Text> : null}
      </Column>
      <LinkArrow />
    </Touchable>
  );
}
