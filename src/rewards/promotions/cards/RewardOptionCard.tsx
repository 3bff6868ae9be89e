import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RewardOption } from '../../model/promotionRecord';
import { RewardBackdrop } from './RewardBackdrop';
import { getRewardOptionIcon, getRewardOptionTitle } from './rewardOptionTexts';

const BADGE = 24;

/** Text and icon keep away from the middle, where the pair's separator is. */
function OptionDetails({ reward, side }: { reward: RewardOption; side: 'left' | 'right' }) {
  const isLeft = side === 'left';
  const icon = (
    <Row
      key="icon"
      width={BADGE}
      height={BADGE}
      borderRadius={BADGE}
      backgroundColor="generosityLight"
      alignChildren="center"
      contentPosition="center"
    >
      <RewardIcon iconName={getRewardOptionIcon(reward)} size="sm" color="contentDefault" />
    </Row>
  );
  const title = (
    <Text key="title" shrink fontSize="smallcopy" fontVariation="bold" numberOfLines={2} textAlign={side}>
      {getRewardOptionTitle(reward)}
    </Text>
  );
  return (
    <Column
      fill
      contentPosition="center"
      gap={7}
      paddingY={12}
      {...(isLeft ? { paddingLeft: 12, paddingRight: 16 } : { paddingLeft: 16, paddingRight: 12 })}
    >
      <Row alignChildren="center" contentPosition={isLeft ? 'start' : 'end'} gap={6}>
        {isLeft ? [icon, title] : [title, icon]}
      </Row>
      <Text fontSize="tinycopy" fontVariation="condensed" textTransform="uppercase" numberOfLines={3} textAlign={side}>
        {reward.description}
      </Text>
    </Column>
  );
}

interface RewardOptionCardProps {
  reward: RewardOption;
  /** The light falls on all cards from the middle of the row. */
  isLast: boolean;
  /** Below its title, which stands in the middle otherwise. */
  hasDescription: boolean;
  isSelected: boolean;
  onSelect(): void;
}

/** One of the rewards that the customer chooses among. */
export function RewardOptionCard({ reward, isLast, hasDescription, isSelected, onSelect }: RewardOptionCardProps) {
  const { gradientCoordinates } = useStyleTheme();
  const title = getRewardOptionTitle(reward);
  return (
    <Touchable
      fill
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={[...new Set([title, reward.description])].filter(Boolean).join(', ')}
      disabled={isSelected}
      onInteraction={onSelect}
    >
      <LinearGradient
        fill
        colors={isSelected ? 'chooseYourRewardCardSelected' : 'chooseYourRewardCardDefault'}
        start={isLast ? gradientCoordinates.leftTop : gradientCoordinates.rightTop}
        end={isLast ? gradientCoordinates.rightBottom : gradientCoordinates.leftBottom}
        borderWidth={1}
        borderRadius={6}
        overflow="hidden"
        borderColor={isSelected ? 'rewardsIconBorder' : 'promoSubtle'}
        {...(!hasDescription && { alignChildren: 'center', contentPosition: 'center', padding: 'smaller', gap: 10 })}
      >
        {isSelected && <RewardBackdrop reward={reward} height={54} width={144} />}
        {hasDescription ? (
          <OptionDetails reward={reward} side={isLast ? 'right' : 'left'} />
        ) : (
          <>
            <Box>
              <RewardIcon iconName={getRewardOptionIcon(reward)} size="xl" color="contentDefault" />
            </Box>
            <Text fontVariation="bold" textAlign="center" numberOfLines={2}>
              {title}
            </Text>
          </>
        )}
      </LinearGradient>
    </Touchable>
  );
}
