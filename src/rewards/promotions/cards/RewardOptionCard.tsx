import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RewardOption } from '../../model/promotionRecord';
import { generosityIconMap, giftIcon } from '../../model/rewardVocabulary';
import { getRewardOptionTitle } from './rewardOptionTitle';

const icons: Readonly<Partial<Record<string, typeof giftIcon>>> = generosityIconMap;

interface RewardOptionCardProps {
  reward: RewardOption;
  isSelected: boolean;
  onSelect(): void;
}

/** One of the rewards that the customer chooses among. */
export function RewardOptionCard({ reward, isSelected, onSelect }: RewardOptionCardProps) {
  const { gradientCoordinates } = useStyleTheme();
  const title = getRewardOptionTitle(reward);
  return (
    <Touchable
      fill
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={reward.description ?? title}
      disabled={isSelected}
      onInteraction={onSelect}
    >
      <LinearGradient
        fill
        colors={isSelected ? 'chooseYourRewardCardSelected' : 'chooseYourRewardCardDefault'}
        start={gradientCoordinates.leftTop}
        end={gradientCoordinates.rightBottom}
        borderWidth={1}
        borderRadius={6}
        borderColor={isSelected ? 'rewardsIconBorder' : 'promoSubtle'}
        alignChildren="center"
        contentPosition="center"
        padding="smaller"
        gap="smaller"
      >
        <Box>
          <RewardIcon iconName={(icons[reward.type] ?? giftIcon).iconName} size="md" color="contentDefault" />
        </Box>
        <Text fontSize="smallcopy" fontVariation="bold" textAlign="center" numberOfLines={2}>
          {title}
        </Text>
      </LinearGradient>
    </Touchable>
  );
}
