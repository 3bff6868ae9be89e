import { beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import type { Dependencies } from '../dependencies';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { INITIAL_OBP_STATE } from '#/bet-builder/model/obpState';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { subscribeMarket, unsubscribeMarket } from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import { saveBetActions } from '#/my-bets/model/savedBetsSlice';
import { alertActions } from '#/navigation/model/alertSlice';
import { storeSubscription } from '#/navigation/dialogs/storeSubscription';
import type { Experience } from '#/services/betBuilder/experienceDocuments';
import type { LiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import {
  eventContentReceived,
  eventUnmount,
  forgetPastGames,
  receiveMarkets,
  ReceiveMarketSource,
} from '#/store/content/contentActions';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { createAppStore } from './createAppStore';
import { setPersistedState } from '#/store/preload/persistedState';
import { selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import { BetInputField, BetStateId } from '#/store/maths/betInput';

const odds = (decimalOdds: number) => ({
  trueOdds: { decimalOdds: { decimalOdds } },
  decimalDisplayOdds: { decimalOdds },
  americanDisplayOdds: { americanOddsInt: Math.round((decimalOdds - 1) * 100) },
});
const market = (marketId: string, decimalOdds: number) => ({
  marketId,
  eventId: 7,
  marketStatus: 'OPEN' as const,
  runners: [
    {
      selectionId: 1,
      handicap: 0,
      runnerStatus: 'ACTIVE' as const,
      winRunnerOdds: odds(decimalOdds),
      previousWinRunnerOdds: [odds(1.5)],
    },
  ],
});

let dependencies: Dependencies;
const createStore = () => createAppStore(dependencies, 'NJ', 'US', {}, null);
beforeEach(() => {
  dependencies = { storage: createTestStorage() } as unknown as Dependencies;
  createTestFlags();
});

test('an asynchronous action gets the container; an observed action shows its effect', () => {
  const store = createStore();
  expect(store.dispatch((_dispatch, _getState, extra) => extra)).toBe(dependencies);
  const counts: number[] = [];
  store.observe('betslip/addToBetslip').subscribe(() => counts.push(store.getState().betslip.selectionCount));
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  expect(counts).toEqual([1]);
});

test('odds buttons tell the store once for a burst, and only of markets that still matter', () => {
  vi.useFakeTimers();
  const store = createStore();
  const { interestedPollingData } = store.getState();
  for (const marketId of ['1.1', '1.1', '1.2']) store.dispatch(subscribeMarket(marketId));
  store.dispatch(unsubscribeMarket('1.2'));
  expect(store.getState().interestedPollingData).toBe(interestedPollingData);
  vi.advanceTimersByTime(500);
  expect(store.getState().interestedPollingData.marketSubscription).toEqual(['1.1']);
  store.dispatch(unsubscribeMarket('1.1'));
  vi.advanceTimersByTime(500);
  expect(store.getState().interestedPollingData.marketSubscription).toEqual(['1.1']);
  vi.useRealTimers();
});

test('a restart brings back the betslip with its prices, and no secret', () => {
  const first = createStore();
  first.dispatch(
    receiveMarkets({ markets: { '1.1': market('1.1', 2), '1.2': market('1.2', 3) }, marketsIdsToRemove: [] }),
  );
  first.dispatch(
    betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1, runnerName: 'Harbors' }] }),
  );
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1.1-1' };
  const wager = { betKey, inputField: BetInputField.WAGER };
  first.dispatch(betslipActions.changeBetFieldByUser({ ...wager, text: '5', decimalOdds: 2 }));
  first.dispatch(betslipActions.focusInputField({ ...wager, isFocused: true }));
  setPersistedState(dependencies.storage, first.getState());
  const getWager = () => createStore().getState().betslip.selections['1.1-1']?.entryValue.WAGER;
  expect(getWager()).toEqual({ decimal: 5, stringFormattedValue: '5', updatedBy: 'USER' });

  first.dispatch(betslipActions.placeBet({}));
  first.dispatch(accountActions.setSessionDetails({ token: 'secret-token', sessionId: 's', created: new Date(0) }));
  first.dispatch(geolocationActions.locationPassed({ product: 'SB', jwt: 'secret-location' }));
  setPersistedState(dependencies.storage, first.getState());
  const stored = dependencies.storage
    .getAllKeys()
    .map((key) => dependencies.storage.getItem(key))
    .join();
  expect(stored).not.toContain('secret');

  const { betslip, cache, account } = createStore().getState();
  expect(betslip.selections['1.1-1']).toMatchObject({ name: 'Harbors' });
  expect(betslip.placingBetStatus).toEqual({ type: 'NotPlacingBet' });
  first.dispatch(betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } }));
  setPersistedState(dependencies.storage, first.getState());
  expect(createStore().getState().betslip).toMatchObject({ selections: {}, selectionCount: 0 });
  expect(cache.runnerInfos['1.1-1']?.runnerStatus).toBe('ACTIVE');
  expect(account).toMatchObject({ loginStatus: 'INITIALISING', session: { created: new Date(0) } });
});

test('after a restart wagers and saved bets are there for their customer, not for another', () => {
  const first = createStore();
  first.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  first.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1.1-1' };
  const wager = { betKey, inputField: BetInputField.WAGER, text: '5', decimalOdds: 2 };
  first.dispatch(betslipActions.changeBetFieldByUser(wager));
  first.dispatch(betslipActions.setAcceptLowerOdds(true));
  first.dispatch(saveBetActions.saveContent({ savedBetKey: 'kept', betLegs: [], savedTime: 0 }));
  setPersistedState(dependencies.storage, first.getState());

  const logIn = (userId: string) => {
    const store = createStore();
    store.dispatch(accountActions.setUserDetails({ userId }));
    const { betslip, savedBets } = store.getState();
    const wager = betslip.selections['1.1-1']?.entryValue.WAGER?.decimal;
    return [wager, betslip.acceptLowerOdds, Object.keys(savedBets.savedContent)];
  };
  expect(logIn('ann')).toEqual([5, true, ['kept']]);
  expect(logIn('bob')).toEqual([undefined, false, []]);
});

test('what is stored does not grow with the past', () => {
  const first = createStore();
  const hourInMs = 3_600_000;
  const event = (eventId: number, startsInHours: number) => ({
    eventId,
    openDate: new Date(Date.now() + startsInHours * hourInMs).toISOString(),
  });
  first.dispatch(
    eventContentReceived()({
      events: { 6: event(6, -30), 7: event(7, -1), 8: event(8, 5) },
      markets: {
        '6.1': { ...market('6.1', 2), eventId: 6 },
        '7.1': market('7.1', 2),
        '8.1': { ...market('8.1', 2), eventId: 8 },
      },
    }),
  );
  first.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: 1 }] }));
  setPersistedState(dependencies.storage, first.getState());
  const { cmsContent, runnerInfos } = createStore().getState().cache;
  expect(Object.keys(cmsContent.events)).toEqual(['7', '8']);
  expect(Object.keys(cmsContent.markets)).toEqual(['7.1']);
  expect(Object.keys(runnerInfos)).toEqual(['7.1-1']);
});

test('an app that is never ended forgets the games of the past, but none that is in use', () => {
  vi.stubGlobal('QVFeatureFlags', { get: () => true });
  const store = createStore();
  const now = Date.now();
  const openDate = new Date(now - 13 * 3_600_000).toISOString();
  const open = (eventId: number, isLeft: boolean, eventTypeId: number = EventTypeId.FOOTBALL) => {
    const markets = { [`${eventId}.1`]: { ...market(`${eventId}.1`, 2), eventId } };
    const page = {
      eventId,
      events: { [eventId]: { eventId, eventTypeId, openDate } },
      markets,
      tabs: {},
      tabsDisplayOrder: [],
    };
    store.dispatch(eventContentReceived({ incrementMountCount: true })({ ...page, page, marketBlurbs: {} }));
    store.dispatch(
      topLevelLiveStatsActions.receiveLiveStats({
        liveStats: { [eventId]: { eventId } },
      } as unknown as LiveStatsDocument),
    );
    const experience = { eventId: String(eventId), content: {} } as unknown as Experience;
    const choices = { [`choice${eventId}`]: { id: `choice${eventId}`, sportexEventId: String(eventId) } };
    store.dispatch(obpActions.setInitialChapiExperience({ experience, choices }));
    if (isLeft) store.dispatch(eventUnmount({ eventId }));
  };
  open(5, true);
  open(6, false);
  open(7, true);
  open(8, true);
  open(9, true, EventTypeId.GOLF);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: 1 }] }));
  store.dispatch(interestedPollingDataActions.addMarkets({ home: ['8.1'] }));
  store.dispatch(forgetPastGames(now));

  const { cache, liveStats, obp } = store.getState();
  const left = [cache.cmsContent.events, cache.eventRecords, liveStats.records, obp.experiencesV2];
  for (const records of left) expect(Object.keys(records)).toEqual(['6', '7', '8', '9']);
  expect(Object.keys(cache.cmsContent.markets)).toEqual(['6.1', '7.1', '8.1', '9.1']);
  expect(Object.keys(cache.runnerInfos)).toEqual(['6.1-1', '7.1-1', '8.1-1', '9.1-1']);
  expect(Object.keys(obp.choices)).toEqual(['choice6', 'choice7', 'choice8', 'choice9']);
  vi.unstubAllGlobals();
});

test('the first start knows sports, links and preferences before any request', () => {
  dependencies = {
    storage: createTestStorage({
      balanceHidden: 'TRUE',
      shouldUseBonusFunds: 'true',
      'preferences/displayOdds': 'DECIMAL_ODDS',
    }),
  } as unknown as Dependencies;
  const state = createAppStore(dependencies, 'ON', 'CA', { 'x-px': '1' }, 'ON').getState();
  expect(Object.keys(state.static.eventTypes)).toHaveLength(2 * 57);
  expect(state.static.eventTypes['7522']).toEqual(state.static.eventTypes.basketball);
  expect(state.static.links['Press&Media']?.[0]?.linkDetails.id).toBe(1004);
  expect(state.session).toMatchObject({
    sportsbookRegion: 'ON',
    country: 'CA',
    gpsRegion: 'ON',
    balanceHidden: false,
    shouldUseBonusFunds: true,
    currentOddsDisplayType: 'DECIMAL_ODDS',
  });
  expect(state.pxHeaders).toEqual({ 'x-px': '1' });
  expect(state.obp).toEqual(INITIAL_OBP_STATE);
  expect(state.cache.cmsContent.markets).toEqual({});
});

test('storage that nobody can read starts the app afresh', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue(undefined);
  for (const damaged of ['{"betslip":', '{"betslip":{"selections":null}}', '{"obp":"none"}']) {
    dependencies.storage.setItem('persistedState', damaged);
    expect(createStore().getState().betslip.selectionCount).toBe(0);
  }
  warn.mockRestore();
});

test('a betslip that another version of the app left gets what it lacks', () => {
  const leg = { marketId: '1.1', selectionId: 1 };
  const betslip = {
    currentBetType: 'PARLAY',
    selectionCount: 3,
    selections: { '1.1-1': { id: '1.1-1', name: 'Harbors', legs: [leg], rewardData: {} }, '1.2-1': { id: '1.2-1' } },
    parlay: { betWithOdds: { bet: { legs: [leg] } } },
    roundRobin: {},
  };
  dependencies.storage.setItem('persistedState', JSON.stringify({ betslip }));
  expect(createStore().getState().betslip).toMatchObject({
    selectionCount: 1,
    selections: { '1.1-1': { name: 'Harbors', entryValue: { WAGER: {} }, rewardData: { rewards: {} } } },
    parlay: {},
    roundRobin: { bets: {} },
  });
});

test('a price push moves the runners that changed and leaves all else the same objects', () => {
  const store = createStore();
  store.dispatch(
    receiveMarkets({ markets: { '1.1': market('1.1', 2), '1.2': market('1.2', 3) }, marketsIdsToRemove: [] }),
  );
  const before = store.getState();
  const push = (first: number, closed: string[] = []) =>
    store.dispatch(
      receiveMarkets(
        {
          markets: { '1.1': market('1.1', first), '1.2': market('1.2', 3), '1.3': market('1.3', 5) },
          marketsIdsToRemove: closed,
        },
        true,
        ReceiveMarketSource.SMP,
      ),
    );
  push(2.5);
  const { cache, betslip } = store.getState();
  expect(cache.runnerInfos['1.1-1']).toMatchObject({ oddsChange: 'INCREASE', handicapChange: 'NONE' });
  expect(cache.runnerInfos['1.2-1']).toBe(before.cache.runnerInfos['1.2-1']);
  expect(cache.cmsContent).toBe(before.cache.cmsContent);
  expect(betslip).toBe(before.betslip);
  push(2.5);
  expect(store.getState().cache).toBe(cache);
  const settled = store.getState();
  store.dispatch({ type: 'nobody/listens' });
  expect(store.getState()).toBe(settled);
  push(2.4, ['1.2']);
  expect(store.getState().cache.runnerInfos['1.1-1']?.oddsChange).toBe('DECREASE');
  expect(store.getState().cache.runnerInfos['1.2-1']?.runnerStatus).toBe('REMOVED');

  // The selections of the last bet may be bet on again at whatever odds, until these move.
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  store.dispatch(betslipActions.retainSelections());
  const isReused = (decimalOdds: number) => {
    push(decimalOdds);
    return store.getState().betslip.retainedSelections;
  };
  expect([isReused(2.4), isReused(2.6)]).toEqual([true, false]);
});

test('one press on a dialog runs one callback, and an old press none', () => {
  const store = createStore();
  const watch = storeSubscription(store, alertActions.clearAlert);
  const press = () => store.dispatch(alertActions.actionAlert({ dialogId: 'cash-out', buttonId: 'positive' }));
  press();
  const callback = vi.fn();
  const handles = [0, 1].map(() => watch(['cash-out'], ['positive'], callback));
  expect(callback).not.toHaveBeenCalled();
  press();
  expect(callback).toHaveBeenCalledTimes(1);
  expect(store.getState().alert.action).toBeUndefined();
  handles.forEach((handle) => handle.unsubscribe());
  press();
  expect(callback).toHaveBeenCalledTimes(1);
});

test('a reward applied to one bet is taken for the others', () => {
  const store = createStore();
  const reward = { id: 9, type: 'BONUS_BET' as const, numberOfTokens: 1, balance: 10 };
  const rewardData = { rewards: { 9: reward }, bonusBets: ['9'] };
  const newSelections = [
    { marketId: '1.1', selectionId: 1, rewardData },
    { marketId: '1.2', selectionId: 1, rewardData },
  ];
  store.dispatch(betslipActions.addToBetslip({ newSelections }));
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1.1-1' };
  store.dispatch(betslipActions.toggleReward({ betKey, rewardId: '9' }));
  const rewardsOf = (marketSelectionId: string) =>
    selectMultipleRewards({ id: BetStateId.SINGLE, marketSelectionId })(store.getState());
  expect(rewardsOf('1.1-1')).toMatchObject({
    availableRewards: 0,
    selectedReward: reward,
    rewardsByType: { BONUS_BET: [{ isSelected: true, isDisabled: false, numberOfTokensInUse: 1, value: 10 }] },
  });
  expect(rewardsOf('1.2-1').rewardsByType.BONUS_BET?.[0]).toMatchObject({ isSelected: false, isDisabled: true });
});
