import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { type LinkDetails, LinkType, SupportedLinkTypes } from '#/store/static/linkTypes';
import { processEventTypes } from '#/store/static/eventTypes';
import type { AppStore } from '#/store/storeTypes';
import { quickLinkCreator } from './quickLinkCreator';
import { getQuickLinkDetails } from './quickLinkResolver';

const { EXTERNAL, IN_APP, NAV_NODE } = SupportedLinkTypes;
const external = (id: number, url: string): LinkDetails => ({
  id,
  linkType: EXTERNAL,
  linkIdentifier: { url, options: { title: `link ${id}` } },
});

const store = {
  getState: () => ({
    static: {
      eventTypes: processEventTypes({ 7522: { eventTypeId: 7522, name: 'Basketball' } }),
      links: {
        [LinkType.HowToBet]: [
          { linkDetails: external(1, 'https://a.example'), default: false },
          { linkDetails: external(2, 'https://b.example'), default: true },
          { linkDetails: external(3, 'https://c.example'), default: true },
        ],
        [LinkType.Careers]: [{ linkDetails: external(4, 'https://d.example'), default: false }],
      },
    },
    cache: { cmsContent: { competitions: { 5: { competitionId: 5, name: 'NBA', eventTypeId: 7522 } }, events: {} } },
  }),
} as unknown as AppStore;

test.each([
  [{ linkType: LinkType.HowToBet }, 'link 2', 'https://b.example'],
  [{ linkType: LinkType.HowToBet, url: 'https://x.example' }, 'link 2', 'https://b.example'],
  [{ linkType: LinkType.HowToBet, title: 'Rules', url: 'https://x.example' }, 'Rules', 'https://x.example'],
  [{ linkType: LinkType.HowToBet, title: 'Rules', url: '' }, 'Rules', 'https://b.example'],
  [{ linkType: LinkType.Careers }, 'link 0', 'https://support.example'],
  [{ linkType: LinkType.Security, title: '' }, '', 'https://support.example'],
])('%j is found as "%s" at %s', (request, title, url) => {
  const resolve = getQuickLinkDetails({
    store,
    catchAll: external(0, 'https://support.example'),
    generator: (details) => details as never,
  });
  expect(resolve(request)).toMatchObject({ linkIdentifier: { url, options: { title } } });
});

const router = {
  internalNavigationForUrl: (url: string) => (url === '/zib-ai' ? { name: 'zib-ai', params: {}, path: url } : null),
};

test.each([
  [
    { linkType: IN_APP, linkIdentifier: { appPageId: 'LIVE', tab: 'a' } },
    { route: 'live', parameters: { tab: 'a' } },
  ],
  [
    { linkType: IN_APP, linkIdentifier: { eventTypeId: 7522, tab: 'futures' } },
    { route: RouteNames.SPORT, title: 'Basketball', parameters: { eventTypeName: 'basketball', tab: 'futures' } },
  ],
  [
    { linkType: NAV_NODE, linkIdentifier: { competitionId: 5, options: { title: '' } } },
    { route: RouteNames.COMPETITION, title: 'NBA' },
  ],
  [{ linkType: EXTERNAL, linkIdentifier: { url: '/zib-ai' } }, { route: 'zib-ai' }],
  [{ linkType: EXTERNAL, linkIdentifier: { url: 'https://x.example' } }, { href: 'https://x.example' }],
  [
    { linkType: IN_APP, linkIdentifier: { marketId: '1.2', selectionId: 3 } },
    { marketId: '1.2', selectionId: 3 },
  ],
])('%j leads to %j', (link, details) => {
  expect(quickLinkCreator(store, router, { id: 1, ...link })?.details).toMatchObject(details);
});

test('a link to something unknown is none', () => {
  const links: Omit<LinkDetails, 'id'>[] = [
    { linkType: IN_APP, linkIdentifier: { appPageId: 'no-such-page' } },
    { linkType: NAV_NODE, linkIdentifier: { competitionId: 99 } },
    { linkType: EXTERNAL },
  ];
  expect(links.map((link) => quickLinkCreator(store, router, { id: 1, ...link }))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
