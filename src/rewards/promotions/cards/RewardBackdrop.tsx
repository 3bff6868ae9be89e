import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { getRewardsCardStyle } from '../../cards/getRewardsCardStyle';
import type { RewardOption } from '../../model/promotionRecord';

const size = { height: 54, width: 144 };

/** The ornament of a reward's kind, faint behind what stands on it. */
export function RewardBackdrop({ reward }: { reward: RewardOption }) {
  const { type: themeMode } = useStyleTheme();
  return (
    <Box absolute top={0} right={0} style={{ opacity: 0.5 }}>
      {getRewardsCardStyle({ rewardType: reward.type, themeMode, ...size }).backgroundImage}
    </Box>
  );
}
