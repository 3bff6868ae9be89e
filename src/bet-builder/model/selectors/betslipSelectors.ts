import { createSelector } from '@reduxjs/toolkit';
import { type Choice, ChoiceFailureCode } from '#/services/betBuilder/choiceDocuments';
import { Status } from '#/services/betBuilder/experienceDocuments';
import { Flag } from '#/config/flags/flag';
import type { RootState } from '#/store/storeTypes';
import {
  type BetCombination,
  BetId,
  getBetIdFromBet,
  getBetStateKeyFromBetCombinationImpl,
  isSameBetKey,
  type ObpBetKey,
} from '../bets/betIds';
import { getBetTypesFromCombinationMap, getMainBetOf, getOfBet, listBets } from '../bets/byBet';
import { findDecision } from '../decisions/decisions';
import type { ObpEntryValue } from '../decisions/entryValue';
import { type ChoiceFailure, OBPBetPlacementStatusType, type ObpState } from '../obpState';

const nothingSelected: readonly string[] = [];
const noFailures: readonly ChoiceFailure[] = [];

const getObp = ({ obp }: RootState) => obp;

/** The betslip in use. What follows is about it, unless a bet key names another one. */
export const getStoreKey = ({ obp }: RootState) => obp.storeKey;

export const getChoices = ({ obp }: RootState) => obp.choices;
export const getChoiceById = ({ obp }: RootState, choiceId: string): Choice | undefined => obp.choices[choiceId];
export const getChoicePrice = ({ obp }: RootState, choiceId: string | undefined) => obp.prices[choiceId ?? ''];

const findChoices = (choices: ObpState['choices'], ids: readonly string[]): Choice[] =>
  ids.flatMap((id) => choices[id] ?? []);
export const getChoicesById = createSelector(
  [getChoices, (_state: RootState, choiceIds: readonly string[]) => choiceIds],
  findChoices,
);

export const getSelectedChoicesForExperience = ({ obp }: RootState): readonly string[] =>
  obp.selectedChoices[obp.storeKey ?? ''] ?? nothingSelected;
/** What is placed stays selected while its receipt is open, to be used again. Beside it, choices are on offer anew. */
export const getUnplacedChoices = createSelector(
  [getSelectedChoicesForExperience, ({ obp }: RootState) => obp.betPlacementStatus],
  (selected, status) =>
    status.type === OBPBetPlacementStatusType.SUCCESS
      ? selected.filter((id) => !status.placedChoices.choiceIds.includes(id))
      : selected,
);
/** Of a receipt. None when the betslip has lost one of its choices, or another one is in use. */
export const countReusableChoices = (state: RootState) => {
  const status = state.obp.betPlacementStatus;
  if (status.type !== OBPBetPlacementStatusType.SUCCESS) return 0;
  const { storeKey, choiceIds } = status.placedChoices;
  const selected = getSelectedChoicesForExperience(state);
  return storeKey === getStoreKey(state) && choiceIds.every((id) => selected.includes(id)) ? choiceIds.length : 0;
};
export const getSelectedChoicesCount = (state: RootState) => getSelectedChoicesForExperience(state).length;
export const getSelectedRecords = createSelector([getChoices, getSelectedChoicesForExperience], findChoices);

/** Only bets that were offered for what is selected now may be placed. */
export const getIsSelectionQuoted = (state: RootState): boolean => {
  const selected = getSelectedChoicesForExperience(state);
  const quoted = state.obp.quotedSelections[getStoreKey(state) ?? ''];
  return quoted?.length === selected.length && quoted.every((id) => selected.includes(id));
};

export const getEventsInBetslip = createSelector([getSelectedRecords], (choices) => [
  ...new Set(choices.flatMap(({ sportexEventId }) => (sportexEventId === undefined ? [] : String(sportexEventId)))),
]);

export const getCombinationMap = ({ obp }: RootState) => (obp.storeKey ? obp.betCombinations[obp.storeKey] : undefined);
export const getSingleBet = (state: RootState, choiceId: string) =>
  getOfBet(getCombinationMap(state), { id: BetId.OBP_SINGLE, choiceId });
export const getSameGameBet = (state: RootState, eventId: string) =>
  getOfBet(getCombinationMap(state), { id: BetId.OBP_SAME_GAME, eventId });
/** The bet that the fast bet works on. */
export const getMainBetCombination = createSelector([getCombinationMap], getMainBetOf);

export const getChoiceFailures = ({ obp }: RootState): readonly ChoiceFailure[] =>
  obp.choiceFailures[obp.storeKey ?? ''] ?? noFailures;

/** Codes of a choice that can't be bet on at the moment. */
export const priceSuspendedErrors: readonly string[] = [
  ChoiceFailureCode.CHOICE_SUSPENDED,
  ChoiceFailureCode.CHOICE_CLOSED,
  ChoiceFailureCode.CHOICE_NOT_FOUND,
  ChoiceFailureCode.PROBABILITY_NOT_FOUND,
  ChoiceFailureCode.SERVER_ERROR,
];

const isAboutCombining = ({ failureCode }: ChoiceFailure) =>
  failureCode === ChoiceFailureCode.INVALID_COMBINABLE_CHOICE;

/** Selected choices that don't go with the others. */
export const getUncombinableChoices = createSelector([getSelectedRecords, getChoiceFailures], (choices, failures) => {
  const failed = new Set(failures.filter(isAboutCombining).map(({ failedChoice }) => failedChoice));
  return choices.filter(({ id }) => failed.has(id));
});

/** Selected choices that the service refuses, or whose game is no longer known: the customer can only remove them. */
export const getUnavailableChoices = createSelector(
  [getSelectedRecords, getChoiceFailures, ({ obp }: RootState) => obp.experiencesV2],
  (choices, failures, experiences) => {
    const refused = new Set(
      failures.filter((failure) => !isAboutCombining(failure)).map(({ failedChoice }) => failedChoice),
    );
    const isOfUnknownGame = ({ sportexEventId }: Choice) =>
      QVFeatureFlags.get(Flag.ZEP_USE_CHAPI) && !(String(sportexEventId) in experiences);
    return choices.filter((choice) => refused.has(choice.id) || isOfUnknownGame(choice));
  },
);

export const getIsAnySelectedChoicesSuspended = createSelector([getSelectedRecords], (choices) =>
  choices.some(({ status }) => status !== Status.Active),
);

/** The choices of a bet: those of the parlay of all singles are the singles' own. */
export const getChoicesFromBetCombination = createSelector(
  [getObp, (_state: RootState, bet: BetCombination) => bet],
  (obp, bet) => {
    if (!obp.storeKey) return [];
    const bets =
      getBetIdFromBet(bet) === BetId.OBP_PARLAY
        ? Object.values(getBetTypesFromCombinationMap(obp.betCombinations[obp.storeKey]).singles)
        : [bet];
    return findChoices(
      obp.choices,
      bets.flatMap(({ choiceCombinations }) => choiceCombinations.map(({ choiceId }) => choiceId)),
    );
  },
);

export const getBetStateKeyFromBetCombination = createSelector(
  [getStoreKey, (_state: RootState, bet: BetCombination | undefined) => bet, getChoices],
  (storeKey, bet, choices) => getBetStateKeyFromBetCombinationImpl(storeKey, bet, { choices }),
);

/** A plain look-up: it gives the stored record itself. */
export const getEntryValueFromBetKey = ({ obp }: RootState, betKey: ObpBetKey | undefined): ObpEntryValue | undefined =>
  getOfBet(obp.entryValues[betKey?.storeKey ?? ''], betKey);

export const getDecision = ({ obp }: RootState, betKey: ObpBetKey) => findDecision(obp, betKey);

export interface BetToPlace {
  bet: BetCombination;
  entryValue: ObpEntryValue;
}

const getBetsWithWagers = createSelector([getObp], (obp) => {
  const { storeKey = '' } = obp;
  return listBets(obp.betCombinations[storeKey]).flatMap((bet) => {
    const betKey = getBetStateKeyFromBetCombinationImpl(storeKey, bet, obp);
    const entryValue = getOfBet(obp.entryValues[storeKey], betKey);
    return betKey && entryValue?.WAGER.decimal !== undefined ? [{ bet, betKey, entryValue }] : [];
  });
});

export const hasAnyWagers = (state: RootState) => getBetsWithWagers(state).length > 0;
/** Of the bets that stand in a section of their own, beside the one on all. */
export const getHasWagerBeside = (state: RootState, id: BetId) =>
  getBetsWithWagers(state).some(({ bet, betKey }) => betKey.id === id && !bet.isOnAll);

/** The bets that the customer wants, good or not; with `onlyBet` no other than the one on screen. */
export const getWageredBets = createSelector(
  [getBetsWithWagers, (_state: RootState, onlyBet?: ObpBetKey) => onlyBet],
  (bets, onlyBet): BetToPlace[] =>
    bets
      .filter(({ betKey }) => !onlyBet || isSameBetKey(betKey, onlyBet))
      .map(({ bet, entryValue }) => ({ bet, entryValue })),
);

/** Those of them that can be placed. */
export const getValidBetsWithWagers = createSelector([getWageredBets], (bets) =>
  bets.filter(({ entryValue: { WAGER, TO_WIN } }) => !WAGER.error && !TO_WIN.error),
);

export const getOBPBetPlacementStatus = ({ obp }: RootState) => obp.betPlacementStatus;
export const getIsRequestingBets = ({ obp }: RootState) => obp.betslip.isRequestingBets;
export const getAreObpSinglesExpanded = ({ obp }: RootState) => obp.betslip.singlesExpanded;
export const getAreSgpsExpanded = ({ obp }: RootState) => obp.betslip.sameGameParlaysExpanded;
export const getIsBetslipOverlayVisible = ({ obp }: RootState) => obp.betslip.isOverlayVisible;
export const getIsKelvoraBetslipBannerVisible = ({ obp }: RootState) => !obp.kelvoraBetslipInfoDismissed;
export const getIsFastBetFocused = ({ obp }: RootState) => obp.betslip.isFastBetFocused;
