/*
 * Builds the bet builder's answer for one event, and the switcher that leads from one event to
 * another. For an event, the dealt cards come first; their choices and the periods they offer are
 * then gathered into lookup tables, beside descriptions of the players and teams. The switcher
 * groups the events that are not closed by competition. Both rest on `statusOf`, which reads the
 * state of the markets afresh at each call.
 */
import {
  type EventSwitcherAnswer,
  type ExperienceAnswer,
  type ExperienceMeta,
  Status,
} from '#/services/betBuilder/experienceDocuments';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { rulesOf } from '../../world/sports/sports.ts';
import type { Player, Side, SportEvent, World } from '../../world/worldTypes.ts';
import { listEvents } from '../content/worldLists.ts';
import { abbreviateName } from '../live/teams.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { nameShortly } from '../wire/eventNames.ts';
import { badgeOf, emblemOf, jerseyOf } from '../wire/pictures.ts';
import { dealAll } from './cards.ts';
import { clocksOf } from './clocks.ts';
import { describePeriod, WHOLE_EVENT } from './periods.ts';
import { chooseLine, countBy, forecastOf, statisticsOf } from './playerBets.ts';
import { BOTH_TEAMS } from './teamCards.ts';

/**
 * The event's standing markets decide, not those made to order: an open player line alone does not
 * keep an event from being closed.
 */
export function statusOf(world: World, event: SportEvent): Status {
  const markets = findOpenMarkets(world, event.marketIds);
  if (event.phase === 'finished' || markets.length === 0) return Status.Closed;
  // One open market is enough. With two suspended and one open the event is active; with all three
  // suspended it is suspended.
  return markets.some(({ status }) => status === 'OPEN') ? Status.Active : Status.Suspended;
}

/**
 * Of items with the same id the last one wins. Ids that are whole numbers, such as those of
 * players, are enumerated in ascending order whatever the order of the items, so any order that
 * matters has to be sent separately, as `displayOrder` is for cards.
 */
export const byId = <Item extends { id: string }>(items: readonly Item[]): Record<string, Item> =>
  Object.fromEntries(items.map((item) => [item.id, item]));

/** What each player is as likely to reach as not, over the whole event. */
function listMedianLines(event: SportEvent, player: Player) {
  const forecast = forecastOf(event);
  const lines = statisticsOf(event).flatMap((kind) => {
    // No line is asked for, so the one whose chance is nearest to one half is taken. If 1, 2 and 3
    // or more have chances of 0.7, 0.48 and 0.3, the median line is 2.
    const line = chooseLine(forecast(countBy(player, kind, { period: WHOLE_EVENT })), kind.step);
    // The double brackets are needed: `flatMap` removes one level and leaves the pair that
    // `Object.fromEntries` expects. A statistic without a line worth betting on is left out.
    return line ? [[kind.statistic, line.value]] : [];
  });
  return Object.fromEntries(lines);
}

function describeOptions(event: SportEvent, periods: readonly string[]): ExperienceMeta {
  const { home, away } = event;
  const toTeam = (team: Side) => ({
    id: String(team.teamId),
    description: team.name,
    abbr: team.abbreviation,
    logo: badgeOf(team),
    jersey: jerseyOf(team, 0),
  });
  const toPlayers = (team: Side) =>
    team.players.map((player) => ({
      id: String(player.playerId),
      description: player.name,
      shortName: abbreviateName(player.name),
      teamId: String(team.teamId),
      headshot: jerseyOf(team, player.number),
      medianLines: listMedianLines(event, player),
    }));
  // Several cards may offer the same period, so the ids are made unique before they are described.
  // "Both Teams" stands among the teams so that a selection can refer to it by id like a real one;
  // it has no logo or jersey.
  return {
    options: {
      periods: byId([...new Set(periods)].map((id) => ({ id, description: describePeriod(id) }))),
      participants: {
        players: byId([home, away].flatMap(toPlayers)),
        teams: byId([{ id: BOTH_TEAMS, description: 'Both Teams', abbr: 'Both' }, ...[home, away].map(toTeam)]),
      },
    },
  };
}

export function createExperience(world: World, event: SportEvent): ExperienceAnswer {
  const dealt = dealAll(world, event);
  // Each dealt entry pairs a card with its choices. They part here: the cards go into the content,
  // and the choices of all cards go into one table beside the experience.
  const cards = dealt.cards.map(({ card }) => card);
  const eventId = String(event.eventId);
  const isLive = event.phase === 'live';
  return {
    experience: {
      eventId,
      rampEventId: eventId,
      status: statusOf(world, event),
      gameStatus: isLive ? 'IN_PLAY' : 'PRE_GAME',
      inPlay: isLive,
      eventName: event.name,
      competitionName: world.competitions.get(event.competitionId)?.name,
      startTime: String(Date.parse(event.openDate)),
      content: { cards: byId(cards), groups: dealt.groups, layout: { displayOrder: dealt.displayOrder } },
      metaData: describeOptions(
        event,
        cards.flatMap(({ availableOptions }) => availableOptions?.periods ?? []),
      ),
    },
    choices: byId<Choice>(dealt.cards.flatMap(({ choices }) => choices)),
    logicalClock: clocksOf(world, event),
  };
}

function toLogos({ eventTypeId, home, away }: SportEvent) {
  // Left and right follow the custom of the sport, so the away side is on the left where it is
  // named first.
  const [left, right] = rulesOf(eventTypeId).isAwayFirst ? [away, home] : [home, away];
  return { leftTeamLogo: badgeOf(left), rightTeamLogo: badgeOf(right) };
}

/** The events to build a bet on, by competition; the next one to start is shown first. */
export function createEventSwitcher(world: World): EventSwitcherAnswer {
  const events = listEvents(world, (event) => statusOf(world, event) !== Status.Closed);
  // If nothing is upcoming, the first event of the list stands in. With an empty list there is no
  // first event at all.
  const first = events.find(({ phase }) => phase === 'upcoming') ?? events[0];
  // The set compares by identity, which works because the map returns the same object for each
  // event of a competition. An unknown competition is skipped, though its events still appear
  // under `events`.
  const competitions = [...new Set(events.flatMap(({ competitionId }) => world.competitions.get(competitionId) ?? []))];
  // `startTime` is the opening date as the world holds it, unlike in `createExperience`, which
  // sends milliseconds as text.
  return {
    competitions: Object.fromEntries(
      competitions.map((competition) => {
        const { competitionId, name: competitionName } = competition;
        const own = events.filter((event) => event.competitionId === competitionId);
        const eventIds = own.map(({ eventId }) => String(eventId));
        return [competitionId, { competitionId, competitionName, eventIds, logo: emblemOf(competition) }];
      }),
    ),
    events: byId(
      events.map((event) => ({
        id: String(event.eventId),
        competitionId: event.competitionId,
        eventNameAbbr: nameShortly(event).abbreviatedEventNameShort,
        startTime: event.openDate,
        assets: toLogos(event),
      })),
    ),
    firstEvent: first && String(first.eventId),
  };
}
