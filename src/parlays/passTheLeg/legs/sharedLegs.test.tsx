import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { renderInApp } from '#/testing/renderInApp';
import type { SharedBetLegResult } from '#/services/sharedBets/legResult';
import { passTheLegActions } from '../../model/passTheLegSlice';
import { selectPassTheLegHighlights, toggleSharedLeg } from '../../model/sharedLegs';
import { SharedLegsOrchestration } from './SharedLegsOrchestration';

const part = { marketId: '7.1', selectionId: 1 };
const ofFriend = {
  id: 'b',
  isOwner: false,
  contributedBy: { displayName: 'Bob' },
  parts: [{ ...part, selectionId: 2 }],
};
const withOwnLeg = { id: 'g', legs: [ofFriend, { id: 'a', isOwner: true, parts: [part] }] };

test('a price on the page of a group build adds its leg and takes it off again; that of a friend stays', async () => {
  let answer = (_result: SharedBetLegResult) => {};
  const reply = () => ({ promise: new Promise<SharedBetLegResult>((resolve) => (answer = resolve)) });
  const addSharedBetLeg = { fetch: vi.fn(reply) };
  const deleteSharedBetLeg = { fetch: vi.fn(reply) };
  const { store } = await renderInApp(<SharedLegsOrchestration />, {
    dependencies: { methods: { [HostType.SBS]: { addSharedBetLeg, deleteSharedBetLeg } } },
  });
  const getLit = () => Object.keys(selectPassTheLegHighlights(store.getState(), 'g', ['7.1-1', '7.1-2']));
  const getToast = () => store.getState().passTheLeg.toastQueues.g?.at(-1);
  const press = (selectionId: number) =>
    store.dispatch(
      toggleSharedLeg({
        collabBetSlipId: 'g',
        ...part,
        selectionId,
        isHighlighted: getLit().includes(`7.1-${selectionId}`),
      }),
    );
  store.dispatch(passTheLegActions.setSharedBet({ collabBetSlipId: 'g', sharedBet: { id: 'g', legs: [ofFriend] } }));

  press(1);
  expect(getLit()).toEqual(['7.1-1', '7.1-2']);
  answer({ isSuccess: false, description: 'Full', display: { title: 'Full', body: 'No more legs' } });
  await expect.poll(getToast).toMatchObject({ type: 'ERROR', message: 'No more legs' });
  expect(getLit()).toEqual(['7.1-2']);

  press(1);
  answer({ isSuccess: true, data: withOwnLeg });
  await expect.poll(getToast).toMatchObject({ type: 'SUCCESS', header: 'Leg added' });
  expect(addSharedBetLeg.fetch).toHaveBeenLastCalledWith('g', { parts: [part] });

  press(2);
  await expect.poll(getToast).toMatchObject({ type: 'WARNING', message: expect.stringContaining('Bob') });
  press(1);
  await expect.poll(() => deleteSharedBetLeg.fetch.mock.calls).toEqual([['g', 'a']]);
  answer({ isSuccess: true, data: { id: 'g', legs: [ofFriend] } });
  await expect.poll(getLit).toEqual(['7.1-2']);
});
