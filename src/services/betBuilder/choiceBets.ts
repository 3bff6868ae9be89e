import type { BetWallet } from '../betting/betDefinitions';
import type { OddsRecord } from '../documents/odds';
import type { Choice } from './choiceDocuments';

/** A reward that changes a bet's price. */
interface ChoiceEdgeContext {
  edge: string;
  tokenId?: number | string;
  /** In percent. */
  generosity?: number;
}

export interface ChoiceBetLeg {
  legType: 'SIMPLE_SELECTION';
  /** Legs of one bet have it in common. */
  legGroup?: string;
  choiceId: string;
  eventId: string;
  /** How far the app has seen the prices of the game. */
  hwm?: number;
  /** What the customer saw. */
  winExpectedOdds?: OddsRecord['trueOdds'];
  edgeContexts?: ChoiceEdgeContext[];
}

/** One bet on choices. Amounts are in dollars. */
export interface ChoiceBetDefinition {
  betNo: number;
  betType?: string;
  /** Of the quoted bet. */
  betReference?: string;
  /** What the customer saw. */
  winExpectedOdds?: Pick<OddsRecord, 'trueOdds'>;
  stakePerLine: number;
  choices: ChoiceBetLeg[];
  /** The bonus bet that pays. */
  wallets: BetWallet[];
  /** What the customer has agreed to. */
  betFee?: number;
}

export interface ChoiceBetRequest {
  /** The service takes a reference once: the same again brings the same answer and costs no second stake. */
  customerRef: string;
  acceptLowerOdds: boolean;
  useAvailableBonus: boolean;
  betDefinitions: readonly ChoiceBetDefinition[];
}

export const ChoiceBetRespCode = { SUCCESS: 'SUCCESS', BET_PLACEMENT_FAILURE: 'BET_PLACEMENT_FAILURE' } as const;

/** A bet of an answer. Amounts are in dollars. */
export interface ChoiceBetResult {
  betNo?: number;
  resultCode?: string;
  betReceiptId?: string;
  betId?: string;
  totalStake?: number;
  totalPotentialWin?: number;
  /** Told by the list of bets, they say what that has. */
  choices?: Choice[];
  betPrice?: OddsRecord;
  /** Before a boost. */
  originalBetPrice?: OddsRecord;
  betModifiers?: unknown[];
  edgeContexts?: { edge?: string; generosity?: number }[];
  wallets?: BetWallet[];
  betFee?: number;
  /** ISO 8601. */
  betPlacedTime?: string;
}

/** How the placement of bets made of choices ended. */
export interface ChoiceBetAnswer {
  respCode?: string;
  failureReason?: string;
  result?: ChoiceBetResult[];
}
