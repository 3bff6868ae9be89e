import { isBoostedReward } from '#/rewards/model/rewardKinds';
import type { AppliedReward } from '#/services/documents/appliedReward';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import type { MyBetDetails, MyBetLeg, MyBetLegPart } from '#/services/documents/myBetRecords';
import { getRunnerDisplayOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import { dollarFormatter } from '#/store/maths/money';
import { findGroup, getBetTypeGroup } from './betGroups';
import { BetGroup, BetTypeGroup } from './myBetsVocabulary';

type DisplayType = OddsDisplayType | undefined;

export interface PriceSet {
  originalDecimalPrice?: number;
  boostedDecimalPrice?: number;
  originalAmericanPrice?: number;
  boostedAmericanPrice?: number;
}

export const isRewardOneOfType = (reward: AppliedReward | undefined, ...types: readonly string[]) =>
  reward !== undefined && types.includes(reward.type);

export const isUsedBoostedReward = (reward: AppliedReward | undefined): boolean => isBoostedReward(reward);

/** 0 stands for a price that isn't known. */
const toPrice = (price: number | undefined) => price || undefined;

/** With a boost, the odds before it are the price, and the current odds the boosted price. */
export const getPrices = (
  originalDecimal: number | undefined,
  currentDecimal: number | undefined,
  originalAmerican: number | undefined,
  currentAmerican: number | undefined,
  isBoosted: boolean,
): PriceSet =>
  isBoosted
    ? {
        originalDecimalPrice: originalDecimal ?? currentDecimal,
        boostedDecimalPrice: currentDecimal,
        originalAmericanPrice: originalAmerican ?? currentAmerican,
        boostedAmericanPrice: currentAmerican,
      }
    : { originalDecimalPrice: currentDecimal, originalAmericanPrice: currentAmerican };

/** What a single is on. Of a saved parlay with one leg left that is this leg, not one that can't be bet on any more. */
function getSingleLeg(bet: MyBetDetails): MyBetLeg | undefined {
  const [first, ...others] = bet.legs.filter(({ result }) => result !== MyBetResult.UNAVAILABLE);
  const typeGroup = getBetTypeGroup(bet);
  if (typeGroup === BetTypeGroup.SINGLE) return first ?? bet.legs[0];
  return bet.isSaved && typeGroup === BetTypeGroup.NORMAL_PARLAY && others.length === 0 ? first : undefined;
}

/** `ref` names a same game parlay within the bet, which shows its own price and never a boost. */
export function getPricesForBetType(bet: MyBetDetails, ref?: string): PriceSet {
  const isBoosted = isUsedBoostedReward(bet.appliedReward) && bet.appliedReward?.generosity !== 0;
  const ofBet = () =>
    getPrices(
      bet.originalBetPrice,
      toPrice(bet.betPrice),
      bet.originalAmericanBetPrice,
      bet.americanBetPrice,
      isBoosted,
    );

  const single = getSingleLeg(bet);
  if (single) {
    const [part] = single.parts;
    return getPrices(
      toPrice(part?.originalPrice),
      toPrice(part?.price),
      part?.originalAmericanPrice,
      part?.americanPrice,
      isBoosted,
    );
  }
  switch (getBetTypeGroup(bet)) {
    case BetTypeGroup.NORMAL_PARLAY:
    case BetTypeGroup.SGP_PARLAY_PLUS:
      return ofBet();
    case BetTypeGroup.SINGLE_GAME_PARLAY: {
      if (ref === undefined) return ofBet();
      const { originalDecimalPrice, originalAmericanPrice } = ofBet();
      const { decimalPrice, americanPrice } = findGroup(bet, ref)?.prices ?? {};
      return {
        originalDecimalPrice: decimalPrice ?? originalDecimalPrice,
        originalAmericanPrice: americanPrice ?? originalAmericanPrice,
      };
    }
    default:
      return {};
  }
}

/** The prices as the customer reads them. */
export function generatePriceFields(bet: MyBetDetails, displayType: DisplayType, ref?: string) {
  const prices = getPricesForBetType(bet, ref);
  return {
    price: getRunnerDisplayOdds(displayType, prices.originalDecimalPrice, prices.originalAmericanPrice),
    boostedPrice: getRunnerDisplayOdds(displayType, prices.boostedDecimalPrice, prices.boostedAmericanPrice),
  };
}

export const getPartPrice = (part: MyBetLegPart | undefined, displayType: DisplayType) =>
  getRunnerDisplayOdds(displayType, toPrice(part?.price), part?.americanPrice);

const pricedAsOne: readonly BetGroup[] = [
  BetGroup.PARLAY,
  BetGroup.SGP_MULTI,
  BetGroup.SAME_GAME_PARLAY,
  BetGroup.TEASER,
];

export const calculateBetPrice = (bet: MyBetDetails, betGroup: BetGroup, displayType: DisplayType) =>
  pricedAsOne.includes(betGroup)
    ? getRunnerDisplayOdds(displayType, bet.betPrice, bet.americanBetPrice)
    : getPartPrice(bet.legs[0]?.parts[0], displayType);

/** In dollars: of a void bet that paid no money out, but gave a bonus bet, or the one that it was placed with. */
export function getReturnedBonusBet({ result, appliedReward, pandl }: MyBetDetails): number | undefined {
  if (result === MyBetResult.VOID_WITH_TOKEN) return appliedReward?.bonusBetBalancePayout;
  const isPaidBack = result === MyBetResult.VOID && !pandl && appliedReward?.type === 'BONUS_BET';
  return isPaidBack ? appliedReward.balance : undefined;
}

/** What an open bet can pay, or a settled one has paid; the empty text while that isn't known. */
export function getReturnsAmount(bet: MyBetDetails): string {
  const { isSettled, result, pandl, potentialWin } = bet;
  const bonusBet = getReturnedBonusBet(bet);
  if (bonusBet) return dollarFormatter(bonusBet);
  if (result === MyBetResult.VOID_WITH_TOKEN) return '';
  if (isSettled) return pandl === undefined || pandl === null ? '' : dollarFormatter(pandl);
  return potentialWin ? dollarFormatter(potentialWin) : '';
}
