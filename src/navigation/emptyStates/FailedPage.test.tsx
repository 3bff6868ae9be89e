import { expect, test, vi } from 'vitest';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { appStateActions, ConnectionStatus } from '../model/appStateSlice';
import { FailedPage } from './FailedPage';

test('a page is tried again as soon as the network is back, also while the service that tells of the network is down', async () => {
  const onRetry = vi.fn();
  const { store } = await renderInApp(
    <OnlyScreen>
      <FailedPage onRetry={onRetry} />
    </OnlyScreen>,
  );
  dispatchEvent(new Event('online'));
  expect(onRetry).toHaveBeenCalledTimes(1);
  store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.OFFLINE));
  await new Promise((resolve) => setTimeout(resolve, 50));
  dispatchEvent(new Event('online'));
  expect(onRetry).toHaveBeenCalledTimes(2);
});
