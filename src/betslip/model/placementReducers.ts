import type { PayloadAction } from '@reduxjs/toolkit';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { getRewardBaseId } from '#/services/documents/rewardMarkers';
import { getRunnerId } from '#/store/core/getRunnerId';
import { BetStateId } from '#/store/maths/betInput';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { isOnLegs } from '#/store/maths/seenBet';
import { OddsChange } from '#/store/prices/movement';
import type { BetNowSource } from './betNowSource';
import { type BetLeg, type BetslipState, type PlacingBetStatus, QuickActionMode } from './betslipTypes';
import { forgetAbsentBets, forgetDecisions, multiples } from './decisions/decisions';
import { createReceiptScreen } from './receipts/createReceiptScreen';

/** What travels with a placement, for the analytics. */
interface PlacementDetails {
  betDefinitions?: readonly BetDefinition[];
  module?: string;
  additionalAnalytics?: Readonly<Record<string, unknown>>;
}

interface PlacementSuccess extends PlacementDetails {
  doc: PlaceBetDocument;
  unplacedBets?: number;
  /** Of these bets. */
  unplacedSelections?: string[];
  /** Of bets that the customer no longer waits for; otherwise all that stood there at the press. */
  placedSelections?: string[];
  currentOddsDisplayType?: OddsDisplayType;
}

interface PlacementFailure extends PlacementDetails {
  code: string;
  /** The service's own words. */
  reason?: string;
  about?: string;
  source?: BetNowSource;
  doc?: Partial<Pick<PlaceBetDocument, 'results'>>;
  forceCheckingOdds?: boolean;
}

export const idle: PlacingBetStatus = { type: 'NotPlacingBet' };

/** All that stood on the betslip when the customer pressed, or stands there now. */
export const findPlacedSelections = ({ placingBetStatus, selections }: BetslipState) =>
  'placedSelections' in placingBetStatus ? placingBetStatus.placedSelections : Object.keys(selections);

const listUsedRewards = ({ legs = [], wallets = [], appliedRewards = [] }: BetDefinition) =>
  [
    ...legs.flatMap(({ edgeContexts = [] }) => edgeContexts.map(({ tokenId }) => tokenId)),
    ...wallets.map(({ walletId }) => walletId),
    ...appliedRewards.map(({ rewardId }) => rewardId),
  ].flatMap((id) => (id === undefined ? [] : getRewardBaseId(id)));

/** A placed bet has done with its reward: who bets on the same selections once more doesn't miss it. */
function endUsedRewards({ decisions }: BetslipState, placed: readonly BetDefinition[]) {
  for (const bet of placed) {
    const runners = (bet.legs ?? []).flatMap(({ betRunners = [] }) =>
      betRunners.map(({ runner }) => getRunnerId(runner)),
    );
    const rewards = listUsedRewards(bet);
    for (const decision of decisions) {
      if (decision.reward && rewards.includes(decision.reward.id) && isOnLegs(decision, runners))
        delete decision.reward;
    }
  }
}

/** How the placement goes that the customer waits for, and what is known of earlier ones. */
export const placementReducers = {
  /** The customer goes on with the odds and lines that they have read. The runners' own prices hear of it, too. */
  acceptMovements: (state: BetslipState, _action: PayloadAction<{ runners: readonly BetLeg[] }>) => {
    const multiples = [state.parlay, ...Object.values(state.sameGameParlay), state.sameGameMultiples];
    const entries = [...multiples.map(({ betWithOdds }) => betWithOdds), ...Object.values(state.roundRobin.bets)];
    for (const entry of entries) if (entry) entry.oddsChange = OddsChange.NONE;
  },
  awaitPrice: (state: BetslipState) => {
    state.placingBetStatus = { type: 'AwaitingPrice' };
  },
  placeBet: (state: BetslipState, _action: PayloadAction<PlacementDetails>) => {
    state.placingBetStatus = { type: 'PlacingBet', placedSelections: findPlacedSelections(state) };
    // What the customer doesn't see as they place these must not wait for them afterwards.
    forgetAbsentBets(state, multiples);
  },
  placeBetSuccess: (state: BetslipState, { payload }: PayloadAction<PlacementSuccess>) => {
    const { doc, betDefinitions = [], currentOddsDisplayType, unplacedBets = 0, unplacedSelections = [] } = payload;
    const receiptScreen = createReceiptScreen(doc.results, betDefinitions, currentOddsDisplayType);
    // What a refused bet was on stays for the customer.
    const placedSelections = (payload.placedSelections ?? findPlacedSelections(state)).filter(
      (id) => !unplacedSelections.includes(id),
    );
    state.placingBetStatus = { type: 'Success', receiptScreen, unplacedBets, placedSelections };
    endUsedRewards(state, betDefinitions);
    // A wager on placed selections and others was not meant for those that the receipt leaves.
    const ids = Object.keys(state.selections);
    const placed = ids.filter((id) => placedSelections.includes(id));
    if (placed.length > 0 && placed.length < ids.length) forgetDecisions(state, multiples);
    // A placed bet may be on it, too: its wager would be placed again.
    if (unplacedBets > 0) forgetDecisions(state, Object.values(BetStateId));
  },
  placeBetError: (state: BetslipState, { payload }: PayloadAction<PlacementFailure>) => {
    const { code, reason, about, source, forceCheckingOdds } = payload;
    state.placingBetStatus = { type: 'Error', code, reason, about, source, forceCheckingOdds };
  },
  resetPlacingBetStatus: (state: BetslipState) => {
    state.placingBetStatus = idle;
  },
  awaitOutcome: (state: BetslipState, { payload }: PayloadAction<{ customerRef: string; key: string | undefined }>) => {
    state.unansweredBets[payload.customerRef] = payload.key;
  },
  endAwaitingOutcome: (state: BetslipState, { payload: customerRef }: PayloadAction<string>) => {
    delete state.unansweredBets[customerRef];
  },
  /** The customer bets on the same selections once more. */
  retainSelections: (state: BetslipState) => {
    state.retainedSelections = true;
    state.quickActionMode = QuickActionMode.FAST_BET;
    state.placingBetStatus = idle;
  },
};
