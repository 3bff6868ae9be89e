import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { calcOddsChange, OddsChange } from '#/store/prices/movement';
import { offersGenerator } from '#/rewards/model/edges';
import type { Bet, BetWithOdds, ImpliedBet } from '../betslipTypes';
import { isSGPMultiple } from './betPredicates';
import { countSelectionsAndSGPs } from './countSelectionsAndSGPs';
import { hasRunnerIn } from './runners';

interface BetOptions {
  /** The spread of a teaser that the customer hasn't chosen one for. */
  defaultTeaserSpread?: number;
}

/** A leg is bet on by its first runner. */
const getLegs = ({ legCombinations = [] }: ImpliedBet) =>
  legCombinations.flatMap(({ runners = [] }) => runners.slice(0, 1));

function getOddsChange(previous: BetWithOdds | undefined, combination: ImpliedBet): OddsChange {
  if (!previous) return OddsChange.NONE;
  // Other legs have another price; nothing moved. Two same game parlays are a double, however many legs they have.
  const { betType, numLines, legs } = previous.bet;
  const nextLegs = getLegs(combination);
  const isOtherBet = legs.length !== nextLegs.length || !legs.every((leg) => hasRunnerIn(nextLegs, leg));
  if (isOtherBet || betType !== combination.betType || numLines !== (combination.numLines ?? 1)) return OddsChange.NONE;
  const prevOdds = { decimalOdds: getTrueDecimalOddsOf(previous.winAvgOdds) };
  const nextOdds = { decimalOdds: getTrueDecimalOddsOf(combination.winAvgOdds) };
  return calcOddsChange({ prevOdds, nextOdds, lastMovement: previous.oddsChange });
}

/** A bet of several selections as it is on offer. What the customer has decided is laid over it afterwards. */
export function betWithOddsGenerator(
  previous: BetWithOdds | undefined,
  combination: ImpliedBet,
  { defaultTeaserSpread }: BetOptions = {},
): BetWithOdds {
  const { legCombinations, rewardData, winAvgOdds } = combination;
  const { offers, chosenOffer } = offersGenerator(previous, combination, { defaultTeaserSpread });

  const bet: Bet = {
    legs: getLegs(combination),
    betType: combination.betType,
    numLines: combination.numLines ?? 1,
    betMinStake: combination.betMinStake,
    betMaxStake: chosenOffer?.edgeMaxStake ?? combination.betMaxStake,
    betMaxPayout: combination.betMaxPayout,
    betFee: combination.betFee,
    betReference: combination.betReference,
    hasCashout: combination.hasCashout,
    combinationGroup: combination.combinationGroup,
    features: combination.features,
    offers,
    rewardData,
    entryValue: previous?.bet.entryValue ?? {},
  };
  return {
    winAvgOdds,
    oddsChange: getOddsChange(previous, combination),
    bet,
    ...(isSGPMultiple(combination) ? countSelectionsAndSGPs(legCombinations) : { selections: 0, sameGameParlays: 0 }),
    chosenOffer,
  };
}
