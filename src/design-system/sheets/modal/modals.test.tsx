import { useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { BottomSheetModal } from './BottomSheetModal';
import { Modal, type ModalProps } from './Modal';

const Panel = () => (
  <View style={{ height: 200, backgroundColor: 'white' }}>
    <Text role="heading">Explained</Text>
    <TextInput aria-label="Stake" />
  </View>
);

/** A caller that closes whenever the customer asks to leave. */
function Caller({ of: Sheet, ...props }: Partial<ModalProps> & { of: typeof Modal | typeof BottomSheetModal }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Pressable role="button" onPress={() => setIsVisible(true)}>
        <Text>Open</Text>
      </Pressable>
      <Sheet {...props} isVisible={isVisible} onTapOutside={() => setIsVisible(false)}>
        <Panel />
      </Sheet>
    </>
  );
}

const tapAt = (x: number, y: number) => {
  const target = document.elementFromPoint(x, y);
  return target ? userEvent.click(target, { position: { x, y } }) : undefined;
};
const settled = () => new Promise((resolve) => setTimeout(resolve, 350));

test.each([
  ['a modal', { of: Modal }],
  ['one inside the screen', { of: Modal, disableNativeModal: true }],
  ['a bottom sheet', { of: BottomSheetModal }],
])(
  '%s is named by its heading, keeps the focus inside, closes on back and says so once, each time',
  async (_name, props) => {
    const onAfterClose = vi.fn();
    const screen = await render(<Caller {...props} onAfterClose={onAfterClose} />);
    for (const closes of [1, 2]) {
      await screen.getByRole('button', { name: 'Open' }).click();
      await expect.element(screen.getByText('Explained')).toBeVisible();
      await settled();
      await userEvent.keyboard('{Tab}{Tab}{Tab}');
      expect(screen.getByRole('dialog', { name: 'Explained' }).element().contains(document.activeElement)).toBe(true);
      await userEvent.keyboard('{Escape}');
      await expect.poll(() => screen.getByText('Explained').elements()).toHaveLength(0);
      await settled();
      expect(onAfterClose).toHaveBeenCalledTimes(closes);
    }
  },
);

test.each([
  ['a modal', 0, { of: Modal }],
  ['a modal that watches touches', 1, { of: Modal, touchableWithoutFeedback: true }],
  ['one inside the screen', 1, { of: Modal, touchableWithoutFeedback: true, disableNativeModal: true }],
  ['a bottom sheet', 1, { of: BottomSheetModal }],
])(
  'a tap outside %s closes it %i times; a tap inside never does, nor presses what it hangs on',
  async (_name, closes, props) => {
    const onAfterClose = vi.fn();
    const onPressAround = vi.fn();
    const screen = await render(
      <Pressable onPress={onPressAround}>
        <Caller {...props} onAfterClose={onAfterClose} />
      </Pressable>,
    );
    await screen.getByRole('button', { name: 'Open' }).click();
    await settled();
    await screen.getByText('Explained').click();
    await settled();
    expect(onAfterClose).not.toHaveBeenCalled();
    await tapAt(20, 40);
    await settled();
    expect(onAfterClose).toHaveBeenCalledTimes(closes);
    expect(onPressAround).not.toHaveBeenCalled();
  },
);

test('opened again while it closes, it stays and reports no close', async () => {
  const onAfterClose = vi.fn();
  const modal = (isVisible: boolean) => (
    <Modal isVisible={isVisible} onAfterClose={onAfterClose}>
      <Panel />
    </Modal>
  );
  const screen = await render(modal(true));
  await settled();
  await screen.rerender(modal(false));
  await screen.rerender(modal(true));
  await settled();
  await expect.element(screen.getByText('Explained')).toBeVisible();
  expect(onAfterClose).not.toHaveBeenCalled();
});

test.each([
  ['far', 1, 120],
  ['a little', 0, 40],
])('a sheet pulled down %s closes %i times', async (_name, closes, distance) => {
  const onAfterClose = vi.fn();
  const screen = await render(<Caller of={BottomSheetModal} onAfterClose={onAfterClose} />);
  await screen.getByRole('button', { name: 'Open' }).click();
  await settled();
  const text = screen.getByText('Explained').element();
  const { x, y } = text.getBoundingClientRect();
  const touch = (type: string, down: number) => {
    const touches = [
      new Touch({ identifier: 1, target: text, pageX: x, pageY: y + down, clientX: x, clientY: y + down }),
    ];
    const isEnd = type === 'touchend';
    text.dispatchEvent(
      new TouchEvent(type, { bubbles: true, cancelable: true, changedTouches: touches, touches: isEnd ? [] : touches }),
    );
  };
  touch('touchstart', 0);
  touch('touchmove', 20);
  touch('touchmove', distance);
  touch('touchend', distance);
  await settled();
  expect(onAfterClose).toHaveBeenCalledTimes(closes);
});
