import axios from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import type { SentBets } from '#/betslip/placement/inquiry/attemptNotes';
import { createPlacementFollower } from '#/betslip/placement/inquiry/createPlacementFollower';
import { HostType } from '#/config/environment/hostTypes';
import { createTestStorage } from '#/config/storage/testStorage';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { pause } from '#/services/http/pause';
import { createStreamBench } from '#/testing/streamBench';
import { createRandom, type Random } from '../../backend/world/model/random.ts';

// Customers press and press again while the placement service is slow, breaks down or can't be reached. In between they
// end the app, get a new window of it, or are away for so long that it starts anew. In the end each bet that was sold has
// been told, once, and none that was sold as lost. Some have a second phone with the same bets on it.

const CUSTOMERS = 60;
const STEPS = 20;
const HOUR_IN_MS = 3_600_000;

interface Bet extends SentBets {
  reference: string;
  game: string;
  wager: number;
}
/** What may become of a request and its answer. */
const ways = ['quick', 'quick', 'late', 'lost', 'unanswered', 'turnedAway'] as const;

interface Answer {
  receipt?: string;
}

function asRequest<Result>(work: () => Promise<Result>) {
  const cancelToken = axios.CancelToken.source();
  const isCancelled = cancelToken.token.promise.then((reason) => Promise.reject(reason));
  return { promise: Promise.race([work(), isCancelled]), cancelToken };
}

/** Gives each reference one answer, on whatever way it comes. */
function openService(random: Random) {
  const decisions = new Map<string, Answer & Bet & { placedDate: string }>();
  const service = { decisions, isDown: false, place, listBets };

  function decide(bet: Bet): Answer {
    const receipt = random.next() < 0.8 ? `O/${decisions.size}` : undefined;
    const decision = decisions.get(bet.reference) ?? { ...bet, receipt, placedDate: new Date().toISOString() };
    decisions.set(bet.reference, decision);
    return decision;
  }
  async function place(bet: Bet): Promise<Answer> {
    const way = service.isDown ? 'lost' : random.shuffle(ways)[0];
    await pause(random.whole(50, 500));
    if (way === 'lost') throw new Error('The connection was cut.');
    if (way === 'turnedAway') throw Object.assign(new Error('Log in again'), { status: 403 });
    if (way === 'late') await pause(random.whole(1_000, 200_000));
    const answer = decide(bet);
    if (way === 'unanswered') throw new Error('The connection was cut.');
    return answer;
  }
  async function listBets(isSettled: boolean) {
    await pause(random.whole(50, 500));
    if (service.isDown) throw new Error('Nobody answers.');
    const sold = [...decisions.values()].filter(({ receipt }) => receipt);
    return { bets: isSettled ? [] : sold.map((bet) => ({ ...bet, betReceiptId: bet.receipt })) };
  }
  return service;
}

type Service = ReturnType<typeof openService>;

/** The app of a customer, from a start to an end. What the former one has stored is there. */
function openApp(service: Service, storage = createTestStorage()) {
  /** By reference. */
  const told: [reference: string, type: string, receipt?: string][] = [];
  /** Nobody notices what appears right before the app goes, or behind it. */
  let toldAt = 0;
  let isLeft = false;
  const follower = createPlacementFollower<Bet, Answer>({
    storageKey: 'betslip/unansweredBets',
    prepare:
      (_dependencies, { bets }) =>
      () =>
        asRequest(() => service.place(bets)),
    readAnswer: (answer) => ({ type: answer.receipt ? 'Taken' : 'Refused', answer }),
    findInListedBets({ game, wager }, listed) {
      const bet = listed.find(
        (other) => 'game' in other && other.game === game && 'wager' in other && other.wager === wager,
      );
      return bet && { receipt: bet.betReceiptId };
    },
    listReceipts: ({ receipt }) => [receipt],
    isPlacing: ({ betslip }) => betslip.placingBetStatus.type === 'PlacingBet',
    letGo: () => void store.dispatch(betslipActions.resetPlacingBetStatus()),
    tell(_dependencies, { reference }, outcome) {
      const receipt = 'answer' in outcome && 'receipt' in outcome.answer ? outcome.answer.receipt : undefined;
      if (getStatus() === 'Error') throw new Error('The former outcome has not been read yet.');
      if (!isLeft) told.push([reference, outcome.type, receipt]);
      toldAt = Date.now();
      store.dispatch(betslipActions.placeBetError({ code: outcome.type }));
    },
  });
  const { store, dependencies } = createStreamBench({
    storage,
    runtimeEnv: { getApiKey: () => 'key' },
    methods: {
      [HostType.SB_API]: {
        getMyBets: { fetch: (_key: string, isSettled: boolean) => asRequest(() => service.listBets(isSettled)) },
      },
    },
  });
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  follower.followEarlierBets(dependencies, 'ann');

  const getStatus = () => store.getState().betslip.placingBetStatus.type;
  function read() {
    if (getStatus() === 'Error') store.dispatch(betslipActions.resetPlacingBetStatus());
  }
  function press(game: string, wager: number) {
    read();
    if (getStatus() !== 'NotPlacingBet') return;
    const title = `$${wager} on ${game}`;
    const wanted = { key: title, names: [game], title };
    const { customerRef: reference, isRepeat, others } = follower.findReference(dependencies, wanted);
    // Then the button has promised that they pay once. If the device has heard since that a repeat was refused, they are asked.
    if (Object.values(store.getState().betslip.unansweredBets).includes(title))
      expect(isRepeat || others.includes(title)).toBe(true);
    store.dispatch(betslipActions.placeBet({}));
    void follower.sendBets(dependencies, reference, { wanted, reference, game, wager });
  }
  function leave() {
    if (getStatus() === 'Error' && !isLeft && Date.now() - toldAt < 1_000) told.pop();
    isLeft = true;
    store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
  }
  const end = () => void store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ENDED));
  return { told, storage, read, press, leave, end };
}

const copyOf = (storage: ReturnType<typeof createTestStorage>) =>
  createTestStorage(Object.fromEntries(storage.getAllKeys().map((key) => [key, storage.getItem(key)])));

afterEach(() => void vi.useRealTimers());

test.each(Array.from({ length: CUSTOMERS }, (_, seed) => seed))('customer %s hears of each bet', async (seed) => {
  const random = createRandom(seed);
  const service = openService(random);
  let app = openApp(service);
  const told = [app.told];
  const secondPhone = seed % 3 === 0 ? openApp(service) : undefined;
  const pressSomething = ({ press }: typeof app) => press(random.chance(0.5) ? 'Bears' : 'Lions', random.whole(5, 6));
  for (let step = 0; step < STEPS; step++) {
    const chance = random.next();
    if (chance < 0.5) pressSomething(app);
    else if (chance < 0.6) service.isDown = !service.isDown;
    else if (chance < 0.8) {
      app.leave();
      if (chance > 0.75) await vi.advanceTimersByTimeAsync(2 * HOUR_IN_MS);
      // An answer to an app that the phone has ended reaches nobody, one to a former window the device.
      const storage = chance < 0.65 ? copyOf(app.storage) : app.storage;
      app.end();
      app = openApp(service, storage);
      told.push(app.told);
    }
    if (secondPhone && random.chance(0.3)) pressSomething(secondPhone);
    await vi.advanceTimersByTimeAsync(random.shuffle([1_000, 5_000, 40_000, 150_000])[0] ?? 0);
  }
  service.isDown = false;
  for (let hour = 0; hour < 30; hour++) {
    app.read();
    secondPhone?.read();
    await vi.advanceTimersByTimeAsync(HOUR_IN_MS);
  }
  const phones = [told.flat(), secondPhone?.told ?? []];
  for (const { reference, receipt } of service.decisions.values()) {
    const outcomes = phones.flat().filter(([about]) => about === reference);
    if (!secondPhone) expect(outcomes).toEqual([[reference, receipt ? 'Taken' : expect.any(String), receipt]]);
    // The list may have told of the other phone's bet first.
    else expect(new Set(outcomes.map(([, type]) => type))).toEqual(new Set([receipt ? 'Taken' : expect.any(String)]));
  }
  for (const outcomes of phones) {
    const receipts = outcomes.flatMap(([, , receipt]) => receipt ?? []);
    expect(receipts).toEqual([...new Set(receipts)]);
  }
});
