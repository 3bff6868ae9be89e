import { PlaceBetRespCode, type PlaceBetResultCode } from '../documents/betting';
import type { OddsRecord } from '../documents/odds';
import { entriesWith } from '../documents/readAnswer';
import { parseOdds } from '../documents/records/oddsRecord';
import type { BetRunner, BetWallet, EdgeContext } from './betDefinitions';
import type { AdaptiveTags, ReceiptMarks } from './receiptBranding';
import { getRewardUsedInBetReceipt, type RewardUsed } from './rewardUsed';

interface PlacedLeg {
  leg: {
    betRunners?: BetRunner[];
    /** On a baseball bet the first one names the pitcher. */
    options?: { name?: string }[];
    legGroup?: string;
    edgeContexts?: EdgeContext[];
  };
  winOdds?: OddsRecord;
}

interface WireResult {
  betNo: number;
  resultCode?: PlaceBetResultCode;
  betReceiptId?: string;
  betId?: string;
  /** In dollars. */
  totalStake?: number;
  totalPotentialWin?: number;
  betPrice?: OddsRecord;
  /** Before a boost or a change. */
  originalBetPrice?: OddsRecord;
  runners?: BetRunner[];
  legs?: PlacedLeg[];
  numLines?: number;
  betModifiers?: unknown[];
  wallets?: BetWallet[];
  /** On top of the stake, in dollars. */
  betFee?: number;
}

export interface PlaceBetResult extends WireResult {
  rewardUsed?: RewardUsed;
  rewardBrandingMap: ReceiptMarks['brandingMap'];
  exclusivityMap: ReceiptMarks['exclusivityMap'];
}

export interface PlaceBetDocument {
  success: boolean;
  respCode: PlaceBetRespCode;
  /** The service's own words. */
  failureReason?: string;
  results: PlaceBetResult[];
}

export interface PlaceBetAnswer {
  respCode?: PlaceBetRespCode;
  failureReason?: string;
  result?: WireResult[];
}

/** A placed bet is told, whatever its answer leaves out. */
const parseRunners = (runners: BetRunner[] | undefined) => runners && entriesWith(runners, 'runner');

const parseOddsInLeg = ({ leg = {}, winOdds }: Partial<PlacedLeg>): PlacedLeg => ({
  leg: {
    betRunners: parseRunners(leg.betRunners),
    options: leg.options,
    legGroup: leg.legGroup,
    edgeContexts: leg.edgeContexts,
  },
  winOdds: parseOdds(winOdds),
});

interface Placement {
  result: { data?: PlaceBetAnswer };
  liveProfitBoostMap: readonly number[];
  rewardBrandingMap: ReceiptMarks['brandingMap'];
  exclusivityMap: ReceiptMarks['exclusivityMap'];
  adaptiveTags?: AdaptiveTags;
}

export function getPlaceBetDocument({
  result,
  liveProfitBoostMap,
  rewardBrandingMap,
  exclusivityMap,
  adaptiveTags = {},
}: Placement): PlaceBetDocument {
  const answer = result.data ?? {};
  const { respCode = PlaceBetRespCode.NETWORK_FAILURE, failureReason, result: results = [] } = answer;
  return {
    success: respCode === PlaceBetRespCode.SUCCESS,
    respCode,
    failureReason,
    results: results.map((entry) => {
      const placed = { ...toResult(entry), rewardBrandingMap, exclusivityMap };
      const rewardUsedTag = adaptiveTags[entry.betNo];
      const rewardUsed: RewardUsed | undefined = rewardUsedTag
        ? { type: 'ADAPTIVE', rewardUsedTag }
        : getRewardUsedInBetReceipt(placed, liveProfitBoostMap);
      return { ...placed, rewardUsed };
    }),
  };
}

const toResult = (entry: WireResult): WireResult => ({
  betNo: entry.betNo,
  resultCode: entry.resultCode,
  betReceiptId: entry.betReceiptId,
  totalStake: entry.totalStake,
  totalPotentialWin: entry.totalPotentialWin,
  betPrice: parseOdds(entry.betPrice),
  // The first one has the reason of a refusal, whatever else it says.
  runners: entry.runners?.[0]?.failureCode ? entry.runners : parseRunners(entry.runners),
  legs: entry.legs?.map(parseOddsInLeg),
  numLines: entry.numLines,
  betModifiers: entry.betModifiers,
  wallets: entry.wallets,
  originalBetPrice: parseOdds(entry.originalBetPrice),
  betId: entry.betId,
  betFee: entry.betFee,
});
