import { getPlaceBetDocument, type PlaceBetAnswer } from '#/services/betting/placeBetDocument';

// Answers of the placement service, for tests.

export type WireResult = NonNullable<PlaceBetAnswer['result']>[number];
export type WireLeg = NonNullable<WireResult['legs']>[number];

export const odds = (decimalOdds: number, americanOddsInt: number) => ({
  decimalDisplayOdds: { decimalOdds },
  americanDisplayOdds: { americanOddsInt },
});

export const leg = (selectionId: number, details: Partial<WireLeg['leg']> = {}): WireLeg => ({
  leg: { betRunners: [{ runner: { marketId: '7.1', selectionId } }], ...details },
  winOdds: odds(2.5, 150),
});

export const bet = (betNo: number, details: Partial<WireResult> = {}): WireResult => ({
  betNo,
  betReceiptId: `O/${betNo}`,
  totalStake: 10,
  totalPotentialWin: 25,
  betPrice: odds(6, 500),
  numLines: 1,
  legs: [leg(1)],
  ...details,
});

export const bonusBet = { type: 'BONUS_CASH', amount: 10, nonRedeemableAmount: 10 };

export const documentOf = (answer: PlaceBetAnswer) =>
  getPlaceBetDocument({ result: { data: answer }, liveProfitBoostMap: [], rewardBrandingMap: {}, exclusivityMap: {} });
