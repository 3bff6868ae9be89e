/*
 * Renders the live page against a fake service whose first answer is a failure, and checks that
 * the customer sees tabs and an empty list instead of an error.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { parseInPlayResponse } from '#/services/documents/pages/inPlayPage';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { LiveContent } from './LiveContent';

const featureFlags = createTestFlags();

test('a request for the live page that fails once is made again unseen; a sport without any card has nothing on', async () => {
  // Each title carries its id, so the tab can be found by name further down.
  const tabs = [EventTypeId.TENNIS, EventTypeId.GOLF].map((id) => ({ id, title: `Sport ${id}` }));
  // Golf is the default tab and there are no cards, so the selected sport has nothing to list.
  const layout = {
    tabs: Object.fromEntries(tabs.map((tab) => [tab.id, tab])),
    defaultTab: `${EventTypeId.GOLF}`,
    cards: {},
  };
  const answer = parseInPlayResponse(undefined, { layout, attachments: { markets: {}, competitions: {} } });
  let requests = 0;
  // The counter lets only the first call fail. Each later one resolves with the same parsed page,
  // so the outcome doesn't depend on how often the page asks.
  const fetch = () => {
    requests += 1;
    const promise = requests === 1 ? Promise.reject(new Error('down')) : Promise.resolve(answer);
    return { promise, cancelToken: axios.CancelToken.source() };
  };
  const { screen } = await renderInApp(
    <OnlyScreen>
      <LiveContent />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags,
        methods: { [HostType.SB_API]: { getInPlayContent: { fetch } } },
        runtimeEnv: { getApiKey: () => 'key' },
      },
    },
  );
  // Both the empty message and a tab must show: the message alone could also stand for a page
  // without tabs.
  await expect.element(screen.getByText('Nothing here now')).toBeVisible();
  await expect.element(screen.getByRole('tab', { name: 'Sport 3' })).toBeVisible();
});
