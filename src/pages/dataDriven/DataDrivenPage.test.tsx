/*
 * Covers the ends a `DataDrivenPage` can come to when the gateway answers but gives nothing to
 * draw. An answer with a content list that holds nothing drawable is an empty page; an answer with
 * no content at all is an unavailable one. `Loading` is null throughout, so the expected text
 * can't come from a skeleton.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { dataDrivenUiMethods } from '#/services/content/gatewayMethods';
import type { HttpClient } from '#/services/http/httpTypes';
import { renderInApp } from '#/testing/renderInApp';
import { DataDrivenPage } from './DataDrivenPage';
import { PageContentRoutes } from './screenState/pageVocabulary';

// Both lists leave no item that counts: the first has none, and in the second `NotYetKnown` isn't
// in the render map while `AppFooter` is left out by name.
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

// The route name is the same in both cases, so the endpoint alone accounts for the different
// texts.
test.each([
  ['a sport', PageContentRoutes.SPORTPAGE, 'Page not found'],
  ['live now', PageContentRoutes.LIVENOW, 'Something went wrong'],
])('where the gateway has no content for %s', async (_page, endpoint, text) => {
  // The fake sits at the HTTP client, below the real `dataDrivenUiMethods`, so their handling of a
  // 200 with an empty body is tested too.
  const api = { get: async () => ({ status: 200, data: {}, headers: {}, config: {} }) } as unknown as HttpClient;
  const { screen } = await renderInApp(
    <OnlyScreen>
      <DataDrivenPage endpoint={endpoint} routeName={RouteNames.SPORT} Loading={null} mayBeUnknown />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.GATEWAY_BASE_URL]: dataDrivenUiMethods(api) },
      },
    },
  );
  await expect.element(screen.getByText(text)).toBeVisible();
});
