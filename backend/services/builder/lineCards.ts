/*
 * Deals the cards on what single players will reach: a line for each player, one common line for
 * all, or all statistics of one player. `setStage` first settles the part of the event and who can
 * be bet on; a chosen line then becomes a draft, the draft a market ordered from the world, and
 * the market's runners the legs and choices of a row. Row ids end in a colon and a player id or
 * statistic, and `dealRow` reads that ending to deal a single row again with another line.
 * Changing how ids are put together therefore means changing how they are read.
 */
import type { BuilderSubCard, LineOption, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import type { MarketDraft } from '../../world/markets/marketDrafts.ts';
import type { Tail } from '../../world/model/claims.ts';
import type { Player, SportEvent, World } from '../../world/worldTypes.ts';
import { choose, type Dealer, type DealtSubCard, toChoices, toLeg, toParticipants, toRows } from './dealing.ts';
import {
  chooseLine,
  draftLine,
  listPlayers,
  type PlayerStatistic,
  setStage,
  type Stage,
  statisticsOf,
} from './playerBets.ts';

/** "Yes" and "No" at a line. Without a market there is nothing to bet on now. */
export function dealYesAndNo(world: World, event: SportEvent, draft: MarketDraft | undefined) {
  // Ordering the same draft again yields the same market, so cards can be dealt repeatedly. The
  // world may also decline, and the row then keeps its two labels with nothing to choose.
  const market = draft && world.orderMarket(event.eventId, draft);
  if (!market) return { legs: ['Yes', 'No'].map((label) => ({ label })), choices: [] };
  return {
    legs: market.runners.map((runner) => toLeg(market, runner, runner.name)),
    choices: toChoices(world, market),
  };
}

interface RowOf extends Pick<BuilderSubCard, 'id' | 'title' | 'subTitle'> {
  player: Player;
  kind: PlayerStatistic;
  tail: Tail;
}

/** A row with a line of its own. "Yes" alone says enough where it can only be for the first one. */
function dealRow(world: World, event: SportEvent, { part }: Stage, row: RowOf, asked?: number): DealtSubCard {
  // Taking these three out leaves `texts` with the id and titles, so that the player and the
  // chance function do not end up in the sub-card.
  const { player, kind, tail, ...texts } = row;
  // The asked line is moved to the nearest one on offer. With lines from 10 to 30 in steps of 5,
  // asking for 22 gives 20; halfway between two, the lower one wins.
  const lines = chooseLine(tail, kind.step, asked);
  const { legs, choices } = dealYesAndNo(world, event, lines && draftLine(player, kind, part, lines.value));
  const selectedOptions: SelectedOptions = {
    periods: [part.period],
    participants: toParticipants([player]),
    ...(lines && { lines }),
  };
  // A sole line of 1 needs no number: "Yes" to a goal is clear. A sole line of 5 has to be named,
  // and so does 1 where higher lines can be chosen too.
  const hasNamedLine = lines && (lines.min !== lines.max || lines.value > 1);
  return { subCard: { ...texts, type: hasNamedLine ? 'LINE' : 'SIMPLE', legs, selectedOptions }, choices };
}

/** Everybody who may reach a line of this statistic, each with their own. */
export function dynamicLine(kind: PlayerStatistic): Dealer {
  const dealPlayer = (world: World, event: SportEvent, stage: Stage, id: string, asked?: number) => {
    // The colon belongs to the comparison: without it, an id ending in ":112" would also match
    // player 12.
    const found = stage.players.find(({ player }) => id.endsWith(`:${player.playerId}`));
    const row = found && { ...found, kind, id, title: found.player.name, subTitle: kind.name.toLowerCase() };
    return row && dealRow(world, event, stage, row, asked);
  };
  return {
    deal(world, event, id, { periods }) {
      // A period that is not offered falls back to the first that is, so the card shows
      // `stage.part.period` and not what was asked for.
      const stage = setStage(world, event, kind, periods?.[0]);
      if (!stage) return undefined;
      const rows = stage.players.flatMap(
        ({ player }) => dealPlayer(world, event, stage, `${id}${player.playerId}`) ?? [],
      );
      return {
        card: {
          id,
          type: 'DYNAMIC_LINE',
          title: kind.name,
          selectedOptions: { periods: [stage.part.period] },
          availableOptions: { periods: stage.periods },
          ...toRows(rows),
        },
        choices: rows.flatMap(({ choices }) => choices),
      };
    },
    dealRow(world, event, subCardId, { periods, lines }) {
      // The stage is set anew, so a player who has no line left by now yields no row.
      const stage = setStage(world, event, kind, periods?.[0]);
      return stage && dealPlayer(world, event, stage, subCardId, lines?.value);
    },
  };
}

/** Any line that somebody may reach. At first the second best player is as likely to reach it as not. */
function chooseCommonLine({ players }: Stage, { step }: PlayerStatistic, asked?: number): LineOption | undefined {
  // With a single player, the best also serves as the second. With none, both are undefined and no
  // card is dealt.
  const [best, second = best] = players;
  const usual = second && chooseLine(second.tail, step);
  // The range is counted in steps of 1 whatever the step of the statistic, and runs from the
  // lowest line of any player to the highest.
  const own = players.flatMap(({ tail }) => chooseLine(tail, 1) ?? []);
  // This must come before the range is worked out, as `Math.min` of nothing is Infinity.
  if (!usual) return undefined;
  const min = Math.min(...own.map((line) => line.min ?? 1));
  const max = Math.max(...own.map((line) => line.max ?? 1));
  // In a range from 1 to 40, asking for 7.6 gives 8 and asking for 55 gives 40.
  return { value: Math.min(Math.max(Math.round(asked ?? usual.value), min), max), min, max, increment: 1 };
}

/** One line for everybody. */
export const staticLine = (kind: PlayerStatistic): Dealer => ({
  deal(world, event, id, selected) {
    const stage = setStage(world, event, kind, selected.periods?.[0]);
    const lines = stage && chooseCommonLine(stage, kind, selected.lines?.value);
    if (!lines) return undefined;
    const { part, periods, players } = stage;
    const what = `${lines.value} or more ${kind.name.toLowerCase()}`;
    const rows = players.map(({ player, tail }): DealtSubCard => {
      // `chooseLine` returns the nearest line on offer, so getting the same number back means that
      // this player has it. For someone with lines from 3 to 12, a common line of 15 comes back as
      // 12, and the row stays without a bet.
      const isInReach = chooseLine(tail, 1, lines.value)?.value === lines.value;
      const draft = isInReach ? draftLine(player, kind, part, lines.value) : undefined;
      const { legs, choices } = dealYesAndNo(world, event, draft);
      const subCard = { id: `${id}${player.playerId}`, type: 'PLAYER', title: player.name, subTitle: what, legs };
      return { subCard, choices };
    });
    return {
      card: {
        id,
        type: 'STATIC_LINE',
        title: `${lines.value}+ ${kind.name}`,
        selectedOptions: { periods: [part.period], lines },
        availableOptions: { periods },
        ...toRows(rows),
      },
      choices: rows.flatMap(({ choices }) => choices),
    };
  },
});

/** All that can be bet on one player. */
export const playerProps: Dealer = {
  deal(world, event, id, { participants, periods }) {
    const kinds = statisticsOf(event);
    const stagesOf = (period?: string) =>
      kinds.flatMap((kind) => {
        const stage = setStage(world, event, kind, period);
        // `setStage` falls back to another part when a statistic is not offered in the period. The
        // comparison drops such statistics, so that the card does not mix periods.
        return stage && (period === undefined || stage.part.period === period) ? [{ kind, stage }] : [];
      });
    // Called without a period, `stagesOf` gives all statistics on offer, whose periods together
    // make up the choice. The second call narrows them to the chosen one.
    const allPeriods = [...new Set(stagesOf().flatMap(({ stage }) => stage.periods))];
    const period = choose(allPeriods, periods?.[0]);
    const stages = stagesOf(period);
    // The order of `listPlayers` is kept, with the sides in turns, instead of that of any one
    // statistic's chances.
    const players = listPlayers(event).filter((player) =>
      stages.some(({ stage }) => stage.players.some((offered) => offered.player === player)),
    );
    const player = players.find(({ playerId }) => String(playerId) === participants?.[0]?.id) ?? players[0];
    if (!player || !period) return undefined;
    // A statistic for which this player has no line worth betting on gives no row.
    const rows = stages.flatMap(
      ({ kind }) => dealStatistic(world, event, `${id}${kind.statistic}`, player, period) ?? [],
    );
    return {
      card: {
        id,
        type: 'PLAYER_PROPS',
        title: 'Player Props',
        selectedOptions: { periods: [period], participants: toParticipants([player]) },
        availableOptions: { periods: allPeriods, participants: toParticipants(players) },
        ...toRows(rows),
      },
      choices: rows.flatMap(({ choices }) => choices),
    };
  },
  dealRow(world, event, subCardId, { participants, periods, lines }) {
    // Unlike `deal`, this does not fall back to the first player: without a participant who takes
    // part in the event there is no row.
    const player = listPlayers(event).find(({ playerId }) => String(playerId) === participants?.[0]?.id);
    return player && dealStatistic(world, event, subCardId, player, periods?.[0], lines?.value);
  },
};

function dealStatistic(
  world: World,
  event: SportEvent,
  id: string,
  player: Player,
  period?: string,
  asked?: number,
): DealtSubCard | undefined {
  const kind = statisticsOf(event).find(({ statistic }) => id.endsWith(`:${statistic}`));
  const stage = kind && setStage(world, event, kind, period);
  const found = stage?.players.find((offered) => offered.player === player);
  if (!kind || !stage || !found) return undefined;
  // It is the same call that `dealRow` makes, with the same chances, step and asked line, so the
  // title names the line that is really bet on.
  const line = chooseLine(found.tail, kind.step, asked)?.value;
  const row = { ...found, kind, id, title: `${line} or more ${kind.name.toLowerCase()}` };
  return dealRow(world, event, stage, row, asked);
}
