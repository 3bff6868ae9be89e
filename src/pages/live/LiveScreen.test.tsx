/*
 * Runs the gateway's live page against made-up answers and checks that the highest tab count
 * reaches the in-play count in the store, which other pages read.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { ContentRoutes, PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import LiveScreen from './LiveScreen';

test('the other pages’ count of live games follows the tabs, of which one has them all', async () => {
  // The last tab has no count, so the page must cope with a missing one.
  const tabs = [9, 4, 5, undefined].map((count, id) => ({ id: `${id}`, label: `Tab ${id}`, count, content: [] }));
  const answers: Record<string, object> = {
    [PageContentRoutes.LIVENOW]: { content: [{ component: 'TabBar', id: 'bar' }] },
    [ContentRoutes.LIVENOW_TAB_BAR]: { tabs },
  };
  // A route without an answer of its own gets the first tab, whose content is empty.
  const fetch = (route: string) => ({
    promise: Promise.resolve(answers[route] ?? tabs[0]),
    cancelToken: axios.CancelToken.source(),
  });
  const { store } = await renderInApp(
    <OnlyScreen>
      <LiveScreen />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags({ [Flag.TRAVOK_LIVE_NOW_2_0]: true }),
        methods: { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: { fetch } } },
      },
    },
  );
  // The highest of 9, 4 and 5, not their sum of 18.
  await expect.poll(() => store.getState().cache.inPlayCount.count).toBe(9);
});
