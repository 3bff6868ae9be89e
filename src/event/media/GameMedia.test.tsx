import { useState } from 'react';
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

function Game() {
  const [choice, setChoice] = useState<string>();
  return <GameMedia eventId={7} eventTypeId={1} competitionId={2} media={media} choice={choice} onChoose={setChoice} />;
}

test('tabs lead from one medium to the next and keep what was open; statistics open a screen of their own', async () => {
  const { screen, navigate } = await renderInApp(
    <OnlyScreen>
      <Game />
    </OnlyScreen>,
    {
      dependencies: {
        region: 'NJ',
        config: { runtimeConfig: {}, version: { appVersion: '2.0' } },
        cookies: { set: vi.fn() },
        featureFlags: createTestFlags({ ENABLE_NEW_VIZ_WEBVIEW: true }),
        runtimeEnv: { target: 'PROD', getHost: () => 'https://video.nj.sportsbook.quorvel.example' },
      },
    },
  );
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
