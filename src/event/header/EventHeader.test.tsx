import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { goTo } from '#/testing/goTo';
import { renderInApp } from '#/testing/renderInApp';
import { listOtherGames } from '../otherGames/useOtherGames';
import { EventHeader } from './EventHeader';

const start = rootReducer(undefined, { type: 'start' });

const event = (eventId: number, openDate: string) => ({ [eventId]: { eventId, competitionId: 3, openDate } });

test("an event's title is its competition, which opens the other events in the order of their start", async () => {
  const events = { ...event(1, '2026-03-02T10:00:00Z'), ...event(2, '2026-03-01T10:00:00Z'), ...event(4, '') };
  const fetch = vi.fn(() => ({
    promise: Promise.resolve({ competitionName: 'NBA', events }),
    cancelToken: axios.CancelToken.source(),
  }));
  const cmsContent = { ...start.cache.cmsContent, events: event(1, '') };
  const navigate = vi.fn();
  goTo(RouteNames.EVENT);
  const header = <EventHeader eventId="1" competitionName="Basketball" />;
  const { screen, store, log } = await renderInApp(header, {
    state: { ...start, cache: { ...start.cache, cmsContent } },
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.MGA]: { getEventPageHeaderData: { fetch } } },
      router: {
        router: { navigate, getState: () => getGlobalRouterState()?.route, subscribe: () => () => undefined },
      },
    },
  });
  await expect.element(screen.getByText('3 Games Available')).toBeVisible();
  expect(fetch).toHaveBeenCalledExactlyOnceWith({ competitionId: 3 });
  // After an hour away they are asked for at once.
  store.dispatch(appStateActions.updateAppState('background'));
  await new Promise((resolve) => setTimeout(resolve));
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 });
  store.dispatch(appStateActions.updateAppState('active'));
  await expect.poll(() => fetch).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
  await screen.getByRole('button', { name: 'Show all games in NBA' }).click();
  expect(log).toHaveBeenCalledExactlyOnceWith(EventNames.EVENT_HEADER_OPENED, expect.anything());
  const [route, { modalLayoutProps }] = navigate.mock.calls[0] ?? [];
  expect(route).toBe(RouteNames.EVENT_TO_EVENT_MODAL);
  expect(modalLayoutProps.sortedEvents.map(({ eventId }: { eventId: number }) => eventId)).toEqual([4, 2, 1]);
  // Beside the page stand those that are on, then the next ones.
  const others = [{ eventId: 4 }, { eventId: 2 }, { eventId: 3, inPlay: true }, { eventId: 1, inPlay: true }];
  expect(listOtherGames(others, 1).map(({ eventId }) => eventId)).toEqual([3, 4, 2]);
});
