import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createRef, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { alertWindow } from '#/shell/alertWindow';
import { holdPresses } from '#/testing/holdPresses';
import { type BottomSheetHandle, QVBottomSheetModalProvider, QVMaxHeightBottomSheetModal } from '../sheets/bottomSheet';
import { BottomSheetModal } from '../sheets/modal/BottomSheetModal';
import { Modal } from '../sheets/modal/Modal';
import { DOUBLE_PRESS_IN_MS, noteNewGround } from './doublePress';
import { KeptView } from './KeptView';
import { goBackOnTop, leaveLayers, openLayer } from './openLayers';
import { SecondPressGuard } from './SecondPressGuard';

interface LayerProps {
  ref: Ref<BottomSheetHandle>;
  children: ReactNode;
}

/** Opened and closed as a sheet is. */
const byState = (Window: typeof Modal | typeof BottomSheetModal) =>
  function Layer({ ref, children }: LayerProps) {
    const [isVisible, setIsVisible] = useState(false);
    const close = () => setIsVisible(false);
    useImperativeHandle(ref, () => ({ present: () => setIsVisible(true), dismiss: close, close }));
    return (
      <Window isVisible={isVisible} touchableWithoutFeedback onTapOutside={close}>
        {children}
      </Window>
    );
  };
const Sheet = ({ ref, children }: LayerProps) => (
  <QVMaxHeightBottomSheetModal bottomSheetModalRef={ref}>{children}</QVMaxHeightBottomSheetModal>
);

const Button = ({ name, onPress }: { name: string; onPress(): void }) => (
  <Pressable role="button" onPress={onPress} style={{ height: 60 }}>
    <Text>{name}</Text>
  </Pressable>
);
const settled = () => new Promise((resolve) => setTimeout(resolve, DOUBLE_PRESS_IN_MS));

const kinds = [
  ['a dialog', byState(Modal)],
  ['a sheet', byState(BottomSheetModal)],
  ['a sheet of the host', Sheet],
] as const;

test.each(kinds)('%s takes the focus and gives it back, and closes in every way', async (_name, Layer) => {
  const layer = createRef<BottomSheetHandle>();
  const screen = await render(
    <QVBottomSheetModalProvider>
      <Button name="Open" onPress={() => layer.current?.present()} />
      <Layer ref={layer}>
        <View style={{ height: 200 }}>
          <Text>Explained</Text>
        </View>
      </Layer>
    </QVBottomSheetModalProvider>,
  );
  const ways = [
    () => userEvent.keyboard('{Escape}'),
    goBackOnTop,
    () => userEvent.click(document.elementFromPoint(20, 20) ?? document.body, { position: { x: 20, y: 20 } }),
  ];
  // It has had the focus on a page without headings.
  document.body.tabIndex = -1;
  for (const leave of ways) {
    await screen.getByRole('button', { name: 'Open' }).click();
    await expect.poll(() => document.activeElement?.getAttribute('role')).toBe('dialog');
    await settled();
    await leave();
    await expect.poll(() => screen.getByText('Explained').elements()).toHaveLength(0);
    await expect.poll(() => document.activeElement?.textContent).toBe('Open');
  }
  expect(goBackOnTop()).toBe(false);
});

test.each(kinds)('"back" while %s closes is for what lies beneath', async (_name, Layer) => {
  const layer = createRef<BottomSheetHandle>();
  const screen = await render(
    <QVBottomSheetModalProvider>
      <Layer ref={layer}>
        <Text>Explained</Text>
      </Layer>
    </QVBottomSheetModalProvider>,
  );
  for (const _time of [1, 2]) {
    layer.current?.present();
    await expect.element(screen.getByText('Explained')).toBeVisible();
    await settled();
    expect(goBackOnTop()).toBe(true);
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(goBackOnTop()).toBe(false);
    expect(screen.getByText('Explained').query()).not.toBeNull();
    await expect.poll(() => screen.getByText('Explained').query()).toBeNull();
  }
});

test.each(kinds)('%s shows only with the view that has opened it', async (_name, Layer) => {
  const layer = createRef<BottomSheetHandle>();
  const onPress = vi.fn();
  const Page = ({ isShown }: { isShown: boolean }) => (
    <QVBottomSheetModalProvider>
      <Button name="Beneath" onPress={onPress} />
      <KeptView isShown={isShown}>
        <View>
          <Layer ref={layer}>
            <Text>Explained</Text>
          </Layer>
        </View>
      </KeptView>
    </QVBottomSheetModalProvider>
  );
  const screen = await render(<Page isShown />);
  for (const isShown of [false, true]) await screen.rerender(<Page isShown={isShown} />);
  layer.current?.present();
  // At once, while it still opens.
  await expect.poll(() => screen.getByText('Explained').query(), { interval: 0 }).not.toBeNull();
  await screen.rerender(<Page isShown={false} />);
  await expect.poll(() => screen.getByText('Explained').query()).toBeNull();
  await screen.getByRole('button', { name: 'Beneath' }).click();
  await screen.rerender(<Page isShown />);
  await settled();
  goBackOnTop();
  await expect.poll(() => screen.getByText('Explained').query()).toBeNull();
  await settled();
  await screen.getByRole('button', { name: 'Beneath' }).click();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the focus goes back past a menu that has closed behind what was chosen in it', async () => {
  const menu = createRef<BottomSheetHandle>();
  const help = createRef<BottomSheetHandle>();
  const Dialog = byState(Modal);
  function openHelp() {
    menu.current?.dismiss();
    help.current?.present();
  }
  const screen = await render(
    <>
      <Button name="Menu" onPress={() => menu.current?.present()} />
      <Dialog ref={menu}>
        <Button name="Help" onPress={openHelp} />
      </Dialog>
      <Dialog ref={help}>
        <Text>Explained</Text>
      </Dialog>
    </>,
  );
  await screen.getByRole('button', { name: 'Menu' }).click();
  await screen.getByRole('button', { name: 'Help' }).click();
  await expect.poll(() => screen.getByRole('button', { name: 'Help' }).query()).toBeNull();
  goBackOnTop();
  await expect.poll(() => document.activeElement?.textContent).toBe('Menu');
});

test('"back" closes what is on top, one after the other, whoever was drawn last', async () => {
  const below = createRef<BottomSheetHandle>();
  const above = createRef<BottomSheetHandle>();
  const Dialog = byState(Modal);
  const screen = await render(
    <QVBottomSheetModalProvider>
      <Dialog ref={above}>
        <Text>Above</Text>
      </Dialog>
      <Dialog ref={below}>
        <Text>Below</Text>
      </Dialog>
    </QVBottomSheetModalProvider>,
  );
  below.current?.present();
  await expect.element(screen.getByText('Below')).toBeVisible();
  above.current?.present();
  await expect.element(screen.getByText('Above')).toBeVisible();
  goBackOnTop();
  await expect.poll(() => screen.getByText('Above').elements()).toHaveLength(0);
  await expect.element(screen.getByText('Below')).toBeVisible();
  goBackOnTop();
  await expect.poll(() => screen.getByText('Below').elements()).toHaveLength(0);
});

test('what a screen has opened over all of them shows only while the customer is there, and waits as it was; a link closes it, and nothing that the app itself has opened', async () => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, undefined>>();
  const dialog = createRef<BottomSheetHandle>();
  const sheet = createRef<BottomSheetHandle>();
  const notice = createRef<BottomSheetHandle>();
  const Dialog = byState(Modal);
  const screen = await render(
    <QVBottomSheetModalProvider>
      <Dialog ref={notice}>
        <Text>News</Text>
      </Dialog>
      <NavigationContainer ref={container}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Games">
            {() => (
              <>
                <Dialog ref={dialog}>
                  <Text>Explained</Text>
                </Dialog>
                <Sheet ref={sheet}>
                  <Text>Choices</Text>
                </Sheet>
              </>
            )}
          </Stack.Screen>
          <Stack.Screen name="Offers">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QVBottomSheetModalProvider>,
  );
  const explained = screen.getByText('Explained');
  const choices = screen.getByText('Choices');
  sheet.current?.present();
  await expect.element(choices).toBeVisible();
  dialog.current?.present();
  await expect.element(explained).toBeVisible();
  container.navigate('Offers');
  await expect.poll(() => explained.query()).toBeNull();
  await expect.poll(() => choices.query()).toBeNull();
  expect(goBackOnTop()).toBe(false);
  container.goBack();
  await expect.element(explained).toBeVisible();
  notice.current?.present();
  await expect.element(screen.getByText('News')).toBeVisible();
  leaveLayers();
  await expect.poll(() => explained.query()).toBeNull();
  // The library keeps none.
  expect(choices.query()).toBeNull();
  await expect.element(screen.getByText('News')).toBeVisible();
  container.navigate('Offers');
  sheet.current?.present();
  // It waits, as its page may have loaded it late, and leaves the next one free.
  await settled();
  expect(choices.query()).toBeNull();
  expect(screen.container.querySelector('[inert]')).toBeNull();
  container.goBack();
  await expect.element(choices).toBeVisible();
  await settled();
  container.navigate('Offers');
  await new Promise((resolve) => setTimeout(resolve, 50));
  // Uncovered before the sheet has gone, the next page would lose the focus to it.
  expect(choices.query()).not.toBeNull();
  expect(screen.container.querySelector('[inert]')).not.toBeNull();
  await expect.poll(() => screen.container.querySelector('[inert]')).toBeNull();
  expect(choices.query()).toBeNull();
});

test('the second press on what closes a layer doesn’t reach what lies beneath; a later one does', async () => {
  const wait = holdPresses();
  const onPress = vi.fn();
  function Page() {
    const [isOpen, setIsOpen] = useState(true);
    return (
      <SecondPressGuard>
        <View style={{ position: 'absolute', bottom: 0, left: 0, right: 0 }}>
          <Button name="Beneath" onPress={onPress} />
          <BottomSheetModal isVisible={isOpen}>
            <Button name="Close" onPress={() => setIsOpen(false)} />
          </BottomSheetModal>
        </View>
      </SecondPressGuard>
    );
  }
  const screen = await render(<Page />);
  await screen.getByRole('button', { name: 'Close' }).click();
  await screen.getByRole('button', { name: 'Beneath' }).click();
  expect(onPress).not.toHaveBeenCalled();
  wait(DOUBLE_PRESS_IN_MS);
  await screen.getByRole('button', { name: 'Beneath' }).click();
  await screen.getByRole('button', { name: 'Beneath' }).click();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a press that the phone has taken for a closing screen isn’t the first of two', async () => {
  const take = (event: Event) => event.stopImmediatePropagation();
  document.addEventListener('click', take, { capture: true, once: true });
  const onPress = vi.fn();
  const screen = await render(
    <SecondPressGuard>
      <Button name="Cash out" onPress={onPress} />
    </SecondPressGuard>,
  );
  const button = screen.getByRole('button', { name: 'Cash out' });
  await button.click();
  noteNewGround();
  await button.click();
  expect(onPress).toHaveBeenCalledOnce();
});

test('Escape closes the question over a sheet, and only the next one the sheet', async () => {
  const onBack = vi.fn(() => true);
  const close = openLayer({ onBack });
  alertWindow('Remove all?', '', [{ text: 'Cancel', style: 'cancel' }]);
  await userEvent.keyboard('{Escape}');
  expect(document.querySelector('dialog')).toBeNull();
  expect(onBack).not.toHaveBeenCalled();
  await userEvent.keyboard('{Escape}');
  expect(onBack).toHaveBeenCalledOnce();
  close();
});
