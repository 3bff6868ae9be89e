/*
 * Deals three cards of bets on players: a duel of two, a table with a row for each player, and a
 * total that several make together. Each deal first asks setStage for the part of the event and
 * its players, and gives up with undefined if there is no stage. It then matches the customer's
 * earlier selection against those players, gets its markets and returns the card together with the
 * choices behind its legs. Legs and choices come from the same markets, so a change to one has to
 * be made to the other.
 */
import type { ParticipantReference } from '#/services/betBuilder/experienceDocuments';
import type { Player, SportEvent } from '../../world/worldTypes.ts';
import { choose, type Dealer, type DealtSubCard, toChoices, toLeg, toParticipants, toRows } from './dealing.ts';
import { dealYesAndNo } from './lineCards.ts';
import {
  chooseLine,
  countTogether,
  draftCombo,
  draftLine,
  draftMatchup,
  forecastOf,
  type PlayerStatistic,
  setStage,
} from './playerBets.ts';

/**
 * The result keeps the order of `players`, not the order asked for, and a player asked for twice
 * comes once. Ids that aren't among the players drop out. References carry ids as text, hence
 * String().
 */
const findAsked = (players: readonly Player[], asked: readonly ParticipantReference[] = []) =>
  players.filter(({ playerId }) => asked.some(({ id }) => id === String(playerId)));

/**
 * Compares by identity, so it needs the very object that the event holds. Whoever isn't in the
 * home side counts as away.
 */
const isOf = ({ home }: SportEvent, player: Player) => home.players.includes(player);

/** Which of two players makes more; at first the best of each side. */
export const matchup = (kind: PlayerStatistic): Dealer => ({
  deal(world, event, id, { periods, participants, participantsVersus }) {
    const stage = setStage(world, event, kind, periods?.[0], 2);
    // Without a stage the list is empty and the picks below find nobody; the check after them
    // covers all three cases at once.
    const players = stage?.players.map(({ player }) => player) ?? [];
    const first = choose(players, findAsked(players, participants)[0]);
    // The first player leaves the list before the second is sought, so nobody meets himself, even
    // if both selections name the same player.
    const others = players.filter((player) => player !== first);
    // The suggestion when no opponent is asked for: with A and B at home, C away and A chosen
    // first, B is passed over and C is the rival. It stays undefined if all the others are on the
    // first player's side.
    const rival = others.find((player) => first && isOf(event, player) !== isOf(event, first));
    const second = choose(others, findAsked(others, participantsVersus)[0] ?? rival);
    if (!stage || !first || !second) return undefined;
    const market = world.orderMarket(event.eventId, draftMatchup([first, second], kind, stage.part));
    if (!market) return undefined;
    // The legs follow the order first, second, whatever the order of the market's runners, because
    // the runners are looked up for each player in turn.
    return {
      card: {
        id,
        type: 'HEAD_TO_HEAD',
        title: kind.name,
        selectedOptions: {
          periods: [stage.part.period],
          participants: toParticipants([first]),
          participantsVersus: toParticipants([second]),
        },
        availableOptions: { periods: stage.periods, participants: toParticipants(players) },
        legs: [first, second].flatMap(({ playerId, name }) =>
          market.runners.filter((runner) => runner.playerId === playerId).map((runner) => toLeg(market, runner, name)),
        ),
      },
      choices: toChoices(world, market),
    };
  },
});

/**
 * The line goes into the market's draft; the heading names both the leg and its column, so the two
 * agree.
 */
const TOUCHDOWNS = [
  { line: 1, heading: 'Anytime' },
  { line: 2, heading: '2+' },
  { line: 3, heading: '3+' },
];

/** Who scores, and how often: a row for each player. */
export const touchdowns = (kind: PlayerStatistic): Dealer => ({
  deal(world, event, id, { periods }) {
    const stage = setStage(world, event, kind, periods?.[0]);
    if (!stage) return undefined;
    const rows = stage.players.map(({ player }): DealtSubCard => {
      const cells = TOUCHDOWNS.flatMap(({ line, heading }) => {
        // Each cell is a market of its own: ten players with three lines make thirty orders.
        const market = world.orderMarket(event.eventId, draftLine(player, kind, stage.part, line));
        const [yes] = market?.runners ?? [];
        // An empty list makes flatMap leave out this cell while the player's other cells stay.
        if (!market || !yes) return [];
        const leg = toLeg(market, yes, heading, market.marketName);
        // Choices are made for this one runner only, as the cell shows no other.
        return [{ leg, choices: toChoices(world, market, [yes]) }];
      });
      // The row's id joins the card's id and the player's, so it differs between the rows of one
      // card.
      return {
        subCard: {
          id: `${id}${player.playerId}`,
          type: 'PLAYER_TOUCHDOWNS',
          title: player.name,
          legs: cells.map(({ leg }) => leg),
        },
        choices: cells.flatMap(({ choices }) => choices),
      };
    });
    return {
      card: {
        id,
        type: 'TOUCHDOWNS',
        title: kind.name,
        selectedOptions: { periods: [stage.part.period] },
        availableOptions: { periods: stage.periods },
        subCardLegHeadings: TOUCHDOWNS.map(({ heading }) => heading),
        ...toRows(rows),
      },
      choices: rows.flatMap(({ choices }) => choices),
    };
  },
});

/** What players make together: the customer chooses who, and the line. */
export const playerCombo = (kind: PlayerStatistic): Dealer => ({
  deal(world, event, id, selected) {
    const stage = setStage(world, event, kind, selected.periods?.[0], 2);
    if (!stage) return undefined;
    const { part, periods } = stage;
    const players = stage.players.map(({ player }) => player);
    // Nobody is chosen by default here, unlike in the duel: without a selection this list is
    // empty.
    const chosen = findAsked(players, selected.participants);
    // One player alone is no combination. The card still comes, so that more can be added, but
    // with no line in its selected options.
    const isCombo = chosen.length > 1;
    const tail = forecastOf(event)(countTogether(chosen, kind, part));
    const lines = isCombo ? chooseLine(tail, kind.step, selected.lines?.value) : undefined;
    // With fewer than two players `lines` is undefined, and so is the draft handed on; draftCombo
    // isn't called then.
    const { legs, choices } = dealYesAndNo(world, event, lines && draftCombo(chosen, kind, part, lines.value));
    return {
      card: {
        id,
        type: 'PLAYER_COMBOS',
        title: kind.name,
        selectedOptions: { periods: [part.period], participants: toParticipants(chosen), ...(lines && { lines }) },
        availableOptions: { periods, participants: toParticipants(players) },
        propKey: kind.statistic,
        choiceDescriptionTemplate: `{playerListAnd} to combine for **{line}+ ${kind.name.toLowerCase()}** in the {period}`,
        legs,
      },
      choices,
    };
  },
});
