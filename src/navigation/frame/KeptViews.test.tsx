import axios from 'axios';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { availableThemes } from '#/config/theme/sportsbook/availableThemes';
import { StyleThemeContext } from '#/config/theme/sportsbook/SportsbookThemeContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import { RouteNames } from '#/config/routes/routeNames';
import { DataDrivenEventOdds } from '#/pages/dataDriven/DataDrivenEventOdds';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { render } from 'vitest-browser-react';
import { KeptViews } from './KeptViews';

const market = [[{ marketId: '7.1' }]];
const told: string[] = [];

function Told({ subject }: { subject: number }) {
  useWhenOpened(subject, (opened) => told.push(`opened ${opened}`));
  useWhenShown(subject, (isBack) => {
    told.push(isBack ? 'back' : 'shown');
    return () => told.push('left');
  });
  return null;
}

function Page() {
  const [selectedId, select] = useState('odds');
  const [subject, setSubject] = useState(1);
  const views = {
    odds: (
      <>
        <Told subject={subject} />
        <DataDrivenEventOdds eventId={5} onContent={() => undefined} />
      </>
    ),
    stats: null,
  };
  return (
    <>
      <button onClick={() => select(selectedId === 'odds' ? 'stats' : 'odds')}>Turn</button>
      <button onClick={() => setSubject(subject + 1)}>Renew</button>
      <KeptViews selectedId={selectedId} draw={(id) => views[id as keyof typeof views]} />
    </>
  );
}

test('who comes back to a view finds it as it was, and has it kept current again', async () => {
  const tabs = [{ id: 'a', label: 'Lines', content: [{ component: 'LinkRow', label: 'Spread', marketGrid: market }] }];
  const answers: Record<string, object> = {
    '/eventpage': { content: [{ component: 'TabBar', endpoint: '/tabs', pollingInterval: 60 }] },
    '/tabs': { tabs },
  };
  const fetch = vi.fn((endpoint: string) => ({
    // Whatever is asked for a second time doesn't come.
    promise: fetch.mock.calls.length > 2 ? new Promise(() => undefined) : Promise.resolve(answers[endpoint]),
    cancelToken: axios.CancelToken.source(),
  }));
  const { screen, store } = await renderInApp(
    <OnlyScreen name={RouteNames.EVENT} params={{ eventName: 'a-b-5' }}>
      <Page />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: { fetch } } },
      },
    },
  );
  const turn = () => screen.getByRole('button', { name: 'Turn' }).click();
  await expect.element(screen.getByText('Spread')).toBeVisible();
  await turn();
  await expect.element(screen.getByText('Spread')).not.toBeVisible();
  expect(told).toEqual(['opened 1', 'shown', 'left']);
  await turn();
  await expect.element(screen.getByText('Spread')).toBeVisible();
  expect(told.splice(0)).toEqual(['opened 1', 'shown', 'left', 'back']);
  await screen.getByRole('button', { name: 'Renew' }).click();
  await expect.poll(() => told).toEqual(['left', 'opened 2', 'shown']);
  expect(Object.values(store.getState().interestedPollingData.markets).flat()).toEqual(['7.1']);
  const [polling] = Object.values(store.getState().dataDrivenUiController.pollingRegistry);
  expect(Object.values(polling?.registrations ?? {})).toHaveLength(1);
});

const Legs = () => <Text color="heading">Legs</Text>;
const views = {
  bets: (
    <Column>
      <Legs />
    </Column>
  ),
  stats: null,
};

function Tabs() {
  const [selectedId, select] = useState<keyof typeof views>('bets');
  return (
    <>
      <button onClick={() => select(selectedId === 'bets' ? 'stats' : 'bets')}>Turn</button>
      <KeptViews selectedId={selectedId} draw={(id) => views[id]} />
    </>
  );
}

test('a view that was out of sight while the colours changed has the new ones', async () => {
  const tabs = <Tabs />;
  const { LIGHT, DARK } = availableThemes;
  const screen = await render(<StyleThemeContext value={LIGHT.theme}>{tabs}</StyleThemeContext>);
  const turn = () => screen.getByRole('button', { name: 'Turn' }).click();
  await turn();
  await expect.element(screen.getByText('Legs')).not.toBeVisible();
  await screen.rerender(<StyleThemeContext value={DARK.theme}>{tabs}</StyleThemeContext>);
  await turn();
  await expect.element(screen.getByText('Legs')).toHaveStyle({ color: DARK.theme.textColors.heading });
});
