/*
 * Takes a sport's page through one answer and one reset. The request stays open until the test
 * settles it, layouts are counted by watching the store for their action, and clearing the
 * deeplink empties the page so that it has to be laid out again.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { clearDeeplink } from '#/navigation/model/clearDeeplink';
import { parseContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import type { PageDocument } from '#/services/documents/pages/pageDocuments';
import { RECEIVE_SPORT_PAGE_LAYOUT } from '#/store/content/contentActions';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import SportScreenLayout from './SportScreenLayout';

const featureFlags = createTestFlags();

test('a sport’s page is laid out once for each document, and anew after a link has emptied it; an empty one says so', async () => {
  // A placeholder until the promise is made; its executor runs at once, so the real function is in
  // place before the first call.
  let answer: (document?: PageDocument) => void = () => undefined;
  const promise = new Promise((resolve) => {
    answer = (document) => resolve(parseContentManagedPage(document));
  });
  // Hands out the same promise each time, so asking again would give the same document.
  const fetch = () => ({ promise, cancelToken: axios.CancelToken.source() });
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <SportScreenLayout eventTypeId={1} eventTypeName="soccer" />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags,
        methods: { [HostType.SB_API]: { getContentManagedPage: { fetch } } },
        runtimeEnv: { getApiKey: () => 'key' },
      },
    },
  );
  let layouts = 0;
  // Subscribed before the answer is given, or the first layout could go uncounted.
  store.observe(RECEIVE_SPORT_PAGE_LAYOUT).subscribe(() => void (layouts += 1));
  answer({ layout: {} });
  const empty = screen.getByText('Nothing here now');
  await expect.element(empty).toBeVisible();
  expect(layouts).toBe(1);
  // The test gives no second answer, so the second layout has to come from the page itself; it may
  // take a moment, hence the poll.
  store.dispatch(clearDeeplink());
  await expect.poll(() => layouts).toBe(2);
  await expect.element(empty).toBeVisible();
});
