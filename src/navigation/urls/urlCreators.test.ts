/*
 * Builds links from a tiny hand-made store and checks which page each leads to. The sport table
 * passes through the real `processEventTypes`, while the cached competitions and events are bare
 * records cast to the store's type. The same two fixtures serve the sport, competition and event
 * cases, so a changed record can shift several expectations.
 */
import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { processEventTypes } from '#/store/static/eventTypes';
import type { RootState } from '#/store/storeTypes';
import { customPageURLCreator, getCustomPageURLParams } from './customPageLinks';
import { NULL_ROUTE } from './routeLink';
import { _competitionURLNameCreator, eventTypeURLCreator, eventURLCreator } from './urlCreators';

const eventTypes = processEventTypes({
  3: { eventTypeId: 3, name: 'Golf' },
  6423: { eventTypeId: 6423, name: 'American Football' },
});
/**
 * There is no `static` part here, so only creators that are handed the sport table as an argument
 * can run on this state.
 */
const state = {
  cache: {
    cmsContent: {
      competitions: {
        1: { competitionId: 1, name: 'NFC West', eventTypeId: 6423 },
        2: { competitionId: 2, name: 'The Open', eventTypeId: 3 },
      },
      events: {
        123: { eventId: 123, name: ' Home Team v Away Team ', competitionId: 1, eventTypeId: 6423 },
        // From the list of a competition's games.
        122: { eventId: 122, name: 'Home Team v Away Team', competitionId: 1 },
        124: { eventId: 124, name: 'Round 1', competitionId: 2, eventTypeId: 3 },
      },
    },
  },
} as unknown as RootState;

test('a sport is found by the name that its page has in addresses', () => {
  expect(eventTypeURLCreator(eventTypes, 6423)).toMatchObject({
    route: RouteNames.SPORT,
    title: 'Football',
    parameters: { eventTypeName: 'football' },
  });
  expect(eventTypeURLCreator(eventTypes, -1)).toMatchObject({ route: RouteNames.HOME, title: 'Homepage' });
  expect(eventTypeURLCreator(eventTypes, 99)).toBe(NULL_ROUTE);
});

// Event 122 has no sport of its own and takes 6423 from competition 1. Event 124 is golf, so even
// AVB_EVENT ends at the competition's page. Event 125 isn't cached and gives the null route.
test.each([
  [123, 'AVB_EVENT', RouteNames.EVENT, { competitionName: 'nfc-west', eventName: 'home-team-v-away-team-123' }],
  [122, 'AVB_EVENT', RouteNames.EVENT, { eventTypeName: 'football', eventName: 'home-team-v-away-team-122' }],
  [123, undefined, RouteNames.COMPETITION, { competitionName: 'nfc-west', eventName: '' }],
  [123, 'OUTRIGHT_EVENT', RouteNames.COMPETITION, { competitionName: 'nfc-west', tab: 'futures' }],
  [124, 'AVB_EVENT', RouteNames.COMPETITION, { competitionName: 'the-open', eventName: '' }],
  [125, 'AVB_EVENT', null, undefined],
])('event %s at market level %s opens %s', (eventId, marketLevel, route, parameters) => {
  const link = eventURLCreator(state, eventTypes, eventId, marketLevel);
  expect(link.route).toBe(route);
  // The last row has no parameters to compare, so only its route is checked.
  if (parameters) expect(link.parameters).toMatchObject(parameters);
});

test('a competition without a title has no page; some have one of their own', () => {
  expect(_competitionURLNameCreator('', eventTypes, 6423)).toBe(NULL_ROUTE);
  // The lookup minds the case: 'nba' finds nothing, though it is the id that 'NBA' gets in the
  // address.
  expect(getCustomPageURLParams('nba')).toBeUndefined();
  expect(customPageURLCreator(getCustomPageURLParams('NBA') ?? {})).toMatchObject({
    route: RouteNames.CUSTOM_CMS_PAGE,
    title: 'NBA',
    parameters: { customPageId: 'nba' },
  });
});
