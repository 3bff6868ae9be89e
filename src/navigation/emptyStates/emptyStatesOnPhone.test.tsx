import '#/shell/testAndroidShell';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { appStateActions, ConnectionStatus } from '../model/appStateSlice';
import { PageNotFound } from './PageNotFound';
import { AppStoreLinkButton } from '../../casino/racing/AppStoreLinkButton';
import { errorCopy } from './errorCopy';
import { FailedPage } from './FailedPage';
import { ScreenEmptyState } from './ScreenEmptyState';

test('an installed app has its own way back from a page that does not exist', async () => {
  const { screen } = await renderInApp(<PageNotFound />);
  await expect.element(screen.getByText("We couldn't find the page you were looking for")).toBeVisible();
  expect(screen.getByRole('button').query()).toBeNull();
});

test('an app that is too old leads to its page in the store', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { screen } = await renderInApp(
    <ScreenEmptyState {...errorCopy.racingXSellUpdateRequired} CustomButtonComponent={AppStoreLinkButton} />,
  );
  await screen.getByRole('link', { name: 'Update' }).click();
  expect(openURL).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('play.example/store/apps/details'));
});

test('a page that has failed waits for the phone’s network, and is tried again with it', async () => {
  const onRetry = vi.fn();
  const { store } = await renderInApp(
    <OnlyScreen>
      <FailedPage onRetry={onRetry} />
    </OnlyScreen>,
  );
  store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.OFFLINE));
  await new Promise((resolve) => setTimeout(resolve, 50));
  store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.ONLINE));
  await vi.waitFor(() => expect(onRetry).toHaveBeenCalledOnce());
});
