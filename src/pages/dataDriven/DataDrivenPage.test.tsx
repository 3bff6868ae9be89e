import axios from 'axios';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DataDrivenPage } from './DataDrivenPage';
import { PageContentRoutes } from './screenState/pageVocabulary';

test.each([
  ['without any item', []],
  ['of which only the footer can be drawn', [{ component: 'NotYetKnown' }, { component: 'AppFooter' }]],
])('a page %s says that there is nothing now', async (_case, content) => {
  const fetch = () => ({ promise: Promise.resolve({ content }), cancelToken: axios.CancelToken.source() });
  const { screen } = await renderInApp(
    <OnlyScreen>
      <DataDrivenPage endpoint={PageContentRoutes.LIVENOW} routeName={RouteNames.LIVE} Loading={null} />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: { fetch } } },
      },
    },
  );
  await expect.element(screen.getByText('Nothing here now')).toBeVisible();
});
