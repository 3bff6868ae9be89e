import type { Store } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { getBetslipDocument } from '#/betslip/model/document/getBetslipDocument';
import { listBetKeys } from '#/betslip/model/entries/betEntries';
import { getBetFromBetKey, getTrueDecimalOdds } from '#/betslip/model/selectors/betLookup';
import { createRewardTrial } from '#/betslip/rewards/drawer/rewardTrial';
import { createTestFlags } from '#/config/flags/testFlags';
import { StorageKey } from '#/config/storage/storageKeys';
import { createTestStorage } from '#/config/storage/testStorage';
import { selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { SCOPE } from '#/services/documents/implyBets';
import { parseMarketsResponse } from '#/services/prices/priceAnswers';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { calculateToWinFrom } from '#/store/maths/toWin';
import { setPersistedState } from '#/store/preload/persistedState';
import { setShouldUseBonusFunds } from '#/store/session/sessionActions';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { implyBets } from '../../backend/services/betting/impliedBets.ts';
import { bookmakerOf, customerBookOf } from '../../backend/services/service.ts';
import { toMarketAttachment, toMarketPrice } from '../../backend/services/wire/markets.ts';
import type { Gift } from '../../backend/world/book/bookTypes.ts';
import { giveReward } from '../../backend/world/book/customerBook.ts';
import { COMPETITIONS } from '../../backend/world/data/competitions.ts';
import { createRandom } from '../../backend/world/model/random.ts';
import { createWorld } from '../../backend/world/world.ts';

// Customers who never rest, on the app's store and at the bookmaker's prices. Whatever they do, and whatever happens to
// them, the betslip says what they would swear by. The same seed makes the same customers: a failure lists their steps.

const CUSTOMERS = 20;
const STEPS = 25;

const startAt = Date.UTC(2026, 8, 13, 17);
const world = createWorld({ seed: 1, startAt, competitions: COMPETITIONS.slice(0, 3) });
/** Money line and spread of each game, which make a same game parlay. */
const markets = [...world.markets.values()]
  .filter(({ status, marketType }) => status === 'OPEN' && ['MONEY_LINE', 'SPREAD'].includes(marketType))
  .slice(0, 12);
const choices = markets.flatMap(({ marketId, runners: [runner] }) =>
  runner ? [{ marketId, runner, decimalOdds: runner.decimalOdds }] : [],
);
const gifts: Gift[] = [
  { kind: 'BONUS_BET', amount: 2_000 },
  { kind: 'PROFIT_BOOST', percent: 50 },
  { kind: 'EARLY_WIN', lead: 7 },
  { kind: 'NO_SWEAT', amount: 500 },
  { kind: 'BOOST_BUILDER' },
];
const amounts = ['5', '12.5', '0.05', '33.33', '900', '15000', ''];

function meetCustomer(seed: number) {
  const random = createRandom(seed);
  const pick = <Item>(items: readonly Item[]): Item | undefined => items[random.whole(0, items.length - 1)];
  const { customer } = customerBookOf(world).logIn(`restless${seed}@example.com`, 'password');
  for (const gift of random.shuffle(gifts).slice(2)) giveReward(customer, gift, world.clock.now());

  const dependencies = { storage: createTestStorage() } as unknown as Dependencies;
  const start = () => createAppStore(dependencies, 'NJ', 'US', {}, null);
  let store = start();
  const attachments = markets.map((market) => [market.marketId, toMarketAttachment(world, market)] as const);
  store.dispatch(receiveMarkets({ markets: Object.fromEntries(attachments) as never, marketsIdsToRemove: [] }));

  const steps: string[] = [];
  /** The wager that they have written last for each bet; 0 once they have emptied it. */
  const written = new Map<string, number>();

  const getBetslip = () => store.getState().betslip;
  /** With the part that the bet takes: a double of two selections is another bet than one of three. */
  function nameBet(betKey: BetKey): string {
    const { numLines } = getBetFromBetKey(betKey)(store.getState()) ?? {};
    const part = betKey.id === BetStateId.SAME_GAME ? getBetslip().currentBetType : numLines === 1;
    return JSON.stringify([betKey, part]);
  }
  const listOffers = () => listBetKeys(getBetslip()).filter((betKey) => getBetFromBetKey(betKey)(store.getState()));
  /** A single as often as any other. */
  function pickBet(): BetKey | undefined {
    const isSingle = random.chance(0.5);
    return pick(listOffers().filter(({ id }) => (id === BetStateId.SINGLE) === isSingle));
  }

  function receivePrices() {
    const marketIds = markets.map(({ marketId }) => marketId);
    const data = markets.map((market) => toMarketPrice(world, market, false));
    const prices = parseMarketsResponse({ data, config: { metaData: { marketIds } } } as never, false);
    store.dispatch(receiveMarkets(prices, true, ReceiveMarketSource.SMP));
  }
  function price(scope?: SCOPE) {
    const isPriced = { [SCOPE.MULTIPLES]: 'includeInRoundRobin', [SCOPE.TEASER]: 'includeInTeaser' } as const;
    const ticks = scope === SCOPE.MULTIPLES || scope === SCOPE.TEASER ? isPriced[scope] : undefined;
    const selections = Object.values(getBetslip().selections).filter((selection) => !ticks || selection[ticks]);
    const legs = selections.flatMap((selection) => selection.legs);
    if (legs.length === 0) return;
    const answer = implyBets(
      bookmakerOf(world),
      customer,
      legs.map((leg) => ({ ...leg, country: 'US' })),
      scope,
    );
    const body = { betLegs: legs.map((runner) => ({ legType: 'SIMPLE_SELECTION', betRunners: [{ runner }] })) };
    const response = { data: JSON.parse(JSON.stringify(answer)) };
    const document = getBetslipDocument(body as never, response, store.getState());
    store.dispatch(betslipActions.implyBetsDataReceived({ ...document, scope }));
  }
  function priceAllViews() {
    receivePrices();
    price();
    price(SCOPE.MULTIPLES);
    price(SCOPE.TEASER);
  }

  function write(betKey: BetKey, dispatch = store.dispatch as (action: { type: string }) => unknown) {
    const text = pick(amounts) ?? '';
    const inputField = random.chance(0.3) ? 'TO_WIN' : 'WAGER';
    const decimalOdds = getTrueDecimalOdds(store.getState(), betKey);
    dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField, text, decimalOdds }));
    return `${inputField} "${text}"`;
  }
  const readWager = (betKey: BetKey) => getBetFromBetKey(betKey)(store.getState())?.entryValue.WAGER?.decimal ?? 0;
  /** Opens the bet's rewards and plays with them; what comes back would keep it. */
  function tryRewards(betKey: BetKey) {
    let hasWritten = false;
    const trial = createRewardTrial(store as unknown as Store<RootState>, betKey);
    const getItems = () => Object.values(selectMultipleRewards(betKey)(trial.store.getState()).rewardsByType).flat();
    for (let count = random.whole(1, 3); count > 0; count--) {
      const reward = pick(getItems().filter((item) => item && !item.isDisabled && !item.isSelected));
      if (!reward) break;
      const selectedLeg = reward.type === 'EARLY_WIN' ? pick(reward.eligibleRunners ?? []) : undefined;
      trial.store.dispatch(betslipActions.toggleReward({ betKey, rewardId: String(reward.id), selectedLeg }));
      if (random.chance(0.7)) continue;
      write(betKey, trial.store.dispatch);
      hasWritten = true;
    }
    return { trial, hasWritten };
  }

  /** What the customer decides. */
  const decisions: Record<string, () => unknown> = {
    select() {
      const choice = pick(choices);
      if (!choice || getBetslip().selectionCount > 5) return 'nothing';
      const { marketId, runner } = choice;
      store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId, selectionId: runner.selectionId }] }));
      return `${marketId}-${runner.selectionId}`;
    },
    remove() {
      const id = pick(Object.keys(getBetslip().selections)) ?? '';
      written.delete(JSON.stringify([{ id: BetStateId.SINGLE, marketSelectionId: id }, true]));
      store.dispatch(betslipActions.removeSelection({ marketSelectionId: id }));
      return id;
    },
    write() {
      const betKey = pickBet();
      if (!betKey) return 'nothing';
      const text = write(betKey);
      written.set(nameBet(betKey), readWager(betKey));
      return `${nameBet(betKey)} ${text}`;
    },
    keepReward() {
      const betKey = pickBet();
      if (!betKey) return 'nothing';
      const { trial, hasWritten } = tryRewards(betKey);
      const reward = getSelectedBetReward(getBetFromBetKey(betKey)(trial.store.getState()));
      if (!reward) return 'nothing';
      trial.keep();
      const name = nameBet(betKey);
      // A bonus bet fills an empty field.
      const isFilled = getBetFromBetKey(betKey)(store.getState())?.entryValue.WAGER?.updatedBy === 'BONUS_BET';
      if (hasWritten && !isFilled) written.set(name, readWager(betKey));
      else if (hasWritten || !written.get(name)) written.delete(name);
      return `${name} ${reward.type}`;
    },
    dropReward() {
      const betKey = pick(
        listOffers().filter((offer) => getSelectedBetReward(getBetFromBetKey(offer)(store.getState()))),
      );
      if (betKey) createRewardTrial(store as unknown as Store<RootState>, betKey).dropReward();
      return betKey && nameBet(betKey);
    },
  };

  function switchBonusFunds(isOn: boolean) {
    dependencies.storage.setItem(StorageKey.SHOULD_USE_BONUS_FUNDS, String(isOn));
    store.dispatch(setShouldUseBonusFunds(isOn));
  }
  /** What passes. Each gives back how it ends, if it doesn't by itself. */
  const interludes: Record<string, () => (() => void) | void> = {
    suspension() {
      const legs = Object.values(getBetslip().selections).flatMap((selection) => selection.legs);
      const market = pick(markets.filter(({ marketId }) => legs.some((leg) => leg.marketId === marketId)));
      if (!market) return undefined;
      market.status = 'SUSPENDED';
      receivePrices();
      price(pick([undefined, SCOPE.MULTIPLES]));
      return () => void (market.status = 'OPEN');
    },
    otherOdds() {
      const choice = pick(choices);
      if (!choice) return undefined;
      choice.runner.decimalOdds = random.between(1.2, 5);
      receivePrices();
      if (random.chance(0.5)) price();
      return () => void (choice.runner.decimalOdds = choice.decimalOdds);
    },
    noAnswer: () => void store.dispatch(betslipActions.implyBetsDataError(undefined)),
    leftOut() {
      const id = pick(Object.keys(getBetslip().selections)) ?? '';
      store.dispatch(betslipActions.toggleRoundRobinLeg(id));
      price(SCOPE.MULTIPLES);
      return () => void store.dispatch(betslipActions.toggleRoundRobinLeg(id));
    },
    restart() {
      setPersistedState(dependencies.storage, store.getState());
      store = start();
    },
    triedReward() {
      const betKey = pickBet();
      if (betKey) tryRewards(betKey);
    },
    bonusFunds() {
      const isOn = shouldUseBonusFunds(store.getState());
      switchBonusFunds(!isOn);
      return () => switchBonusFunds(isOn);
    },
  };

  const readBets = () =>
    Object.fromEntries(
      listOffers().map((betKey) => {
        const { entryValue, rewardData } = getBetFromBetKey(betKey)(store.getState()) ?? {};
        const { selectedReward: rewardId, selectedRewardLeg: leg } = rewardData ?? {};
        return [nameBet(betKey), { entryValue, rewardId, leg }];
      }),
    );

  function expectTruth() {
    const state = store.getState();
    const uses = new Map<string, number>();
    for (const betKey of listOffers()) {
      const bet = getBetFromBetKey(betKey)(state);
      if (!bet) continue;
      const name = nameBet(betKey);
      const say = `${name} after\n${steps.join('\n')}`;
      const reward = getSelectedBetReward(bet);
      const { WAGER, TO_WIN } = bet.entryValue;
      const wager = WAGER?.decimal ?? 0;

      // Nothing costs money but what the customer has written into this very bet, or a bonus bet pays for.
      const own = written.get(name);
      const expected = own ?? (reward?.type === 'BONUS_BET' ? reward.balance : 0);
      // Bets of several selections come and go with these, and start anew.
      if (wager === 0 && betKey.id !== BetStateId.SINGLE) written.delete(name);
      else expect(wager, say).toBe(expected);
      if (wager === 0) continue;

      // Two selections of one game make no teaser: it has no price.
      const decimalOdds = getTrueDecimalOdds(state, betKey);
      if (decimalOdds === undefined) continue;
      const toWin = calculateToWinFrom(wager, decimalOdds, bet.numLines);
      expect(TO_WIN?.decimal, say).toBe(toWin);
      // Exactly the limits of now hold.
      const { minStake = 0, maxStake = Infinity } = reward?.restrictions ?? {};
      const { betMinStake = 0, betMaxStake = Infinity, betMaxPayout = Infinity } = bet;
      const boosted = reward && 'odds' in reward ? reward.odds?.trueOdds?.decimalOdds?.decimalOdds : undefined;
      const win = boosted ? calculateToWinFrom(wager, boosted, bet.numLines) : toWin;
      const isGood =
        wager >= Math.max(minStake, betMinStake) &&
        wager <= Math.min(maxStake, betMaxStake) &&
        win >= 0.01 &&
        win <= betMaxPayout;
      expect((WAGER?.error ?? TO_WIN?.error) === undefined, say).toBe(isGood);

      if (!reward) continue;
      const id = String(reward.id);
      uses.set(id, (uses.get(id) ?? 0) + 1);
      expect(uses.get(id), say).toBeLessThanOrEqual(reward.numberOfTokens);
      if (shouldUseBonusFunds(state)) expect(reward.type, say).toBe('BONUS_BET');
    }
  }

  return {
    /** Some decide while a selection is suspended. */
    decide() {
      const before = readBets();
      const end = random.chance(0.3) ? interludes.suspension?.() : undefined;
      if (end) steps.push('  suspended:');
      const [name = '', decide] = pick(Object.entries(decisions)) ?? [];
      steps.push(`${name} ${String(decide?.())}`);
      end?.();
      priceAllViews();
      expectTruth();
      // Nobody gets a reward but the bet that it was put on.
      const gifted = Object.entries(readBets()).filter(
        ([bet, { rewardId }]) => rewardId && before[bet]?.rewardId !== rewardId,
      );
      expect(gifted.length, steps.join('\n')).toBeLessThanOrEqual(name === 'keepReward' ? 1 : 0);
    },
    /** Several things happen, one after the other; when all are over, the bets stand as before. */
    live() {
      const before = readBets();
      const ends = Array.from({ length: random.whole(1, 4) }, () => {
        const [name = '', begin] = pick(Object.entries(interludes)) ?? [];
        steps.push(`  ${name}`);
        const end = begin?.();
        expectTruth();
        return end;
      });
      for (const end of ends.toReversed()) end?.();
      priceAllViews();
      expect(readBets(), steps.join('\n')).toEqual(before);
    },
  };
}

test('the betslip holds what customers have decided, and nothing else, whatever happens', () => {
  createTestFlags();
  for (let seed = 1; seed <= CUSTOMERS; seed++) {
    const customer = meetCustomer(seed);
    for (let step = 0; step < STEPS; step++) {
      customer.decide();
      customer.live();
    }
  }
});
