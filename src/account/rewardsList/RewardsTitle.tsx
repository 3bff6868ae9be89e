import LocalisedString from '#/config/copy/LocalisedString';
import { Icon, prepareLayoutTransition, Text, Touchable } from '#/design-system/sportsbook';
import { useHighlight } from '../useHighlight';

interface RewardsTitleProps {
  isRewardsHidden: boolean;
  setRewardState: (isHidden: boolean) => void;
}

export function RewardsTitle({ isRewardsHidden, setRewardState }: RewardsTitleProps) {
  const { isHighlighted, highlightEvents } = useHighlight();
  const color = isHighlighted ? 'primaryAccent' : 'copy';
  return (
    <Touchable
      {...highlightEvents}
      accessibilityRole="button"
      accessibilityState={{ expanded: !isRewardsHidden }}
      direction="row"
      alignChildren="center"
      contentPosition="center"
      gap="siblingSpace"
      minHeight={48}
      onInteraction={() => {
        setRewardState(!isRewardsHidden);
        prepareLayoutTransition();
      }}
    >
      <Icon name="sportIconRewards" size={16} fill={color} />
      <Text fontVariation="bold" fontSize="subheading" color={color}>
        {LocalisedString('rewardsView.yourRewards')}
      </Text>
      <Icon name={isRewardsHidden ? 'arrowDown' : 'arrowUp'} size={16} fill={color} />
    </Touchable>
  );
}
