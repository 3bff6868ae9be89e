/*
 * Draws the title row of a bet or leg: a tag for same game bets, the title, an icon for a leg's
 * reward, and the price at the far end. Which tag appears follows from the name's text, as no bet
 * type is passed in.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { BetSlipOddsPrice } from '../BetSlipOddsPrice';
import { SGPMultiTag } from '../SGPMultiTag';

interface BetReceiptRunnerDetailsHeaderProps {
  /**
   * Used only to recognise the bet type and never shown; the title may have a line added to it and
   * would then no longer match.
   */
  runnerName: string;
  /** The name with the line at which the bet was placed. */
  title: string;
  runnerDisplayCurrentOdds: string;
  runnerDisplayPreviousOdds?: string;
  rewardUsed?: RewardUsed;
  legRewardUsed?: 'EARLY_WIN';
}

/** What was bet on, and at which price. */
export function BetReceiptRunnerDetailsHeader({
  runnerName,
  title,
  rewardUsed,
  legRewardUsed,
  ...odds
}: BetReceiptRunnerDetailsHeaderProps) {
  // The rows of these bets are titled with the same texts.
  const isSGP = runnerName === QVLocalisedString('betSlipContainer.sameGameParlay.details.title');
  // The match is on the exact localised text, so the caller must build its name from this same
  // key.
  const isSGPMulti = runnerName === QVLocalisedString('betSlipReceiptMultipleBets.betRows.SGPMulti.title');
  // The rest props hold the current and previous prices. Of the bet's reward only
  // LIVE_PROFIT_BOOST matters here, and its bolt appears only beside a previous price.
  return (
    <Row alignChildren="center" contentDistribution="space-between" gap="siblingSpace">
      <Row shrink alignChildren="center" gap="smaller">
        {isSGP && <SGPTag />}
        {isSGPMulti && <SGPMultiTag />}
        <Text shrink color="copy" fontSize="subheading" fontVariation="bold">
          {title}
        </Text>
        {legRewardUsed && <RewardIcon iconName={generosityIconMap[legRewardUsed].iconName} size="sm" />}
      </Row>
      <BetSlipOddsPrice {...odds} liveProfitBoostUsed={rewardUsed?.type === 'LIVE_PROFIT_BOOST'} />
    </Row>
  );
}
