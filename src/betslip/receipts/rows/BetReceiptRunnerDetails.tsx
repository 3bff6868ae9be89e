import { formatHandicap, getShouldIncludeHandicap } from '#/config/text/handicaps';
import { labelCase } from '#/config/theme/labelCase';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { GameAndTime } from '../../betCell/GameAndTime';
import { BetReceiptRunnerDetailsHeader } from './BetReceiptRunnerDetailsHeader';
import { getRunnerDetailsAccessibilityLabel } from './getRunnerDetailsAccessibilityLabel';

/** "Moneyline (ACTION)" for a baseball bet whose pitcher the customer has chosen. */
const getMarketLine = (marketName: string, pitcher: string | undefined) =>
  pitcher ? `${marketName} (${pitcher.toUpperCase()})`.trim() : marketName;

export interface BetReceiptRunnerDetailsProps {
  /** A selection, or the title of a whole bet. */
  runnerName: string;
  marketName?: string;
  /** "SGP" and "sgmMultiples" have a logo. */
  betType?: string;
  eventName?: string;
  betSlipTime?: string;
  inPlay?: boolean;
  isOverUnder?: boolean;
  placeBetSelectedPitcher?: string;
  handicap?: number;
  runnerDisplayCurrentOdds?: string;
  runnerDisplayPreviousOdds?: string;
  rewardUsed?: RewardUsed;
  /** In dollars. */
  bonusFundsUsedAmount?: number;
  legRewardUsed?: 'EARLY_WIN';
  /** False where the money below tells of the rewards. */
  showsRewards?: boolean;
  /** The price of a long name stands beside its first line. */
  isPriceOnTop?: boolean;
  /** The game stands right below the name where no reward comes between. */
  isGameClose?: boolean;
  testIDs?: { title?: string; odds?: string; market?: string; eventName?: string; eventTime?: string };
}

/** The head of a bet or a leg: what was backed, its market, the rewards in it and its game. */
export function BetReceiptRunnerDetails({
  runnerName,
  marketName = '',
  eventName = '',
  betSlipTime = '',
  inPlay = false,
  placeBetSelectedPitcher,
  handicap,
  isOverUnder,
  runnerDisplayCurrentOdds = '',
  rewardUsed,
  bonusFundsUsedAmount,
  showsRewards = true,
  isGameClose = false,
  testIDs = {},
  ...header
}: BetReceiptRunnerDetailsProps) {
  const line = getShouldIncludeHandicap({ originalHandicap: handicap, runnerName })
    ? formatHandicap(handicap, isOverUnder)
    : '';
  const title = line ? `${runnerName} ${line}` : runnerName;
  const market = getMarketLine(marketName, placeBetSelectedPitcher);
  const game = eventName.trim();
  const time = betSlipTime.trim();
  // Bonus funds are shown with their amount.
  const reward = showsRewards && rewardUsed?.type !== 'BONUS_FUNDS' ? rewardUsed : undefined;
  const hasRewards = reward !== undefined || Boolean(bonusFundsUsedAmount);
  return (
    <Column paddingX="screenEdge" paddingY="small">
      <Column
        accessible
        accessibilityRole="text"
        accessibilityLabel={getRunnerDetailsAccessibilityLabel({
          runnerName: title,
          marketName: market,
          runnerDisplayCurrentOdds,
          eventName,
          betSlipTime,
        })}
      >
        <BetReceiptRunnerDetailsHeader
          {...header}
          title={title}
          runnerDisplayCurrentOdds={runnerDisplayCurrentOdds}
          rewardUsed={rewardUsed}
          titleTestID={testIDs.title}
          oddsTestID={testIDs.odds}
        />
        {market !== '' && (
          <Text
            marginTop="smallest"
            color="subCopy"
            fontSize="subtitle"
            fontVariation="condensed"
            textTransform={labelCase}
            testID={testIDs.market}
          >
            {market}
          </Text>
        )}
      </Column>
      {hasRewards && (
        <Column marginTop="smaller" gap="smaller">
          {reward && <GenerosityTag tagToShow={reward} />}
          {Boolean(bonusFundsUsedAmount) && (
            <GenerosityTag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusFundsUsedAmount }} />
          )}
        </Column>
      )}
      {(inPlay || game !== '' || time !== '') && (
        // Told with the selection.
        <Column accessibilityHideChildren marginTop={isGameClose && !hasRewards ? 0 : 'smaller'}>
          <GameAndTime
            isLive={inPlay}
            game={game}
            gameColor="copy"
            time={time}
            gameTestID={testIDs.eventName}
            timeTestID={testIDs.eventTime}
          />
        </Column>
      )}
    </Column>
  );
}
