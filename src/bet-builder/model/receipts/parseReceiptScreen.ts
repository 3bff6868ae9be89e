import { Decimal } from 'decimal.js';
import { formatTotalCharge } from '#/betslip/model/receipts/betMoney';
import { formatAbsoluteDatesSlashFormat } from '#/config/dates/dateFormats';
import type { ChoiceBetResult } from '#/services/betBuilder/choiceBets';
import { BetModifier } from '#/services/documents/betting';
import { dollarFormatter } from '#/store/maths/money';
import {
  type ObpReceiptScreen,
  ObpReceiptType,
  ObpRowType,
  type PlacedOdds,
  type PlacedRow,
  type ReceiptContent,
} from './receiptScreen';
import {
  getBetFeesDetail,
  getBonusBetAmount,
  getBonusFundsAmount,
  getBoostType,
  getOwnStake,
  getProfitBoostAmount,
} from './usedRewards';

type KnownBet = ChoiceBetResult & { totalStake: number; totalPotentialWin: number };

/** To the cent after each step, as the amounts were paid. */
const sum = (amounts: readonly number[]) =>
  amounts.reduce((total, amount) => new Decimal(total).plus(amount).toDecimalPlaces(2).toNumber(), 0);

/** The payout has the stake in it, but for what a bonus bet has paid. */
const getWinnings = (bets: readonly KnownBet[]) =>
  sum([
    ...bets.map(({ totalPotentialWin }) => totalPotentialWin),
    ...bets.map(({ totalStake }) => -totalStake),
    getBonusBetAmount(bets).amount,
  ]);

const choiceIdsOf = ({ choices = [] }: ChoiceBetResult) => choices.map(({ id }) => id);
const isOfSeveralGames = ({ betModifiers = [] }: ChoiceBetResult) => betModifiers.includes(BetModifier.SGM_MULTI);
const isOfOneGame = ({ betModifiers = [] }: ChoiceBetResult) => betModifiers.includes(BetModifier.SGM);

function getContent(bets: readonly KnownBet[]): ReceiptContent {
  const isStraight = (bet: KnownBet) => choiceIdsOf(bet).length === 1;
  const [bet, ...others] = bets;
  if (!bet || others.length > 0) return bets.every(isStraight) ? 'straights' : 'mixed';
  if (isOfSeveralGames(bet)) return 'sgmMultiples';
  if (isOfOneGame(bet)) return 'SGP';
  return choiceIdsOf(bet).length > 1 ? 'parlay' : 'straights';
}

function getMultiRowType(bet: ChoiceBetResult) {
  if (isOfSeveralGames(bet)) return ObpRowType.ObpSGPPlus;
  return isOfOneGame(bet) ? ObpRowType.ObpSGP : ObpRowType.ObpParlay;
}

const toOdds = ({ betPrice, originalBetPrice }: ChoiceBetResult): PlacedOdds => ({
  winAvgOdds: betPrice,
  ...(originalBetPrice && { originalOdds: originalBetPrice }),
});

const describeBet = (bet: KnownBet) => ({
  odds: toOdds(bet),
  bonusBetAmount: getBonusBetAmount([bet]).amount,
  bonusFundsAmount: getBonusFundsAmount([bet]),
  profitBoostAmount: getProfitBoostAmount([bet]),
  boostType: getBoostType(bet),
  feesDetail: getBetFeesDetail(bet),
});

function toBetRow(bet: KnownBet): PlacedRow {
  const choiceIds = choiceIdsOf(bet);
  const money = {
    ...describeBet(bet),
    betId: bet.betReceiptId ?? '',
    totalWager: dollarFormatter(bet.totalStake),
    toWin: dollarFormatter(getWinnings([bet])),
    totalPotentialReturn: dollarFormatter(bet.totalPotentialWin),
  };
  const [choiceId, another] = choiceIds;
  return choiceId !== undefined && another === undefined
    ? { ...money, type: ObpRowType.ObpStraightDetail, choiceId }
    : { ...money, type: getMultiRowType(bet), choiceIds, numberOfLegs: choiceIds.length };
}

const toLegRows = (bet: KnownBet): PlacedRow[] =>
  choiceIdsOf(bet).map((choiceId) => ({ type: ObpRowType.ObpStraight, choiceId, ...describeBet(bet) }));

const isKnown = (bet: ChoiceBetResult): bet is KnownBet =>
  bet.totalStake !== undefined && bet.totalPotentialWin !== undefined;

/** What the receipt of placed bets tells. Nothing where the service leaves out their amounts: the list of bets has them. */
export function parseReceiptScreen(
  placed: readonly ChoiceBetResult[],
  region: string | undefined,
): ObpReceiptScreen | undefined {
  const bets = placed.filter(isKnown);
  const [bet, ...others] = bets;
  if (!bet || bets.length < placed.length) return undefined;
  const { amount: bonusBetAmount, multiBonusBetsUsed } = getBonusBetAmount(bets);
  const totals = {
    totalWager: dollarFormatter(sum(bets.map(({ totalStake }) => totalStake))),
    potentialWinnings: dollarFormatter(getWinnings(bets)),
    potentialPayout: dollarFormatter(sum(bets.map(({ totalPotentialWin }) => totalPotentialWin))),
    bonusBetAmount,
    bonusFundsAmount: getBonusFundsAmount(bets),
    totalChargeIncludingFee: formatTotalCharge(sum(bets.map(({ betFee = 0 }) => betFee)), sum(bets.map(getOwnStake))),
    placedDate: formatAbsoluteDatesSlashFormat(bet.betPlacedTime, region),
  };
  const isOneBet = others.length === 0;
  const [choiceId, another] = choiceIdsOf(bet);
  if (isOneBet && choiceId !== undefined && another === undefined) {
    return {
      ...totals,
      type: ObpReceiptType.Single,
      betId: bet.betReceiptId ?? '',
      betRow: { type: ObpRowType.ObpStraight, choiceId },
      odds: { winAvgOdds: bet.betPrice },
    };
  }
  return {
    ...totals,
    type: ObpReceiptType.List,
    content: getContent(bets),
    betRows: isOneBet ? toLegRows(bet) : bets.map(toBetRow),
    ...(isOneBet && {
      betId: bet.betReceiptId,
      boostType: getBoostType(bet),
      totalOdds: bet.betPrice,
      originalTotalOdds: bet.originalBetPrice,
    }),
    profitBoostAmount: isOneBet ? getProfitBoostAmount([bet]) : 0,
    profitBoostUsed: !isOneBet && bets.some(({ edgeContexts = [] }) => edgeContexts.length > 0),
    multiBonusBetsUsed,
  };
}
