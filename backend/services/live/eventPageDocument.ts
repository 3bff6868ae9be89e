/*
 * Assembles the document for an event's page: the odds layout with its remarks, both teams, what
 * else there is to see, and the attachments. The layout has to be created first, because it yields
 * the market ids for which the attachments are made. Box score and plays are not included, only
 * whether they are available. The pills are the same for every event.
 */
import type { EventPageDocument } from '#/services/documents/live/eventPage';
import type { SideName, SportEvent, World } from '../../world/worldTypes.ts';
import { createEventLayout } from '../content/eventPage.ts';
import { listRemarks } from '../content/remarks.ts';
import { attachEvent } from '../wire/attachments.ts';
import { helmetOf } from '../wire/pictures.ts';
import { availabilityOf, leagueCodeOf } from './leagues.ts';
import { toLiveTeam } from './teams.ts';

/**
 * The document selects a pill by its id, 'odds', so that id has to change in both places or in
 * neither. Box score and plays aren't shown before the game starts, and a customer's own bets need
 * a login.
 */
const pills = [
  { id: 'odds', title: 'Odds', showLoggedOut: true, showPreLive: true },
  { id: 'play-by-play', title: 'Play-by-Play', showLoggedOut: true, showPreLive: false },
  { id: 'box-score', title: 'Box Score', showLoggedOut: true, showPreLive: false },
  { id: 'my-bets', title: 'My Bets', showLoggedOut: false, showPreLive: true },
];

/** Teams of college football are known by their helmets. */
const describeTeam = (event: SportEvent, side: SideName) => ({
  ...toLiveTeam(event[side]),
  ...(leagueCodeOf(event) === 'NCAAF' && { logo: helmetOf(event[side]) }),
});

export function createEventPageDocument(world: World, event: SportEvent, hasBetBuilder: boolean): EventPageDocument {
  const { eventId, eventTypeId, competitionId, openDate } = event;
  const { isBoxScoreAvailable, isPbpAvailable } = availabilityOf(event);
  const { layout, marketIds } = createEventLayout(world, event, { hasBetBuilder });
  return {
    eventInfo: { eventId, eventTypeId, competitionId, comp: leagueCodeOf(event), selectedPill: 'odds' },
    content: {
      odds: { ...layout, marketBlurbs: listRemarks(world) },
      homeTeam: describeTeam(event, 'home'),
      awayTeam: describeTeam(event, 'away'),
      openDate,
      boxScore: { isAvailable: isBoxScoreAvailable },
      playByPlay: { isAvailable: isPbpAvailable },
    },
    attachments: attachEvent(world, event, marketIds),
    layoutConfig: [{ type: 'PILLS', data: pills }],
  };
}
