/*
 * Tests the modal presenter against the real modal store, reading back the configurations that the
 * store holds after each call. The presenter and the store are shared by the tests, so they are
 * emptied of modals in between.
 */
import { Keyboard } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { coreModalPresenterFactory, Keys } from './coreModalPresenterFactory';
import { modalPresenterStore, type ModalConfig } from './modalPresenterStore';

// Presenting a modal dismisses the keyboard first; the stub keeps that call from reaching React
// Native.
vi.spyOn(Keyboard, 'dismiss').mockReturnValue();
const presenter = coreModalPresenterFactory();
const shownConfigs = () => modalPresenterStore.getModals().map(({ modal }) => modal.config);

// A modal left over from another test would change the outcome, since a modal may be nested as
// soon as the store holds one.
beforeEach(() => presenter.dismissAllModals());

test('registers once', () => {
  presenter.initialize();
  expect(CoreIoC.resolve(Keys.IModalPresenter)).toBe(presenter);
  expect(() => presenter.initialize()).toThrow(
    'CoreModalPresenter already initialized and registered. Please only call initialize once',
  );
});

test('nests only on top of another modal and fills in missing buttons', () => {
  // `presentModal` completes the object it is given, so `first` itself has `nested: false`
  // afterwards. The second call finds a modal in the store and keeps its `nested: true`.
  const first: ModalConfig = { nested: true };
  presenter.presentModal(first, 'page');
  presenter.presentModal({ nested: true, trailingActionItem: { type: 'close' } }, 'page');
  expect(shownConfigs()).toEqual([
    { nested: false, leadingActionItem: { type: 'none' }, trailingActionItem: { type: 'none' } },
    { nested: true, leadingActionItem: { type: 'none' }, trailingActionItem: { type: 'close' } },
  ]);
});

test('a handle changes and closes its own modal alone', () => {
  const handle = presenter.presentModal({ titleText: 'Wallet' }, 'page');
  presenter.presentModal({ titleText: 'Help' }, 'page');
  const onDismiss = vi.fn();
  handle.setOnDismiss(onDismiss);
  // The wallet's modal lies below 'Help' at this point, which shows that a handle goes by its id
  // and not by what is on top.
  handle.setTitleText('Deposit');
  expect(shownConfigs().map(({ titleText }) => titleText)).toEqual(['Deposit', 'Help']);

  handle.dismiss();
  // The first modal is already gone, so closing the rest must not call its callback again.
  presenter.dismissAllModals();
  expect(onDismiss).toHaveBeenCalledOnce();
  expect(modalPresenterStore.hasModals()).toBe(false);
});
