/*
 * Turns a priced combination into the bet that the betslip keeps. Prices, limits and legs come
 * from the new combination; the wager, the chosen reward and the chosen wallets come from the
 * predecessor, as far as they still hold. The bet is built first with an empty entry, because
 * carrying the wager over needs the new limits and rewards. The movement of the odds is worked out
 * apart from that, from the average odds of both.
 */
import { BetFeature } from '#/services/documents/implyBets';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { BetInputField } from '#/store/maths/betInput';
import { calcOddsChange, OddsChange } from '#/store/prices/movement';
import { offersGenerator } from '#/store/rewards/edges';
import type { Bet, BetWithOdds, ImpliedBet } from '../betslipTypes';
import { betEntryValueUpdater, emptyEntryValue } from '../entries/betEntryValueUpdater';
import { hasLostBonusBet, validateSelectedReward } from '../rewards/betReward';
import { countSelectionsAndSGPs } from './countSelectionsAndSGPs';

interface BetOptions {
  /** The spread of a teaser that the customer hasn't chosen one for. */
  defaultTeaserSpread?: number;
  /** The wager goes: the betslip has turned into another kind of bet. */
  isWagerDropped?: boolean;
}

function getOddsChange(previous: BetWithOdds | undefined, combination: ImpliedBet): OddsChange {
  const next = { decimalOdds: getTrueDecimalOddsOf(combination.winAvgOdds) };
  if (!previous) return calcOddsChange({ nextOdds: next });
  // Another number of legs has another price; nothing moved.
  const { betType, numLines } = previous.bet;
  // numLines defaults to 1 here as it does in the bet below, so a combination that leaves it out
  // still equals its predecessor.
  if (betType !== combination.betType || numLines !== (combination.numLines ?? 1)) return OddsChange.NONE;
  const prevOdds = { decimalOdds: getTrueDecimalOddsOf(previous.winAvgOdds) };
  // The last movement goes in too, so that calcOddsChange can take it into account.
  return calcOddsChange({ prevOdds, nextOdds: next, lastMovement: previous.oddsChange });
}

/** The wager stays, the winnings follow the new odds, and both are checked against the new limits. */
function carryEntry(
  bet: Bet,
  previous: Bet,
  decimalOdds: number | undefined,
  isWagerDropped = false,
): Bet['entryValue'] {
  // A bonus bet that the new rewards no longer offer takes its amount with it, or the customer
  // would be left with a wager they meant for the bonus.
  if (isWagerDropped || hasLostBonusBet(previous, bet.rewardData)) return emptyEntryValue(previous.entryValue);
  // The wager leads whenever the entry has one, even beside winnings. TO_WIN leads only in an
  // entry without WAGER.
  const inputField = previous.entryValue.WAGER ? BetInputField.WAGER : BetInputField.TO_WIN;
  return betEntryValueUpdater({ ...bet, entryValue: previous.entryValue }, { inputField, decimalOdds }).entryValue;
}

/** A bet of several selections as the betslip keeps it, with what the customer did to its predecessor. */
export function betWithOddsGenerator(
  previous: BetWithOdds | undefined,
  combination: ImpliedBet,
  { defaultTeaserSpread, isWagerDropped }: BetOptions = {},
): BetWithOdds {
  const { legCombinations = [], applicableWallets = [], rewardData, winAvgOdds } = combination;
  const { offers, chosenOffer } = offersGenerator(previous, combination, { defaultTeaserSpread });
  const { selectedReward, selectedRewardLeg } = previous?.bet.rewardData ?? {};

  // Of a leg combination only the first runner becomes a leg; one without runners adds none. The
  // highest stake of a chosen offer goes before that of the combination. Wallets that no longer
  // apply drop out of the selected ones.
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
    applicableWallets,
    selectedWallets: previous?.bet.selectedWallets?.filter((id) => applicableWallets.includes(id)) ?? [],
    rewardData: { ...rewardData, ...validateSelectedReward(rewardData.rewards, selectedReward, selectedRewardLeg) },
    entryValue: {},
  };
  // Without a predecessor the entry stays {}.
  if (previous) {
    // Winnings follow the price of the chosen offer, and the average odds only where there is no
    // such price.
    const decimalOdds = getTrueDecimalOddsOf(chosenOffer?.edgePrice) ?? getTrueDecimalOddsOf(winAvgOdds);
    bet.entryValue = carryEntry(bet, previous.bet, decimalOdds, isWagerDropped);
  }
  // Only a same-game multiple has its plain selections and its parlays counted; other bets get 0
  // for both.
  const isSameGameMultiple = combination.features?.includes(BetFeature.SGM_MULTIPLES);
  return {
    winAvgOdds,
    oddsChange: getOddsChange(previous, combination),
    bet,
    ...(isSameGameMultiple ? countSelectionsAndSGPs(legCombinations) : { selections: 0, sameGameParlays: 0 }),
    chosenOffer,
  };
}
