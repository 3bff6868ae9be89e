import axios from 'axios';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { availableThemes } from '#/config/theme/sportsbook/availableThemes';
import { StyleThemeContext } from '#/config/theme/sportsbook/SportsbookThemeContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import { RouteNames } from '#/config/routes/routeNames';
import { DataDrivenEventOdds } from '#/pages/dataDriven/DataDrivenEventOdds';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { TalvoraProvider } from '#/design-system/talvora/TalvoraProvider';
import { BodyText } from '#/design-system/talvora/text/BodyText';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { BetslipMode } from '#/betslip/model/betslipTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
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
const Odds = () => <BodyText color="contentDefault">Odds</BodyText>;

function Betslip() {
  const mode = useStateSelector(({ betslip }) => betslip.betslipMode);
  const [count, setCount] = useState(0);
  return (
    <button onClick={() => setCount(count + 1)}>
      Betslip {mode} {count}
    </button>
  );
}

const views = {
  bets: (
    <Column>
      <Legs />
      <Odds />
      <Betslip />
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

const tabs = <Tabs />;

function Painted() {
  const [isDark, setIsDark] = useState(false);
  return (
    <StyleThemeContext value={availableThemes[isDark ? 'DARK' : 'LIGHT'].theme}>
      <TalvoraProvider theme={applyNativeThemeTransforms(THEMES[isDark ? 'quorvelDark' : 'quorvel'])}>
        <button onClick={() => setIsDark(true)}>Dark</button>
        {tabs}
      </TalvoraProvider>
    </StyleThemeContext>
  );
}

test('a view that was out of sight shows what has changed meanwhile: colours of both kits, and the state', async () => {
  const { screen, store } = await renderInApp(<Painted />);
  const press = (name: string | RegExp) => screen.getByRole('button', { name }).click();
  await press(/^Betslip/);
  await press('Turn');
  await expect.element(screen.getByText('Legs')).not.toBeVisible();
  await press('Dark');
  store.dispatch(betslipActions.updateMode(BetslipMode.TEASERS));
  await press('Turn');
  await expect.element(screen.getByText('Legs')).toHaveStyle({ color: availableThemes.DARK.theme.textColors.heading });
  await expect.element(screen.getByText('Odds')).toHaveStyle({ color: THEMES.quorvelDark.colors.contentDefault });
  await expect.element(screen.getByText('Betslip TEASERS 1')).toBeVisible();
});
