import type { Choice, ChoiceFailureCode } from '#/services/betBuilder/choiceDocuments';
import type { OddsRecord } from '#/services/documents/odds';
import type { CombinationMap, ByBet } from './bets/byBet';
import type { ExperienceState } from './cards/cardExperience';
import type { KeptDecision } from './decisions/decisions';
import type { ObpEntryValue } from './decisions/entryValue';
import type { ActiveExperiences } from './experiences/activeExperiences';
import type { EventExperience } from './experiences/experienceReducers';
import type { ObpReceiptScreen } from './receipts/receiptScreen';
import type { OfferedRewards } from './betRewards/rewardReducers';

export const ObpBetslipMode = { STRAIGHTS: 'STRAIGHTS', CLOSED: 'CLOSED' } as const;
export type ObpBetslipMode = (typeof ObpBetslipMode)[keyof typeof ObpBetslipMode];

/** The main betslip names its states alike: one handler of errors serves both. */
export const OBPBetPlacementStatusType = {
  NOT_PLACING_BET: 'NotPlacingBet',
  PLACING_BET: 'PlacingBet',
  SUCCESS: 'Success',
  ERROR: 'Error',
} as const;

export interface PlacedChoices {
  storeKey: string;
  choiceIds: string[];
}

export interface PlacedObpBets {
  /** Nothing where the service says no more than that the bets are placed. */
  receiptScreen?: ObpReceiptScreen;
  /** Refused while the others were taken. */
  unplacedBets?: number;
  /** They leave their betslip with the receipt; what has been added since the press stays. */
  placedChoices: PlacedChoices;
}

export type ObpBetPlacementStatus =
  | { type: typeof OBPBetPlacementStatusType.NOT_PLACING_BET }
  /** With all that was chosen at the press: a link may lead to other choices meanwhile. */
  | { type: typeof OBPBetPlacementStatusType.PLACING_BET; placedChoices: PlacedChoices }
  | ({ type: typeof OBPBetPlacementStatusType.SUCCESS } & PlacedObpBets)
  | { type: typeof OBPBetPlacementStatusType.ERROR; code: string; reason?: string; about?: string };

/** Of a choice as a single, or why it has none. */
export interface ChoicePrice {
  winAvgOdds?: OddsRecord;
  error?: string;
}

export interface ChoiceFailure {
  failedChoice: string;
  failureCode: ChoiceFailureCode;
}

/** Where the bet builder was opened, for analytics. */
export interface ObpPageSource {
  tab?: string;
  couponPillActive?: string;
  pageName?: string;
  pagePath?: string;
  source?: string;
  eventDetails?: { competition?: string; eventName?: string; eventId?: string };
}

/** "By betslip" means: "global", or the key of one event's experience. */
export interface ObpState {
  /** The betslip in use. */
  storeKey?: string;
  currentExperience?: string;
  currentPageSource?: ObpPageSource;
  choices: Record<string, Choice>;
  /** Choice ids in the order of selection, by betslip. */
  selectedChoices: Record<string, string[]>;
  /** Whoever has gone on with them last wasn't logged in. */
  isVisitors: boolean;
  prices: Record<string, ChoicePrice>;
  betCombinations: Record<string, CombinationMap>;
  choiceFailures: Record<string, ChoiceFailure[]>;
  /** The selection for which the last quote of a betslip was asked: only that may be placed. */
  quotedSelections: Record<string, string[]>;
  /** What the customer has decided about their bets. */
  decisions: Record<string, KeptDecision[]>;
  /** What follows from that for the bets on offer, as `appliedRewardId` does: nobody else writes it. */
  entryValues: Record<string, ByBet<ObpEntryValue>>;
  rewards: Record<string, OfferedRewards>;
  /** By experience key: where the app itself puts the choices of cards together. */
  experiences: Record<string, ExperienceState>;
  /** By event id: where the content service does. */
  experiencesV2: Record<string, EventExperience>;
  activeExperiences: ActiveExperiences;
  /** Of each page of the bet builder, also behind others, the game that it shows. */
  openGames: string[];
  betslip: {
    isRequestingBets: boolean;
    /** The last one, after several attempts. */
    hasQuoteFailed: boolean;
    singlesExpanded: boolean;
    sameGameParlaysExpanded: boolean;
    isOverlayVisible: boolean;
    /** The keyboard belongs to the wager of the fast bet: its panel stands above it. */
    isFastBetFocused: boolean;
  };
  kelvoraBetslipInfoDismissed: boolean;
  betslipMode: ObpBetslipMode;
  betPlacementStatus: ObpBetPlacementStatus;
}

export const INITIAL_OBP_STATE: ObpState = {
  choices: {},
  selectedChoices: {},
  isVisitors: false,
  prices: {},
  betCombinations: {},
  choiceFailures: {},
  quotedSelections: {},
  decisions: {},
  entryValues: {},
  rewards: {},
  experiences: {},
  experiencesV2: {},
  activeExperiences: { competitions: {}, events: {} },
  openGames: [],
  betslip: {
    isRequestingBets: false,
    hasQuoteFailed: false,
    singlesExpanded: true,
    sameGameParlaysExpanded: false,
    isOverlayVisible: false,
    isFastBetFocused: false,
  },
  kelvoraBetslipInfoDismissed: false,
  betslipMode: ObpBetslipMode.CLOSED,
  betPlacementStatus: { type: OBPBetPlacementStatusType.NOT_PLACING_BET },
};
