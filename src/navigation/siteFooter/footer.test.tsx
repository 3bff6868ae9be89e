import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { Flag } from '#/config/flags';
import { RouteNames } from '#/config/routes/routeNames';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { linkData } from '#/store/static/linkData';
import { type LinkDetails, LinkType, SupportedLinkTypes } from '#/store/static/linkTypes';
import { renderInApp } from '#/testing/renderInApp';
import { initGetQuickLinkDetails } from '../quickLinks/getQuickLinkDetails';
import { Footer } from './Footer';
import { footerLinkGroupsSelector } from './footerLinkGroups';

const initial = rootReducer(undefined, { type: 'test' });
const linkTo = (appPageId: string, title: string) => {
  const linkDetails: LinkDetails = {
    id: 1,
    linkType: SupportedLinkTypes.IN_APP,
    linkIdentifier: { appPageId, options: { title } },
  };
  return [{ linkDetails, default: true }];
};
const links = {
  ...linkData,
  [LinkType.AllSports]: linkTo(RouteNames.ALL_SPORTS, 'All Sports'),
  [LinkType.MyBets]: linkTo(RouteNames.MY_BETS, 'My Bets'),
  [LinkType.Support]: [{ ...linkTo(RouteNames.SUPPORT, 'Support')[0]!, default: false }],
};

function stateOf(region: string) {
  const ownGroup = { title: 'Of the region', links: [{ linkType: LinkType.MyBets }] };
  const states = { [region]: { code: region, name: region, version: '2', footerLinks: [ownGroup] } };
  return {
    ...initial,
    session: { ...initial.session, sportsbookRegion: region },
    static: { ...initial.static, links, states },
  } as RootState;
}

function resolveLinksIn(state: RootState) {
  initGetQuickLinkDetails(
    { getState: () => state } as Parameters<typeof initGetQuickLinkDetails>[0],
    { internalNavigationForUrl: () => null } as unknown as Parameters<typeof initGetQuickLinkDetails>[1],
  );
}

test('groups stand in the column that they name or in that of their place, without links that lead nowhere', () => {
  resolveLinksIn(stateOf('NJ'));
  const columns = footerLinkGroupsSelector(
    links,
    {
      a: { title: 'First', links: [{ linkType: LinkType.AllSports }, { linkType: LinkType.MyBets, title: 'Bets' }] },
      b: { title: 'Far', column: 7 },
      c: { title: 'Third', column: 0, links: [LinkType.Support, 'constructor'].map((linkType) => ({ linkType })) },
      d: { title: 'Below the third', column: 2 },
    },
    [RouteNames.ALL_SPORTS],
  );
  const shown = Object.entries(columns).map(([column, { sections }]) => [
    column,
    sections.map(({ name, links: own }) => [name, ...own.map(({ details }) => details.title)]),
  ]);
  expect(shown).toEqual([
    ['0', [['First', 'Bets']]],
    ['2', [['Third'], ['Below the third']]],
    ['7', [['Far']]],
  ]);
});

test('the links follow region, configuration and width of the window; the clock shows the time of the region', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'], now: Date.parse('2024-01-31T20:05:09Z') });
  const state = stateOf('BC');
  resolveLinksIn(state);
  const scrollToTop = vi.fn();
  const draw = (flags: string[]) => {
    const footerLinks = [{ title: 'Configured', links: [{ linkType: LinkType.AllSports }] }];
    return renderInApp(
      <ConfigContext value={{ config: { static: { footerLinks } } }}>
        <Footer isLargeScreen scrollToTop={scrollToTop} />
      </ConfigContext>,
      { state, dependencies: { featureFlags: { get: (flag: string) => flags.includes(flag) } } },
    );
  };
  const { screen } = await draw([]);
  const shownLinks = screen
    .getByRole('link')
    .elements()
    .map(({ textContent }) => textContent);
  expect(shownLinks).toEqual(['My Bets', '•Careers', '•Privacy Policy', '•Terms of Use']);
  await expect.element(screen.getByText('Of the region')).toBeVisible();
  await expect.element(screen.getByText('1/31/2024, 12:05:09 PM')).toBeVisible();
  vi.advanceTimersByTime(1000);
  await expect.element(screen.getByText('1/31/2024, 12:05:10 PM')).toBeVisible();
  await screen.getByRole('button', { name: 'Back to top' }).click();
  expect(scrollToTop).toHaveBeenCalledOnce();
  await screen.unmount();

  const { screen: configured } = await draw([Flag.ZEP_ENABLE_FOOTER_LINKS_WITH_CONFIG]);
  await expect.element(configured.getByText('Configured')).toBeVisible();
  expect(configured.getByText('All Sports').elements()).toHaveLength(0);
  await page.viewport(1200, 800);
  await expect.element(configured.getByText('All Sports')).toBeVisible();
  await page.viewport(390, 844);
  vi.useRealTimers();
});
