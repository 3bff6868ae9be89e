import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { eventContentReceived, eventUnmount } from '../content/contentActions';
import { interestedPollingDataActions as actions, interestedPollingDataReducer } from './interestedPollingDataSlice';

const reduce = (...given: UnknownAction[]) =>
  given.reduce(interestedPollingDataReducer, interestedPollingDataReducer(undefined, { type: '' }));

test('screens declare their markets under keys of their own', () => {
  const state = reduce(
    actions.addMarkets({ home: ['1', '2'], live: ['2'] }),
    actions.addMarkets({ home: ['2', '3'] }),
    actions.incrementMarketSubscriptions(['2']),
    actions.incrementMarketSubscriptions(['2', '3']),
  );
  expect(state).toMatchObject({ markets: { home: ['2', '3'], live: ['2'] }, marketSubscription: ['2', '2', '3'] });

  const closed = interestedPollingDataReducer(state, actions.removeClosedMarkets(['2']));
  expect(closed).toMatchObject({ markets: { home: ['3'], live: [] }, marketSubscription: ['3'] });
  expect(reduce(actions.addMarkets({ home: ['1'] }), actions.removeMarkets(['home', 'gone'])).markets).toEqual({});
  for (const idle of [
    actions.removeClosedMarkets([]),
    actions.removeClosedMarkets(['9']),
    actions.decrementMarketSubscriptions(['9']),
    actions.removeMarkets(['gone']),
    eventUnmount({ eventId: 7 }),
  ]) {
    expect(interestedPollingDataReducer(state, idle)).toBe(state);
  }
});

test('an open event page watches its primary market', () => {
  const open = (page: { eventId?: number }, primaryMarketId?: string) =>
    eventContentReceived()({ page, events: { 7: { eventId: 7, primaryMarketId } } });
  expect(reduce(open({ eventId: 7 }, '1')).markets).toEqual({ '7-primaryMarketId': ['1'] });
  expect(reduce(open({ eventId: 7 }), open({}, '1')).markets).toEqual({});
  expect(reduce(open({ eventId: 7 }, '1'), eventUnmount({ eventId: 7 })).markets).toEqual({});
});
