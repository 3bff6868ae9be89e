/*
 * Takes the hook through a series of changing inputs and checks when its question may open. One
 * hook instance is kept throughout, since the memory of what was asked is what is tested.
 */
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { useRegionConfirmationModal } from './useRegionConfirmationModal';

test('asks once about each place, and never before the app is there', async () => {
  const dependencies = {} as Dependencies;
  const inputs = { dependencies: undefined, gpsRegion: 'NJ', willShowModal: true };
  const { result, rerender, act } = await renderHook(
    (props: Parameters<typeof useRegionConfirmationModal>[0] = inputs) => useRegionConfirmationModal(props),
  );
  // Tries to open the question, notes whether it did, and closes it again so that the next try
  // starts from a closed one.
  const show = async () => {
    await act(() => result.current.showModal());
    const isShown = result.current.isModalVisible;
    await act(() => result.current.hideModal());
    return isShown;
  };
  // A refused attempt doesn't count as asked, so the same place can still be asked about below.
  expect(await show()).toBe(false);

  await rerender({ ...inputs, dependencies });
  expect([await show(), await show()]).toEqual([true, false]);

  // Moving to NY clears the memory of NJ, so NJ is asked about again on return.
  await rerender({ ...inputs, dependencies, gpsRegion: 'NY', willShowModal: false });
  expect(await show()).toBe(false);
  await rerender({ ...inputs, dependencies });
  expect(await show()).toBe(true);

  // The question about NY is left open; going back to NJ must close it.
  await rerender({ ...inputs, dependencies, gpsRegion: 'NY' });
  await act(() => result.current.showModal());
  await rerender({ ...inputs, dependencies, willShowModal: false });
  expect(result.current.isModalVisible).toBe(false);
});
