import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { calcOddsChange, OddsChange } from '#/store/prices/movement';
import { offersGenerator } from '#/rewards/model/edges';
import type { Bet, BetWithOdds, ImpliedBet } from '../betslipTypes';
import { emptyEntryValue } from '../entries/betEntryValueUpdater';
import { validateSelectedReward } from '../betRewards/betReward';
import { isSGPMultiple } from './betPredicates';
import { carryEntry } from './carryEntry';
import { countSelectionsAndSGPs } from './countSelectionsAndSGPs';
import { getCombinedRunners, hasRunnerIn } from './runners';

interface BetOptions {
  /** The spread of a teaser that the customer hasn't chosen one for. */
  defaultTeaserSpread?: number;
  /** The wager goes, and the reward is free for another bet: the betslip has turned into another kind of bet. */
  isWagerDropped?: boolean;
}

function getOddsChange(previous: BetWithOdds | undefined, combination: ImpliedBet): OddsChange {
  if (!previous) return OddsChange.NONE;
  // Other legs have another price; nothing moved. Two same game parlays are a double, however many legs they have.
  const { betType, numLines, legs } = previous.bet;
  const runners = getCombinedRunners(combination);
  const isOtherBet = legs.length !== runners.length || !legs.every((leg) => hasRunnerIn(runners, leg));
  if (isOtherBet || betType !== combination.betType || numLines !== (combination.numLines ?? 1)) return OddsChange.NONE;
  const prevOdds = { decimalOdds: getTrueDecimalOddsOf(previous.winAvgOdds) };
  const nextOdds = { decimalOdds: getTrueDecimalOddsOf(combination.winAvgOdds) };
  return calcOddsChange({ prevOdds, nextOdds, lastMovement: previous.oddsChange });
}

/** A bet of several selections as the betslip keeps it, with what the customer did to its predecessor. */
export function betWithOddsGenerator(
  previous: BetWithOdds | undefined,
  combination: ImpliedBet,
  { defaultTeaserSpread, isWagerDropped }: BetOptions = {},
): BetWithOdds {
  const { legCombinations = [], rewardData, winAvgOdds } = combination;
  const { offers, chosenOffer } = offersGenerator(previous, combination, { defaultTeaserSpread });
  const { selectedReward, selectedRewardLeg } = (isWagerDropped ? undefined : previous?.bet.rewardData) ?? {};

  const bet: Bet = {
    legs: legCombinations.flatMap(({ runners = [] }) => runners.slice(0, 1)),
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
    rewardData: { ...rewardData, ...validateSelectedReward(rewardData.rewards, selectedReward, selectedRewardLeg) },
    entryValue: {},
  };
  if (previous) {
    const decimalOdds = getTrueDecimalOddsOf(chosenOffer?.edgePrice) ?? getTrueDecimalOddsOf(winAvgOdds);
    bet.entryValue = isWagerDropped
      ? emptyEntryValue(previous.bet.entryValue)
      : carryEntry(previous.bet, bet, decimalOdds);
  }
  return {
    winAvgOdds,
    oddsChange: getOddsChange(previous, combination),
    bet,
    ...(isSGPMultiple(combination) ? countSelectionsAndSGPs(legCombinations) : { selections: 0, sameGameParlays: 0 }),
    chosenOffer,
  };
}
