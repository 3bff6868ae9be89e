import { type ReactNode, useState } from 'react';
import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import type { VizPageProps } from '#/shell/webPages/VizPage';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';

// The shell's views are looked up when the modules that wrap them load.
const Page = ({ source }: VizPageProps) => <p>{`shows ${new URL(source.uri).searchParams.get('contentType')}`}</p>;
NativeModules.NativeViews = { VizWebview: Page };
const { GameMedia } = await import('./GameMedia');

const media = [
  { mediaType: 'STANDINGS', vizType: 'standings', contentType: 'standings' },
  { mediaType: 'BOX_SCORE', vizType: 'boxScore', contentType: 'boxScore' },
  { mediaType: 'VISUALIZATION', vizType: 'viz', contentType: 'viz' },
  { mediaType: 'LIVE_VIDEO', vizType: 'vid', contentType: 'vid' },
];

function Game({ hasToggle }: { hasToggle?: boolean }) {
  const [choice, setChoice] = useState<string>();
  const game = { eventId: 7, eventTypeId: 1, competitionId: 2, media, choice, hasToggle };
  return <GameMedia {...game} onChoose={setChoice} />;
}

const open = (game: ReactNode) =>
  renderInApp(<OnlyScreen>{game}</OnlyScreen>, {
    dependencies: {
      region: 'NJ',
      config: { runtimeConfig: {}, version: { appVersion: '2.0' } },
      cookies: { set: vi.fn() },
      featureFlags: createTestFlags({ ENABLE_NEW_VIZ_WEBVIEW: true }),
      runtimeEnv: { target: 'PROD', getHost: () => 'https://video.nj.sportsbook.quorvel.example' },
    },
  });

test('tabs lead from one medium to the next and keep what was open; statistics open a screen of their own', async () => {
  const { screen, navigate } = await open(<Game />);
  const tabs = screen.getByRole('tab');
  await expect.element(screen.getByText('shows standings')).toBeVisible();
  expect(tabs.elements().map((tab) => tab.textContent)).toEqual(['Stream', 'Game Tracker', 'Box Score', 'Standings']);

  await screen.getByRole('tab', { name: 'Stream' }).click();
  await expect.element(screen.getByText('shows vid')).toBeVisible();
  expect(screen.getByText('shows standings').element()).not.toBeVisible();

  await screen.getByRole('tab', { name: 'Box Score' }).click();
  await expect.poll(() => navigate.mock.lastCall?.slice(0, 2)).toEqual(['box-score', { eventId: 7 }]);
  await expect.element(screen.getByText('shows vid')).toBeVisible();
});

test('a toggle leads to the video, to the tracker and back', async () => {
  const { screen } = await open(<Game hasToggle />);
  await screen.getByRole('button', { name: 'Stream' }).click();
  await expect.element(screen.getByText('shows vid')).toBeVisible();
  await screen.getByRole('button', { name: 'Game Tracker' }).click();
  await expect.element(screen.getByText('shows viz')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Stream' })).toBeVisible();
});
