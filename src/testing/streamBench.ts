import type { Observable } from 'rxjs';
import { onTestFinished, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import type { EffectAction } from '#/store/effects/effectActions';

/** For tests of streams: a new store under a fake clock. What a stream dispatches reaches the store. */
export function createStreamBench(members: object = {}) {
  // Anew it would stop whatever still runs beside this store.
  if (!vi.isFakeTimers()) vi.useFakeTimers();
  createTestFlags();
  const dependencies = { storage: createTestStorage(), ...members } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  dependencies.store = store;
  return {
    store,
    dependencies,
    run(stream: Observable<EffectAction | EffectAction[]>) {
      const subscription = stream.subscribe((effect) => {
        for (const { type, payload } of [effect].flat() as { type: string; payload: never }[]) {
          if (type === 'DISPATCH') store.dispatch(payload);
        }
      });
      // Some follow the router, which outlives the test.
      onTestFinished(() => subscription.unsubscribe());
      return subscription;
    },
    addToBetslip: (...marketIds: string[]) =>
      store.dispatch(
        betslipActions.addToBetslip({ newSelections: marketIds.map((marketId) => ({ marketId, selectionId: 7 })) }),
      ),
  };
}
