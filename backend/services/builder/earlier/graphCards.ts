/*
 * Rewrites dealt cards into the form in which an app gets templates, options and choice positions,
 * and builds the choices from them itself. toGraphCard supplies what all cards share, and
 * describeKind adds what depends on the card's type. The ids and positions given out here come
 * back in requests to create choices, so they must agree with how those are read: template ids
 * split at a colon, positions counted from 0.
 */
import type { BuilderCard } from '#/services/betBuilder/experienceDocuments';
import type { CardOptions, ChoiceStructure, GraphCard, GraphSubCard } from '#/services/betBuilder/graphExperience';
import type { SportEvent, World } from '../../../world/worldTypes.ts';
import { dealCard } from '../cards.ts';
import { setStage, statisticsOf } from '../playerBets.ts';
import { BOTH_TEAMS } from '../teamCards.ts';
import { toPlainId } from './plainIds.ts';

/** The line moves, so a title only names its place. */
const LINE_BEFORE_TEMPLATE = '${line}+ ';
/**
 * Takes the placeholder out again, so "${line}+ Points" becomes "Points". A title without it stays
 * as it is.
 */
export const getTemplateName = (title: string | undefined) => title?.replace(LINE_BEFORE_TEMPLATE, '');

/**
 * A position is the index of a leg, sent as a string. The order has to match that of the dealt
 * legs: with the two swapped, "Yes" would create the choice for "No".
 */
const yesAndNo: ChoiceStructure[] = ['YES', 'NO'].map((type, index) => ({ type, position: String(index) }));
const overAndUnder: ChoiceStructure[] = ['OVER', 'UNDER'].map((type, index) => ({ type, position: String(index) }));

const toIds = (references: readonly { id: string }[] = []) => references.map(({ id }) => id);

/** "Both teams" is an option that stands for two. */
export const listTeams = (event: SportEvent) => [String(event.home.teamId), String(event.away.teamId)];
/**
 * BOTH_TEAMS becomes the ids of home and away, in that order; any other option is taken to be a
 * team's id and stands for itself.
 */
export const getTeamsOfOption = (event: SportEvent, optionId: string) =>
  optionId === BOTH_TEAMS ? listTeams(event) : [optionId];

/** Of each player the same, in this card's period. */
function toPlayerTemplate(card: BuilderCard, subType: string, choiceStructure: ChoiceStructure[]): GraphSubCard {
  const options = { templates: [toPlainId(card.id)], periods: card.availableOptions?.periods };
  const defaultOptions = { ...options, periods: card.selectedOptions?.periods };
  // The placeholders are in single quotes, so they are sent as literal text and not filled in
  // here.
  return { id: '${CARD_ID}-${PLAYER_ID}', displayOrder: 0, subType, choiceStructure, options, defaultOptions };
}

/** A row for each statistic, which names the players and periods that it is for. */
const listStatisticRows = (world: World, event: SportEvent, card: BuilderCard) =>
  statisticsOf(event).flatMap((kind, index): GraphSubCard[] => {
    const stage = setStage(world, event, kind, undefined);
    // A statistic that can't be staged now gets no row. The index still counts it, so displayOrder
    // may have gaps: with the second of three missing, the rows have 1 and 3.
    if (!stage) return [];
    // The colon form is what the creation of choices splits into card and row.
    const templates = [`${toPlainId(card.id)}:${kind.statistic}`];
    const players = stage.players.map(({ player }) => String(player.playerId));
    return [
      {
        id: kind.statistic,
        title: `\${} or more ${kind.name.toLowerCase()}`,
        displayOrder: index + 1,
        subType: 'LINE',
        choiceStructure: yesAndNo,
        options: { templates, periods: stage.periods, players },
        defaultOptions: {
          templates,
          periods: card.selectedOptions?.periods,
          players: toIds(card.selectedOptions?.participants),
        },
      },
    ];
  });

/**
 * A row's id is the card's id followed by the player's, so cutting off the card's length leaves
 * the player: "card:milestone:77" gives "77". This holds just for cards whose rows are players.
 */
const getPlayersOfRows = ({ subCardDisplayOrder = [], id }: BuilderCard) =>
  subCardDisplayOrder.map((rowId) => rowId.slice(id.length));

/** What only this kind of card has; nothing for a kind that earlier apps don't know. */
function describeKind(world: World, event: SportEvent, card: BuilderCard): Partial<GraphCard> | undefined {
  const { type = '', legs = [], availableOptions, selectedOptions } = card;
  const periods = availableOptions?.periods ?? [];
  // Shared by the three kinds of card that have a row for each player.
  const withRows = { options: { players: getPlayersOfRows(card) } };
  switch (type) {
    case 'TEAM_CHOICE': {
      const teams = [event.home, event.away];
      // Legs of this card carry team abbreviations as labels, and that is the way back to the
      // team's id. Other wording on the labels would break this lookup.
      const ofLeg = (label: string) => String(teams.find(({ abbreviation }) => abbreviation === label)?.teamId);
      return {
        type,
        choiceStructure: legs.map((_leg, index) => ({ type: 'TEAM', position: String(index) })),
        defaultOptions: { teams: legs.map(({ label }) => ofLeg(label)) },
      };
    }
    case 'OVER_UNDER': {
      // With no participant selected the default is both teams, which getTeamsOfOption spreads
      // into two ids.
      const [selected = BOTH_TEAMS] = toIds(selectedOptions?.participants);
      return {
        type: 'OVER_AND_UNDER',
        choiceStructure: overAndUnder,
        options: { teams: toIds(availableOptions?.participants) },
        defaultOptions: { teams: getTeamsOfOption(event, selected) },
      };
    }
    // The default players are the participant first and the opponent after, the same order in
    // which a template's players are read back.
    case 'HEAD_TO_HEAD':
      return {
        type,
        choiceStructure: legs.map((_leg, index) => ({ type: 'PLAYER', position: String(index) })),
        options: { players: toIds(availableOptions?.participants) },
        defaultOptions: {
          players: toIds([...(selectedOptions?.participants ?? []), ...(selectedOptions?.participantsVersus ?? [])]),
        },
      };
    // The rows here are statistics and not players, so they are built in full instead of from a
    // player template.
    case 'PLAYER_PROPS':
      return {
        type,
        options: { players: toIds(availableOptions?.participants) },
        defaultOptions: { players: toIds(selectedOptions?.participants) },
        subCards: listStatisticRows(world, event, card),
      };
    case 'STATIC_LINE': {
      // The line can differ by period, so the card is dealt once for each of them. A period with
      // no card or no line is left out.
      const staticLines = periods.flatMap((period) => {
        const { lines } = dealCard(world, event, card.id, { periods: [period] })?.card.selectedOptions ?? {};
        return lines ? [{ ...lines, period }] : [];
      });
      // The number at the front gives way to the placeholder, as each period has its own line:
      // "20+ Points" becomes "${line}+ Points".
      const title = LINE_BEFORE_TEMPLATE + card.title?.replace(/^\d+\+ /, '');
      return { ...withRows, type, title, staticLines, subCardsTemplate: toPlayerTemplate(card, 'PLAYER', yesAndNo) };
    }
    case 'DYNAMIC_LINE':
      return { ...withRows, type, subCardsTemplate: toPlayerTemplate(card, 'LINE', yesAndNo) };
    case 'TOUCHDOWNS': {
      const template = toPlainId(card.id);
      // Each heading is a column with a single "YES" choice, and its position says which of the
      // row's legs it is.
      const columns = (card.subCardLegHeadings ?? []).map((label, index) => ({
        type: 'YES',
        position: String(index),
        label,
        template,
      }));
      return { ...withRows, type, subCardsTemplate: toPlayerTemplate(card, 'PLAYER_TOUCHDOWNS', columns) };
    }
    // An unknown type makes toGraphCard return undefined, and the card is then left out of the
    // page.
    default:
      return undefined;
  }
}

/** The card as earlier apps know it: they put its choices together themselves, from templates and options. */
export function toGraphCard(
  world: World,
  event: SportEvent,
  card: BuilderCard,
  displayOrder: number,
): GraphCard | undefined {
  const kind = describeKind(world, event, card);
  if (!kind?.type) return undefined;
  const id = toPlainId(card.id);
  const options: CardOptions = { templates: [id], periods: card.availableOptions?.periods };
  const defaultOptions: CardOptions = { templates: [id], periods: card.selectedOptions?.periods };
  // The order of the spreads matters: the kind comes first and the shared fields after it. Options
  // are merged one level deeper, since a kind that lists players would otherwise lose the
  // templates and periods.
  return {
    ...kind,
    id,
    type: kind.type,
    title: kind.title ?? card.title,
    displayOrder,
    options: { ...options, ...kind.options },
    defaultOptions: { ...defaultOptions, ...kind.defaultOptions },
  };
}
