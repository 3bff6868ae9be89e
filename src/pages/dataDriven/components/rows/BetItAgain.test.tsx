/*
 * Renders the component for a logged-in customer with a fake fetch whose promises the test
 * resolves by hand, so that the screen can be looked at between a request and its answer. Each
 * fetch adds one resolver to answers, so the length of that list also counts the requests. The
 * steps build on each other: first answer, logout, next login, second answer.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { accountActions, AuthLoginStatus } from '#/account/model/accountSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { BetItAgainComponent } from './BetItAgain';

test('a customer finds their own bets, and nothing of who was logged in before', async () => {
  const start = rootReducer(undefined, { type: 'start' });
  const { cmsContent } = start.cache;
  // The cached name of competition 3 is needed: the hook sends no request until it finds one for
  // the given competitionId.
  const state = {
    ...start,
    account: { ...start.account, loginStatus: AuthLoginStatus.LOGGED_IN },
    cache: { ...start.cache, cmsContent: { ...cmsContent, competitions: { 3: { competitionId: 3, name: 'League' } } } },
  } as typeof start;
  const answers: ((title: string) => void)[] = [];
  const fetch = () => ({
    promise: new Promise((resolve) =>
      answers.push((title) => resolve({ content: [{ component: 'Collapsible', id: 'a', title }] })),
    ),
    cancelToken: axios.CancelToken.source(),
  });
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <BetItAgainComponent
        context={{ eventId: 7, competitionId: 3 }}
        routeName={RouteNames.EVENT}
        dispatch={() => undefined as never}
        index={0}
        dataDrivenUiKey="event"
      />
    </OnlyScreen>,
    {
      state,
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.BIA]: { getSelections: { fetch } } },
      },
    },
  );
  answers[0]?.('Touchdowns');
  await expect.element(screen.getByText('Touchdowns')).toBeVisible();
  store.dispatch(accountActions.logout());
  await expect.element(screen.getByText('Touchdowns')).not.toBeInTheDocument();
  // This counts as the next login and must lead to a second request. The check for the old title
  // stands before answers[1] is called, while that request is still open, since a leftover would
  // show just then.
  store.dispatch(accountActions.setSessionDetails({} as never));
  await expect.poll(() => answers.length).toBe(2);
  expect(screen.getByText('Touchdowns').query()).toBeNull();
  answers[1]?.('Rushing yards');
  await expect.element(screen.getByText('Rushing yards')).toBeVisible();
});
