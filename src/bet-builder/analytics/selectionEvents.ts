import type { Analytics } from '#/analytics/analyticsTypes';
import type { BetEvent } from '#/analytics/bets/betSummaries';
import { OBP_SOURCE, onAddToOBPBetslip, onRemoveFromOBPBetslip } from '#/analytics/bets';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { type ObpReceiptScreen, ObpReceiptType } from '../model/receipts/receiptScreen';
import {
  getChoicePrice,
  getChoicesFromBetCombination,
  getMainBetCombination,
} from '../model/selectors/betslipSelectors';
import { getEventInfo } from './getEventInfo';
import { getCurrentPageSource, getPageAnalyticsPropsFromRoute } from './pageSource';

export function logAll(analytics: Analytics, events: readonly BetEvent[]) {
  for (const { eventName, payload } of events) analytics.log(eventName, () => payload);
}

/** The decimal odds that the customer sees at a choice. */
export const getDecimalDisplayOdds = (state: RootState, choiceId: string) =>
  getChoicePrice(state, choiceId)?.winAvgOdds?.decimalDisplayOdds?.decimalOdds;

interface AddedChoices {
  choices: readonly { choice: Choice; odds?: number }[];
  betOdds?: number;
  source: string;
  /** Of the card on its page, from 1. */
  position?: number;
  cardType?: string;
  /** The title of the card where it is one of a group. */
  selectedPill?: string;
  inPlay?: boolean;
}

export function describeSelection(state: RootState, { id, description, sportexEventId }: Choice) {
  const { tab, couponPillActive, pageName } = getCurrentPageSource(state);
  return {
    choiceId: id,
    choiceDescription: description,
    ...getEventInfo(state, sportexEventId),
    tab,
    couponPillActive,
    page: pageName,
  };
}

function getCommonAddToBetslipProperties(state: RootState, added: AddedChoices) {
  const { choices, betOdds, source, position, cardType, selectedPill, inPlay } = added;
  return {
    source,
    betDecimalOdds: betOdds,
    position,
    eventLabel: cardType,
    selections: choices.map(({ choice, odds }) => ({
      ...describeSelection(state, choice),
      activeFilters: selectedPill ? [{ filterName: 'market' as const, filterValue: selectedPill }] : undefined,
      inPlay,
      source,
      position,
      selectionDecimalOdds: odds,
    })),
  };
}

export const logAddToBetslipThunk =
  (added: AddedChoices): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const payload = getCommonAddToBetslipProperties(getState(), added);
    logAll(analytics, onAddToOBPBetslip({ type: 'OBP_BET_ADD_SUCCESS', payload }));
  };

export const logAddToBetslipBlockedThunk =
  ({ error, ...added }: AddedChoices & { error: string }): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const payload = { ...getCommonAddToBetslipProperties(getState(), added), errorType: error };
    logAll(analytics, onAddToOBPBetslip({ type: 'OBP_BET_ADD_BLOCKED', payload }));
  };

/** The selections of a placed bet stay for another one. */
export const logRetainSelectionsThunk =
  ({ receiptScreen, source }: { receiptScreen: ObpReceiptScreen | undefined; source: string }): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const state = getState();
    const bet = getMainBetCombination(state);
    const selections = (bet ? getChoicesFromBetCombination(state, bet) : []).map((choice) => {
      const { eventStartTime: _start, ...selection } = describeSelection(state, choice);
      return { ...selection, source, selectionDecimalOdds: getDecimalDisplayOdds(state, choice.id) };
    });
    const odds = receiptScreen?.type === ObpReceiptType.List ? receiptScreen.totalOdds : receiptScreen?.odds.winAvgOdds;
    const payload = {
      source: OBP_SOURCE.BETSLIP,
      betDecimalOdds: odds?.decimalDisplayOdds?.decimalOdds,
      eventLabel: 're-use_selections',
      selections,
    };
    logAll(analytics, onAddToOBPBetslip({ type: 'OBP_BET_ADD_SUCCESS', payload }));
  };

interface RemovedChoice {
  choice: Choice;
  odds?: number;
  source: string;
  position?: number;
  inPlay?: boolean;
}

export const logRemoveSelectionThunk =
  ({ choice, odds, source, position, inPlay }: RemovedChoice): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const state = getState();
    const { eventStartTime: _start, ...described } = describeSelection(state, choice);
    const selection = {
      ...described,
      selectionDecimalOdds: odds ?? getDecimalDisplayOdds(state, choice.id),
      position,
      inPlay,
      source,
    };
    const payload = { source, position, selection };
    logAll(analytics, [onRemoveFromOBPBetslip({ type: 'OBP_REMOVE_SELECTION', payload })]);
  };

export const logRemoveAllSelectionsThunk =
  ({ source, inPlay }: { source: string; inPlay?: boolean }): AppThunk =>
  (_dispatch, _getState, { analytics }) => {
    const { pageName: page } = getPageAnalyticsPropsFromRoute();
    logAll(analytics, [onRemoveFromOBPBetslip({ type: 'OBP_BET_REMOVE_ALL', payload: { source, inPlay, page } })]);
  };
