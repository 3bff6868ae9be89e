/*
 * Draws the strip above a won bet: the logo on the left, the winner artwork on the right and, if a
 * reward was used, its icon laid over the artwork. All that varies comes from the row; there is no
 * state.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { TopShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { WinnerBannerRow } from '../../model/rows/rowTypes';

/** Of the artwork. It holds no text that could grow. */
const HEIGHT = 44;

/** Above a bet that won; with the reward that helped it. */
export function WinnerBanner({ row: { rewardUsedIcon, rewardIconRemoteUrl } }: { row: WinnerBannerRow }) {
  // A reward changes two things together: the artwork becomes the variant for rewards, and the
  // icon is placed on it, 8 down and 82 across. Those offsets are fixed and go with artwork drawn
  // at HEIGHT, so a change to either needs the other checked.
  return (
    <TopShadowCell marginX="screenEdgeHalf" overflow="hidden">
      <Row
        height={HEIGHT}
        backgroundColor="plain"
        borderTopWidth={2}
        borderTopColor="primary"
        borderBottomWidth={1}
        borderBottomColor="internal"
        contentDistribution="space-between"
        alignChildren="center"
        paddingLeft="screenEdge"
        testID="my-bets-win-indicator"
      >
        <Icon name="sbLogo" width={106} height={28} fill="primary" title="Quorvel Sportsbook" />
        <Box>
          <Icon name={rewardUsedIcon ? 'winnerBannerHeaderReward' : 'winnerBannerHeader'} height={HEIGHT} />
          {rewardUsedIcon && (
            <Box absolute top={8} left={82}>
              <RewardIcon iconName={rewardUsedIcon} remoteIconUrl={rewardIconRemoteUrl} size="lg" />
            </Box>
          )}
        </Box>
      </Row>
    </TopShadowCell>
  );
}
