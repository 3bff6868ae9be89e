import '#/shell/testAndroidShell';
import { expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { QuicklinkCell } from './QuicklinkCell';
import { RemoteWebsiteLink } from './RemoteWebsiteLink';

const initial = rootReducer(undefined, { type: 'test' });
const betLink = (id: number) => ({
  id,
  linkType: 'IN_APP',
  linkIdentifier: { marketId: '1.2', selectionId: 3, options: { title: 'Back the favourite' } },
});
const state = {
  ...initial,
  static: {
    ...initial.static,
    eventTypes: { 1: { eventTypeId: 1, name: 'Soccer', mappedName: 'Soccer', slug: 'soccer' } },
  },
  cache: {
    ...initial.cache,
    cmsContent: {
      ...initial.cache.cmsContent,
      competitions: { 7: { competitionId: 7, name: 'Champions League', eventTypeId: 1 } },
      links: { 5: betLink(5), 6: betLink(0) },
    },
  },
} as unknown as RootState;

test('a competition is a link, and the way there is logged', async () => {
  const cell = <QuicklinkCell layoutProps={{ competitionId: 7 }} showTopBorder showBottomBorder />;
  const { screen, navigate, log } = await renderInApp(cell, { state });
  const link = screen.getByRole('link');
  expect(link.element().getBoundingClientRect().height).toBe(42);
  await link.click();
  expect(navigate).toHaveBeenCalledOnce();
  expect(log).toHaveBeenCalledWith(
    'Navigated To',
    expect.objectContaining({ eventCategory: 'navigation', eventLabel: 'Champions League', module: 'card_footer' }),
  );
});

test('a cached link comes first; one to a bet names itself as the source and logs nothing', async () => {
  const makeSelection = vi.fn((_request: unknown) => () => undefined);
  handInParts({ makeCheckedSelection: makeSelection });
  const { screen, log } = await renderInApp(
    <>
      <QuicklinkCell layoutProps={{ linkId: 5, competitionId: 7 }} />
      <QuicklinkCell layoutProps={{ linkId: 6 }} />
      <QuicklinkCell layoutProps={{ linkId: 404 }} />
    </>,
    { state },
  );
  const buttons = screen.getByRole('button', { name: 'Back the favourite' });
  await buttons.nth(0).click();
  await buttons.nth(1).click();
  expect(buttons.elements()).toHaveLength(2);
  expect(makeSelection.mock.calls.map(([request]) => request)).toEqual([
    { runner: { marketId: '1.2', selectionId: 3 }, source: { kind: 'QUICKLINK', linkId: 5 } },
    { runner: { marketId: '1.2', selectionId: 3 }, source: undefined },
  ]);
  expect(log).not.toHaveBeenCalled();
});

test('an address makes any content a link to its page', async () => {
  const address = 'https://news.example/odds';
  const { screen, navigate } = await renderInApp(
    <RemoteWebsiteLink value={address} title="Odds">
      <Text>How odds work</Text>
    </RemoteWebsiteLink>,
    { state },
  );
  await screen.getByRole('link', { name: 'How odds work' }).click();
  expect(navigate).toHaveBeenCalledWith('web-view-modal', expect.objectContaining({ title: 'Odds', uri: address }));
});
