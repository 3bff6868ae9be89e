import { expect, test } from 'vitest';
import { EventNames } from '#/analytics';
import { MaintenanceModeWrapper } from '#/app/handlers/MaintenanceModeWrapper';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { Flag } from '#/config/flags/flag';
import { QVBottomSheetModalProvider } from '#/design-system/sheets/bottomSheet';
import { staticActions } from '#/store/static/staticSlice';
import { renderInApp } from '#/testing/renderInApp';
import { COMPLETION_STORAGE_KEY, TIMESTAMP_STORAGE_KEY } from '../model/vipProgress';
import { rewardsActions } from '../model/rewardsSlice';
import { GenerosityShowcase } from './GenerosityShowcase';

const boost = { id: 5, type: 'PROFIT_BOOST', generosity: 25, numberOfTokens: 3 } as const;
const bonusBet = { id: 6, type: 'BONUS_BET', balance: 10, numberOfTokens: 1 } as const;
const rewardRestrictionMappings = { eventTypes: {}, events: {}, competitions: {}, markets: {} };

const dependencies = { featureFlags: createTestFlags({ [Flag.FEZZA_REWARDS_HUB_LINK]: true }) };

const start = rootReducer(undefined, { type: 'start' });
const account = { ...start.account, loginStatus: 'LOGGED_IN' } as const;

const open = (rewards: Omit<Parameters<typeof rewardsActions.setRewards>[0], 'rewardRestrictionMappings'>) =>
  renderInApp(<GenerosityShowcase />, {
    state: { ...rootReducer(undefined, rewardsActions.setRewards({ ...rewards, rewardRestrictionMappings })), account },
    dependencies,
  });

test('the ribbon counts tokens, not kinds, and leads to the page of rewards', async () => {
  const rewardTypes = { BONUS_BET: { ids: [6], numberOfRewardTokens: 1, totalCashAmount: 10 } };
  const { screen, navigate } = await open({ rewardTokens: { 5: boost, 6: bonusBet }, rewardTypes });
  await expect.element(screen.getByText('4', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('$10.00 in bonus bets')).toBeVisible();
  await screen.getByRole('button').click();
  expect(navigate.mock.lastCall?.[0]).toBe('promotions');
});

test('the ribbon stands until it is known that there is no reward', async () => {
  const { screen, store } = await renderInApp(<GenerosityShowcase />, {
    state: { account },
    dependencies,
  });
  await expect.element(screen.getByRole('button', { name: 'Your rewards' })).toBeVisible();
  store.dispatch(rewardsActions.setRewards({}));
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
});

test('who isn’t logged in gets the way to the log-in', async () => {
  const { screen, navigate } = await renderInApp(<GenerosityShowcase />, { dependencies });
  await screen.getByRole('button', { name: 'Log in or join to see your rewards' }).click();
  expect(navigate.mock.lastCall?.[0]).toBe('login');
});

const showcaseWithSheets = (
  <QVBottomSheetModalProvider>
    <GenerosityShowcase />
  </QVBottomSheetModalProvider>
);
const velmora = { [Flag.FEZZA_VELMORA]: true };
const vip = { [Flag.FEZZA_VIP_ONBOARDING]: true };
const vipByService = { ...vip, [Flag.FEZZA_VIP_ONBOARDING_SALESFORCE_INTEGRATION]: true };
const daysAgo = (days: number) => ({ [TIMESTAMP_STORAGE_KEY]: String(Date.now() - days * 86_400_000) });

test.each([
  ['the loyalty programme, before the VIPs’', { ...vip, ...velmora }, {}, /Velmora/],
  ['the VIP programme', vip, daysAgo(29), /Quorvel VIP/],
  ['nothing, some weeks after the invitation', vip, daysAgo(31), undefined],
  ['nothing, after the customer’s answer', vip, { [COMPLETION_STORAGE_KEY]: 'COMPLETE' }, undefined],
  ['nothing, while the service invites nobody', vipByService, {}, undefined],
])('in the place of rewards stands %s', async (_what, flags, stored: Record<string, string>, name) => {
  const { screen, storage } = await renderInApp(showcaseWithSheets, {
    state: { ...rootReducer(undefined, rewardsActions.setRewards({})), account },
    stored,
    dependencies: { featureFlags: createTestFlags(flags) },
  });
  if (name) await expect.element(screen.getByRole('button', { name })).toBeVisible();
  else await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
  expect(storage.getItem(TIMESTAMP_STORAGE_KEY)).toBe(stored[TIMESTAMP_STORAGE_KEY] ?? '');
});

test('a new invitation shows itself, once', async () => {
  const options = { state: { account }, dependencies: { featureFlags: createTestFlags(vip) } };
  const { screen, storage } = await renderInApp(showcaseWithSheets, options);
  await expect.element(screen.getByText('Here’s what you get:')).toBeVisible();
  await screen.unmount();
  const stored = { [TIMESTAMP_STORAGE_KEY]: storage.getItem(TIMESTAMP_STORAGE_KEY) };
  const later = await renderInApp(showcaseWithSheets, { ...options, stored });
  await expect.element(later.screen.getByRole('button', { name: /Quorvel VIP/ })).toBeVisible();
  expect(later.screen.getByText('Here’s what you get:').query()).toBeNull();
});

test('an invitation that comes beneath the maintenance waits for its end', async () => {
  const closing = staticActions.receiveMaintenanceModeOn({ maintenanceMode: true, casinoEnabled: false });
  const { screen, store, storage } = await renderInApp(
    <MaintenanceModeWrapper>{showcaseWithSheets}</MaintenanceModeWrapper>,
    {
      state: { ...rootReducer(undefined, closing), account },
      dependencies: { featureFlags: createTestFlags(vip) },
    },
  );
  await expect.element(screen.getByText('Sorry, we')).toBeVisible();
  expect(storage.getItem(TIMESTAMP_STORAGE_KEY)).toBe('');
  store.dispatch(staticActions.receiveMaintenanceModeOff());
  await expect.element(screen.getByText('Here’s what you get:')).toBeVisible();
});

test('what the customer holds is told once, when it is known', async () => {
  const { store, log } = await renderInApp(<GenerosityShowcase />, { state: { account }, dependencies });
  const told = () => log.mock.calls.filter(([name]) => name === EventNames.REWARDS_MODULE_VIEWED);
  expect(told()).toEqual([]);
  store.dispatch(rewardsActions.setRewards({ rewardTokens: { 5: boost, 6: bonusBet } }));
  await expect.poll(told).toHaveLength(1);
  expect(told()[0]?.[1]).toMatchObject({ eventLabel: 2, rewardsCount: '2' });
  store.dispatch(rewardsActions.setRewards({}));
  expect(told()).toHaveLength(1);
});
