/*
 * Composes the head of a bet or leg from its parts: title and price, market line, reward tags,
 * then game and time. The raw props are first turned into the texts shown, and the same texts feed
 * one accessibility label. Props that are needed only for the title row are collected in the rest
 * object and passed straight on.
 */
import { formatHandicap, getShouldIncludeHandicap } from '#/config/text/handicaps';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { getHandicapValue } from '../../shared/getHandicapValue';
import { getRunnerDetailsAccessibilityLabel } from '../../shared/getRunnerDetailsAccessibilityLabel';
import { getMarketLine } from '../../shared/marketLine';
import { BetReceiptRunnerDetailsHeader } from './BetReceiptRunnerDetailsHeader';
import { BetReceiptRunnerDetailsInfo } from './BetReceiptRunnerDetailsInfo';

/**
 * Just the two names are required, so the head can serve a whole bet, which has no handicap or
 * game of its own.
 */
export interface BetReceiptRunnerDetailsProps {
  /** A selection, or the title of a whole bet. */
  runnerName: string;
  marketName: string;
  eventName?: string;
  betSlipTime?: string;
  inPlay?: boolean;
  isOverUnder?: boolean;
  placeBetSelectedPitcher?: string;
  handicap?: number;
  /**
   * Not always a price: a teaser leg passes its new line here. It ends up both in the price slot
   * and in the spoken label.
   */
  runnerDisplayCurrentOdds?: string;
  runnerDisplayPreviousOdds?: string;
  rewardUsed?: RewardUsed;
  /** In dollars. */
  bonusFundsUsedAmount?: number;
  legRewardUsed?: 'EARLY_WIN';
}

/** The head of a bet or a leg: what was backed, its market, the rewards in it and its game. */
export function BetReceiptRunnerDetails({
  runnerName,
  marketName,
  eventName = '',
  betSlipTime = '',
  inPlay,
  placeBetSelectedPitcher,
  handicap,
  isOverUnder,
  runnerDisplayCurrentOdds = '',
  rewardUsed,
  bonusFundsUsedAmount,
  ...header
}: BetReceiptRunnerDetailsProps) {
  // Decides from the handicap and the name whether a line is added to the title.
  const hasLine = getShouldIncludeHandicap({ originalHandicap: handicap, runnerName });
  // The handicap is adjusted for the named runner before it is formatted. Without a line this is
  // empty, and the title below is then the bare name with no trailing space.
  const line = hasLine ? formatHandicap(getHandicapValue({ handicap, name: runnerName }), isOverUnder) : '';
  const title = line ? `${runnerName} ${line}` : runnerName;
  // The selected pitcher is worked into the market text here, so the visible line and the label
  // both include it.
  const market = getMarketLine(marketName, placeBetSelectedPitcher);
  // Bonus funds are shown with their amount.
  const reward = rewardUsed?.type === 'BONUS_FUNDS' ? undefined : rewardUsed;
  // The label covers the game and time too, because the info row at the end hides its children
  // from screen readers. The header gets the bare name besides the title, since it recognises bet
  // types by that name. A BONUS_FUNDS reward with an amount of 10 gives a single tag with balance
  // 10; with an amount of 0 there is no tag row at all.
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
          runnerName={runnerName}
          title={title}
          runnerDisplayCurrentOdds={runnerDisplayCurrentOdds}
          rewardUsed={rewardUsed}
        />
        {market !== '' && (
          <Text marginTop="smallest" color="subCopy" fontSize="smallcopy">
            {market}
          </Text>
        )}
      </Column>
      {(reward || Boolean(bonusFundsUsedAmount)) && (
        <Row marginTop="smaller" gap="smaller" flexWrap="wrap">
          {reward && <GenerosityTag tagToShow={reward} />}
          {Boolean(bonusFundsUsedAmount) && (
            <GenerosityTag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusFundsUsedAmount }} />
          )}
        </Row>
      )}
      <BetReceiptRunnerDetailsInfo inPlay={inPlay} eventName={eventName} betSlipTime={betSlipTime} />
    </Column>
  );
}
