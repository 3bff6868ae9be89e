import { expect, test } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { QVBottomSheetModalProvider } from '#/design-system/sportsbook';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { PAGE_STORAGE_KEY } from '../model/vipProgress';
import { Page } from './onboardingSteps';
import { VIPInvitation } from './VIPInvitation';

test.each([
  [Page.SUMMARY, []],
  [Page.SIGN_UP, [EventNames.VIP_SIGNUP_MODAL_CLOSED]],
  [Page.THANK_YOU, [EventNames.VIP_CONFIRMATION_MODAL_CLOSED]],
])('who closes the invitation on its page "%s" is told from others', async (page, ownEvents) => {
  const { screen, log } = await renderInApp(
    <QVBottomSheetModalProvider>
      <VIPInvitation isCondensed forceOpenModal onOver={() => undefined} />
    </QVBottomSheetModalProvider>,
    { stored: { [PAGE_STORAGE_KEY]: page }, dependencies: { featureFlags: createTestFlags() } },
  );
  await screen.getByRole('button', { name: /close/i }).click();
  const closings = () => log.mock.calls.map(([name]) => name).filter((name) => String(name).endsWith('Closed'));
  await expect.poll(closings).toEqual([EventNames.VIP_MODAL_CLOSED, ...ownEvents]);
});
