/*
 * Answers GraphQL requests about bet builder experiences: one event by its id, a list of the
 * events that are not closed, and a subscription that pushes when an event's markets change. The
 * list gives light summaries without cards, built here by `summarise`. The single query and the
 * push both go through `createGraphExperience`, so a client can replace what it first fetched with
 * what is pushed later. No state is kept between calls; each answer is worked out from the world
 * as it is at that moment.
 */
import { MockService } from '#/config/environment/mockService';
import { Status } from '#/services/betBuilder/experienceDocuments';
import { rulesOf } from '../../../world/sports/sports.ts';
import type { SportEvent, World } from '../../../world/worldTypes.ts';
import { listEvents } from '../../content/worldLists.ts';
import { graphqlService } from '../../graphqlService.ts';
import { findEvent } from '../../live/findEvent.ts';
import { nameShortly } from '../../wire/eventNames.ts';
import { badgeOf, emblemOf } from '../../wire/pictures.ts';
import { clocksOf } from '../clocks.ts';
import { statusOf } from '../experience.ts';
import { createGraphExperience } from './graphExperience.ts';

/**
 * The arguments are required, but no field of a result is. That lets a summary leave out `content`
 * and the names of the teams: a client that asks for them there gets null instead of an error.
 */
const typeDefinitions = /* GraphQL */ `
  type Query {
    getExperienceBySportexId(sportexEventId: String!): Experience
    getActiveExperiences: [Experience]
  }
  type Subscription {
    onUpdateExperienceSportexId(sportexEventId: String!): Experience
  }
  type Experience {
    id: String
    experienceId: String
    experience: String
    createdAt: String
    eventId: String
    sportexEventId: String
    sportexCompetitionId: String
    eventName: String
    eventNameAbbr: String
    competition: String
    competitionId: String
    competitionAssets: CompetitionAssets
    startTime: String
    status: String
    inPlay: Boolean
    hwm: String
    statusHwm: String
    content: Content
    optionsDescriptions: OptionsDescriptions
  }
  type CompetitionAssets {
    logo: String
  }
  type Content {
    cardGroups: [CardGroup]
    cards: [Card]
  }
  type CardGroup {
    id: String
    displayOrder: Int
    title: String
    cardStyle: String
    cards: [Card]
  }
  type Card {
    id: String
    type: String
    title: String
    displayOrder: Int
    cardStyle: String
    operator: String
    staticLines: [StaticLine]
    choiceStructure: [ChoiceStructure]
    options: Options
    defaultOptions: Options
    tieInclusiveOptions: TieInclusiveOptions
    subCards: [SubCard]
    subCardsTemplate: SubCard
  }
  type SubCard {
    id: String
    subType: String
    title: String
    displayOrder: Int
    cardStyle: String
    operator: String
    choiceStructure: [ChoiceStructure]
    options: Options
    defaultOptions: Options
    tieInclusiveOptions: TieInclusiveOptions
  }
  type StaticLine {
    period: String
    value: Float
    min: Float
    max: Float
  }
  type ChoiceStructure {
    operator: String
    position: String
    type: String
    label: String
    template: String
    line: Float
  }
  type Options {
    templates: [String]
    periods: [String]
    players: [String]
    teams: [String]
    lines: Line
  }
  type Line {
    value: Float
    min: Float
    max: Float
    increment: Float
  }
  type TieInclusiveOptions {
    periods: [String]
  }
  type OptionsDescriptions {
    templates: [Template]
    periods: [Period]
    players: [Player]
    teams: [Team]
  }
  type Template {
    id: String
    name: String
    choiceOptions: [String]
  }
  type Period {
    id: String
    description: String
    status: String
  }
  type Player {
    id: String
    description: String
    status: String
    teamId: String
    assets: Assets
  }
  type Team {
    id: String
    description: String
    abbr: String
    side: String
    compositeIds: [String]
    assets: Assets
  }
  type Assets {
    headshot: String
    teamLogo: String
  }
`;

interface AskedEvent {
  sportexEventId: string;
}

/** What a list of games needs of one. */
function summarise(world: World, event: SportEvent) {
  // Both clocks go out as strings, as the schema declares `hwm` and `statusHwm`, so a client has
  // to convert them before comparing: as text, "10" sorts before "9".
  const { price, status } = clocksOf(world, event);
  // The competition may not be found. The event is still listed then, with no competition name and
  // no logo.
  const competition = world.competitions.get(event.competitionId);
  const eventId = String(event.eventId);
  // Home comes first here, and the order is turned round below for sports that name the away side
  // first. `toReversed` makes a new array, so `side` stays with its own logo.
  const sides = [
    { side: 'HOME', assets: { teamLogo: badgeOf(event.home) } },
    { side: 'AWAY', assets: { teamLogo: badgeOf(event.away) } },
  ];
  // `startTime` is in milliseconds since 1970, as text: an opening at 2026-03-14T18:30:00Z becomes
  // "1773513000000". An opening date that cannot be parsed would become "NaN".
  return {
    id: eventId,
    eventId,
    sportexEventId: eventId,
    sportexCompetitionId: String(event.competitionId),
    competition: competition?.name,
    competitionAssets: { logo: competition && emblemOf(competition) },
    eventName: event.name,
    eventNameAbbr: nameShortly(event).abbreviatedEventNameShort,
    startTime: String(Date.parse(event.openDate)),
    status: statusOf(world, event),
    inPlay: event.phase === 'live',
    hwm: String(price),
    statusHwm: String(status),
    optionsDescriptions: { teams: rulesOf(event.eventTypeId).isAwayFirst ? sides.toReversed() : sides },
  };
}

/** The builder of earlier apps: asked once, then pushed. */
export const experienceFeed = graphqlService(MockService.OBP, typeDefinitions, {
  queries: {
    getExperienceBySportexId: ({ sportexEventId }: AskedEvent, world) =>
      createGraphExperience(world, findEvent(world, sportexEventId)),
    // Suspended events stay in the list, because their markets may open again. What drops out are
    // finished events and those without an open market, which `statusOf` calls closed.
    getActiveExperiences: (_args: object, world) =>
      listEvents(world, (event) => statusOf(world, event) !== Status.Closed).map((event) => summarise(world, event)),
  },
  subscriptions: {
    // The answer is a list of what to push: one experience, or an empty list when this change does
    // not concern the event.
    onUpdateExperienceSportexId: ({ sportexEventId }: AskedEvent, world, changedMarketIds) => {
      // The world keys its events by number while the argument is text. Text that is no number
      // becomes NaN, finds no event and so pushes nothing.
      const event = world.events.get(Number(sportexEventId));
      // Markets made to order, such as player lines, are kept apart from the event's standing
      // ones. Without them a change that touches just a player's line would not reach the
      // subscriber.
      const marketIds = event && [...event.marketIds, ...event.orderedMarketIds];
      return event && marketIds?.some((marketId) => changedMarketIds.includes(marketId))
        ? [createGraphExperience(world, event)]
        : [];
    },
  },
});
