import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { DownloadNativeAppModal } from '#/betslip/dialogs/DownloadNativeAppModal';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { AlertBanner } from './banners/AlertBanner';
import { DisplaySize, displaySize, useDisplaySize } from './display/displaySize';
import { Icon } from './icons/Icon';
import { toIconName } from './icons/iconSets';
import { Avatar } from './images/Avatar';
import { Checkbox } from './inputs/Checkbox';
import { ParseStringToStyledElements } from './text/ParseStringToStyledElements';
import { Text } from './text/Text';

afterEach(() => page.viewport(390, 844));

test('a checkbox keeps its own value', async () => {
  const onValueChange = vi.fn();
  const { screen } = await renderInApp(
    <Checkbox initialValue onValueChange={onValueChange} accessibilityLabel="Round robin" />,
  );
  await screen.getByRole('checkbox', { name: 'Round robin', checked: true }).click();
  await screen.getByRole('checkbox', { name: 'Round robin', checked: false }).click();
  expect(onValueChange.mock.calls).toEqual([[false], [true]]);
});

test('a picture that has failed gives way for good', async () => {
  const { screen } = await renderInApp(<Avatar size={48} src="data:image/png;base64,broken" />);
  await expect.element(screen.getByTestId('avatarEmpty')).toBeVisible();
});

test('an unknown icon shows its fallback; only a named one is read out', async () => {
  const { screen } = await renderInApp(
    <>
      <Icon name={toIconName('constructor')} fallback="tick" testID="fallback" />
      <Icon name={toIconName('no-such-icon')} testID="nothing" />
      <Icon name="information" size={17} title="More information" />
    </>,
  );
  expect(screen.getByTestId('fallback').elements()).toHaveLength(1);
  expect(screen.getByTestId('nothing').elements()).toHaveLength(0);
  expect(screen.getByRole('img').elements()).toHaveLength(1);
  expect(screen.getByRole('img', { name: 'More information' }).element().getBoundingClientRect().width).toBe(17);
});

test('a sentence is stressed by tags or by Markdown; of anything else the words remain', async () => {
  const { screen } = await renderInApp(
    <ParseStringToStyledElements>
      {'<b>tag</b> **marks** *narrow* [link](https://a.example) 2 * 3 snake_case_name'}
    </ParseStringToStyledElements>,
  );
  await expect.element(screen.getByText('tag marks narrow link 2 * 3 snake_case_name')).toBeVisible();
  const fontOf = (text: string) => getComputedStyle(screen.getByText(text, { exact: true }).element()).font;
  expect(fontOf('marks')).toBe(fontOf('tag'));
  // Some browsers find no bold face by its name.
  expect(fontOf('marks')).toMatch(/^(bold|700) /);
  expect(fontOf('narrow')).not.toBe(fontOf('marks'));
  expect(screen.getByRole('link').elements()).toEqual([]);
});

test('an alert banner is one button, or none; on a wide page its message is a sentence', async () => {
  const retry = vi.fn();
  const banner = (props: object) => <AlertBanner icon="warning" color="alert" message="You are offline" {...props} />;
  const { screen } = await renderInApp(banner({ ctaText: 'Try again', ctaOnClick: retry }));
  await screen.getByRole('button').click();
  expect(retry).toHaveBeenCalledOnce();
  expect(screen.container.textContent).toBe('You are offlineTry again');
  await screen.unmount();

  const { screen: plain } = await renderInApp(banner({ ctaText: '' }));
  expect(plain.getByRole('button').elements()).toHaveLength(0);
  await page.viewport(1200, 800);
  await expect.element(plain.getByText('You are offline.')).toBeVisible();
});

test('the layout class follows a resized window', async () => {
  const Shown = () => <Text>{useDisplaySize()}</Text>;
  const { screen } = await renderInApp(<Shown />);
  await expect.element(screen.getByText(DisplaySize.SMALL)).toBeVisible();
  await page.viewport(1024, 800);
  await expect.element(screen.getByText(DisplaySize.LARGE)).toBeVisible();
  expect(displaySize()).toBe(DisplaySize.LARGE);
  await page.viewport(1023, 800);
  await expect.element(screen.getByText(DisplaySize.SMALL)).toBeVisible();
});

test('each button of the get-the-app dialog is logged and ends the dialog', async () => {
  const link = { kind: QuickLinkKind.NAVLINK, details: { route: 'home' } };
  const buttons = [
    { id: 'positive', text: 'Download', link },
    { id: 'neutral', text: 'Maybe later' },
  ];
  const { screen, store, log } = await renderInApp(<DownloadNativeAppModal id="dialog" buttons={buttons} />, {
    dependencies: { featureFlags: createTestFlags() },
  });
  await screen.getByText('Download', { exact: true }).click();
  expect(store.getState().alert.action).toEqual({ dialogId: 'dialog', buttonId: 'positive' });
  await screen.getByText('Maybe later').click();
  expect(store.getState().alert.action).toEqual({ dialogId: 'dialog', buttonId: 'neutral' });
  expect(log.mock.calls.map(([name, { eventLabel }]) => [name, eventLabel])).toEqual([
    ['Clicked Cta', 'Download'],
    ['Closed Modal', 'betslip_blocked_modal'],
  ]);
});
