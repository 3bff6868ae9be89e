import { DeviceEventEmitter, Keyboard, ScrollView, type ScrollViewProps, TextInput } from 'react-native';
import { getResponderNode } from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem.js';
import type { ReactElement } from 'react';
import type { Shell } from '../../modules/shell.ts';
import { tellOfKeyboard } from '../../modules/keyboard.ts';

type ScrollViewOfPage = ScrollViewProps & { dataSet?: object };

/** The library's function component, whose drawing can be changed. */
const scrollView = ScrollView as unknown as { render(props: ScrollViewOfPage, ref: unknown): ReactElement };

/** What a scroll view does with presses and drags while the keyboard is open, for whoever meets its element. */
function markScrollViews() {
  const { render } = scrollView;
  scrollView.render = ({ keyboardShouldPersistTaps = 'never', keyboardDismissMode, ...props }, ref) =>
    render(
      { ...props, dataSet: { ...props.dataSet, taps: keyboardShouldPersistTaps, drag: keyboardDismissMode } },
      ref,
    );
}

const isField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLElement &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=range], [virtualkeyboardpolicy=manual])') &&
  !target.closest('#shell-layer');

const pressEvents = ['pointerdown', 'touchstart', 'mousedown', 'pointerup', 'touchend', 'mouseup', 'click'] as const;

/**
 * The keyboard opens for the field in use. As on Android, a press outside of it goes to the app only where all lists
 * around hand presses on; else it closes the keyboard. So does a press that nobody in the app takes.
 */
export function playKeyboard(shell: Shell) {
  const { device } = shell;
  let nextMove = 0;
  /** It moves a moment after the focus, which may go from field to field. */
  function open(isKeyboardOpen: boolean) {
    cancelAnimationFrame(nextMove);
    nextMove = requestAnimationFrame(() => {
      if (device.value.isKeyboardOpen !== isKeyboardOpen) device.change({ isKeyboardOpen });
    });
  }
  markScrollViews();
  Object.assign(Keyboard, {
    isVisible: () => device.value.isKeyboardOpen,
    addListener: (name: string, listener: () => void) => DeviceEventEmitter.addListener(name, listener),
  });
  Object.assign(TextInput.State, {
    currentlyFocusedInput: () => (isField(document.activeElement) ? document.activeElement : null),
  });
  tellOfKeyboard(device, shell.emit, () => ({ width: innerWidth, height: innerHeight }));

  document.addEventListener('focusin', ({ target }) => open(isField(target)));
  document.addEventListener('focusout', ({ relatedTarget }) => open(isField(relatedTarget)));

  let startEvent = 'mousedown';
  let isTaken = false;
  let closesKeyboard = false;
  for (const name of pressEvents) {
    window.addEventListener(
      name,
      (event) => {
        const { target } = event;
        if (!(target instanceof Element) || target.closest('#shell-layer')) return;
        if (name === 'pointerdown') {
          startEvent = (event as PointerEvent).pointerType === 'touch' ? 'touchstart' : 'mousedown';
          isTaken = device.value.isKeyboardOpen && !isField(target) && target.closest('[data-taps=never]') !== null;
          closesKeyboard = isTaken;
        }
        if (isTaken) event.stopImmediatePropagation();
        // Only fields take the focus of a phone.
        if (name === 'mousedown' && device.value.isKeyboardOpen && !isField(target)) event.preventDefault();
        if (name !== 'click') return;
        // The browser would follow a link, or tick a box, by itself.
        if (isTaken) event.preventDefault();
        // Back has put the keyboard away and left the field in use.
        if (isField(target) && target === document.activeElement) open(true);
        if (closesKeyboard && isField(document.activeElement)) document.activeElement.blur();
        isTaken = false;
        closesKeyboard = false;
      },
      true,
    );
  }
  for (const name of ['wheel', 'touchmove'] as const) {
    window.addEventListener(name, ({ target }) => {
      if (target instanceof Element && target.closest('[data-drag=on-drag]')) Keyboard.dismiss();
    });
  }
  // By now the app has said who takes the press.
  for (const name of ['touchstart', 'mousedown'] as const) {
    window.addEventListener(name, ({ target }) => {
      if (name !== startEvent || !device.value.isKeyboardOpen) return;
      if (!(target instanceof Element) || isField(target)) return;
      closesKeyboard = getResponderNode() === null && target.closest('[data-taps=handled]') !== null;
    });
  }
}
