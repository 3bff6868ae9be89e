import { type CompetitionData, COMPETITIONS } from './data/competitions.ts';
import { createLeagues, type Ids, type League, scheduleEvent } from './league.ts';
import { refreshMarkets, stirPrices, suspendMarkets } from './markets/marketBook.ts';
import type { MarketDraft } from './markets/marketDrafts.ts';
import { createNextMarkets } from './markets/nextMarkets.ts';
import { createMarketRegistry } from './markets/marketRegistry.ts';
import { createRandom } from './model/random.ts';
import { closeSeason, countWin, openSeason, priceSeason, type Season } from './season.ts';
import { rulesOf } from './sports/sports.ts';
import type { SportRules } from './sports/sportRules.ts';
import type { Market, Outright, SportEvent, World } from './worldTypes.ts';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const STARTS_EVERY = 5 * MINUTE;

/** What began this long before the world opens is live or finished by then. */
const PAST = 5 * HOUR;
/** Live prices are worked out from here on: nobody saw the earlier ones. */
const PRICED_PAST = 2 * MINUTE;
/** In seconds. Live prices follow the play clock even when nothing happens. */
const OLDEST_PRICES = 15;
/** How often, on average, the view of an upcoming event changes, and by how much at most. */
const SECONDS_BETWEEN_DRIFTS = 2400;
const DRIFT = 0.01;
const CANCELLED = 0.02;
const SEASON = 28 * DAY;

/** An event with all that is needed to play it. */
interface Fixture {
  event: SportEvent;
  rules: SportRules;
  season: Season;
  markets: Market[];
  /** Of the markets those that somebody has had made, by what they are about. */
  ordered: Map<string, Market>;
  startsAt: number;
  suspendedInSeconds: number;
  pricesAgeInSeconds: number;
}

function hasRunningClock({ score }: SportEvent): boolean {
  return score.clockInSeconds !== undefined && score.pauseInSeconds === 0;
}

/** Games start at full five minutes: from there, every walk and test finds them as far on as the last one did. */
export const lastStartOfGames = (time: number) => Math.floor(time / STARTS_EVERY) * STARTS_EVERY;

export interface WorldSettings {
  seed: number;
  startAt: number;
  /** How many times the usual number of games there are. */
  size?: number;
  /** Fewer make a smaller and faster world. */
  competitions?: readonly CompetitionData[];
}

export function createWorld({ seed, startAt, size = 1, competitions = COMPETITIONS }: WorldSettings): World {
  const counters = { event: 34_000_000, market: 1000, selection: 50_000_000 };
  const ids: Ids = { next: (kind) => (counters[kind] += 1) };
  const random = createRandom(seed);
  const registry = createMarketRegistry(ids);
  const nextMarkets = createNextMarkets(registry);
  const events = new Map<number, SportEvent>();
  const outrights = new Map<number, Outright>();
  const listeners = new Set<(marketIds: string[]) => void>();

  /** World time of the last tick; the clock itself may be up to a second ahead. */
  let now = startAt - PAST;
  let clock = now;
  let ticks = 0;
  /** The next to start first. */
  const upcoming: Fixture[] = [];
  let live: Fixture[] = [];
  const forgettable: { from: number; eventId: number; marketIds: string[] }[] = [];

  const isPriced = () => now >= startAt - PRICED_PAST;

  const leagues = createLeagues(competitions, random, lastStartOfGames(now), size);
  // The first seasons end one after the other, so that some futures are always near their end.
  const seasons = leagues.map((league, index) => startSeason(league, startAt + (5 + 2 * index) * DAY));

  function startSeason(league: League, endsAt: number): Season {
    const season = openSeason(league, endsAt, registry, ids);
    outrights.set(season.outright.eventId, season.outright);
    registry.noteChanges(priceSeason(season, now), now);
    return season;
  }

  function scheduleFixtures() {
    for (const season of seasons) {
      const { league } = season;
      while (league.nextStart <= now + league.data.daysAhead * DAY) {
        for (let game = 0; game < size; game += 1) scheduleFixture(season);
        league.nextStart += league.data.everyMinutes * MINUTE;
      }
    }
    upcoming.sort((a, b) => a.startsAt - b.startsAt);
  }

  function scheduleFixture(season: Season) {
    const startsAt = season.league.nextStart;
    const event = scheduleEvent(season.league, ids, random);
    const rules = rulesOf(event.eventTypeId);
    const markets = rules.offer(event, rules.forecast(event)).map((draft) => registry.open(event.eventId, draft));
    event.marketIds = markets.map((market) => market.marketId);
    events.set(event.eventId, event);
    const ages = { suspendedInSeconds: 0, pricesAgeInSeconds: 0 };
    const fixture = { event, rules, season, markets, ordered: new Map(), startsAt, ...ages };
    upcoming.push(fixture);
    refresh(fixture);
  }

  function refresh(fixture: Fixture) {
    const { event, rules, markets } = fixture;
    fixture.pricesAgeInSeconds = 0;
    registry.noteChanges(refreshMarkets(event, markets, rules.forecast(event)), now);
    if (event.phase !== 'upcoming') refreshNext(fixture);
  }

  function refreshNext({ event, rules }: Fixture) {
    nextMarkets.refresh(event, event.phase === 'live' ? rules.upNext(event) : [], now);
  }

  function startFixture(fixture: Fixture) {
    const { event, rules, season } = fixture;
    if (random.chance(CANCELLED) && season.league.data.daysAhead > 1) {
      event.isCancelled = true;
      event.phase = 'finished';
      finish(fixture);
      return;
    }
    rules.start(event, random);
    live.push(fixture);
    refresh(fixture);
  }

  function orderMarket(eventId: number, draft: MarketDraft): Market | undefined {
    const fixture = [...live, ...upcoming].find(({ event }) => event.eventId === eventId);
    if (!fixture) return undefined;
    const { event, rules, markets, ordered } = fixture;
    const key = JSON.stringify(draft.runners.map(({ claim }) => claim));
    const known = ordered.get(key);
    if (known) return known;

    const market = registry.open(eventId, draft);
    // It is as old as its event's prices: nobody has to hear of it.
    market.changedAt = Math.max(...markets.map(({ changedAt }) => changedAt));
    refreshMarkets(event, [market], rules.forecast(event));
    if (fixture.suspendedInSeconds > 0) suspendMarkets([market]);
    markets.push(market);
    ordered.set(key, market);
    event.orderedMarketIds.push(market.marketId);
    return market;
  }

  function play(fixture: Fixture) {
    const { event, rules, markets } = fixture;
    const suspension = rules.playSecond(event, random);
    if (event.phase === 'finished') {
      finish(fixture);
      return;
    }
    if (suspension) {
      fixture.suspendedInSeconds = Math.max(fixture.suspendedInSeconds, suspension);
      registry.noteChanges(suspendMarkets([...markets, ...nextMarkets.marketsOf(event)]), now);
    }
    fixture.pricesAgeInSeconds += 1;
    if (fixture.suspendedInSeconds > 0) {
      fixture.suspendedInSeconds -= 1;
      if (fixture.suspendedInSeconds > 0) return;
    } else if (suspension === undefined && !(hasRunningClock(event) && fixture.pricesAgeInSeconds >= OLDEST_PRICES)) {
      // A batter's count goes on without a play.
      if (event.score.atBat && isPriced() && fixture.pricesAgeInSeconds % OLDEST_PRICES === 0) refreshNext(fixture);
      return;
    }
    if (isPriced()) refresh(fixture);
  }

  function finish(fixture: Fixture) {
    const { event, season } = fixture;
    refresh(fixture);
    forgettable.push({
      from: now + DAY,
      eventId: event.eventId,
      marketIds: fixture.markets.map(({ marketId }) => marketId),
    });
    countWin(season, event);
    registry.noteChanges(priceSeason(season, now), now);
  }

  function driftOne() {
    const fixture = upcoming[random.whole(0, upcoming.length - 1)];
    if (!fixture) return;
    fixture.event.expected.home *= 1 + random.between(-DRIFT, DRIFT);
    fixture.event.expected.away *= 1 + random.between(-DRIFT, DRIFT);
    refresh(fixture);
  }

  function endSeasons() {
    seasons.forEach((season, index) => {
      if (season.endsAt > now) return;
      registry.noteChanges(closeSeason(season), now);
      forgettable.push({ from: now + DAY, eventId: season.outright.eventId, marketIds: season.outright.marketIds });
      seasons[index] = startSeason(season.league, season.endsAt + SEASON);
    });
  }

  function forgetOld() {
    nextMarkets.forgetOld(now);
    while (forgettable[0] && forgettable[0].from <= now) {
      const { eventId, marketIds } = forgettable[0];
      forgettable.shift();
      registry.forget(marketIds);
      events.delete(eventId);
      outrights.delete(eventId);
    }
  }

  /** One second of the world's time: all that ever happens in it happens here, in the same order for any step size. */
  function tick() {
    now += SECOND;
    ticks += 1;
    if (ticks % 60 === 0) {
      forgetOld();
      endSeasons();
      scheduleFixtures();
    }
    while (upcoming[0] && upcoming[0].startsAt <= now) {
      const [fixture] = upcoming.splice(0, 1);
      if (fixture) startFixture(fixture);
    }
    for (const fixture of live) play(fixture);
    if (live.some(({ event }) => event.phase === 'finished')) {
      live = live.filter(({ event }) => event.phase !== 'finished');
    }
    if (now === startAt - PRICED_PAST) {
      // In a break no play opens the markets that the last one has closed.
      live.filter(({ suspendedInSeconds }) => suspendedInSeconds === 0).forEach(refresh);
    }
    // A part of a drift is the chance of one.
    for (let drifts = upcoming.length / SECONDS_BETWEEN_DRIFTS; isPriced() && drifts > 0; drifts -= 1) {
      if (random.chance(drifts)) driftOne();
    }
  }

  function report() {
    const marketIds = registry.takeChanges();
    if (marketIds.length > 0) for (const listener of listeners) listener(marketIds);
  }

  function advance(milliseconds: number) {
    const target = clock + milliseconds;
    while (now + SECOND <= target) {
      tick();
      clock = now;
      if (ticks % (HOUR / SECOND) === 0) report();
    }
    clock = target;
    report();
  }

  scheduleFixtures();
  advance(PAST);

  return {
    seed,
    size,
    clock: { now: () => clock },
    competitions: new Map(
      competitions.map(({ competitionId, eventTypeId, name }) => [competitionId, { competitionId, eventTypeId, name }]),
    ),
    events,
    outrights,
    markets: registry.markets,
    orderMarket,
    stirPrices(eventId) {
      const markets = live.find(({ event }) => event.eventId === eventId)?.markets ?? [];
      registry.noteChanges(stirPrices(markets), now);
      report();
    },
    advance,
    onMarketsChanged(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
