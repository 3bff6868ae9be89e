import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { RewardsSheet } from '../../sheet/RewardsSheet';

/** How many rewards the customer holds; a press shows them. */
export function YourRewards() {
  const tokens = useStateSelector(({ rewards }) => rewards.rewardTokens);
  const [isOpen, setIsOpen] = useState(false);
  const rewards = Object.values(tokens);
  if (rewards.length === 0) return null;
  return (
    <Column padding="screenEdge" paddingBottom={0}>
      <Touchable
        direction="row"
        alignChildren="center"
        gap="small"
        padding="base"
        borderWidth={1}
        borderRadius="default"
        borderColor="rewardsIconBorder"
        backgroundColor="generosityLight"
        accessibilityRole="button"
        onInteraction={() => setIsOpen(true)}
      >
        <Column fill>
          <Text fontSize="subheading" fontVariation="bold">
            {QVLocalisedString('generosity.promotionsHub.rewardsBanner.titleLineOne')}
          </Text>
          <Text fontSize="smallcopy">
            {QVLocalisedString('generosity.promotionsHub.rewardsBanner.accessibility.rewardsCount', {
              count: rewards.length,
            })}
          </Text>
        </Column>
        <Icon name="arrowRight" size={14} fill="link" />
      </Touchable>
      <RewardsSheet
        isVisible={isOpen}
        rewards={rewards}
        module={ModuleNames.REWARDS_HUB}
        onClose={() => setIsOpen(false)}
      />
    </Column>
  );
}
