import { expect, test } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { BetId } from '#/bet-builder/model/bets/betIds';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { getEntryValueFromBetKey, getIsSelectionQuoted } from '#/bet-builder/model/selectors/betslipSelectors';
import { betslipActions, clearPlacedSelections } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { BetType } from '#/services/documents/betting';
import { adoptStoredBets, getPersistedState, setPersistedState } from '#/store/preload/persistedState';
import type { Dependencies } from '../dependencies';
import { createAppStore } from './createAppStore';

/** Each tab has a store of its own, over one storage. */
function openTab(storage = createTestStorage()) {
  const store = createAppStore({ storage } as unknown as Dependencies, 'NJ', 'US', {}, null);
  store.dispatch(obpActions.setStoreKey({ experienceKey: 'game', isGlobalBetslipEnabled: true }));
  return {
    store,
    select(id: number) {
      store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: id }] }));
      store.dispatch(obpActions.selectChoiceByUser({ choiceId: `1.1-${id}`, storeKey: 'global' }));
    },
    adopt: () => store.dispatch(adoptStoredBets(getPersistedState(storage))),
    save: () => setPersistedState(storage, store.getState()),
    read: () => [
      Object.keys(store.getState().betslip.selections),
      Object.values(store.getState().obp.selectedChoices).flat(),
    ],
  };
}

test('over a receipt a tab follows the others: what it placed stays until that is closed, then what they chose', () => {
  createTestFlags();
  const storage = createTestStorage();
  const tab = openTab(storage);
  const { dispatch, getState } = tab.store;
  for (const id of [1, 2]) tab.select(id);
  dispatch(betslipActions.placeBet({}));
  dispatch(betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } }));
  dispatch(obpActions.placingObpBet());
  dispatch(obpActions.placeObpBetSuccess({}));
  tab.save();

  const other = openTab(storage);
  expect(other.read()).toEqual([[], []]);
  // One of them once more, and a new one.
  for (const id of [2, 3]) other.select(id);
  const betKey = { id: BetId.OBP_PARLAY, storeKey: 'global' };
  const single = (choiceId: string) => ({ betType: BetType.SINGLE, choiceCombinations: [{ choiceId }] });
  other.store.dispatch(
    obpActions.receiveCombinationQuote({
      betCombinations: [{ betType: BetType.DOUBLE, choiceCombinations: [] }, single('1.1-2'), single('1.1-3')],
      choiceFailures: [],
    }),
  );
  other.store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '10' }));
  other.save();
  tab.adopt();
  expect(tab.read().map((ids) => ids.toSorted())).toEqual(Array(2).fill(['1.1-1', '1.1-2', '1.1-3']));
  // As this one is left, it takes nothing from the other.
  tab.save();
  other.adopt();
  expect(other.read()).toEqual(Array(2).fill(['1.1-2', '1.1-3']));

  dispatch(clearPlacedSelections(getState().betslip));
  dispatch(obpActions.clearPlacedChoices());
  expect(tab.read()).toEqual(Array(2).fill(['1.1-2', '1.1-3']));
  for (const { store } of [tab, other]) {
    expect(getEntryValueFromBetKey(store.getState(), betKey)?.WAGER.decimal).toBe(10);
  }
});

test('bets that another tab has quoted are not taken for those of the selection that this one had quoted', () => {
  createTestFlags();
  const storage = createTestStorage();
  const [tab, other] = [openTab(storage), openTab(storage)];
  for (const id of [1, 2, 3]) tab.select(id);
  tab.store.dispatch(obpActions.setQuotedSelection({ storeKey: 'global', choiceIds: ['1.1-1', '1.1-2', '1.1-3'] }));
  // There the first one was taken off, and on again: its bets are still those without it.
  for (const id of [2, 3, 1]) other.select(id);
  other.save();
  tab.adopt();
  expect(getIsSelectionQuoted(tab.store.getState())).toBe(false);
});

test('what is chosen on one tab before a log-in stays also on another one that hears of the last log-out late', () => {
  createTestFlags();
  const storage = createTestStorage();
  const [tab, other] = [openTab(storage), openTab(storage)];
  for (const { store } of [tab, other]) store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  tab.store.dispatch(accountActions.logout());
  tab.select(1);
  tab.save();
  other.adopt();
  other.store.dispatch(accountActions.logout());
  other.store.dispatch(accountActions.setUserDetails({ userId: 'bob' }));
  expect(other.read()).toEqual([['1.1-1'], ['1.1-1']]);
});
