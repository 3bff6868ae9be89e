import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { BetModifier, BetType } from '#/services/documents/betting';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { dollarFormatter } from '#/store/maths/money';
import { countSelectionsAndSGPs } from '../bets/countSelectionsAndSGPs';
import { formatTotalCharge, getOwnStake } from './betMoney';
import { betRowGenerator } from './betRows';
import { getBonusFundsUsedAmount, getSumOfBonusAmount } from './bonusFunds';
import { betRowStraightSimpleGenerator, getSelectedPitcher } from './legRows';
import { buildOddsDetails } from './oddsDetails';
import { hasSeveralLines, isStraight } from './placedBets';
import {
  Content,
  type ListReceipt,
  Receipt,
  type ReceiptScreen,
  type SGPMultiples,
  type SingleReceipt,
} from './receiptModel';
import { getRewardsUsed, isBoostedRewardUsedInBetReceipt } from './rewardsUsed';

function singleParlayContentType({ betModifiers = [] }: PlaceBetResult): Content {
  const modifier = betModifiers.find((entry) => entry === BetModifier.SGM || entry === BetModifier.SGM_MULTI);
  if (!modifier) return Content.Parlay;
  return modifier === BetModifier.SGM ? Content.SGP : Content.SGMMultiples;
}

/** What a list receipt holds. A lone straight bet would pass for a parlay: it has a receipt of its own. */
function getContent(betDefinitions: readonly BetDefinition[], results: readonly PlaceBetResult[]): Content {
  const [firstResult] = results;
  if (results.length === 1 && firstResult?.betModifiers?.includes(BetModifier.TEASER)) return Content.SingleTeaser;
  if (betDefinitions.length === 1) {
    if (results.some(hasSeveralLines)) return Content.RoundRobin;
    if (firstResult?.numLines === 1) return singleParlayContentType(firstResult);
  }
  return betDefinitions.some(({ betType }) => betType !== BetType.SINGLE) ? Content.Mixed : Content.Straights;
}

export function sgmMultiDetailsFromPlaceResultGenerator({ legs }: PlaceBetResult): SGPMultiples | undefined {
  if (!legs) return undefined;
  const { selections, sameGameParlays } = countSelectionsAndSGPs(legs.map(({ leg }) => leg));
  return { sameGameParlaysCount: sameGameParlays, selectionCount: selections };
}

export function receiptScreenSingleGenerator(
  placeBetResult: PlaceBetResult,
  currentOddsDisplayType: OddsDisplayType | undefined,
): SingleReceipt {
  const { totalStake = 0, totalPotentialWin = 0, betReceiptId = '', betFee, rewardUsed, legs } = placeBetResult;
  const ownStake = getOwnStake(placeBetResult);
  const leg = legs?.[0];
  return {
    type: Receipt.Single,
    totalWager: dollarFormatter(totalStake),
    betId: betReceiptId,
    potentialWinnings: dollarFormatter(totalPotentialWin - ownStake),
    potentialPayout: dollarFormatter(totalPotentialWin),
    bonusFundsUsedAmount: getBonusFundsUsedAmount(placeBetResult),
    rewardUsed,
    totalChargeIncludingFee: formatTotalCharge(betFee, ownStake),
    betRow: betRowStraightSimpleGenerator({
      leg,
      placeBetResult,
      placeBetSelectedPitcher: getSelectedPitcher(leg),
      rewardUsed,
      currentOddsDisplayType,
      type: Receipt.Single,
    }),
  };
}

const sumOf = (results: readonly PlaceBetResult[], field: 'totalStake' | 'totalPotentialWin' | 'betFee') =>
  results.reduce((sum, result) => sum + (result[field] ?? 0), 0);

export function receiptScreenListGenerator(
  results: readonly PlaceBetResult[],
  betDefinitions: readonly BetDefinition[],
  currentOddsDisplayType: OddsDisplayType | undefined,
): ListReceipt {
  const [firstResult] = results;
  const ownStake = results.reduce((sum, result) => sum + getOwnStake(result), 0);
  const payout = sumOf(results, 'totalPotentialWin');
  const content = getContent(betDefinitions, results);
  const isBoosted = isBoostedRewardUsedInBetReceipt(firstResult?.rewardUsed);
  return {
    type: Receipt.List,
    totalWager: dollarFormatter(sumOf(results, 'totalStake')),
    betId: (betDefinitions.length === 1 && firstResult?.betReceiptId) || '',
    potentialWinnings: dollarFormatter(payout - ownStake),
    potentialPayout: dollarFormatter(payout),
    content,
    sgpMultiples:
      firstResult && content === Content.SGMMultiples
        ? sgmMultiDetailsFromPlaceResultGenerator(firstResult)
        : undefined,
    betRows: betRowGenerator(results, betDefinitions, currentOddsDisplayType),
    bonusFundsUsedAmount: getSumOfBonusAmount(results),
    rewardsUsed: getRewardsUsed(results, content),
    oddsDetails: buildOddsDetails(firstResult, currentOddsDisplayType, content, isBoosted),
    totalChargeIncludingFee: formatTotalCharge(sumOf(results, 'betFee'), ownStake),
  };
}

function describePlacement(
  results: readonly PlaceBetResult[],
  betDefinitions: readonly BetDefinition[],
  currentOddsDisplayType: OddsDisplayType | undefined,
): ReceiptScreen {
  const [result, ...others] = results;
  return result && others.length === 0 && isStraight(result, betDefinitions)
    ? receiptScreenSingleGenerator(result, currentOddsDisplayType)
    : receiptScreenListGenerator(results, betDefinitions, currentOddsDisplayType);
}

const hasAmounts = ({ totalStake, totalPotentialWin }: PlaceBetResult) =>
  totalStake !== undefined && totalPotentialWin !== undefined;

/** The amounts and the number of a bet, without what it is made of. */
const withoutDetails = (result: PlaceBetResult): PlaceBetResult => ({
  ...result,
  betPrice: undefined,
  originalBetPrice: undefined,
  legs: undefined,
  betModifiers: undefined,
  wallets: undefined,
});

/**
 * What the receipt of a placement shows. The bets are placed and paid: an answer that can't be read in full must not
 * leave the customer waiting for them.
 */
export function createReceiptScreen(
  results: readonly PlaceBetResult[],
  betDefinitions: readonly BetDefinition[],
  currentOddsDisplayType: OddsDisplayType | undefined,
): ReceiptScreen {
  // Better no amounts than wrong ones: the list of bets has them.
  if (!results.every(hasAmounts)) return describePlacement([], betDefinitions, currentOddsDisplayType);
  try {
    return describePlacement(results, betDefinitions, currentOddsDisplayType);
  } catch {
    return describePlacement(results.map(withoutDetails), betDefinitions, currentOddsDisplayType);
  }
}
