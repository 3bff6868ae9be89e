/*
 * Serves the live records of many events in one answer, and the statistics of teams and seasons
 * that coupons show. The handlers only find the events and pass them on to the functions that
 * build the data.
 */
import { HostType } from '#/config/environment/hostTypes';
import { createInPlayRecord } from './inPlayRecord.ts';
import { findEvent } from './findEvent.ts';
import { liveData, requireRegion, service } from '../service.ts';
import { createCouponStats, listEventsWithStats } from '../statistics/couponStats.ts';
import { createSeasonData } from '../statistics/seasonData.ts';

/** Scores of many events at once, and what coupons tell about teams. */
export const ipsService = service(HostType.IPS, {
  'GET /inplayservice/v1.0/livedata': (call) => {
    requireRegion(call);
    const { world, query } = call;
    // An id that matches no event is left out, so one stale id doesn't cost the caller the other
    // records. Routes for a single event refuse it with a 404 instead.
    const events = (query.eventIds ?? '').split(',').flatMap((eventId) => world.events.get(Number(eventId)) ?? []);
    return liveData(events.map((event) => createInPlayRecord(world, event)));
  },
  'GET /stats/events/:eventId': ({ world, params }) => createCouponStats(world, findEvent(world, params.eventId)),
  'GET /stats/eventIds': ({ world }) => listEventsWithStats(world),
  'GET /seasondata': ({ world }) => createSeasonData(world),
});

/**
 * The same statistics as on the other host, under a different path.
 */
export const statsMockService = service(HostType.STATS_MOCK, {
  'GET /mock/stats/events/:eventId': ({ world, params }) => createCouponStats(world, findEvent(world, params.eventId)),
});
