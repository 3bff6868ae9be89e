import { expect, onTestFinished, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import type { AppStorage } from '#/config/storage/storageTypes';
import { pause } from '#/services/http/pause';
import type { AppStore } from '#/store/storeTypes';

/** Fast as the test wants; frames are drawn as ever. */
export function playClock() {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  onTestFinished(() => void vi.useRealTimers());
}

/** Takes each reference once, however late it hears of it. */
interface LateService {
  place(reference: unknown): Promise<void>;
  listBets(): Promise<object[]>;
}

interface App {
  store: Pick<AppStore, 'dispatch' | 'getState'>;
  storage: AppStorage;
  press(): void;
  getStatus(): { type: string };
}

interface Occasion {
  seconds: number;
  /** As the list of the customer's bets has it, placed by now. */
  createBet(): object;
  /** Logged in, with a bet that can be pressed. */
  open(service: LateService, storage?: AppStorage): Promise<App>;
}

/**
 * For tests: a service takes so long over each bet, and its customer presses every 10 s until there is a receipt. After
 * 50 s the app starts anew. Gives what was sold and what the customer has been told.
 */
export async function betImpatiently({ seconds, createBet, open }: Occasion) {
  const sold = new Map<unknown, object>();
  const service: LateService = {
    async place(reference) {
      await pause(seconds * 1000);
      sold.set(reference, sold.get(reference) ?? createBet());
    },
    listBets: async () => [...sold.values()],
  };
  const told = new Set<string | undefined>();
  playClock();
  let app = await open(service);
  for (let waited = 0; app.getStatus().type !== 'Success'; waited += 10) {
    if (waited > seconds + 60) throw new Error('Nobody tells of the bet.');
    if (waited === 50) {
      app.store.dispatch(accountActions.logout());
      app = await open(service, app.storage);
    }
    app.press();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(app.getStatus().type).not.toBe('Error');
    for (const { title } of app.store.getState().alert.dialogQueue) told.add(title);
  }
  return { app, sold, told: [...told] };
}
