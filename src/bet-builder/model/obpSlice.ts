import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Choice, ChoiceFailureCode, QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import type { OddsRecord } from '#/services/documents/odds';
import { completeRestoredState } from '#/store/core/completeRestoredState';
import type { EntryValue } from '#/store/maths/betInput';
import type { OddsChange } from '#/store/prices/movement';

export const ObpBetslipMode = { STRAIGHTS: 'STRAIGHTS', CLOSED: 'CLOSED' } as const;
export type ObpBetslipMode = (typeof ObpBetslipMode)[keyof typeof ObpBetslipMode];

/** The main betslip names its states alike: one handler of errors serves both. */
export const OBPBetPlacementStatusType = {
  NOT_PLACING_BET: 'NotPlacingBet',
  PLACING_BET: 'PlacingBet',
  SUCCESS: 'Success',
  ERROR: 'Error',
} as const;

export type ObpBetPlacementStatus =
  | { type: typeof OBPBetPlacementStatusType.NOT_PLACING_BET }
  | { type: typeof OBPBetPlacementStatusType.PLACING_BET }
  | { type: typeof OBPBetPlacementStatusType.SUCCESS; receiptScreen?: unknown }
  | { type: typeof OBPBetPlacementStatusType.ERROR; code: string; reason?: string };

type Combination = QuoteAnswer['betCombinations'][number] & {
  isSGM: boolean;
  oddsChange?: OddsChange;
  appliedRewardId?: string;
};

/** One value for each bet of a betslip: of a single under its choice id; of same game parlays by event id. */
export type ByBet<Value> = Record<string, Value | Record<string, Value>>;

/** "By betslip" means: "global", or the key of one event's experience. */
export interface ObpState {
  /** The betslip in use. */
  storeKey?: string;
  currentExperience?: string;
  /** Where the bet builder was opened. */
  currentPageSource?: Record<string, unknown>;
  choices: Record<string, Choice>;
  /** Choice ids in the order of selection, by betslip. */
  selectedChoices: Record<string, string[]>;
  prices: Record<string, { winAvgOdds?: OddsRecord; error?: string }>;
  betCombinations: Record<string, ByBet<Combination>>;
  choiceFailures: Record<string, { failedChoice: string; failureCode: ChoiceFailureCode }[]>;
  /** The selection for which the last quote of a betslip was asked: only that may be placed. */
  quotedSelections: Record<string, string[]>;
  entryValues: Record<string, ByBet<EntryValue>>;
  rewards: Record<string, Record<string, unknown>>;
  /** By experience key. */
  experiences: Record<string, object>;
  /** By event id. */
  experiencesV2: Record<string, object>;
  activeExperiences: { competitions?: unknown; events?: unknown; firstEvent?: unknown };
  betslip: {
    isRequestingBets: boolean;
    singlesExpanded: boolean;
    sameGameParlaysExpanded: boolean;
    isOverlayVisible: boolean;
  };
  kelvoraBetslipInfoDismissed: boolean;
  betslipMode: ObpBetslipMode;
  betPlacementStatus: ObpBetPlacementStatus;
}

const idle: ObpBetPlacementStatus = { type: OBPBetPlacementStatusType.NOT_PLACING_BET };

export const INITIAL_OBP_STATE: ObpState = {
  choices: {},
  selectedChoices: {},
  prices: {},
  betCombinations: {},
  choiceFailures: {},
  quotedSelections: {},
  entryValues: {},
  rewards: {},
  experiences: {},
  experiencesV2: {},
  activeExperiences: {},
  betslip: {
    isRequestingBets: false,
    singlesExpanded: false,
    sameGameParlaysExpanded: false,
    isOverlayVisible: false,
  },
  kelvoraBetslipInfoDismissed: false,
  betslipMode: ObpBetslipMode.CLOSED,
  betPlacementStatus: idle,
};

const obpSlice = createSlice({
  name: 'obp',
  initialState: INITIAL_OBP_STATE,
  reducers: {
    placeObpBetSuccess: (state, { payload }: PayloadAction<{ receiptScreen?: unknown } | undefined>) => {
      state.betPlacementStatus = { type: OBPBetPlacementStatusType.SUCCESS, receiptScreen: payload?.receiptScreen };
    },
    placeObpBetError: (state, { payload }: PayloadAction<{ code: string; reason?: string }>) => {
      state.betPlacementStatus = { type: OBPBetPlacementStatusType.ERROR, code: payload.code, reason: payload.reason };
    },
    notPlacingObpBet: (state) => {
      state.betPlacementStatus = idle;
    },
  },
});

export const obpActions = obpSlice.actions;
export const obpReducer = completeRestoredState(obpSlice.reducer, INITIAL_OBP_STATE);
/** Choices may stay for the next customer, but not what the last one wanted to bet on them. */
export function withoutCustomersObpBets(former: ObpState): ObpState {
  const { betCombinations, quotedSelections, entryValues, rewards, betPlacementStatus } = INITIAL_OBP_STATE;
  return { ...former, betCombinations, quotedSelections, entryValues, rewards, betPlacementStatus };
}

export const getOBPBetPlacementStatus = (state: { obp: ObpState }) => state.obp.betPlacementStatus;
