/*
 * Lays out the top line of a bet or leg on a receipt: logo, title and reward icon at one end, the
 * price at the other. The current and previous odds aren't picked out here but travel on in the
 * rest props to BetSlipOddsPrice. Of the two rewards only legRewardUsed draws an icon; rewardUsed
 * merely decides whether the price is marked as a live profit boost.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { SGPMultiBetIcon } from '../../betCell/SGPMultiBetIcon';
import { BetSlipOddsPrice } from './BetSlipOddsPrice';

interface BetReceiptRunnerDetailsHeaderProps {
  /** The name with the line at which the bet was placed. */
  title: string;
  /** "SGP" and "sgmMultiples" have a logo. */
  betType?: string;
  runnerDisplayCurrentOdds: string;
  /**
   * Any non-empty text here turns the price into a pair of before and after.
   */
  runnerDisplayPreviousOdds?: string;
  rewardUsed?: RewardUsed;
  legRewardUsed?: 'EARLY_WIN';
  /**
   * Without it the price is centred against the title, however many lines that takes.
   */
  isPriceOnTop?: boolean;
  titleTestID?: string;
  oddsTestID?: string;
}

/** What was bet on, and at which price. */
export const BetReceiptRunnerDetailsHeader = ({
  title,
  betType,
  rewardUsed,
  legRewardUsed,
  isPriceOnTop = false,
  titleTestID,
  oddsTestID,
  ...odds
}: BetReceiptRunnerDetailsHeaderProps) => (
  <Row alignChildren={isPriceOnTop ? 'start' : 'center'} contentDistribution="space-between" gap="siblingSpace">
    <Row shrink alignChildren="center" gap="smaller">
      <SGPMultiBetIcon betType={betType} testIDPrefix="receipt" />
      <Text shrink color="copy" fontSize="subheading" testID={titleTestID}>
        {title}
      </Text>
      {legRewardUsed && <RewardIcon iconName={generosityIconMap[legRewardUsed].iconName} />}
    </Row>
    <BetSlipOddsPrice {...odds} liveProfitBoostUsed={rewardUsed?.type === 'LIVE_PROFIT_BOOST'} testID={oddsTestID} />
  </Row>
);
