import type { Observable } from 'rxjs';
import { vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import type { EffectAction } from '#/store/effects/effectActions';

/** For tests of streams: a new store under a fake clock. What a stream dispatches reaches the store. */
export function createStreamBench() {
  vi.useFakeTimers();
  createTestFlags();
  const store = createAppStore({ storage: createTestStorage() } as unknown as Dependencies, 'NJ', 'US', {}, null);
  return {
    store,
    run: (stream: Observable<EffectAction | EffectAction[]>) =>
      stream.subscribe((effect) => {
        for (const { type, payload } of [effect].flat() as { type: string; payload: never }[]) {
          if (type === 'DISPATCH') store.dispatch(payload);
        }
      }),
    addToBetslip: (...marketIds: string[]) =>
      store.dispatch(
        betslipActions.addToBetslip({ newSelections: marketIds.map((marketId) => ({ marketId, selectionId: 7 })) }),
      ),
  };
}
