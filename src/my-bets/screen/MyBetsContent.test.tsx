import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { MY_BETS_RECORDS_BATCH as BATCH, type MyBetsDocument } from '#/services/documents/myBets';
import { renderInApp } from '#/testing/renderInApp';
import { myBetsDefaultStateContentActions } from '../model/myBetsActions';
import { MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';
import { betOf, legOn } from '../model/testBets';
import { MyBetsContent } from './MyBetsContent';

const featureFlags = createTestFlags({ [Flag.SPRAVEN_POLLING_WITH_USE_IS_FOCUSED]: true });

type Answer = Partial<MyBetsDocument> | Error | { status: number };

const betsNamed = (...names: string[]) =>
  names.map((name, index) => betOf({ betId: `${name}${index}`, legs: [legOn({ selectionName: name })] }));

/** The tab of a customer; each request gets the next answer. */
async function openMyBets(answers: Answer[]) {
  const asked = vi.fn();
  const cancel = vi.fn();
  const answer = async (next = answers.shift()) => {
    // As the client rejects: a refusal is the service's answer.
    if (next instanceof Error || (next && 'status' in next)) throw next;
    return { bets: [], moreAvailable: false, numberOfMatches: 0, ...next };
  };
  const getMyBets = {
    fetch(_key: unknown, isSettled: boolean, fromRecord: number, toRecord: number) {
      asked([isSettled, fromRecord, toRecord]);
      return { promise: answer(), cancelToken: { cancel } };
    },
  };
  const getBetTokens = { fetch: () => ({ promise: Promise.resolve({}), cancelToken: { cancel } }) };
  const navigation = { isFocused: () => true, addListener: () => () => undefined, getState: () => undefined };
  const app = await renderInApp(
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={{ key: 'my-bets-1', name: RouteNames.MY_BETS } as never}>
        <Box height={600}>
          <MyBetsContent myBetsStateKey={MyBetsStateKey.DEFAULT_STATE} />
        </Box>
      </NavigationRouteContext>
    </NavigationContext>,
    {
      dependencies: {
        featureFlags,
        runtimeEnv: { target: 'PROD', getApiKey: () => 'k', getHost: () => 'https://account.nj.quorvel.example' },
        methods: { [HostType.SB_API]: { getMyBets }, [HostType.DQN]: { getBetTokens } },
      },
    },
  );
  app.store.dispatch(accountActions.setSessionDetails({ token: 't', created: new Date() }));
  return { ...app, asked };
}

test('older bets follow once the customer gets to them; a page that fails is asked for again', async () => {
  const { screen, asked } = await openMyBets([
    { bets: betsNamed('Bears'), moreAvailable: true },
    new Error('offline'),
    { bets: betsNamed('Otters') },
  ]);
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  await screen.getByRole('button', { name: /Try again/ }).click();
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
  const second = [false, BATCH + 1, 2 * BATCH];
  expect(asked.mock.calls.flat()).toEqual([[false, 1, BATCH], second, second]);
});

test('a bet that ends on screen hides none of the next page', async () => {
  const ended = betOf({ betId: 'ended', isSettled: true, legs: [legOn({ selectionName: 'Owls' })] });
  const { screen, asked } = await openMyBets([{ bets: [ended], moreAvailable: true }, { bets: betsNamed('Otters') }]);
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
  expect(asked.mock.lastCall).toEqual([[false, BATCH, 2 * BATCH - 1]]);
});

test.each([
  ['is placed', betslipActions.placeBetSuccess({ doc: { results: [] } } as never)],
  ['may have been placed', betslipActions.placeBetError({ code: 'NETWORK_FAILURE' })],
])('a bet that %s over the list stands in it', async (_name, outcome) => {
  const { screen, store } = await openMyBets([{ bets: betsNamed('Bears') }, { bets: betsNamed('Otters', 'Bears') }]);
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  store.dispatch(outcome);
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
});

test('what has failed without a network is asked for again once there is one', async () => {
  const { screen } = await openMyBets([new Error('offline'), { bets: betsNamed('Bears') }]);
  await expect.element(screen.getByRole('button', { name: /Try again/ })).toBeVisible();
  globalThis.dispatchEvent(new Event('online'));
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
});

test('a first page that fails can be tried again; no bets lead to the sports; each tab asks for its own', async () => {
  const { screen, store, navigate, asked } = await openMyBets([{ status: 429 }, {}, { bets: betsNamed('Old') }]);
  await expect.element(screen.getByText(/your bets are still live/)).toBeVisible();
  await screen.getByRole('button', { name: /Try again/ }).click();
  await screen.getByRole('button', { name: 'Find a bet' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe(RouteNames.ALL_SPORTS);
  store.dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.SETTLED));
  await expect.element(screen.getByText('Old', { exact: true })).toBeVisible();
  expect(asked.mock.lastCall).toEqual([[true, 1, BATCH]]);
});

test('nobody’s bets are asked for, and those of the last customer are gone', async () => {
  const { screen, store, asked } = await openMyBets([{ bets: betsNamed('Bears') }]);
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  store.dispatch(accountActions.logout());
  await expect.element(screen.getByText('You must be logged in to see bets')).toBeVisible();
  expect(store.getState().cache.myBets.defaultState.records.activeBets.bets).toEqual([]);
  expect(asked).toHaveBeenCalledOnce();
});
