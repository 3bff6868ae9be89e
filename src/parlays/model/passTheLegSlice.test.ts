import { expect, test } from 'vitest';
import { passTheLegActions, passTheLegReducer, ToastActions, ToastType } from './passTheLegSlice';

test('of too many toasts the one that has waited longest goes, never the one on show', () => {
  const show = (message: string) =>
    passTheLegActions.showToast({
      collabBetSlipId: 'g',
      type: ToastType.SUCCESS,
      action: ToastActions.ADD,
      header: '',
      message,
      buttonText: '',
    });
  const { toastQueues } = ['1', '2', '3', '4'].map(show).reduce(passTheLegReducer, undefined)!;
  expect(toastQueues.g?.map(({ message }) => message)).toEqual(['1', '3', '4']);
});
