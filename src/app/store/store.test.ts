/*
 * Checks the assembled store from outside: real actions go in, and the state, the storage or a
 * callback is looked at afterwards. Most tests build the store with `createStore` over a storage
 * kept in memory. A restart is played by writing the state with `setPersistedState` and creating
 * another store over the same storage. Many expectations use `toBe`, since keeping the same object
 * for unchanged state is part of what is checked.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import type { Dependencies } from '../dependencies';
import { getEventInfo } from '#/bet-builder/analytics/getEventInfo';
import { obpActions } from '#/bet-builder/model/obpSlice';
import type { ActiveExperiences } from '#/bet-builder/model/experiences/activeExperiences';
import { INITIAL_OBP_STATE } from '#/bet-builder/model/obpState';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { subscribeMarket, unsubscribeMarket } from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import { saveBetActions } from '#/my-bets/model/savedBetsSlice';
import { receiveCompetitionLayout } from '#/pages/model/competitionContentSlice';
import { alertActions } from '#/navigation/model/alertSlice';
import { storeSubscription } from '#/navigation/dialogs/storeSubscription';
import { type Experience, Status } from '#/services/betBuilder/experienceDocuments';
import type { LiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import {
  eventContentReceived,
  eventUnmount,
  receiveMarkets,
  ReceiveMarketSource,
  unusedGamesForgotten,
} from '#/store/content/contentActions';
import { createAppStore } from './createAppStore';
import { rootReducer } from './rootReducer';
import { setPersistedState } from '#/store/preload/persistedState';
import { selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import { BetInputField, BetStateId } from '#/store/maths/betInput';

/**
 * The American odds are worked out from the decimal ones: 2.5 gives (2.5 - 1) * 100 = 150.
 */
const odds = (decimalOdds: number) => ({
  trueOdds: { decimalOdds: { decimalOdds } },
  decimalDisplayOdds: { decimalOdds },
  americanDisplayOdds: { americanOddsInt: Math.round((decimalOdds - 1) * 100) },
});
/**
 * One open market of game 7 with a single active runner. Its selection is 1, so market '1.1' shows
 * up in the state under the key '1.1-1'. Tests that need another game spread the result and
 * replace `eventId`.
 */
const market = (marketId: string, decimalOdds: number, handicap = 0) => ({
  marketId,
  eventId: 7,
  marketStatus: 'OPEN' as const,
  runners: [
    {
      selectionId: 1,
      handicap,
      runnerStatus: 'ACTIVE' as const,
      winRunnerOdds: odds(decimalOdds),
      previousWinRunnerOdds: [odds(1.5)],
    },
  ],
});

let dependencies: Dependencies;
/**
 * Reads `dependencies` at the time of the call. Two calls within a test therefore share one
 * storage, which is what makes the second store a restarted app.
 */
const createStore = () => createAppStore(dependencies, 'NJ', 'US', {}, null);
// A fresh storage for each test, or the state one test has persisted would be restored in the
// next.
beforeEach(() => {
  dependencies = { storage: createTestStorage() } as unknown as Dependencies;
  createTestFlags();
});

test('an asynchronous action gets the container; an observed action shows its effect', () => {
  const store = createStore();
  expect(store.dispatch((_dispatch, _getState, extra) => extra)).toBe(dependencies);
  const counts: number[] = [];
  // The count is read while the action is being observed. It is 1 and not 0 only if observers hear
  // of an action after the reducer has dealt with it.
  store.observe('betslip/addToBetslip').subscribe(() => counts.push(store.getState().betslip.selectionCount));
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  expect(counts).toEqual([1]);
});

test('odds buttons tell the store once for a burst, and only of markets that still matter', () => {
  vi.useFakeTimers();
  const store = createStore();
  const { interestedPollingData } = store.getState();
  // '1.1' is asked for twice, and '1.2' is taken back before the wait is over. Up to then the
  // slice has to remain the same object; after 500 ms one list arrives, without the duplicate and
  // without '1.2'.
  for (const marketId of ['1.1', '1.1', '1.2']) store.dispatch(subscribeMarket(marketId));
  store.dispatch(unsubscribeMarket('1.2'));
  expect(store.getState().interestedPollingData).toBe(interestedPollingData);
  vi.advanceTimersByTime(500);
  expect(store.getState().interestedPollingData.marketSubscription).toEqual(['1.1']);
  store.dispatch(unsubscribeMarket('1.1'));
  vi.advanceTimersByTime(500);
  // Unsubscribing alone doesn't shorten the list, even after another 500 ms: '1.1' is still there.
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
  // The focus is set to show that it isn't stored. The `toEqual` below accepts no further defined
  // field in the restored wager, so an `isFocused` that came back in it would fail.
  first.dispatch(betslipActions.focusInputField({ ...wager, isFocused: true }));
  setPersistedState(dependencies.storage, first.getState());
  const getWager = () => createStore().getState().betslip.selections['1.1-1']?.entryValue.WAGER;
  expect(getWager()).toEqual({ decimal: 5, stringFormattedValue: '5', updatedBy: 'USER' });

  // The state is stored while a bet is being placed. The restarted store must say 'NotPlacingBet',
  // as the request it was waiting for ended with the first app.
  first.dispatch(betslipActions.placeBet({}));
  first.dispatch(accountActions.setSessionDetails({ token: 'secret-token', sessionId: 's', created: new Date(0) }));
  first.dispatch(geolocationActions.locationPassed({ product: 'SB', jwt: 'secret-location' }));
  setPersistedState(dependencies.storage, first.getState());
  // Joins the values under all keys, not just 'persistedState'. The token and the location both
  // contain the word 'secret', so one check covers the two.
  const stored = dependencies.storage
    .getAllKeys()
    .map((key) => dependencies.storage.getItem(key))
    .join();
  expect(stored).not.toContain('secret');

  // Taken before the bet succeeds further down. `cache` and `account` are therefore still those of
  // this restart when they are checked at the end, after the betslip has been emptied.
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
  // The customer has to be known before anything is chosen. Without a user id `marksVisitorsBets`
  // would mark the bets as a visitor's, and they would pass to whoever logs in next.
  first.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  first.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1.1-1' };
  const wager = { betKey, inputField: BetInputField.WAGER, text: '5', decimalOdds: 2 };
  first.dispatch(betslipActions.changeBetFieldByUser(wager));
  first.dispatch(betslipActions.setAcceptLowerOdds(true));
  first.dispatch(saveBetActions.saveContent({ savedBetKey: 'kept', betLegs: [], savedTime: 0 }));
  setPersistedState(dependencies.storage, first.getState());

  // Each login starts from a new store over the same stored text, and nothing is persisted in
  // between, so the login of one customer can't influence the next.
  const logIn = (userId: string) => {
    const store = createStore();
    store.dispatch(accountActions.setUserDetails({ userId }));
    const { betslip, savedBets } = store.getState();
    const wager = betslip.selections['1.1-1']?.entryValue.WAGER?.decimal;
    return [wager, betslip.acceptLowerOdds, Object.keys(savedBets.savedContent)];
  };
  expect(logIn('ann')).toEqual([5, true, ['kept']]);
  // The wager is read through optional chaining: undefined means that no amount is left, whether
  // or not the selection itself is still there.
  expect(logIn('bob')).toEqual([undefined, false, []]);
});

test('of games and their bet builders only what the customer has selected is stored', () => {
  vi.stubGlobal('QVFeatureFlags', { get: () => true });
  const first = createStore();
  const events = Object.fromEntries([6, 7, 8].map((eventId) => [eventId, { eventId, name: `Game ${eventId}` }]));
  // Two markets in game 7 and one in game 8. Only '7.1' gets selected, so '7.2' tests a market
  // whose game stays and '8.1' one whose game goes.
  const markets = { '7.1': market('7.1', 2), '7.2': market('7.2', 2), '8.1': { ...market('8.1', 2), eventId: 8 } };
  first.dispatch(eventContentReceived()({ events, markets }));
  first.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: 1 }] }));

  // 300 choices are enough to make the size limit below tell something. Each takes some 80
  // characters as JSON, about 24,000 together, so the stored text stays under 5,000 only if the
  // unselected ones are dropped.
  const ids = Array.from({ length: 300 }, (_, index) => `choice${index}`);
  const choices = Object.fromEntries(ids.map((id) => [id, { id, sportexEventId: '6', description: `${id} is made` }]));
  const cards = Object.fromEntries(ids.map((id) => [id, { id, legs: [{ choiceId: id, label: id }] }]));
  const experience = { eventId: '6', eventName: 'Game 6', rampEventId: 'ramp6', content: { cards } };
  const open = obpActions.setInitialChapiExperience({ experience, choices: choices as never });
  first.dispatch(open);
  first.dispatch(obpActions.selectChoiceByUser({ choiceId: 'choice5', storeKey: 'global' }));

  setPersistedState(dependencies.storage, first.getState());
  expect(dependencies.storage.getItem('persistedState').length).toBeLessThan(5_000);
  const second = createStore();
  const { cache, obp } = second.getState();
  // Game 6 stays for the selected 'choice5' and game 7 for the selection in '7.1'. Nothing was
  // chosen in game 8.
  expect(Object.keys(cache.cmsContent.events)).toEqual(['6', '7']);
  expect(Object.keys(cache.cmsContent.markets)).toEqual(['7.1']);
  expect(Object.keys(cache.runnerInfos)).toEqual(['7.1-1']);
  expect(obp.choices).toEqual({ choice5: choices.choice5 });
  // The name of the game has to survive although its cards don't, since the choice is still shown
  // with it.
  expect(getEventInfo(second.getState(), '6')).toMatchObject({ eventName: 'Game 6' });
  // Its page brings the cards back.
  second.dispatch(open);
  expect(second.getState().obp.experiencesV2[6]?.kelvora.experience).toEqual(experience);
  vi.unstubAllGlobals();
});

test('an app that is never ended forgets the games and pages that nothing shows any longer', () => {
  vi.stubGlobal('QVFeatureFlags', { get: () => true });
  const store = createStore();
  // Opens a game in all places that keep something about it: page content, live stats and bet
  // builder. The function it returns leaves the page again, so `open(5)()` is a visit that has
  // ended and `open(6)` one that goes on.
  const open = (eventId: number) => {
    const markets = [`${eventId}.1`, `${eventId}.2`].map((id) => [id, { ...market(id, 2), eventId }] as const);
    const page = {
      eventId,
      events: { [eventId]: { eventId } },
      markets: Object.fromEntries(markets),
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
    store.dispatch(obpActions.gameOpened(String(eventId)));
    store.dispatch(obpActions.setInitialChapiExperience({ experience, choices }));
    return function leave() {
      store.dispatch(eventUnmount({ eventId }));
      store.dispatch(obpActions.gameClosed(String(eventId)));
    };
  };
  // Four cases: 5 is left with nothing selected, 6 remains open, 7 is left but gets a selection in
  // '7.1', and 8 is left while the action below still names its market '8.1'.
  open(5)();
  open(6);
  open(7)();
  open(8)();
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: 1 }] }));
  for (const competitionName of ['cup', 'league']) {
    const document = { tabs: {}, tabsDisplayOrder: [], cards: {}, markets: {}, events: {}, marketBlurbs: {} };
    store.dispatch(receiveCompetitionLayout({ competitionId: 1, competitionName })(document as never));
  }
  const state = store.getState();
  const events = { 4: { status: Status.Active }, 5: { status: Status.Closed }, 6: { status: Status.Closed } };
  const activeExperiences = { competitions: {}, events } as unknown as ActiveExperiences;
  // The reducer is called directly so that `activeExperiences` can be put into the state by hand.
  // The ids in the action name what is still in use: one market and one competition page.
  const { cache, liveStats, obp } = rootReducer(
    { ...state, obp: { ...state.obp, activeExperiences } },
    unusedGamesForgotten(['8.1', 'cup']),
  );

  // Joins the keys into one text per record. Keys that are whole numbers come in ascending order,
  // whatever the order of insertion; others, such as '6.1', come as they were inserted.
  const keysOf = (...records: object[]) => records.map((record) => Object.keys(record).join());
  // Game 6 keeps both markets because its page is open. Game 7 keeps just the selected '7.1', and
  // game 8 just the '8.1' that the action names.
  expect(keysOf(cache.cmsContent.events, cache.cmsContent.markets)).toEqual(['6,7,8', '6.1,6.2,7.1,8.1']);
  expect(keysOf(cache.runnerInfos, liveStats.records)).toEqual(['6.1-1,6.2-1,7.1-1,8.1-1', '6,7,8']);
  // A selected market keeps the content of game 7 but not its page record or its bet builder, so 6
  // is alone here.
  expect(keysOf(cache.eventRecords, obp.experiencesV2, obp.choices)).toEqual(['6', '6', 'choice6']);
  // 4 stays because it is active, though nobody opened it. 5 and 6 are both closed, and 6 stays
  // because its page is still open.
  expect(keysOf(obp.activeExperiences.events)).toEqual(['4,6']);
  expect(keysOf(cache.competitionContent)).toEqual(['cup']);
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
  // Sports can be looked up under more than one key: 114 keys in all, with '7522' and 'basketball'
  // leading to equal entries.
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
  // Three kinds of damage: text that breaks off and can't be parsed, valid JSON with null where an
  // object belongs, and a whole slice of the wrong type. Creating the store must not throw for any
  // of them.
  for (const damaged of ['{"betslip":', '{"betslip":{"selections":null}}', '{"obp":"none"}']) {
    dependencies.storage.setItem('persistedState', damaged);
    expect(createStore().getState().betslip.selectionCount).toBe(0);
  }
  warn.mockRestore();
});

test('a betslip that another version of the app left gets what it lacks', () => {
  const leg = { marketId: '1.1', selectionId: 1 };
  // The stored count says 3 although there are two selections, and '1.2-1' has no legs. The
  // restored betslip drops that one and counts again, which gives 1.
  const betslip = {
    currentBetType: 'PARLAY',
    selectionCount: 3,
    selections: { '1.1-1': { id: '1.1-1', name: 'Harbors', legs: [leg], rewardData: {} }, '1.2-1': { id: '1.2-1' } },
    parlay: { betWithOdds: { bet: { legs: [leg] } } },
    roundRobin: {},
  };
  const states = { NJ: { name: 'New Jersey' } };
  dependencies.storage.setItem('persistedState', JSON.stringify({ betslip, static: { states } }));
  expect(createStore().getState().static.states).toEqual(states);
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
  // Leaving out `line` passes undefined on to `market`, where the default handicap of 0 takes
  // over. '1.2' keeps its odds of 3 in each push, and '1.3' is a market the store hasn't received
  // before.
  const push = (first: number, closed: string[] = [], line?: number) =>
    store.dispatch(
      receiveMarkets(
        {
          markets: { '1.1': market('1.1', first, line), '1.2': market('1.2', 3), '1.3': market('1.3', 5) },
          marketsIdsToRemove: closed,
        },
        true,
        ReceiveMarketSource.SMP,
      ),
    );
  push(2.5);
  const { cache, betslip } = store.getState();
  // The odds go from 2 to 2.5 with the handicap still 0, so one direction is set and the other is
  // 'NONE'.
  expect(cache.runnerInfos['1.1-1']).toMatchObject({ oddsChange: 'INCREASE', handicapChange: 'NONE' });
  expect(cache.runnerInfos['1.2-1']).toBe(before.cache.runnerInfos['1.2-1']);
  // Prices are kept in `runnerInfos`. Neither the new odds nor the unknown market '1.3' may touch
  // `cmsContent`, or whatever reads the content would see a change with each push.
  expect(cache.cmsContent).toBe(before.cache.cmsContent);
  expect(betslip).toBe(before.betslip);
  push(2.5);
  expect(store.getState().cache).toBe(cache);
  const settled = store.getState();
  // Runs through all the wrappers of `rootReducer`. If one of them copied the state without need,
  // this identity check would fail.
  store.dispatch({ type: 'nobody/listens' });
  expect(store.getState()).toBe(settled);
  // '1.2' is both among the markets of this push and in the list to remove; the removal wins.
  push(2.4, ['1.2']);
  expect(store.getState().cache.runnerInfos['1.1-1']?.oddsChange).toBe('DECREASE');
  expect(store.getState().cache.runnerInfos['1.2-1']?.runnerStatus).toBe('REMOVED');

  // The selections of the last bet may be bet on again at whatever odds, until these move.
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  store.dispatch(betslipActions.retainSelections());
  const isReused = (decimalOdds: number, line?: number) => {
    push(decimalOdds, [], line);
    return store.getState().betslip.retainedSelections;
  };
  // The array is evaluated from left to right, so the order counts. 2.4 is the price the store
  // already has and the selections stay retained; 2.6 is a move and ends it.
  expect([isReused(2.4), isReused(2.6)]).toEqual([true, false]);
  store.dispatch(betslipActions.retainSelections());
  // The odds stay at 2.6 this time. A handicap that goes from 0 to 45.5 is enough to end it.
  expect([isReused(2.6), isReused(2.6, 45.5)]).toEqual([true, false]);
});

test('one press on a dialog runs one callback, and an old press none', () => {
  const store = createStore();
  const watch = storeSubscription(store, alertActions.clearAlert);
  const press = () => store.dispatch(alertActions.actionAlert({ dialogId: 'cash-out', buttonId: 'positive' }));
  // Comes before anybody watches. Those who start watching afterwards must not be called for it.
  press();
  const callback = vi.fn();
  // Two watchers for the same dialog and button, as when two components show it. The next press
  // must still call the callback once, and must leave no `action` behind in the store.
  const handles = [0, 1].map(() => watch(['cash-out'], ['positive'], callback));
  expect(callback).not.toHaveBeenCalled();
  press();
  expect(callback).toHaveBeenCalledTimes(1);
  expect(store.getState().alert.action).toBeUndefined();
  handles.forEach((handle) => handle.unsubscribe());
  press();
  expect(callback).toHaveBeenCalledTimes(1);
});

test('a reward applied to one bet is taken for the others, until its selection closes', () => {
  const store = createStore();
  store.dispatch(receiveMarkets({ markets: { '1.1': market('1.1', 2) }, marketsIdsToRemove: [] }));
  // There is a single token, and both selections below offer this same reward. Applying it to one
  // bet therefore leaves 1 - 1 = 0 for the other.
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
  // This bet was never touched: its reward is disabled because the token is in use on '1.1-1'.
  expect(rewardsOf('1.2-1').rewardsByType.BONUS_BET?.[0]).toMatchObject({ isSelected: false, isDisabled: true });
  // Removing market '1.1' frees the token without another toggle, so the reward can be chosen for
  // '1.2-1' again.
  store.dispatch(receiveMarkets({ markets: {}, marketsIdsToRemove: ['1.1'] }, true, ReceiveMarketSource.SMP));
  expect(rewardsOf('1.2-1').rewardsByType.BONUS_BET?.[0]).toMatchObject({ isSelected: false, isDisabled: false });
});
