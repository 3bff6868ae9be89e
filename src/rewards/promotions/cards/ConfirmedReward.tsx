import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BadgeStateType, type RewardOption } from '../../model/promotionRecord';
import { PROMO_IMAGE_HEIGHT, PROMO_WIDTH } from '../promotionSizes';
import { PromoBadge } from './PromoBadge';
import { RewardBackdrop } from './RewardBackdrop';
import { getRewardOptionIcon, getRewardOptionTitle } from './rewardOptionTexts';

/** The reward that the customer has chosen, in place of the offer's picture. */
export function ConfirmedReward({ reward }: { reward: RewardOption }) {
  const { gradientCoordinates } = useStyleTheme();
  const text = QVLocalisedString('generosity.chooseYourReward.promoAwardedText');
  return (
    <LinearGradient
      height={PROMO_IMAGE_HEIGHT}
      colors="chooseYourRewardCardSelected"
      start={gradientCoordinates.leftTop}
      end={gradientCoordinates.rightBottom}
      alignChildren="center"
      contentPosition="center"
      padding="small"
      gap={10}
      overflow="hidden"
    >
      <RewardBackdrop reward={reward} height={PROMO_IMAGE_HEIGHT} width={PROMO_WIDTH} />
      <PromoBadge badge={{ text, state: BadgeStateType.TOKEN_AWARDED }} />
      <Box>
        <RewardIcon iconName={getRewardOptionIcon(reward)} size="xl" color="contentDefault" />
      </Box>
      <Text fontVariation="bold" textAlign="center" numberOfLines={1}>
        {getRewardOptionTitle(reward)}
      </Text>
    </LinearGradient>
  );
}
