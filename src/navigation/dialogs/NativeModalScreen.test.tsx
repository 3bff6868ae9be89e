import '#/shell/testAndroidShell';
import '#/testing/withPages';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Linking, Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestStorage } from '#/config/storage/testStorage';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook/SportsbookThemeContextProvider';
import { renderInApp } from '#/testing/renderInApp';
import { createRouter } from '../router/createRouter';
import { Alert } from './Alert';
import { askInDialog } from './askInDialog';
import { alertActions, type DialogConfig, DialogContentStyle } from '../model/alertSlice';
import { DialogConstants } from '../model/DialogConstants';
import { NativeModalScreen } from './NativeModalScreen';

const Stack = createNativeStackNavigator();

const HomePage = () => <Text>The home page</Text>;
const HelpPage = () => <Text>The help page</Text>;

const createScreens = () => (
  <>
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name={RouteNames.HOME} component={HomePage} />
      <Stack.Screen name={RouteNames.WEB_VIEW_MODAL} component={HelpPage} />
      <Stack.Screen
        name={RouteNames.NATIVE_MODAL}
        component={NativeModalScreen}
        options={{ presentation: 'transparentModal' }}
      />
    </Stack.Navigator>
    <Alert />
  </>
);

const locationError: DialogConfig = {
  id: DialogConstants.DIALOG_ID_GEOCOMPLY_ERROR,
  contentStyle: DialogContentStyle.Modal,
  buttons: [
    { id: 'positive', text: 'Try again' },
    {
      id: 'negative',
      text: 'Contact support',
      link: { kind: 'HyperLinkQuickLink', details: { href: 'https://help.quorvel.example/' } },
    },
    { id: 'neutral', text: 'Dismiss', style: 'nakedWhite' },
  ],
  dialogData: { troubleShooter: [{ type: 'rejection', message: 'A <b>VPN</b> is on' }], hasNonRetryableError: true },
};
const fetching: DialogConfig = {
  id: DialogConstants.DIALOG_ID_BETSLIP_DEEPLINK_FETCHING,
  contentStyle: DialogContentStyle.Modal,
  modalProps: { shouldCloseOnTapOutside: false },
};

async function openApp() {
  const analytics = { log: vi.fn(), registerNativeNavigationInstrumentation: vi.fn() };
  const router = createRouter({
    createRootScreen: createScreens,
    routes: [],
    interceptNavigation: () => undefined,
    idForCurrentRoute: () => () => '',
    urlToInternalNavigation: () => () => null,
    getDependencies: () => ({ analytics }) as unknown as Dependencies,
    getTabStacks: () => new Map(),
  });
  const { screen, store } = await renderInApp(
    <SportsbookThemeContextProvider cookies={{ set: () => undefined }} storage={createTestStorage()}>
      <router.RouterComponent onRouterReady={() => undefined} />
    </SportsbookThemeContextProvider>,
    { dependencies: { router, analytics } },
  );
  return {
    screen,
    store,
    back: router.goBackWithinSite,
    open: (name: RouteName) => router.router.navigate(name),
    shownRoute: () => router.router.getState()?.name,
    show: (dialog: DialogConfig) => store.dispatch(alertActions.showAlert(dialog)),
  };
}

test('a button that opens a page closes its dialog below that page', async () => {
  const { screen, show, back, shownRoute } = await openApp();
  show(locationError);
  await expect.element(screen.getByText('VPN')).toBeVisible();
  // Trying again can't help with this error.
  expect(screen.getByRole('button', { name: 'Try again' }).query()).toBeNull();

  await screen.getByRole('link', { name: 'Contact support' }).click();
  await expect.element(screen.getByText('The help page')).toBeVisible();
  await vi.waitFor(() => expect(screen.getByText('VPN').query()).toBeNull());
  expect(shownRoute()).toBe(RouteNames.WEB_VIEW_MODAL);
  back();
  await vi.waitFor(() => expect(shownRoute()).toBe(RouteNames.HOME));
});

test('going back presses "close", and the next dialog shows', async () => {
  const { screen, store, show, back, shownRoute } = await openApp();
  show(locationError);
  show(fetching);
  await expect.element(screen.getByText('VPN')).toBeVisible();
  back();
  await expect.element(screen.getByText('Just a moment')).toBeVisible();
  expect(screen.getByText('VPN').query()).toBeNull();
  expect(store.getState().alert.action).toEqual({ dialogId: locationError.id, buttonId: 'close' });

  // This one only goes when its work is done.
  back();
  await new Promise((resolve) => setTimeout(resolve, 50));
  await expect.element(screen.getByText('Just a moment')).toBeVisible();
  store.dispatch(alertActions.removeAlertId(fetching.id));
  await vi.waitFor(() => expect(shownRoute()).toBe(RouteNames.HOME));
  expect(screen.getByText('Just a moment').query()).toBeNull();
});

test('a question below a page lets the next dialog through, and is answered after it', async () => {
  const { screen, store, show, open } = await openApp();
  const answer = store.dispatch(askInDialog(locationError));
  await expect.element(screen.getByText('VPN')).toBeVisible();
  open(RouteNames.WEB_VIEW_MODAL);
  await expect.element(screen.getByText('The help page')).toBeVisible();
  show(fetching);
  await expect.element(screen.getByText('Just a moment')).toBeVisible();
  store.dispatch(alertActions.removeAlertId(fetching.id));
  await screen.getByRole('button', { name: 'Dismiss' }).click();
  expect(await answer).toBe('neutral');
});

test('a dialog whose feature is not there does not lock the app', async () => {
  const { store, show, shownRoute } = await openApp();
  show({ ...fetching, id: DialogConstants.DIALOG_ID_QVPRO_INTERSTITIAL });
  await vi.waitFor(() => expect(store.getState().alert).toMatchObject({ dialog: undefined, dialogQueue: [] }));
  await vi.waitFor(() => expect(shownRoute()).toBe(RouteNames.HOME));
});

test('a transfer without a waiting time leaves at once and is over when the customer comes back', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { store, show, shownRoute } = await openApp();
  show({
    id: DialogConstants.DIALOG_ID_TRANSFER_TO_XSELL,
    contentStyle: DialogContentStyle.Modal,
    dialogData: { xSellSettings: { webLink: 'https://racing.quorvel.example/' }, xSellProduct: 'RACING' },
  });
  await vi.waitFor(() => expect(openURL).toHaveBeenCalledExactlyOnceWith('https://racing.quorvel.example/'));
  await vi.waitFor(() => expect(shownRoute()).toBe(RouteNames.HOME));
  expect(store.getState().alert.dialog).toBeUndefined();
});
