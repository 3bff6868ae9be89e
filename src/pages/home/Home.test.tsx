/*
 * Checks that the home page itself asks for personalization keys when a logged-in customer has the
 * personalized variant. The state is the root reducer's own, with just the log-in status changed,
 * and a mocked gateway method counts the requests.
 */
import { expect, test, vi } from 'vitest';
import { AuthLoginStatus } from '#/account/model/accountSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { H20MultiVariants } from '#/config/flags/variants';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import Home from './Home';

test('a customer whose experiment begins after their session doesn’t wait for ever', async () => {
  const start = rootReducer(undefined, { type: 'start' });
  // Never settles, so the page stays in its waiting state and no answer can interfere.
  const unanswered = { promise: new Promise(() => {}), cancelToken: { cancel() {} } };
  const getPersonalizationKeys = { fetch: vi.fn(() => unanswered) };
  await renderInApp(
    <OnlyScreen>
      <Home />
    </OnlyScreen>,
    {
      state: { ...start, account: { ...start.account, loginStatus: AuthLoginStatus.LOGGED_IN } },
      dependencies: {
        featureFlags: createTestFlags({
          [Multivariant.GROVA_H_20_MULTIVARIANT]: { value: H20MultiVariants.PERSONALIZED },
        }),
        methods: { [HostType.GATEWAY_BASE_URL]: { getPersonalizationKeys } },
      },
    },
  );
  // The request leaves from an effect, so the test retries until it has been made.
  await vi.waitFor(() => expect(getPersonalizationKeys.fetch).toHaveBeenCalledOnce());
});
