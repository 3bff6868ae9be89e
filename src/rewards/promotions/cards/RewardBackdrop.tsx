import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { getRewardsCardStyle } from '../../cards/getRewardsCardStyle';
import type { RewardOption } from '../../model/promotionRecord';

/** The ornament of a reward's kind, faint behind what stands on it. */
export function RewardBackdrop({ reward, ...size }: { reward: RewardOption; height: number; width: number }) {
  const { type: themeMode } = useStyleTheme();
  return (
    <Box absolute top={0} right={0} style={{ opacity: 0.5 }}>
      {getRewardsCardStyle({ rewardType: reward.type, themeMode, ...size }).backgroundImage}
    </Box>
  );
}
