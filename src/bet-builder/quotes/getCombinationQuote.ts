import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId, isLoggedIn } from '#/config/session/sessionSelectors';
import { type Choice, ChoiceFailureCode, type QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import type { OperationHandle } from '#/services/http/httpTypes';
import { describeFailure } from '#/services/http/describeFailure';
import type { CombinationQuoteRequest } from '#/services/betBuilder/choiceMethods';
import type { AppDispatch, AppThunk, RootState } from '#/store/storeTypes';
import { obpActions } from '../model/obpSlice';
import {
  getIsSelectionQuoted,
  getSelectedChoicesForExperience,
  getStoreKey,
  hasAnyWagers,
} from '../model/selectors/betslipSelectors';
import { type ChoiceParams, getChapiChoiceParams, getChoiceRecordsById } from './choiceParams';

interface Quote {
  getCombinationQuote(request: CombinationQuoteRequest, usesPricePolicy: boolean): OperationHandle<QuoteAnswer>;
  dispatch: AppDispatch;
  getState(): RootState;
  options: { choiceParams: ChoiceParams; requiresQIBPricePolicy: boolean; isProfitBoostsEnabled: boolean };
}

// The pricing service may take three attempts: its answers come in any order. Quotes are numbered as they are asked for.
let lastAsked = 0;
let lastStored = 0;
const outstanding = new Set<number>();

export const isQuoteOutstanding = () => outstanding.size > 0;

const withoutBoosts = (answer: QuoteAnswer): QuoteAnswer => ({
  ...answer,
  betCombinations: answer.betCombinations.map((bet) => ({ ...bet, edgeOffers: [] })),
});

/** Of a selection whose game is no longer known nobody was asked: the bets go without it, and the customer is told. */
function withChoicesLeftOut(answer: QuoteAnswer, selection: readonly string[], asked: ChoiceParams): QuoteAnswer {
  const failureCode = ChoiceFailureCode.CHOICE_NOT_FOUND;
  const leftOut = selection.filter((id) => !asked.some(({ choiceId }) => choiceId === id));
  const failures = leftOut.map((failedChoice) => ({ failedChoice, failureCode }));
  return { ...answer, choiceFailures: [...answer.choiceFailures, ...failures] };
}

/** Asks for the bets that the selected choices make possible. An answer for another selection is none. */
export async function getCombinationQuote({ getCombinationQuote: ask, dispatch, getState, options }: Quote) {
  const { choiceParams, requiresQIBPricePolicy, isProfitBoostsEnabled } = options;
  const former = getState();
  const storeKey = getStoreKey(former) ?? '';
  const selection = getSelectedChoicesForExperience(former);
  lastAsked += 1;
  const number = lastAsked;
  outstanding.add(number);
  const isStillWanted = () =>
    number > lastStored &&
    getStoreKey(getState()) === storeKey &&
    getSelectedChoicesForExperience(getState()) === selection;

  // A live game has news all the time: the last price stays on show until the next one comes.
  if (choiceParams.length > 1 && !getIsSelectionQuoted(former)) dispatch(obpActions.setIsRequestingBets(true));
  try {
    const answer = await ask({ choices: choiceParams }, requiresQIBPricePolicy).promise;
    if (isStillWanted()) {
      lastStored = number;
      dispatch(obpActions.receiveCombinationQuote(withChoicesLeftOut(answer, selection, choiceParams)));
      // Whoever has logged in or out meanwhile has other rewards, or none.
      const isForAnother = getUserId(getState()) !== getUserId(former);
      const offered = isProfitBoostsEnabled ? answer : withoutBoosts(answer);
      const rewards = isForAnother ? { ...answer, betCombinations: [] } : offered;
      dispatch(obpActions.receiveRewards({ ...rewards, isForNobody: isForAnother || !isLoggedIn(former) }));
      dispatch(obpActions.setQuotedSelection({ storeKey, choiceIds: [...selection] }));
    }
  } catch (error) {
    console.warn('QIB combination request error', describeFailure(error));
    // What fails late says nothing of another selection, or of one that has its price by now.
    if (isStillWanted()) dispatch(obpActions.noteFailedQuote());
  } finally {
    outstanding.delete(number);
    const isAwaited = !getIsSelectionQuoted(getState()) && [...outstanding].some((other) => other > number);
    if (!isAwaited) dispatch(obpActions.setIsRequestingBets(false));
  }
}

interface SelectionInState {
  state: RootState;
  selectedChoiceIds: readonly string[];
  choicesMap: Readonly<Record<string, Choice>>;
}

/** Quotes all that is selected. How the pricing service knows the choices depends on where their cards come from. */
export const quoteSelection =
  (getChoiceParams: (selection: SelectionInState) => ChoiceParams): AppThunk<Promise<void>> =>
  async (dispatch, getState, { featureFlags, methods }) => {
    const state = getState();
    const selectedChoiceIds = getSelectedChoicesForExperience(state);
    if (selectedChoiceIds.length === 0) return;
    const choicesMap = getChoiceRecordsById(state, selectedChoiceIds);
    const choiceParams = getChoiceParams({ state, choicesMap, selectedChoiceIds });
    // As long as none of their games is known.
    if (choiceParams.length === 0) return;
    await getCombinationQuote({
      getCombinationQuote: methods[HostType.QIB].getCombinationQuoteForChoices,
      dispatch,
      getState,
      options: {
        choiceParams,
        requiresQIBPricePolicy: hasAnyWagers(state),
        isProfitBoostsEnabled: Boolean(featureFlags.get(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112)),
      },
    });
  };

/** For the cards of the content service; those of the earlier kind have quotes of their own. */
export const getCombinationQuoteThunk =
  (): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { featureFlags }) => {
    if (featureFlags.get(Flag.ZEP_USE_CHAPI)) await dispatch(quoteSelection(getChapiChoiceParams));
    else dispatch(obpActions.setIsRequestingBets(false));
  };
