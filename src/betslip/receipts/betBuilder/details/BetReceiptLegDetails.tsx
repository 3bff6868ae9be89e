/*
 * Draws the head of a bet or of a leg from plain values, so receipts with differently shaped
 * records can share it. The title, its handicap and the market line are worked out first; then
 * come the odds, the rewards and the game, with the last left to BetReceiptLegDetailsInfo. Parts
 * without a value are dropped, so a caller passes just what it has.
 */
import { formatHandicap, getShouldIncludeHandicap } from '#/config/text/handicaps';
import { BodyText, Flex, LabelText } from '#/design-system/talvora';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { GenerosityTagRecord } from '#/rewards/tags/generosityTagTexts';
import { SGPMultiBetIcon } from '../../../kit/odds/SGPMultiBetIcon';
import { getHandicapValue } from '../../shared/getHandicapValue';
import { getMarketLine } from '../../shared/marketLine';
import { BetReceiptLegDetailsInfo } from './BetReceiptLegDetailsInfo';
import { OddsPrice } from './OddsPrice';

interface BetReceiptLegDetailsProps {
  /** A selection, or what kind of bet it is. */
  title: string;
  /** "SGP" and "sgmMultiples" have a logo. */
  betType?: string;
  marketName?: string;
  eventName?: string;
  betSlipTime?: string;
  currentOdds: string;
  /**
   * When given, the odds appear as a boosted pair instead of a single price.
   */
  previousOdds?: string;
  rewardUsed?: GenerosityTagRecord;
  /**
   * Adds an icon beside the title, whereas rewardUsed adds a tag below the market.
   */
  legRewardUsed?: keyof typeof generosityIconMap;
  /** In dollars. */
  bonusFundsUsedAmount?: number;
  handicap?: number;
  parsedHandicap?: number;
  inPlay?: boolean;
  isOverUnder?: boolean;
  /**
   * Goes into the market line together with the market's name.
   */
  placeBetSelectedPitcher?: string;
  /** The title may carry the line of a total. */
  overOrUnder?: boolean;
}

/** The head of a bet: what was backed, at which price, with which rewards, and its game. */
export function BetReceiptLegDetails({
  title,
  betType = '',
  marketName = '',
  handicap,
  rewardUsed,
  legRewardUsed,
  bonusFundsUsedAmount,
  ...props
}: BetReceiptLegDetailsProps) {
  // An empty result removes the whole line, so no blank row is left under the title.
  const market = getMarketLine(marketName, props.placeBetSelectedPitcher);
  // Decides from the original handicap and the title whether a handicap is added at all; which
  // number that is comes from the next step.
  const hasLine = getShouldIncludeHandicap({ originalHandicap: handicap, runnerName: title });
  // The spread hands over the remaining props, but handicap and title were taken out of them above
  // and have to be added by hand. If the formatted value is "+3.5", the title "Home" reads "Home
  // +3.5".
  const shownHandicap = getHandicapValue({ ...props, handicap, name: title });
  const icon = legRewardUsed && generosityIconMap[legRewardUsed];
  // Bonus funds are turned into a boolean before they guard any element: a bare 0 would otherwise
  // be rendered as text outside a text component, which React Native doesn't allow. A reward and
  // bonus funds can both be present, and then each has its own tag.
  return (
    <Flex direction="column" px="space4" py="space3">
      <Flex justify="space-between" gap="space2">
        <Flex align="center" gap="space1">
          <SGPMultiBetIcon betType={betType} testIDPrefix="receipt" />
          <BodyText size="lg" color="contentDefault" flexShrink={1} testID="bet-receipt-leg-details-header-title">
            {hasLine ? `${title} ${formatHandicap(shownHandicap, props.isOverUnder)}` : title}
          </BodyText>
          {icon && <RewardIcon iconName={icon.iconName} size="md" />}
        </Flex>
        <OddsPrice
          currentOdds={props.currentOdds}
          previousOdds={props.previousOdds}
          liveProfitBoostUsed={rewardUsed?.type === 'LIVE_PROFIT_BOOST'}
          testID="bet-receipt-leg-details-header-odds"
        />
      </Flex>
      {market !== '' && (
        <LabelText size="md" color="contentSubtle" testID="bet-receipt-leg-details-market">
          {market}
        </LabelText>
      )}
      {(rewardUsed || Boolean(bonusFundsUsedAmount)) && (
        <Flex direction="column" gap="space1" mt="space1">
          {rewardUsed && <GenerosityTag tagToShow={rewardUsed} />}
          {Boolean(bonusFundsUsedAmount) && (
            <GenerosityTag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusFundsUsedAmount }} />
          )}
        </Flex>
      )}
      <BetReceiptLegDetailsInfo inPlay={props.inPlay} eventName={props.eventName} betSlipTime={props.betSlipTime} />
    </Flex>
  );
}
