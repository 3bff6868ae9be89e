/*
 * Builds the whole page of a game in the graph form, starting from the ordinary experience and not
 * from the markets. listCards converts the cards and groups in display order, and the rest gathers
 * descriptions of the templates, periods, players and teams that those cards refer to by id.
 * Status and clocks are read from the event itself.
 */
import type { Experience } from '#/services/betBuilder/experienceDocuments';
import type { GraphExperienceOnWire, TeamDescription } from '#/services/betBuilder/graphExperience';
import type { SportEvent, World } from '../../../world/worldTypes.ts';
import { clocksOf } from '../clocks.ts';
import { createExperience, statusOf } from '../experience.ts';
import { getTeamsOfOption, getTemplateName, listTeams, toGraphCard } from './graphCards.ts';
import { toPlainId } from './plainIds.ts';

type Content = NonNullable<Experience['content']>;

function listCards(world: World, event: SportEvent, { cards = {}, groups = {}, layout }: Content) {
  const displayOrder = layout?.displayOrder ?? [];
  // Gives an empty list for an id that is no card, such as a group's, and for a card of a kind
  // that toGraphCard doesn't know; flatMap then drops it.
  const find = (id: string, place: number) => (cards[id] && toGraphCard(world, event, cards[id], place)) ?? [];
  // Cards and groups go into separate lists but are numbered from the same order, so an app can
  // interleave them: card, group, card gives 1 and 3 to the cards and 2 to the group. Inside a
  // group the count starts again at 1.
  return {
    cards: displayOrder.flatMap((id, index) => find(id, index + 1)),
    cardGroups: displayOrder.flatMap((id, index) => {
      const group = groups[id];
      const ofGroup = group?.cards.flatMap((cardId, place) => find(cardId, place + 1)) ?? [];
      // A group whose cards were all dropped is dropped too.
      return group && ofGroup.length > 0
        ? [{ id: toPlainId(id), title: group.title, displayOrder: index + 1, cards: ofGroup }]
        : [];
    }),
  };
}

/** A game's cards for apps that put the choices together themselves. */
export function createGraphExperience(world: World, event: SportEvent): GraphExperienceOnWire {
  const { experience } = createExperience(world, event);
  // The defaults let an event without content or options yield empty lists.
  const { periods = {}, participants } = experience?.metaData?.options ?? {};
  const content = listCards(world, event, experience?.content ?? {});
  // Grouped cards need names as well, so both lists are joined for the template descriptions.
  const allCards = [...content.cards, ...content.cardGroups.flatMap(({ cards }) => cards)];
  // The price and status clocks are sent as strings; the structure clock has no place in this
  // form.
  const clocks = clocksOf(world, event);
  const eventId = String(event.eventId);
  // listTeams puts the home team first, and the sides below rely on that.
  const [home] = listTeams(event);
  return {
    id: eventId,
    eventId,
    sportexEventId: eventId,
    eventName: event.name,
    competition: world.competitions.get(event.competitionId)?.name,
    competitionId: String(event.competitionId),
    status: statusOf(world, event),
    inPlay: event.phase === 'live',
    hwm: String(clocks.price),
    statusHwm: String(clocks.status),
    content,
    optionsDescriptions: {
      templates: allCards.flatMap(({ id, title, subCards = [] }) => [
        { id, name: getTemplateName(title) },
        ...subCards.map((row) => ({ id: `${id}:${row.id}`, name: row.title })),
      ]),
      periods: Object.values(periods).map((period) => ({ ...period, status: 'ACTIVE' })),
      players: Object.values(participants?.players ?? {}).map(({ id, description, teamId, headshot }) => ({
        id,
        description,
        teamId,
        status: 'ACTIVE',
        assets: { headshot, teamLogo: participants?.teams[teamId ?? '']?.logo },
      })),
      teams: Object.values(participants?.teams ?? {}).map(({ id, description, abbr, logo }): TeamDescription => {
        // One id for a real team, two for the option that stands for both.
        const compositeIds = getTeamsOfOption(event, id);
        // Whatever isn't home counts as away here, the option for both teams included. That is why
        // side is left undefined below when there are two composite ids.
        const side = id === home ? 'HOME' : 'AWAY';
        return {
          id,
          description,
          abbr,
          compositeIds,
          side: compositeIds.length > 1 ? undefined : side,
          assets: { teamLogo: logo },
        };
      }),
    },
  };
}
