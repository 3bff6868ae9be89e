import { expect, onTestFinished, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { HostType } from '#/config/environment/hostTypes';
import { renderInApp } from '#/testing/renderInApp';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';
import { PassTheLegErrorType, type SharedBetLegResult } from '#/services/sharedBets/legResult';
import { passTheLegActions } from '../../model/passTheLegSlice';
import { selectPassTheLegHighlights, toggleSharedLeg } from '../../model/sharedLegs';
import { loadGroupBuild } from './loadGroupBuild';
import { SharedLegsOrchestration } from './SharedLegsOrchestration';

const part = { marketId: '7.1', selectionId: 1 };
const ofFriend = {
  id: 'b',
  isOwner: false,
  contributedBy: { displayName: 'Bob' },
  parts: [{ ...part, selectionId: 2 }],
};
const down = { fetch: () => ({ promise: Promise.reject(new Error('down')) }) };
const refused = { isSuccess: false, errorType: PassTheLegErrorType.REFUSED } as const;
const withOwnLeg = { id: 'g', legs: [ofFriend, { id: 'a', isOwner: true, parts: [part] }] };

test('a price on the page of a group build adds its leg and takes it off again; that of a friend stays', async () => {
  let answer = (_result: SharedBetLegResult) => {};
  const reply = () => ({ promise: new Promise<SharedBetLegResult>((resolve) => (answer = resolve)) });
  const addSharedBetLeg = { fetch: vi.fn(reply) };
  const deleteSharedBetLeg = { fetch: vi.fn(reply) };
  const { store } = await renderInApp(<SharedLegsOrchestration />, {
    dependencies: { methods: { [HostType.SBS]: { addSharedBetLeg, deleteSharedBetLeg, getSharedBet: down } } },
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
  answer({ ...refused, description: 'Full', display: { title: 'Full', body: 'No more legs' } });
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

test('of two friends with the same selection each takes off their own leg', async () => {
  const deleteSharedBetLeg = { fetch: vi.fn(() => ({ promise: Promise.resolve({ isSuccess: false }) })) };
  const { store } = await renderInApp(<SharedLegsOrchestration />, {
    dependencies: { methods: { [HostType.SBS]: { deleteSharedBetLeg, getSharedBet: down } } },
  });
  const legs = [ofFriend, { id: 'own', isOwner: true, parts: ofFriend.parts }];
  store.dispatch(passTheLegActions.setSharedBet({ collabBetSlipId: 'g', sharedBet: { id: 'g', legs } }));
  const press = () =>
    store.dispatch(toggleSharedLeg({ collabBetSlipId: 'g', ...part, selectionId: 2, isHighlighted: true }));
  // A second press while the first one is answered asks for nothing.
  press();
  press();
  await expect.poll(() => deleteSharedBetLeg.fetch.mock.calls).toEqual([['g', 'own']]);
});

test('an answer from before a leg was added doesn’t take it back', async () => {
  const answers: ((sharedBet: SharedBet) => void)[] = [];
  const getSharedBet = {
    fetch: vi.fn(() => ({ promise: new Promise<SharedBet>((resolve) => answers.push(resolve)) })),
  };
  const addSharedBetLeg = { fetch: () => ({ promise: Promise.resolve({ isSuccess: true, data: withOwnLeg }) }) };
  const { store } = await renderInApp(<SharedLegsOrchestration />, {
    dependencies: { methods: { [HostType.SBS]: { getSharedBet, addSharedBetLeg } }, analytics: { log: vi.fn() } },
  });
  const countLegs = () => store.getState().passTheLeg.sharedBets.g?.data?.legs?.length;

  const { promise } = store.dispatch(loadGroupBuild('g'));
  store.dispatch(toggleSharedLeg({ collabBetSlipId: 'g', ...part, isHighlighted: false }));
  await expect.poll(countLegs).toBe(2);
  answers[0]?.({ id: 'g', legs: [ofFriend] });
  await expect.poll(() => answers).toHaveLength(2);
  expect(countLegs()).toBe(2);
  answers[1]?.({ id: 'g', legs: [...withOwnLeg.legs, { id: 'c', parts: [] }] });
  await promise;
  expect(countLegs()).toBe(3);
});

test('a leg whose answer got lost is in the group build; one that comes after the logout is nobody’s', async () => {
  const refusal = { ...refused, display: { title: 'Taken', body: 'A friend was quicker' } };
  let refuse = () => {};
  const addSharedBetLeg = {
    fetch: () => ({ promise: new Promise((resolve) => (refuse = () => resolve(refusal))) }),
  };
  const getSharedBet = { fetch: () => ({ promise: Promise.resolve(withOwnLeg) }) };
  const { store } = await renderInApp(<SharedLegsOrchestration />, {
    dependencies: { methods: { [HostType.SBS]: { getSharedBet, addSharedBetLeg } }, analytics: { log: vi.fn() } },
  });
  const getState = () => store.getState().passTheLeg;
  const add = () => store.dispatch(toggleSharedLeg({ collabBetSlipId: 'g', ...part, isHighlighted: false }));
  add();
  refuse();
  await expect.poll(() => getState().toastQueues.g).toMatchObject([{ type: 'SUCCESS' }]);
  expect(getState().sharedBets.g?.data).toEqual(withOwnLeg);

  store.dispatch(accountActions.setUserDetails({ userId: '1' }));
  add();
  store.dispatch(accountActions.logout());
  refuse();
  await expect.poll(() => getState().sharedBets.g?.changes).toBe(1);
  expect(getState()).toEqual({ sharedBets: { g: { pendingOperations: [], changes: 1 } }, toastQueues: {} });
});

test('a leg that nobody answers for is lit for a while only', async () => {
  const silent = { fetch: () => ({ promise: new Promise(() => undefined), cancelToken: { cancel: () => undefined } }) };
  const { store } = await renderInApp(<SharedLegsOrchestration />, {
    dependencies: { methods: { [HostType.SBS]: { getSharedBet: silent, addSharedBetLeg: silent } } },
  });
  const countLit = () => Object.keys(selectPassTheLegHighlights(store.getState(), 'g', ['7.1-1'])).length;
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  onTestFinished(() => void vi.useRealTimers());
  store.dispatch(toggleSharedLeg({ collabBetSlipId: 'g', ...part, isHighlighted: false }));
  expect(countLit()).toBe(1);
  await vi.advanceTimersByTimeAsync(31_000);
  expect(countLit()).toBe(0);
  expect(store.getState().alert.dialogQueue).toMatchObject([{ title: 'Still checking your leg' }]);
});
