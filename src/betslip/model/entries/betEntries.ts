import { type BetInputField, type BetKey, BetStateId, type EntryValue } from '#/store/maths/betInput';
import type { Bet, BetslipState, BetWithOdds, SameGameParlay } from '../betslipTypes';
import { PARLAY_BET_KEY, SGP_MULTI_BET_KEY } from './betKeys';

/** The one status of a same game parlay that carries a bet. */
const BETTABLE = 'BETTABLE' satisfies SameGameParlay['type'];
export const isBettableSGP = (entry: SameGameParlay | undefined) => entry?.type === BETTABLE;

export function getSameGameParlayBet(
  { sameGameParlay }: BetslipState,
  eventId: number | string,
): BetWithOdds | undefined {
  const entry = sameGameParlay[eventId];
  return isBettableSGP(entry) ? entry?.betWithOdds : undefined;
}

export const getTeaserWithOdds = (betslip: BetslipState, groupId: number): BetWithOdds | undefined =>
  betslip.teaser.bets[groupId]?.teaserBet;

// Where each kind of bet lies on the betslip.
export const singlesEntryResolver = (betslip: BetslipState, marketSelectionId: string) =>
  betslip.selections[marketSelectionId];
export const parlayEntryResolver = (betslip?: BetslipState) => betslip?.parlay.betWithOdds?.bet;
export const roundRobinEntryResolver = (betslip: BetslipState, betType: string) =>
  betslip.roundRobin.bets[betType]?.bet;
export const sameGameEntryResolver = (betslip: BetslipState, eventId: number | string) =>
  getSameGameParlayBet(betslip, eventId)?.bet;
export const teaserEntryResolver = (betslip: BetslipState, groupId: number) => getTeaserWithOdds(betslip, groupId)?.bet;
export const sameGameMultipleEntryResolver = (betslip: BetslipState) => betslip.sameGameMultiples.betWithOdds?.bet;

/** The bet that the key names. */
export function resolveEntry(betslip: BetslipState, betKey: BetKey): Bet | undefined {
  switch (betKey.id) {
    case BetStateId.SINGLE:
      return singlesEntryResolver(betslip, betKey.marketSelectionId);
    case BetStateId.PARLAY:
      return parlayEntryResolver(betslip);
    case BetStateId.ROUND_ROBIN:
      return roundRobinEntryResolver(betslip, betKey.betType);
    case BetStateId.SAME_GAME:
      return sameGameEntryResolver(betslip, betKey.eventId);
    case BetStateId.TEASER:
      return teaserEntryResolver(betslip, betKey.groupId);
    case BetStateId.SAME_GAME_MULTIPLE:
      return sameGameMultipleEntryResolver(betslip);
    default:
      return undefined;
  }
}

/** Every bet of every view, wagered or not. */
export const listBetKeys = ({ selections, sameGameParlay, roundRobin, teaser }: BetslipState): BetKey[] => [
  ...Object.keys(selections).map((marketSelectionId) => ({ id: BetStateId.SINGLE, marketSelectionId }) as const),
  PARLAY_BET_KEY,
  SGP_MULTI_BET_KEY,
  ...Object.keys(sameGameParlay).map((eventId) => ({ id: BetStateId.SAME_GAME, eventId }) as const),
  ...Object.keys(roundRobin.bets).map((betType) => ({ id: BetStateId.ROUND_ROBIN, betType }) as const),
  ...Object.values(teaser.bets).map(({ groupId }) => ({ id: BetStateId.TEASER, groupId }) as const),
];
export const listBets = (betslip: BetslipState): Bet[] =>
  listBetKeys(betslip).flatMap((betKey) => resolveEntry(betslip, betKey) ?? []);

/** The ids of the rewards that are applied on the betslip, one for each bet. */
export const listSelectedRewards = (betslip: BetslipState): string[] =>
  listBets(betslip).flatMap(({ rewardData }) => rewardData.selectedReward || []);

export const getEntryValue = (betslip: BetslipState, betKey: BetKey): EntryValue | undefined =>
  resolveEntry(betslip, betKey)?.entryValue;

type BetWithEntry = Pick<Bet, 'entryValue'>;
const readField = (field: BetInputField, bet?: Partial<BetWithEntry>) => bet?.entryValue?.[field];

export const getText = (field: BetInputField, bet?: Partial<BetWithEntry>) =>
  readField(field, bet)?.stringFormattedValue ?? '';
export const getValue = (field: BetInputField, bet?: Partial<BetWithEntry>) => readField(field, bet)?.decimal;
export const getErrorText = (field: BetInputField, bet?: Partial<BetWithEntry>) => readField(field, bet)?.error;
